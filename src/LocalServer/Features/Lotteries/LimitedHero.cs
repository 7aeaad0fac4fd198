namespace Sixfold.LocalServer.Features;

/// <summary>Three heroes of one country can be recruited for a few days. Whoever recruits most in town gets one of them, besides.</summary>
static class LimitedHero
{
    const int Event = 8;

    const int Free = 1;
    const int FreePause = 86_400;
    const int Price = 280;

    const int Certain = 10;
    const int Points = 10;

    const int FiveStars = 5;
    const int SixStars = 6;

    /// <summary>Of those in town who recruit, the keenest does it so often.</summary>
    const int Keenest = 15;

    /// <summary>In which nobody of them recruits any more: who leads then isn't overtaken by midnight itself.</summary>
    const int LastHour = 3600;
    const int Shown = 50;

    public sealed class State : EventState
    {
        public int Recruits;
        public int SinceGood;
        public int NextFree;

        /// <summary>When the player recruited last: of two with equally many, who had them first stands first.</summary>
        public int Reached;

        protected override void BeginRun() => (Recruits, SinceGood, NextFree, Reached) = (0, 0, 0, 0);
    }

    [Answers(24, 13)]
    static object Show(Player player)
    {
        var run = Calendar.Get(player, Event);
        var heroes = Featured(player.World, run);
        return new
        {
            listVO = new
            {
                newHeroVO = heroes.Select(static hero => new { heroid = hero.id, num = 1 }),
                rankGiftVO = heroes.Select(static (hero, place) => new { rank = place + 1, awardVO = new[] { new { heroid = hero.id, num = 1 } } }),
                rankListVO = Ranking(player, run).Take(Shown),
                remainingTime = run.Left(player.World),
                my_rank = RankOf(player, run),
                my_core = run.Of<State>(player).Recruits * Points,
                next_num = Certain - 1 - run.Of<State>(player).SinceGood,
                free_time = UntilFree(player, run),
                gold_cost = Price,
            },
        };
    }

    [Answers(24, 14)]
    static object Recruit(Player player, int type)
    {
        var run = Calendar.Get(player, Event);
        var state = run.Of<State>(player);
        if (type != Free)
            player.Pay(MajorType.Gold, Price);
        else if (UntilFree(player, run) > 0)
            throw new Refusal("免费抽取倒计时未结束，无法抽取");
        else
            state.NextFree = player.World.Now + FreePause;

        var isGood = state.SinceGood >= Certain - 1 || player.World.Random.Next(Certain * 2) == 0;
        state.SinceGood = isGood ? 0 : state.SinceGood + 1;
        (state.Recruits, state.Reached) = (state.Recruits + 1, player.World.Now);
        var heroes = isGood ? Featured(player.World, run) : [.. player.World.Tables.All<XmlHero>().Where(static hero => hero is { piece_id: > 0, quality: 3 or 4 })];
        var hero = player.World.Pick(heroes).id;
        player.Add(ResourceType.HeroBid, hero, 1);
        return new
        {
            listVO = new { heroid = hero, my_rank = RankOf(player, run), my_core = state.Recruits * Points, next_num = Certain - 1 - state.SinceGood, gold_cost = Price, free_time = UntilFree(player, run) },
            rankListVO = Ranking(player, run).Take(Shown),
        };
    }

    /// <summary>The hero only when it is over: until then others may still overtake.</summary>
    [Unclaimed(Event)]
    static IEnumerable<string> Unclaimed(Player player, EventRun run)
    {
        if (player.World.Today <= run.Last)
            return UntilFree(player, run) == 0 ? [""] : [];
        return run.Of<State>(player).Recruits > 0 ? Featured(player.World, run).Skip(RankOf(player, run) - 1).Take(1).Select(static hero => $"{ResourceType.HeroBid},{hero.id},1") : [];
    }

    /// <summary>Each time those of another country, the rarest first.</summary>
    static XmlHero[] Featured(World world, EventRun run) => [.. world.Tables.All<XmlHero>()
        .Where(hero => hero is { piece_id: > 0, quality: FiveStars or SixStars } && hero.id / 1000 == 10 + run.Series).OrderByDescending(static hero => hero.quality).Take(3)];

    static int UntilFree(Player player, EventRun run) => player.World.Until(run.Of<State>(player).NextFree, FreePause);

    /// <summary>Behind all others without any.</summary>
    static int RankOf(Player player, EventRun run) => Order(player, run).TakeWhile(one => one.Id != player.Id).Count() + 1;

    static IEnumerable<object> Ranking(Player player, EventRun run) =>
        Order(player, run).Select(static (one, place) => new { rank = place + 1, nickname = one.Name, score = one.Score });

    /// <summary>Of the players, and of the people, who recruit now and then.</summary>
    static IEnumerable<(int Id, string Name, int Score)> Order(Player player, EventRun run)
    {
        var length = (run.Last.DayNumber - run.First.DayNumber + 1) * 86_400.0;
        var passed = Math.Min(1, (length - run.Left(player.World)) / (length - LastHour));
        var people = Crowd.Joined(player.World, run.First.DayNumber + Event, passed).Select(person => (-person.Id, person.Name, (1 + (int)(person.Id * 7 % Keenest * passed)) * Points));
        var players = from other in player.World.Players
                      let state = run.Of<State>(other)
                      where state.Recruits > 0
                      orderby state.Reached
                      select (other.Id, other.User.nickname, state.Recruits * Points);
        return people.Concat(players).OrderByDescending(static one => one.Item3);
    }
}
