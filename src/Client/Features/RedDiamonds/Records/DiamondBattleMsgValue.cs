namespace Sixfold;

[ForScripts]
public sealed class DiamondBattleMsgValue
{
    /// <summary>A line as it is shown.</summary>
    public string record = "";
}
