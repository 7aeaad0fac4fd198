namespace Sixfold;

/// <summary>What a stage of the top fight brings; of several rows that fit, the first one counts.</summary>
[ForScripts]
public sealed class XmlTopFightReward : IXmlRecord
{
    public int id;
    public string name = "";

    /// <summary>1 groups, 2 elite brackets, 3 the last bracket.</summary>
    public int type;

    /// <summary>Points needed, or else the last rank that it is for.</summary>
    public int jifen;
    public int mingci;
    public string reward = "";

    /// <summary>Matches won.</summary>
    public int turn;
}
