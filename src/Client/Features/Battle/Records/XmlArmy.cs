namespace Sixfold;

/// <summary>One wave of foes.</summary>
[ForScripts]
public sealed class XmlArmy : IXmlRecord
{
    public int id;
    public string name;
    public int fort_id;

    /// <summary>By slot with commas; 0 or nothing leaves the slot empty.</summary>
    public string monster_id;

    /// <summary>Those of them who are bosses.</summary>
    public string boss_id;
}
