namespace Sixfold.LocalServer.Features;

/// <summary>A guild and who belongs to it: players and people in town alike.</summary>
public sealed class Guild
{
    /// <summary>How many it has room for without any hall.</summary>
    const int LeastRoom = 20;

    public int Id;
    public string Name = "";

    /// <summary>What everybody may read.</summary>
    public string Manifesto = "";

    /// <summary>What only members read.</summary>
    public string Notice = "";

    /// <summary>Its parts of <see cref="XmlPattern"/>, from the ground up, with commas between them.</summary>
    public string Banner = "";

    /// <summary>The key of what it has conquered in <see cref="XmlGVGZuHui"/>.</summary>
    public string Badge = "";
    public int Founded;

    /// <summary>Construction points that are left to build with.</summary>
    public int Points;

    /// <summary>Consumables in store, by their number.</summary>
    public SortedDictionary<int, int> Stock = [];

    /// <summary>By the number of their colour.</summary>
    public SortedDictionary<int, int> Pearls = [];

    /// <summary>Levels, in the order of <see cref="GuildBuilding"/>.</summary>
    public int[] Buildings = [1, 0, 0, 0, 0];

    /// <summary>In the order in which they came.</summary>
    public List<GuildMember> Members = [];

    /// <summary>Who would like to come, the first one first.</summary>
    public List<int> Applicants = [];

    /// <summary>Who leads it.</summary>
    public int Leader => Members.Find(static member => member.Place == GuildMember.Leader)?.Id ?? 0;

    /// <summary>That of its hall.</summary>
    public int Level => LevelOf(GuildBuilding.Hall);

    public int Room => LeastRoom + Level;

    public bool IsFull => Members.Count >= Room;

    /// <summary>The field grows with the hall.</summary>
    public int LevelOf(int building) => Buildings[building == FamilyTeachInfoValue.Copy ? 0 : building - GuildBuilding.Hall];

    public GuildMember? Find(int member) => Members.Find(one => one.Id == member);

    public IEnumerable<Citizen> People(World world) => Members.Select(member => Town.Find(world, member.Id)).OfType<Citizen>();

    public IEnumerable<Player> Players(World world) => Members.Select(member => world.Find(member.Id)).OfType<Player>();
}
