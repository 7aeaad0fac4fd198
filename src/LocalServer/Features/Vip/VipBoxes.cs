/*
 * Counts the citizens at or above a tier's VIP level and lets players claim boxes for that count.
 * The id of the run chooses the table of tiers and whether a box opens once, when enough people
 * are there, or once for each of them. Open subtracts what the player has taken, Left adds the
 * condition on the player's own VIP level, and List, Claim and Waiting build on these.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Boxes that everybody in town gets for the VIP levels of all.</summary>
static class VipBoxes
{
    const int Once = 6001;
    const int ForEach = 6101;
    const int Numbers = 10;

    [Answers(24, 68)]
    static object List(Player player, int activity_id)
    {
        var run = Calendar.Get(player, activity_id, ModuleName.VipServerGift);
        return new
        {
            remainingTime = run.Left(player.World),
            listInfo = Tiers(player.World, run).Select(tier => new
            {
                sid = tier.id, cur_num = Count(player.World, tier), list = Enumerable.Range(1, VipTier.Boxes).Select(box => new[] { box, State(player, run, tier, box) }),
            }),
        };
    }

    [Answers(24, 69)]
    static void Claim(Player player, int activity_id, int sid, int id)
    {
        var run = Calendar.Get(player, activity_id, ModuleName.VipServerGift);
        var tier = Tiers(player.World, run).FirstOrDefault(tier => tier.id == sid);
        // The range of id is checked before Left, which uses it as an index into get_limit.
        if (tier is null || id is < 1 or > VipTier.Boxes || Left(player, run, tier, id) < 1)
            throw new Refusal("尚未达到领取条件");
        var taken = Taken(player, run);
        // Changes the dictionary that Open reads, so the next claim finds one box fewer.
        taken[KeyOf(tier, id)] = taken.GetValueOrDefault(KeyOf(tier, id)) + 1;
        player.Add(tier.reward[id - 1]!);
    }

    /// <summary>
    /// A box that may be taken three more times gives its reward three times here.
    /// </summary>
    [Unclaimed(Once), Unclaimed(ForEach)]
    static IEnumerable<string> Waiting(Player player, EventRun run) =>
        from tier in Tiers(player.World, run) from box in Enumerable.Range(1, VipTier.Boxes) from _ in Enumerable.Range(0, Left(player, run, tier, box)) select tier.reward[box - 1];

    static IEnumerable<VipTier> Tiers(World world, EventRun run) => run.Id == Once ? world.Tables.All<XmlVipNum1>() : world.Tables.All<XmlVipNum2>();

    static int Count(World world, VipTier tier) => Town.All(world).Count(citizen => citizen.Vip >= tier.Level);

    /// <summary>Where each is given once: 0 not reached, 1 ready, 2 claimed. Otherwise how many are left, whoever may have them.</summary>
    static int State(Player player, EventRun run, VipTier tier, int box) =>
        run.Id == ForEach ? Open(player, run, tier, box) : Taken(player, run).ContainsKey(KeyOf(tier, box)) ? 2 : Left(player, run, tier, box);

    /// <summary>
    /// A limit of 0 or less closes the box to everybody, whatever their VIP level.
    /// </summary>
    static int Left(Player player, EventRun run, VipTier tier, int box) =>
        tier.get_limit[box - 1] is var least && least > 0 && player.User.vip_lv >= least ? Open(player, run, tier, box) : 0;

    static int Open(Player player, EventRun run, VipTier tier, int box)
    {
        var count = Count(player.World, tier);
        // With 7 people and 3 taken, ForEach leaves 4. Otherwise 7 people where 5 are needed make
        // 1, and 0 once it is taken. Max keeps the result from going below 0 if the count has
        // fallen since.
        return Math.Max((run.Id == ForEach ? count : count >= tier.People ? 1 : 0) - Taken(player, run).GetValueOrDefault(KeyOf(tier, box)), 0);
    }

    /// <summary>
    /// Tier 3 and box 2 make 32. Keys stay distinct only while box numbers are below Numbers.
    /// </summary>
    static int KeyOf(VipTier tier, int box) => tier.id * Numbers + box;

    static SortedDictionary<int, int> Taken(Player player, EventRun run) => LadderProgress.Of(player, run.Id, run.First).Taken;
}
