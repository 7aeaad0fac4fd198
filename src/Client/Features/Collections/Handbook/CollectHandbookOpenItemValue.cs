namespace Sixfold;

/// <summary>A chapter of the handbook as the player sees it.</summary>
[ForScripts]
public sealed class CollectHandbookOpenItemValue
{
    public XmlHandbook xmlHandbook;
    public HandbookOpenInfoValue handbookOpenInfoValue;

    /// <summary>One of its groups can be activated.</summary>
    public bool isHasCanActivate;
}
