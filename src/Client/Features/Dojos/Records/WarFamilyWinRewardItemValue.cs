namespace Sixfold;

/// <summary>A gift for victories, and whether it can be had.</summary>
[ForScripts]
public sealed class WarFamilyWinRewardItemValue
{
    public XmlAllTeamFighWinGift info = new();

    /// <summary>0 too early, 1 ready, 2 claimed.</summary>
    public int status;
    public int winNum;
}
