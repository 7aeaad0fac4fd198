namespace Sixfold.LocalServer.Features;

/// <summary>An evening's digging for red diamonds: when it is, and what a player has had of it today.</summary>
static class RedDiamonds
{
    public const int Item = 12113;
    public const int MostDigs = 5;
    const string Begins = "21:30";
    const int Hour = 60 * 60;
    const int Named = 3;

    /// <summary>Whoever comes to an hour of his own finds others there, who have been at it for a while.</summary>
    const double AlreadyOver = 0.3;

    /// <summary>For everybody who looks in, once a day.</summary>
    const string Present = "6,12113,3";

    public sealed class State
    {
        /// <summary>When the player dug for the first time. Nobody has to wait for an evening until then, nor on that day.</summary>
        public int OwnHour;
    }

    public sealed class Today : DailyState
    {
        public int Digs;
        public int Victories;
        public bool HasPresent;
        public List<ResourceValue> Gains = [];

        protected override void BeginDay() => (Digs, Victories, HasPresent, Gains) = (0, 0, false, []);
    }

    /// <summary>Seconds in which the player can still dig; 0 when the mine is closed.</summary>
    public static int Left(Player player)
    {
        var (world, own) = (player.World, player.Part<State>().OwnHour);
        return own == 0 || world.DayOf(own) == world.Today ? world.UntilEndOf(world.Today) : world.Until(world.Last(Begins) + Hour, Hour);
    }

    /// <summary>The last day of digging as the player sees it, and how much of its hour is over.</summary>
    public static (DateOnly Day, double Part) Evening(Player player)
    {
        var (world, own) = (player.World, player.Part<State>().OwnHour);
        (int Begun, double Part)[] hours = [(world.Last(Begins), 0), (own == 0 ? world.Now : Math.Min(own, world.Now), AlreadyOver)];
        var day = hours.Max(hour => world.DayOf(hour.Begun));
        return (day, hours.Where(hour => world.DayOf(hour.Begun) == day).Max(hour => Math.Min(1, hour.Part + (1 - hour.Part) * (world.Now - hour.Begun) / Hour)));
    }

    [Offers(ModuleName.DiamondBattle)]
    static string Offer(Player player) =>
        player.Part<Today>().Digs >= MostDigs ? "今日已挖完" : Left(player) > 0 ? $"今日还可挖矿 {MostDigs - player.Part<Today>().Digs} 次" : $"{Begins} 开放";

    public static void Gain(Player player, List<ResourceValue> things)
    {
        player.Add(things);
        player.Part<Today>().Gains.AddRange(things);
    }

    /// <summary>Forging and other screens ask, too, whether there is a store for red diamonds: that takes no waiting.</summary>
    [Answers(39, 1)]
    static object Show(Player player)
    {
        Digs.GoOn(player);
        var (world, today, left) = (player.World, player.Part<Today>(), Left(player));
        return new
        {
            ctime = 0,
            is_cross = 0,
            stat = left > 0 ? 1 : 0,
            downtime = left > 0 ? left : world.Next(Begins) - world.Now,
            times = Math.Max(0, MostDigs - today.Digs),
            driver = today.HasPresent ? 0 : 1,
            driver_list = Diggers.Ranking(world, world.Today.AddDays(-1)).Take(Named).Select(place => Diggers.Describe(world, place)),
            diamond = Digs.Describe(player) ?? new DiamondBattleUserVal(),
        };
    }

    [Answers(39, 3)]
    static object ShowGains(Player player) => new { listvo = player.Part<Today>().Gains };

    [Answers(39, 4), Needs(ModuleName.DiamondBattle)]
    static object TakePresent(Player player)
    {
        var today = player.Part<Today>();
        if (today.HasPresent)
            throw new Refusal("今日已领取");
        today.HasPresent = true;
        var present = Goods.Read(Present).ToList();
        Gain(player, present);
        return new { listvo = present };
    }
}
