namespace Sixfold;

/// <summary>Gifts for whoever knows the word.</summary>
[ForScripts]
public sealed class ActiveNumModel : RemoteModel
{
    const int Say = 11;

    public ActiveNumModel() : base(25) => Answer<ActionResult>(Say, static result => LabelAlert.Show(result.msg));

    /// <param name="obj">With the text as "activeNum".</param>
    public void DoGetActiveNumRequest(ASObject obj) => Send(Say, obj);
}
