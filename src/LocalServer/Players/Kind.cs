using System.Collections;
using System.Reflection;

namespace Sixfold.LocalServer;

/// <summary>One kind of thing that players own: its records, where they lie, and the push that tells of them.</summary>
sealed class Kind
{
    static readonly Kind[] all =
    [
        new(ResourceType.EquipBid, typeof(EquipValue), 1, false),
        new(ResourceType.EquipFragmentBid, typeof(EquipFragmentValue), 2, true),
        new(ResourceType.TreasureBid, typeof(TreasureValue), 3, false),
        new(ResourceType.TreasureFragmentBid, typeof(TreasureFragmentValue), 4, true),
        new(ResourceType.DressBid, typeof(EquipDressValue), 5, false),
        new(ResourceType.DirectBid, typeof(DirectValue), 6, true),
        new(ResourceType.HeroBid, typeof(HeroValue), 7, false),
        new(ResourceType.HeroDebrisBid, typeof(HeroDebrisValue), 8, true),
        new(ResourceType.GenuineEnergyBid, typeof(GenuineValue), 12, false),
        new(ResourceType.TacticsBid, typeof(TacticsFragmentValue), 13, true),
        new(ResourceType.StoneBid, typeof(StoneValue), 14, false),
        new(ResourceType.AwakenEquipBid, typeof(AwakeBagValue), 15, true),
        new(ResourceType.TreasureStoneBid, typeof(TreasureStoneValue), 16, false),
    ];

    readonly Type record;
    readonly FieldInfo list;
    readonly FieldInfo number;
    readonly FieldInfo id;
    readonly FieldInfo count;
    readonly FieldInfo? slot;

    Kind(int bid, Type record, int push, bool isStacking)
    {
        Bid = bid;
        Push = push;
        IsStacking = isStacking;
        this.record = record;
        list = typeof(Things).GetFields().Single(field => field.FieldType == typeof(List<>).MakeGenericType(record));
        number = Field("etid", "htid");
        id = Field("item_id", "hero_id", "id");
        count = Field("num");
        slot = record.GetField("hpos") ?? record.GetField("suit");
    }

    public int Bid { get; }

    /// <summary>The command of module 120.</summary>
    public int Push { get; }

    /// <summary>Whether equal things are one record with a count.</summary>
    public bool IsStacking { get; }

    /// <summary>How many equal things one record holds at most. Of treasures, food lies in stacks.</summary>
    public long MostIn(int id, Tables tables) =>
        IsStacking ? long.MaxValue : Bid == ResourceType.TreasureBid ? Math.Max(tables.Find<XmlItemTreasure>(id)?.max_stack ?? 1, 1) : 1;

    public static Kind? Find(int bid) => Array.Find(all, kind => kind.Bid == bid);

    /// <summary>Whether it is a thing with a number of its own, and not a record about things.</summary>
    public static bool IsOne(object thing) => Array.Exists(all, kind => kind.record == thing.GetType());

    public static Kind Of(object thing) => Of(thing.GetType());

    public static Kind Of(Type record) => Array.Find(all, kind => kind.record == record) ?? throw new ArgumentException($"{record.Name} is nothing that players own");

    FieldInfo Field(params string[] names) => names.Select(record.GetField).First(field => field is not null)!;

    public IList In(Things things) => (IList)list.GetValue(things)!;

    public object Make(int number, int id)
    {
        var thing = Activator.CreateInstance(record)!;
        this.number.SetValue(thing, number);
        this.id.SetValue(thing, id);
        record.GetField("major_type")?.SetValue(thing, Bid);
        return thing;
    }

    public int Number(object thing) => (int)number.GetValue(thing)!;

    public int Id(object thing) => (int)id.GetValue(thing)!;

    /// <summary>Worn, set in, or standing in the line-up; never taken as a cost.</summary>
    public bool IsInUse(object thing) => slot is not null && (int)slot.GetValue(thing)! > 0;

    public long Count(object thing) => Convert.ToInt64(count.GetValue(thing));

    public void SetCount(object thing, long value) => count.SetValue(thing, Convert.ChangeType(value, count.FieldType));
}
