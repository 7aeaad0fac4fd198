/*
 * Sells draws on three tiers, singly or by ten, and gives one gift a day for the points they
 * bring. The state counts the draws per tier in Made, and points are always computed from it,
 * never stored. Taken holds only the mark that the gift was taken. Each request gets the state
 * through Today before it reads Made, and List needs exactly as many tiers as it names, at least
 * three rows called "draw".
 */
using System.Globalization;
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>Draws on three tiers, whose points of a day bring a gift: lists/luck.xml.</summary>
static class LuxuryDraws
{
    const int Event = 22;
    /// <summary>
    /// The single entry that Taken can get here: the gift, not a tier.
    /// </summary>
    const int Gift = 1;

    public sealed class State : EarnedDays
    {
        /// <summary>Draws of the day on each tier.</summary>
        public int[] Made = [];

        protected override void BeginDay()
        {
            // Runs while Made still holds the counts from before; only then are they set back.
            base.BeginDay();
            Made = new int[3];
        }
    }

    [Answers(24, 20)]
    static object List(Player player)
    {
        var run = Calendar.Get(player, Event);
        var (state, tiers, gift) = (Today(player, run), Tiers(player.World), GiftOf(player.World));
        return new
        {
            item = tiers.Select((tier, place) => new
            {
                type = place + 1,
                consume = Goods.Read(tier.Text("price")).First(),
                point = tier.Number("points"),
                list = Goods.Read(string.Join('|', Prizes(tier).Select(static prize => prize[1]))),
            }),
            scoreCur = Points(player.World, state),
            scoreMax = gift.Number("points"),
            levelFirCur = state.Made[0],
            levelFirMax = tiers[0].Number("times"),
            levelTwoCur = state.Made[1],
            levelTwoMax = tiers[1].Number("times"),
            levelThreeCur = state.Made[2],
            levelThreeMax = tiers[2].Number("times"),
            levelSpec = state.Taken.Contains(Gift) ? 1 : 0,
            item_reward = Goods.Read(gift.Text("reward")),
            remainingTime = run.Left(player.World),
        };
    }

    [Answers(24, 21)]
    static object Draw(Player player, int ltype, int ten)
    {
        var state = Today(player, Calendar.Get(player, Event));
        var tier = Tiers(player.World).Numbered(ltype) ?? throw new Refusal("没有这个奖励");
        // Everything but 1 means a single draw.
        var count = ten == 1 ? 10 : 1;
        // All ten must fit: with 15 of 20 made, ten more are refused, while five single draws are
        // still possible.
        if (state.Made[ltype - 1] + count > tier.Number("times"))
            throw new Refusal("剩余次数不足");
        // Paid before it is counted, so if Pay throws, no draw is used up.
        player.Pay(tier.Text("price"), count);
        state.Made[ltype - 1] += count;
        var prizes = Prizes(tier);
        // Each prize is split at '#': the number in front goes to Pick, the part behind is what
        // the player gets. ToList makes the draws happen here and once; left lazy, they would run
        // whenever the answer is read, and again at each reading.
        return new { item = Enumerable.Range(0, count).SelectMany(_ => player.Add(player.World.Pick(prizes, static prize => int.Parse(prize[0], CultureInfo.InvariantCulture))[1])).ToList() };
    }

    [Answers(24, 22)]
    static object TakeGift(Player player)
    {
        var state = Today(player, Calendar.Get(player, Event));
        // Checked before the gift is marked as taken, from two facts: whether it was taken and
        // whether the points suffice.
        Claim.Check(Claim.Of(state.Taken.Contains(Gift), HasGift(player.World, state)));
        state.Taken.Add(Gift);
        return new { item = player.Add(GiftOf(player.World).Text("reward")) };
    }

    [Unclaimed(Event)]
    static IEnumerable<string> Unclaimed(Player player, EventRun run) => Left(player.World, Today(player, run));

    /// <summary>
    /// The day and the set are ignored, because the points depend on Made, which only the state
    /// itself has.
    /// </summary>
    static State Today(Player player, EventRun run) => EarnedDays.Of<State>(player, run, (_, _) => Left(player.World, run.Of<State>(player)));

    static IEnumerable<string> Left(World world, State state) => HasGift(world, state) && !state.Taken.Contains(Gift) ? [GiftOf(world).Text("reward")] : [];

    static bool HasGift(World world, State state) => Points(world, state) >= GiftOf(world).Number("points");

    /// <summary>
    /// Tiers with 1, 5 and 10 points and 3, 2 and 1 draws make 3 + 10 + 10 = 23. Zip stops at the
    /// shorter side, so an empty Made gives 0.
    /// </summary>
    static int Points(World world, State state) => Tiers(world).Zip(state.Made, static (tier, made) => tier.Number("points") * made).Sum();

    static XElement[] Tiers(World world) => [.. world.Tables.List("luck").Where(static row => row.Name == "draw")];

    static XElement GiftOf(World world) => world.Tables.List("luck").First(static row => row.Name == "gift");

    static string[][] Prizes(XElement tier) => Array.ConvertAll(tier.Text("prizes").Split('|'), static prize => prize.Split('#'));
}
