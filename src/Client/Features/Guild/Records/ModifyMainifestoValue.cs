namespace Sixfold;

/// <summary>A text that is being written.</summary>
[ForScripts]
public sealed class ModifyMainifestoValue
{
    public string text = "";

    /// <summary>1 for members, 2 for everybody.</summary>
    public int type;
    public string title = "";
}
