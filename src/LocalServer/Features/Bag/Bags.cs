using System.Reflection;

namespace Sixfold.LocalServer.Features;

/// <summary>How much the bags hold, and what it costs to widen them.</summary>
static class Bags
{
    /// <summary>The fields of the player's record that say how many things of a kind there is room for.</summary>
    static readonly Dictionary<int, FieldInfo> sizes = new Dictionary<int, string>
    {
        [ResourceType.EquipBid] = nameof(UserValue.max_equip),
        [ResourceType.EquipFragmentBid] = nameof(UserValue.max_equip_fragment),
        [ResourceType.TreasureBid] = nameof(UserValue.max_treasure),
        [ResourceType.DressBid] = nameof(UserValue.max_dress),
        [ResourceType.DirectBid] = nameof(UserValue.max_direct),
        [ResourceType.HeroBid] = nameof(UserValue.max_hero),
        [ResourceType.GenuineEnergyBid] = nameof(UserValue.max_genuine),
    }.ToDictionary(static size => size.Key, static size => typeof(UserValue).GetField(size.Value)!);

    public static int Room(Player player, int bid) =>
        sizes[bid].GetValue(player.User) is int and > 0 and var room ? room : player.World.Tables.Find<XmlBagAdd>(bid)?.initial ?? 0;

    /// <summary>Refuses when one more thing of that kind would be too many.</summary>
    public static void NeedRoom(Player player, int bid)
    {
        if (Kind.Find(bid)!.In(player.Things).Count >= Room(player, bid))
            throw new Refusal(bid == ResourceType.GenuineEnergyBid ? "真气仓库已满，用多余的真气强化可以腾出位置" : $"{player.World.Tables.Get<XmlBagAdd>(bid).name}背包已满");
    }

    /// <summary>One step wider. The client adds the same number by itself.</summary>
    [Answers(3, 8)]
    static void Widen(Player player, int bid)
    {
        var row = player.World.Tables.Get<XmlBagAdd>(bid);
        if (!sizes.TryGetValue(bid, out var size))
            throw new Refusal("该背包不能扩充");
        var room = Room(player, bid) + row.each;
        var price = row.expand.OfType<string>().Select(static step => step.Split(',')).FirstOrDefault(step => step[0] == $"{room}");
        if (room > row.max || price is null)
            throw new Refusal("背包已扩充到上限");
        if (Kind.Find(bid)!.In(player.Things).Count >= row.max)
            throw new Refusal($"{row.name}太多，扩充到上限也放不下，请先清理一些");
        player.Pay(MajorType.Gold, long.Parse(price[1]));
        size.SetValue(player.User, room);
        player.Knows(size.Name);
    }
}
