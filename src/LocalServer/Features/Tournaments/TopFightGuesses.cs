using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>
/// Before the last bracket, everybody can back one of its sixteen. Each pack is a bet of its price; who has guessed the first, the second or one of the next two
/// shares what all have bet.
/// </summary>
[Needs("StrongestMatch")]
static class TopFightGuesses
{
    const double MostReturned = 10;
    const int Consolation = 5_000_000;

    /// <summary>How many people buy each pack, on average, and what its buyers get of each pool: as much as they have put in.</summary>
    static readonly (int Buyers, double Share)[] packs = [(60, 0.2), (45, 0.3), (30, 0.5)];

    /// <summary>Of ten who back somebody, so many would back the next weaker one.</summary>
    const double Fame = 0.7;

    /// <summary>The share of the first and the second, and what the next two have together.</summary>
    static readonly (int Wins, string Place, double Share)[] pools = [(4, "冠军", 0.4), (3, "亚军", 0.3), (2, "四强", 0.3)];

    public sealed class State
    {
        /// <summary>By id, how many people have bought each pack for somebody.</summary>
        public SortedDictionary<int, int[]> Crowd = [];
    }

    /// <summary>People make up their minds.</summary>
    public static void Open(World world)
    {
        var (crowd, field) = (world.Part<State>().Crowd, world.Part<TopFightWeek.State>().Last.Field);
        crowd.Clear();
        foreach (var one in field)
            crowd[one.Id] = new int[packs.Length];
        var places = field.OrderByDescending(one => field.Count(other => other != one && Bouts.IsBetter(world, one, other))).ToList();
        for (var pack = 0; pack < packs.Length; pack++)
            for (var i = world.Random.Next(packs[pack].Buyers / 2, packs[pack].Buyers * 3 / 2); i > 0; i--)
                crowd[world.Pick(places, one => Math.Pow(Fame, places.IndexOf(one))).Id][pack]++;
    }

    static IEnumerable<(Player Player, TopFight.Own Own)> Guessers(World world)
    {
        var known = PacksOf(world).Count;
        return world.Players.Select(static player => (player, player.Part<TopFight.Own>())).Where(one => one.Item2.Pack > 0 && one.Item2.Pack <= known);
    }

    static List<XmlTopFightGuess> PacksOf(World world) => [.. world.Tables.All<XmlTopFightGuess>().Take(packs.Length)];

    static int PriceOf(XmlTopFightGuess pack) => int.Parse(pack.cost.Split(',')[^1], CultureInfo.InvariantCulture);

    /// <summary>People come one after the other until the end.</summary>
    static double ShareOfCrowd(World world)
    {
        var (from, until) = (world.Last("Thu 20:00"), world.Next("Sat 0:00"));
        return TopFightWeek.StageOf(world) == TopFightStage.Guessing ? (double)(world.Now - from) / (until - from) : 1;
    }

    /// <summary>How often each pack was bought for somebody.</summary>
    static int[] BetsOn(World world, int id, double share)
    {
        var bets = world.Part<State>().Crowd.GetValueOrDefault(id, new int[packs.Length]).Select(count => (int)Math.Ceiling(count * share)).ToArray();
        foreach (var (_, own) in Guessers(world).Where(one => one.Own.Backed == id))
            bets[own.Pack - 1]++;
        return bets;
    }

    static int Worth(List<XmlTopFightGuess> rows, int[] bets) => rows.Zip(bets, static (row, count) => PriceOf(row) * count).Sum();

    static List<Contestant> Candidates(World world) => TopFightWeek.Of(world) is { Last: { Field.Count: > 0, Rounds.Count: 0 } last } && TopFightWeek.StageOf(world) == TopFightStage.Guessing
        ? last.Field : throw new Refusal("现在不是巅峰竞猜时间");

    [Answers(21, 25)]
    static object List(Player player)
    {
        var (world, own) = (player.World, player.Part<TopFight.Own>());
        var (rows, share) = (PacksOf(world), ShareOfCrowd(world));
        var candidates = Candidates(world).OrderByDescending(static one => one.Power).Select(one => new TopFightCheerChalleListVO
        {
            accountid = $"{one.Id}",
            money = Worth(rows, BetsOn(world, one.Id, share)),
            userinfo = TopFight.Describe(world, one.Id, one.Power),
        }).ToList();
        return new
        {
            selflist = new TopFightCheerSelListVO { type = own.Pack, vote_accountid = own.Backed > 0 ? $"{own.Backed}" : "" },
            listvo = candidates,
            money = candidates.Sum(static one => one.money),
        };
    }

    [Answers(21, 26)]
    static void Guess(Player player, int accountid, int ctype)
    {
        var (world, own) = (player.World, player.Part<TopFight.Own>());
        if (!Candidates(world).Exists(one => one.Id == accountid))
            throw new Refusal("找不到这位选手");
        if (own.Pack > 0)
            throw new Refusal("本周已经竞猜过了");
        var row = PacksOf(world).Numbered(ctype) ?? throw new Refusal("没有这个礼包");
        if (player.User.vip_lv < row.vip)
            throw new Refusal($"需要VIP{row.vip}");
        player.Pay(row.cost);
        player.Add(row.get);
        (own.Backed, own.Pack) = (accountid, ctype);
    }

    public static void Settle(World world)
    {
        var (last, rows) = (world.Part<TopFightWeek.State>().Last, PacksOf(world));
        var pool = last.Field.Sum(one => Worth(rows, BetsOn(world, one.Id, 1)));
        foreach (var (player, own) in Guessers(world).ToList())
        {
            var name = Town.Find(world, own.Backed)?.Name;
            var (wins, place, share) = pools.FirstOrDefault(one => one.Wins == last.WinsOf(own.Backed));
            if (place is null)
            {
                TopFightRewards.Give(player, $"你看好的{name}没有打进四强。这点铜币，算是安慰。", $"9,{MajorType.Silver},{Consolation}");
                continue;
            }

            var winners = last.Field.Where(one => last.WinsOf(one.Id) == wins).Sum(one => BetsOn(world, one.Id, 1)[own.Pack - 1]);
            var gold = (int)Math.Min(pool * share * packs[own.Pack - 1].Share / winners, MostReturned * PriceOf(rows[own.Pack - 1]));
            TopFightRewards.Give(player, $"你看好的{name}打进了{place}，奖池分给你{gold}元宝。", $"9,{MajorType.Gold},{gold}");
        }
    }
}
