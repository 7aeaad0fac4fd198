/*
 * Ranks the citizens of a region, players and townspeople alike, by the week's peaches or by
 * reputation, and rewards the best pickers at the week's end. Show and Pay both take the peach
 * order from Pickers, so the ranks that players see are reckoned as those that are paid. The
 * counts themselves live in Growers, and Pay has them cleared when it is done.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Who has picked the most peaches in a week, for each region by itself, and what people think of everybody.</summary>
static class PeachRanking
{
    const int Shown = 50;
    const int ByPeaches = 1;

    static IEnumerable<(Citizen Citizen, Growers.Grower Grower)> Of(World world, int region) =>
        Town.All(world).Where(citizen => OrchardRegion.Of(citizen.Level) == region).Select(citizen => (citizen, Growers.Of(world, citizen.Id)));

    /// <summary>
    /// Whoever has picked nothing is left out and so has no rank. Equal counts go to the lower id,
    /// which keeps the order the same from call to call.
    /// </summary>
    static List<(Citizen Citizen, Growers.Grower Grower)> Pickers(World world, int region) =>
        [.. Of(world, region).Where(static one => one.Grower.Peaches > 0).OrderByDescending(static one => one.Grower.Peaches).ThenBy(static one => one.Citizen.Id)];

    /// <param name="region_id">Whose people.</param>
    /// <param name="type">1 for the week's peaches, 2 for reputations.</param>
    [Answers(30, 25), Needs("Factory")]
    static object Show(Player player, int region_id, int type)
    {
        var world = player.World;
        // Called for its effect: on the first visit it settles the townspeople, whose peaches and
        // reputations are ranked below.
        Orchard.Trees(world);
        var order = type == ByPeaches ? Pickers(world, region_id) : [.. Of(world, region_id).OrderByDescending(static one => one.Grower.Reputation).ThenByDescending(static one => one.Citizen.Level)];
        // The player's own place is sought in the whole order, not just the 50 shown; FindIndex
        // gives -1 when he is missing, which becomes 0.
        return new
        {
            listvo = order.Take(Shown).Select((one, index) => Describe(world, one.Citizen, one.Grower, index + 1, type == ByPeaches ? region_id : 0)),
            selforder = order.FindIndex(one => one.Citizen.Id == player.Id) + 1,
            exp = Growers.Of(world, player.Id).Peaches,
        };
    }

    /// <param name="region">The one that his reward is for; 0 when his tree is looked for.</param>
    static FactoryTopListValue Describe(World world, Citizen citizen, Growers.Grower grower, int rank, int region)
    {
        var tree = Orchard.HeldBy(world, citizen.Id);
        return new FactoryTopListValue
        {
            region_id = region > 0 ? region : tree?.Region ?? 0,
            page_id = tree?.Page ?? 0,
            page_pos = tree?.Place ?? 0,
            kb = grower.Reputation,
            accountid = OrchardVisits.AccountOf(citizen.Id),
            nickname = citizen.Name,
            family_name = citizen.Guild,
            level = citizen.Level,
            power = citizen.Power,
            hero_id = citizen.Hero,
            order = rank,
            exp = grower.Peaches,
        };
    }

    [At(Growers.WeekBegins)]
    static void Pay(World world)
    {
        if (!Orchard.IsBegun(world))
            return;
        for (var region = 1; region <= OrchardRegion.Count; region++)
            foreach (var (citizen, rank) in Pickers(world, region).Select(static (one, index) => (one.Citizen, index + 1)))
                if (citizen.Player is { } player && RewardOf(world, region, rank) is { } reward)
                    Mailbox.Post(player, new Letter { Kind = Letter.FromTown, Sender = "桃园", Title = "一周蜜桃榜", Text = $"这一周您收的蜜桃排在第{rank}名，这是奖励。", Reward = reward });
        // Only after all regions are paid, since it clears everybody's peaches at once.
        Growers.BeginWeek(world);
    }

    /// <summary>
    /// Null when no row has this region and exactly this rank, and then Pay sends no letter.
    /// </summary>
    static string? RewardOf(World world, int region, int rank) =>
        world.Tables.All<XmlFactoryRanking>().FirstOrDefault(row => OrchardRegion.Of(row.belong) == region && row.ranking == rank)?.reward;
}
