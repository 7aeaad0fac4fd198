/*
 * Swaps an untrained hero, for gold, for one from a drawn list. Offer draws the list and keeps it
 * in State.Offers under the hero's own number; Exchange accepts nobody outside that list, so Offer
 * has to come first. Both pass through Find, which turns away trained heroes and those of low
 * quality.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Untrained heroes are exchanged for others of the same aptitude.</summary>
[Needs(ModuleName.HeroExchange)]
static class HeroExchange
{
    const int Offered = 6;
    const int EachDay = 3;
    const int RefreshPrice = 50;
    const int LeastQuality = 5;

    public sealed class State : DailyState
    {
        /// <summary>
        /// Paid redraws left today, shared by all of the player's heroes.
        /// </summary>
        public int Left;

        /// <summary>Who is offered for which hero. Looking again changes nothing.</summary>
        public SortedDictionary<int, int[]> Offers = [];

        /// <summary>
        /// Yesterday's lists go too, so Exchange refuses until Offer has drawn a new one.
        /// </summary>
        protected override void BeginDay() => (Left, Offers) = (EachDay, []);
    }

    [Answers(2, 25)]
    static object Offer(Player player, int htid, int proc = 0)
    {
        var (state, row) = (player.Part<State>(), Find(player, htid));
        var others = Others(player.World.Tables, row);
        if (proc == 1)
        {
            // With six candidates or fewer a redraw would bring the same ones, so it is refused
            // before any gold is taken.
            if (others.Length <= Offered)
                throw new Refusal("这个资质的武将都在这里了");
            if (state.Left < 1)
                throw new Refusal("今日刷新次数已用完");
            player.Pay(MajorType.Gold, RefreshPrice);
            state.Left--;
            // Without a stored list the step below draws again.
            state.Offers.Remove(htid);
        }

        if (state.Offers.GetValueOrDefault(htid) is not { } offer)
        {
            // Shuffles in place, which leaves the table alone because Others builds a new array
            // for each call.
            player.World.Random.Shuffle(others);
            state.Offers[htid] = offer = [.. others.Take(Offered)];
        }

        return Describe(row, offer, others.Length > Offered ? state.Left : 0);
    }

    /// <summary>
    /// The exchange table's quality is matched with the hero's qualifications; his own quality sets
    /// the price.
    /// </summary>
    static int[] Others(Tables tables, XmlHero row) =>
        [.. tables.All<XmlHeroExchange>().Where(other => other.quality == row.qualifications && other.hero_id != row.id).Select(static other => other.hero_id)];

    [Answers(2, 26)]
    static object Exchange(Player player, int htid, int dir)
    {
        var (state, row) = (player.Part<State>(), Find(player, htid));
        if (state.Offers.GetValueOrDefault(htid)?.Contains(dir) != true)
            throw new Refusal("这位武将已经走了，名单已更新");
        // Quality 5 costs 200, 6 costs 600 and 7 costs 1800.
        player.Pay(MajorType.Gold, Price(row));
        player.Use(player.Own<HeroValue>(htid));
        state.Offers.Remove(htid);
        player.Add(ResourceType.HeroBid, dir, 1);
        return Describe(row, [], state.Left);
    }

    static object Describe(XmlHero row, int[] heroes, int left) =>
        new { listvo = new { quatw = heroes, quath = heroes, num = left, gold = new[] { Price(row), Price(row), RefreshPrice, RefreshPrice } } };

    static XmlHero Find(Player player, int htid)
    {
        var hero = player.Own<HeroValue>(htid);
        var row = player.World.Tables.Get<XmlHero>(hero.hero_id);
        // The least quality also keeps the exponent in Price from going below 0.
        return hero.IsUntouched() && row.quality >= LeastQuality ? row : throw new Refusal("请选择一位没有练过的橙色以上武将");
    }

    /// <summary>Three times as much for each quality.</summary>
    static int Price(XmlHero row) => 200 * (int)Math.Pow(3, row.quality - LeastQuality);
}
