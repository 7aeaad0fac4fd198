/*
 * Turns reward and cost texts into ResourceValue records and back, and helps Player report them.
 * Player.Add and Player.Pay take texts through Read, and Player.Add answers with a record from
 * Make. When a payment falls short, NameOf supplies the name for the refusal's text and HasPopup
 * decides whether the refusal carries the resource's id. The two dictionaries are only read once
 * they are filled.
 */
using System.Globalization;

namespace Sixfold.LocalServer;

/// <summary>Rewards and costs as the tables write them.</summary>
public static class Goods
{
    /// <summary>
    /// Keyed by bid, with the same kinds that Kind lists. A kind missing here would get the general
    /// ResourceType.Resource in Make.
    /// </summary>
    static readonly Dictionary<int, string> kinds = new()
    {
        [ResourceType.EquipBid] = ResourceType.Equip,
        [ResourceType.EquipFragmentBid] = ResourceType.EquipFragment,
        [ResourceType.TreasureBid] = ResourceType.Treasure,
        [ResourceType.TreasureFragmentBid] = ResourceType.TreasureFragment,
        [ResourceType.DressBid] = ResourceType.Dress,
        [ResourceType.DirectBid] = ResourceType.Direct,
        [ResourceType.HeroBid] = ResourceType.Hero,
        [ResourceType.HeroDebrisBid] = ResourceType.HeroDebris,
        [ResourceType.GenuineEnergyBid] = ResourceType.GenuineEnergy,
        [ResourceType.TacticsBid] = ResourceType.Tactics,
        [ResourceType.StoneBid] = ResourceType.Stone,
        [ResourceType.AwakenEquipBid] = ResourceType.AwakenEquip,
        [ResourceType.TreasureStoneBid] = ResourceType.TreasureStone,
    };

    /// <summary>
    /// Keyed by the resource's id, since resources share one bid. An id without an entry, such as
    /// MajorType.SoulJade, falls back to ResourceType.Resource.
    /// </summary>
    static readonly Dictionary<int, string> resources = new()
    {
        [MajorType.Silver] = ResourceType.Silver,
        [MajorType.Gold] = ResourceType.Gold,
        [MajorType.HeroSoul] = ResourceType.Soul,
        [MajorType.Order] = ResourceType.Order,
        [MajorType.Endurace] = ResourceType.Endurace,
        [MajorType.Prestige] = ResourceType.Prestige,
        [MajorType.Contribution] = ResourceType.Contribution,
        [MajorType.Star] = ResourceType.Star,
    };

    /// <summary>kind,id,count joined by |. Nothing for an empty text.</summary>
    public static IEnumerable<ResourceValue> Read(string text)
    {
        // Runs lazily: a malformed item throws only when the caller's loop reaches it, after the
        // items before it were handed out.
        foreach (var item in text.Split('|', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            // Both separators count alike, so 3,15,2 and 3:15:2 give the same record. Empty fields
            // are kept: 3,,2 passes the length check and fails in int.Parse.
            var fields = item.Split(',', ':');
            if (fields.Length != 3)
                throw new FormatException($"{item} is not kind,id,count");
            yield return Make(int.Parse(fields[0], CultureInfo.InvariantCulture), int.Parse(fields[1], CultureInfo.InvariantCulture), long.Parse(fields[2], CultureInfo.InvariantCulture));
        }
    }

    /// <summary>As <see cref="Read"/> reads it.</summary>
    public static string Write(IEnumerable<ResourceValue> things) =>
        string.Join('|', things.Select(static thing => string.Create(CultureInfo.InvariantCulture, $"{thing.bid},{thing.id},{thing.num}")));

    /// <summary>
    /// The tid stays 0 unless the caller passes the number of an owned thing, as Player.Add does.
    /// </summary>
    public static ResourceValue Make(int bid, int id, long count, int number = 0) => new()
    {
        tid = number,
        bid = bid,
        id = id,
        num = count,
        ctype = (bid == ResourceType.ResourceBid ? resources.GetValueOrDefault(id) : kinds.GetValueOrDefault(bid)) ?? ResourceType.Resource,
    };

    /// <summary>Of a resource or of something in the bag.</summary>
    public static string NameOf(Tables tables, ResourceValue thing) => thing.bid switch
    {
        ResourceType.ResourceBid => tables.Find<XmlResourceBaseCell>(thing.id)?.name,
        ResourceType.TreasureBid => tables.Find<XmlItemTreasure>(thing.id)?.name,
        _ => tables.Find<XmlItemDirect>(thing.id)?.name,
    } ?? "";

    /// <summary>Whether the client has more to say about a lack of it than the text.</summary>
    public static bool HasPopup(int id) => id is MajorType.Silver or MajorType.Gold or MajorType.Order or MajorType.Endurace or MajorType.SoulJade;
}
