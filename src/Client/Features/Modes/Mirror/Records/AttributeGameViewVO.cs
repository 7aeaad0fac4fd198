namespace Sixfold;

/// <summary>How the player's way through the mirror stands.</summary>
[ForScripts]
public sealed class AttributeGameViewVO
{
    public ActionResult? actionResult;
    public AttributeViewValue info = new();
}
