namespace Sixfold;

/// <summary>Something that has happened on the way.</summary>
[ForScripts]
public sealed class ExploreEventValue
{
    /// <summary>1 for a story, others for fights.</summary>
    public int etype_id;

    /// <summary>Key of <see cref="XmlExploreCase"/>.</summary>
    public int event_id;
    public int win;

    /// <summary>Whoever came to rob, his guild and his power.</summary>
    public string uname = "";
    public string fn = "";
    public long battle_num;

    /// <summary>The robber's; 0 for whoever the table names.</summary>
    public int hero_id;

    /// <summary>What was won or lost, in words.</summary>
    public string reward = "";
    public int idx;
}
