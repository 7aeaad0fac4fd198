namespace Sixfold;

/// <summary>One list of one day of the festival, and how the festival is dressed this time.</summary>
[ForScripts]
public sealed class FestivalActivityInfoVO : SevenDayInfoVO
{
    /// <summary>"a1", "b2" or "c3".</summary>
    public string templeId;

    /// <summary>The festival's own currency.</summary>
    public int rewardId;
    public int trueDay;
}
