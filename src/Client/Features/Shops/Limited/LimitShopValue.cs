namespace Sixfold;

/// <summary>What is offered after a victory.</summary>
[ForScripts]
public sealed class LimitShopValue
{
    public ActionResult? actionResult;

    /// <summary>1 the tower's, 2 the elite stages'.</summary>
    public int type;

    /// <summary>Row of <see cref="XmlBoughtLimit"/>; 0 for none.</summary>
    public int buyid;

    /// <summary>Seconds until it ends.</summary>
    public int coldtime;

    internal bool IsOpen => buyid != 0 && coldtime > 0;
}
