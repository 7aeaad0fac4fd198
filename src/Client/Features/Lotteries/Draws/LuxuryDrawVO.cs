namespace Sixfold;

/// <summary>Three tiers of draws, and the points of the day.</summary>
[ForScripts]
public sealed class LuxuryDrawVO
{
    public ActionResult actionResult;
    public List<LuxuryDrawItemVO> item = [];
    public int scoreCur;

    /// <summary>So many bring the gift.</summary>
    public int scoreMax;

    /// <summary>Draws made today, and how many there may be.</summary>
    public int levelFirCur;
    public int levelFirMax;
    public int levelTwoCur;
    public int levelTwoMax;
    public int levelThreeCur;
    public int levelThreeMax;

    /// <summary>1 when today's gift was claimed.</summary>
    public int levelSpec;
    public string time_str;
    public List<ResourceValue> item_reward = [];
    public int activity_id;
    public int remainingTime;
    public int type;

    [NotForScripts]
    public int LeftOn(int tier) => tier switch
    {
        1 => levelFirMax - levelFirCur,
        2 => levelTwoMax - levelTwoCur,
        _ => levelThreeMax - levelThreeCur,
    };
}
