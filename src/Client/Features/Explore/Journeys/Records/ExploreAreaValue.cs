namespace Sixfold;

/// <summary>How the team's journey through an area stands.</summary>
[ForScripts]
public sealed class ExploreAreaValue
{
    public const int Over = 2;

    /// <summary>0 without a journey, 2 when it is over and its finds wait.</summary>
    public int dstatus;

    /// <summary>Key of <see cref="XmlExploreArea"/>; 0 without a journey.</summary>
    public int area_id;

    /// <summary>Seconds left, and until something happens again.</summary>
    public int ctime;
    public int nexttime;

    /// <summary>Adventures that wait for a decision.</summary>
    public int adv_cout;
    public long battle_num;

    /// <summary>What has happened, the newest last.</summary>
    public List<ExploreEventValue> eventlist = [];
    public List<ExploreNodeValue> arealist = [];
    public List<ExploreAdvValue> adventurelist = [];
}
