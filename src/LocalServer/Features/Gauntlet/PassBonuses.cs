namespace Sixfold.LocalServer.Features;

/// <summary>Strength for the rest of a run, which stars buy after every third pass.</summary>
[Needs("HellBattle")]
static class PassBonuses
{
    const double Percent = 0.01;

    /// <summary>One of them has to be taken, so the cheapest costs no more than three passes bring at least.</summary>
    static readonly (int Stars, int Percent)[] prices = [(3, 2), (6, 5), (9, 8)];

    /// <summary>Each price buys another attribute.</summary>
    public static List<HellBattleWinBuffVO> Draw(World world)
    {
        var attributes = new[] { AttributeId.HpRate, AttributeId.AttackRate, AttributeId.GuardRate };
        world.Random.Shuffle(attributes);
        return [.. prices.Zip(attributes, static (price, attribute) => new HellBattleWinBuffVO { star = price.Stars, type = attribute, value = $"{price.Percent}" })];
    }

    public static IEnumerable<object> Price(IEnumerable<HellBattleWinBuffVO> offer, int purse) =>
        offer.Select(bonus => new { bonus.star, bonus.type, bonus.value, cc = bonus.star <= purse ? 1 : 0 });

    /// <summary>Whoever has earned few stars before he skipped the rest may not have enough for all.</summary>
    public static IEnumerable<object> OfSkipped(Gauntlet.State state) => state.Skipped.Index().Select(group => new
    {
        id = group.Item.Key,
        hell_id = XmlHellArmy.First - 1 + group.Item.Key,
        ast = state.Purse,
        open = 1,
        tmp_property = group.Item.Value.Select(bonus => new { bonus.star, bonus.type, bonus.value, enable = prices[0].Stars * group.Index + bonus.star > state.Purse ? 1 : 0 }),
    });

    [Answers(33, 7)]
    static object Buy(Player player, int cstar)
    {
        var state = player.Part<Gauntlet.State>();
        var bonus = state.Offer.Find(bonus => bonus.star == cstar) ?? throw new Refusal("没有这个加成");
        if (!Take(state, bonus))
            throw new Refusal("星数不足");
        state.Offer.Clear();
        return Gauntlet.Describe(player);
    }

    /// <param name="cstring">"7:9|9:3": the group, then the stars that the bonus costs. All of them, or none.</param>
    [Answers(33, 18)]
    static void BuySeveral(Player player, string cstring)
    {
        var state = player.Part<Gauntlet.State>();
        foreach (var choice in cstring.Split('|'))
            if (choice.Split(':') is [var group, var stars] && int.TryParse(group, out var last) && int.TryParse(stars, out var price)
                && state.Skipped.Remove(last, out var offer) && offer.Find(bonus => bonus.star == price) is { } bonus && !Take(state, bonus))
                throw new Refusal("没有足够星数激活加成");
        state.Skipped.Clear();
    }

    static bool Take(Gauntlet.State state, HellBattleWinBuffVO bonus)
    {
        if (bonus.star > state.Purse)
            return false;
        state.Purse -= bonus.star;
        state.Bonuses[bonus.type] = state.Bonuses.GetValueOrDefault(bonus.type) + int.Parse(bonus.value);
        return true;
    }

    /// <summary>What a hero is with all that was bought.</summary>
    public static Func<Prowess, Prowess> Of(Gauntlet.State state)
    {
        double Part(int attribute) => state.Bonuses.GetValueOrDefault(attribute) * Percent;
        return hero =>
        {
            var raised = hero.Raised(Part(AttributeId.HpRate), Part(AttributeId.AttackRate), Part(AttributeId.GuardRate));
            return raised with
            {
                PhysicalDefence = raised.PhysicalDefence * (1 + Part(AttributeId.PhysicalDefenceRate)),
                MagicDefence = raised.MagicDefence * (1 + Part(AttributeId.MagicDefenceRate)),
            };
        };
    }
}
