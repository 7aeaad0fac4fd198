namespace Sixfold;

/// <summary>What has happened in the mine.</summary>
[ForScripts]
public sealed class DiamondBattleMsgVO
{
    public ActionResult? actionResult;
    public List<DiamondBattleMsgValue> msgList = [];
    public int stat;
}
