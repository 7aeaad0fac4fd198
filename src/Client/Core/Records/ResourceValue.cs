using ProtoBuf;

namespace Sixfold;

/// <summary>One reward or cost: a kind of thing, which one, and how many.</summary>
[ProtoContract]
[ForScripts]
public sealed class ResourceValue
{
    /// <summary>The owned thing itself, when a rune stone is meant.</summary>
    [ProtoMember(1)] public int tid;

    [ProtoMember(2)] public int bid;

    /// <summary>Template; for resources one of the ids in <see cref="MajorType"/>.</summary>
    [ProtoMember(4)] public int id;

    [ProtoMember(5)] public long num;
    [ProtoMember(3)] public string ctype;

    [NotForScripts]
    public static ResourceValue Gold(long count) => Of(MajorType.Gold, count);

    public static ResourceValue Silver(long count) => Of(MajorType.Silver, count);

    /// <summary>So much of a <see cref="MajorType"/>.</summary>
    [NotForScripts]
    public static ResourceValue Of(int resource, long count) => new() { bid = ResourceType.ResourceBid, id = resource, num = count };

    /// <summary>Reads "kind,id,count"; none when it says something else.</summary>
    [NotForScripts]
    public static ResourceValue? Parse(string text) =>
        text.Split(',') is [var bid, var id, var num, ..] && int.TryParse(bid, out var kind) && int.TryParse(id, out var which) && long.TryParse(num, out var count)
            ? new ResourceValue { bid = kind, id = which, num = count } : null;

    /// <summary>Several with "|" between them; those that can't be read are left out.</summary>
    [NotForScripts]
    public static List<ResourceValue> ParseAll(string? text) => [.. (text ?? "").Split('|').Select(Parse).OfType<ResourceValue>()];

    /// <summary>Each thing once, in the order in which they first came.</summary>
    [NotForScripts]
    public static List<ResourceValue> Merge(IEnumerable<ResourceValue> things) =>
        [.. things.GroupBy(static thing => (thing.bid, thing.id)).Select(static same => new ResourceValue { bid = same.Key.bid, id = same.Key.id, ctype = same.First().ctype, num = same.Sum(static thing => thing.num) })];

    /// <summary>How much there is of a resource: silver, gold or another <see cref="MajorType"/>.</summary>
    [NotForScripts]
    public static long SumOf(IEnumerable<ResourceValue> things, int resource) =>
        things.Where(thing => thing.bid == ResourceType.ResourceBid && thing.id == resource).Sum(static thing => thing.num);

    /// <summary>The price, or the reward, of so many.</summary>
    [NotForScripts]
    public ResourceValue Times(long count) => new() { tid = tid, bid = bid, id = id, num = num * count, ctype = ctype };

    /// <summary>An owned record that shows this thing, chosen by <see cref="ctype"/>; itself for plain resources.</summary>
    public object ToValue() => ctype switch
    {
        ResourceType.AwakenSkill => new AwakenSkillVO { id = id },
        ResourceType.Equip => ToValue(ResourceType.EquipBid),
        ResourceType.EquipFragment => ToValue(ResourceType.EquipFragmentBid),
        ResourceType.Treasure => ToValue(ResourceType.TreasureBid),
        ResourceType.TreasureFragment => ToValue(ResourceType.TreasureFragmentBid),
        ResourceType.Dress => ToValue(ResourceType.DressBid),
        ResourceType.Direct => ToValue(ResourceType.DirectBid),
        ResourceType.Hero => ToValue(ResourceType.HeroBid),
        ResourceType.HeroDebris => ToValue(ResourceType.HeroDebrisBid),
        ResourceType.GenuineEnergy => ToValue(ResourceType.GenuineEnergyBid),
        ResourceType.Tactics => ToValue(ResourceType.TacticsBid),
        ResourceType.Stone => new StoneValue { item_id = id, num = num },
        ResourceType.AwakenEquip => ToValue(ResourceType.AwakenEquipBid),
        ResourceType.TreasureStone => ToValue(ResourceType.TreasureStoneBid),
        _ => this,
    };

    /// <summary>The same, chosen by <see cref="bid"/>.</summary>
    public object ToValueByBID() => ToValue(bid);

    /// <summary>What stands for a price: a touch on it tells how many the player has, not how many it takes.</summary>
    [NotForScripts]
    public object ToValueByBID(long owned) => new ResourceValue { tid = tid, bid = bid, id = id, num = owned, ctype = ctype }.ToValueByBID();

    object ToValue(int kind) => kind switch
    {
        ResourceType.EquipBid => new EquipValue { item_id = id, num = num },
        ResourceType.EquipFragmentBid => new EquipFragmentValue { item_id = id, num = num },
        ResourceType.TreasureBid => new TreasureValue { item_id = id, num = num },
        ResourceType.TreasureFragmentBid => new TreasureFragmentValue { item_id = id, num = num },
        ResourceType.DressBid => new EquipDressValue { item_id = id },
        ResourceType.DirectBid => new DirectValue { item_id = id, num = num },
        ResourceType.HeroBid => new HeroValue { hero_id = id, num = num },
        ResourceType.HeroDebrisBid => new HeroDebrisValue { id = id, num = num },
        ResourceType.GenuineEnergyBid => new GenuineValue { item_id = id, num = num },
        ResourceType.TacticsBid => new TacticsFragmentValue { item_id = id, num = num },
        ResourceType.StoneBid => new StoneValue { etid = tid, item_id = id, num = num },
        ResourceType.AwakenEquipBid => new AwakeBagValue { item_id = id, num = num },
        ResourceType.TreasureStoneBid => new TreasureStoneValue { item_id = id, num = num },
        _ => this,
    };
}
