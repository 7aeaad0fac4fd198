namespace Sixfold;

[ForScripts]
public sealed class XmlExploreArea : IXmlRecord
{
    public int id;
    public string name;

    /// <summary>The player's level.</summary>
    public int open_need1;
    public string boss_dropshow;
    public string explore_dropshow;

    /// <summary>Power that is enough for it.</summary>
    public int fighting_adv;

    /// <summary>It brings so many times what the first area does.</summary>
    public int area_basis;
}
