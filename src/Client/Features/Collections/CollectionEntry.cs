namespace Sixfold;

/// <summary>Something that can be entered into one of the collections. It reads the player's own record, so it always tells how things stand.</summary>
public sealed class CollectionEntry
{
    readonly DaoHengHeroValue? hero;
    readonly CollectInfoVO? thing;

    /// <summary>The attributes, with what the first level gives and each further one adds.</summary>
    readonly (int Attribute, double First, double Step)[] gains;

    CollectionEntry(int kind, int id, string name, int quality, (int Attribute, double First, double Step)[] gains, string price)
    {
        (Kind, Id, Name, Quality) = (kind, id, name, quality);
        this.gains = gains;
        Price = ResourceValue.ParseAll(price);
    }

    CollectionEntry(DaoHengHeroValue hero, XmlHero row, string[] terms)
        : this(ResourceType.HeroBid, row.id, row.name, row.quality, Gains(terms[0]), string.Join('|', terms[1..])) => this.hero = hero;

    CollectionEntry(CollectInfoVO thing, XmlItemArm row)
        : this(ResourceType.EquipBid, row.id, row.name, row.quality, Gains(row.list_attribute3, row.list_attribute3), row.list_attribute4) =>
        (this.thing, Top, NextPrice) = (thing, row.level_attribute, ResourceValue.ParseAll(row.cost_attribute));

    CollectionEntry(CollectInfoVO thing, XmlItemTreasure row)
        : this(ResourceType.TreasureBid, row.id, row.name, row.quality, Gains(row.list_attribute1, row.add_attribute), row.list_attribute2) =>
        (this.thing, Top, NextPrice) = (thing, row.level_attribute, ResourceValue.ParseAll(row.cost_attribute));

    /// <summary>A costume enters by being owned: what that gives stands apart from its levels.</summary>
    CollectionEntry(CollectInfoVO thing, XmlDress row)
        : this(ResourceType.DressBid, row.id, row.name, row.quality, Gains(row.list_attribute3, row.list_attribute3), "") =>
        (this.thing, Top, NextPrice) = (thing, row.level_attribute, ResourceValue.ParseAll(row.cost_attribute));

    /// <summary>A <see cref="ResourceType"/>.</summary>
    public int Kind { get; }

    public int Id { get; }
    public string Name { get; }
    public int Quality { get; }
    public int Top { get; } = 1;

    /// <summary>Of the entry itself.</summary>
    public List<ResourceValue> Price { get; }

    /// <summary>Of each further level.</summary>
    public List<ResourceValue> NextPrice { get; } = [];

    /// <summary>0 until it is entered.</summary>
    public int Level => hero is { activate: 1 } ? 1 : Kind == ResourceType.DressBid ? thing!.level : thing is { activate: 2 } ? Math.Max(1, thing.level) : 0;

    /// <summary>Whether the player has ever had one.</summary>
    public bool IsOwned => hero is { is_have: 1 } || thing is { activate: > 0 } || (Kind == ResourceType.DressBid && Player.HasCollected(XmlModel.Get<XmlDress>(Id)!));

    public bool CanRise => thing is { redDot: 1 } && Level > 0;

    /// <summary>In the order of the player's own lists, as are the other two.</summary>
    public static List<CollectionEntry> Heroes() => [.. Player.DaohengHeroes.Select(Of).OfType<CollectionEntry>()];

    public static List<CollectionEntry> Equips() => [.. Player.EquipCollect.Select(OfEquip).OfType<CollectionEntry>()];

    public static List<CollectionEntry> Treasures() => [.. Player.TreasuresCollect.Select(OfTreasure).OfType<CollectionEntry>()];

    /// <summary>Of something that no table knows there is none.</summary>
    public static CollectionEntry? Of(DaoHengHeroValue hero) =>
        XmlModel.Get<XmlHero>(hero.hero_id) is { } row && row.list_attribute?.Split(':') is [_, _, ..] terms ? new CollectionEntry(hero, row, terms) : null;

    public static CollectionEntry? OfEquip(CollectInfoVO thing) => XmlModel.Get<XmlItemArm>(thing.id) is { } row ? new CollectionEntry(thing, row) : null;

    public static CollectionEntry? OfTreasure(CollectInfoVO thing) => XmlModel.Get<XmlItemTreasure>(thing.id) is { } row ? new CollectionEntry(thing, row) : null;

    public static CollectionEntry? OfDress(CollectInfoVO thing) => XmlModel.Get<XmlDress>(thing.id) is { } row ? new CollectionEntry(thing, row) : null;

    /// <summary>The entry that a record of the player's is about. Those of things say their kind.</summary>
    public static CollectionEntry? Of(object? record) => record switch
    {
        CollectionEntry entry => entry,
        DaoHengHeroValue hero => Of(hero),
        CollectInfoVO { type: ResourceType.Equip } thing => OfEquip(thing),
        CollectInfoVO { type: ResourceType.Treasure } thing => OfTreasure(thing),
        CollectInfoVO { type: ResourceType.Dress } thing => OfDress(thing),
        _ => null,
    };

    /// <summary>What it gives to everybody in the line-up.</summary>
    public IEnumerable<(int Attribute, double Amount)> GainsAt(int level) => gains.Select(gain => (gain.Attribute, level > 0 ? gain.First + gain.Step * (level - 1) : 0));

    public string SayGain(int level) => string.Join('\n', GainsAt(level).Select(static gain => XmlModel.Get<XmlNumericBaseCell>(gain.Attribute) is { } cell ? $"{cell.display_st}+{cell.Say(gain.Amount)}" : ""));

    public object ToValue() => new ResourceValue { bid = Kind, id = Id, num = 1 }.ToValueByBID();

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    static (int Attribute, double First, double Step)[] Gains(string first, string step = "")
    {
        var steps = TableText.Rows(step);
        return [.. TableText.Rows(first).Where(static gain => gain.Length > 1).Select((gain, place) => ((int)gain[0], gain[1], place < steps.Length && steps[place].Length > 1 ? steps[place][1] : 0))];
    }
}
