namespace Sixfold.LocalServer.Features;

/// <summary>
/// Selling things of any kind. What was spent on them comes back with their price. What is worn, set in, locked in the line-up or too good to part with stays.
/// </summary>
static class Selling
{
    const int OnBench = 8;

    /// <param name="istr">number:count, joined by |</param>
    [Answers(3, 5)]
    static object Sell(Player player, int bid, string istr)
    {
        var kind = Kind.Find(bid) ?? throw new Refusal("这类物品不能出售");
        var earned = new List<ResourceValue>();
        foreach (var (number, count) in Read(istr))
        {
            var thing = kind.In(player.Things).Cast<object>().FirstOrDefault(thing => kind.Number(thing) == number) ?? throw new Refusal("您没有这个物品");
            if (kind.IsInUse(thing))
                throw new Refusal("使用中的物品不能出售");
            var price = Price(thing, player.World.Tables) ?? throw new Refusal("该物品不能出售");
            var spent = Spent.On(player, thing);
            Workshop.Reset(player, thing);
            player.Use(thing, count);
            earned.AddRange([.. player.Add(price, count), .. player.Add(spent)]);
        }

        return new { msg = "出售成功，获得" + string.Join("、", ResourceValue.Merge(earned).Select(part => $"{Goods.NameOf(player.World.Tables, part)}{part.num}")) };
    }

    static List<(int Number, long Count)> Read(string list)
    {
        var sold = new List<(int, long)>();
        foreach (var item in list.Split('|', StringSplitOptions.RemoveEmptyEntries))
            if (item.Split(':') is [var number, var count] && int.TryParse(number, out var id) && long.TryParse(count, out var many))
                sold.Add((id, many));
            else
                throw new Refusal("数量不正确");
        return sold.Count > 0 ? sold : throw new Refusal("请选择要出售的物品");
    }

    /// <summary>For one as it came, as tables write costs; none for what nobody buys.</summary>
    static string? Price(object thing, Tables tables) => thing switch
    {
        EquipValue equip when tables.Find<XmlItemArm>(equip.item_id) is { sell_able: 1 } row => Silver(row.sell_num),
        EquipFragmentValue fragment when tables.Find<XmlItemFragment>(fragment.item_id) is { sell_able: 1 } row => Silver(row.sell_num),
        TreasureValue treasure when tables.Find<XmlItemTreasure>(treasure.item_id) is { sell_able: 1 } row => Silver(row.sell_num),
        DirectValue direct when tables.Find<XmlItemDirect>(direct.item_id) is { sell_able: 1 } row => Silver(row.sell_num),
        StoneValue stone when tables.Find<XmlFushi>(stone.item_id) is { sell_able: 1 } row => Silver(row.sell_num),
        HeroValue { is_on: OnBench } hero when HeroForSale.IsUntouched(hero) && tables.Find<XmlHero>(hero.hero_id) is { sell_able: 1 } row => row.sell_num,
        _ => null,
    };

    static string Silver(long amount) => $"9,{MajorType.Silver},{amount}";
}
