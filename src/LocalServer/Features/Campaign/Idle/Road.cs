namespace Sixfold.LocalServer.Features;

/// <summary>The line-up fights by itself, stage by stage, whether anybody looks or not.</summary>
static class Road
{
    const int Start = 661000;
    const int Cost = 5;

    /// <summary>What an hour of it is worth, in points of strength.</summary>
    const double EachHour = 6;
    const int SecondsOfFight = 60;

    const int StagesOfBox = 5;

    /// <summary>The client adds as many seconds itself.</summary>
    const int SecondsOfShow = 3;
    const int FightsForThing = 10;

    /// <summary>A stage that was beaten once is no trouble.</summary>
    const double Familiar = 0.6;

    public sealed class State : DailyState
    {
        /// <summary>The highest stage whose boss was beaten.</summary>
        public int Stage;
        public int LastBox;
        public int Fights;
        public int LastFight;

        /// <summary>Today.</summary>
        public int Jumps;

        // Parts of a coin and of a point that a minute has earned.
        public double Silver;
        public double Experience;
        public bool IsBegun;

        protected override void BeginDay() => Jumps = 0;
    }

    public static int StagesOf(Player player) => player.Part<State>().Stage;

    /// <summary>People in town have done what is usual at their level.</summary>
    public static int StagesOf(Citizen citizen) => citizen.Player is { } player ? StagesOf(player) : citizen.Level * 2;

    /// <summary>The row of <see cref="XmlGuaji"/>.</summary>
    public static int IdOf(int stage) => Start + stage;

    public static int LevelOf(int stage) => Math.Max(stage / 2, 1);

    /// <summary>Who doesn't begin at level 1 has a road behind him.</summary>
    [AtEntry]
    public static void Begin(Player player)
    {
        var state = player.Part<State>();
        if (state.IsBegun)
            return;
        (state.IsBegun, state.Stage) = (true, Math.Max(player.User.level * 2 - 10, 0));
        state.LastBox = state.Stage < StagesOfBox * 2 ? 0 : Start + (state.Stage / StagesOfBox - 1) * StagesOfBox;
    }

    [Answers(42, 1)]
    static object Show(Player player)
    {
        var state = player.Part<State>();
        return new
        {
            gid = IdOf(state.Stage),
            ctime = player.World.Until(state.LastFight + SecondsOfFight, SecondsOfFight),
            count = state.Fights,
            hgbox = state.LastBox,
            qjump = state.Jumps,
        };
    }

    [Answers(42, 2)]
    static BattleFightValue FightBoss(Player player)
    {
        var state = player.Part<State>();
        var stage = player.World.Tables.Find<XmlGuaji>(Start + state.Stage + 1) ?? throw new Refusal("已战胜所有Boss");
        player.Require(MajorType.Order, Cost);
        var fight = Meet(player, stage, 1);
        if (!fight.IsWon)
            return fight.Record;
        player.Pay(MajorType.Order, Cost);
        state.Stage++;
        fight.Record.win = 1;
        Winnings.Give(player, LevelOf(state.Stage), Cost, "idle").Write(fight.Record);
        return fight.Record;
    }

    static Fight Meet(Player player, XmlGuaji stage, double strength)
    {
        var world = player.World;
        var side = Sides.Of(player);
        var foes = Sides.Of(world, world.Tables.Get<XmlArmy>(stage.army_ids_simple), (long)(stage.recommend * strength), side.Fighters.Count);
        return Fight.Play(world, side, stage.difficulty == 5 ? Sides.Led(world, foes, LevelOf(stage.id - Start)) : foes);
    }

    /// <summary>One of the fights that go on by themselves.</summary>
    [Answers(42, 6)]
    static BattleFightValue GoOn(Player player)
    {
        var state = player.Part<State>();
        if (state.Stage == 0 || player.World.Until(state.LastFight + SecondsOfFight - SecondsOfShow, SecondsOfFight - SecondsOfShow) > 0)
            throw new Refusal("");
        (state.LastFight, state.Fights) = (player.World.Now, state.Fights + 1);
        var fight = Meet(player, player.World.Tables.Get<XmlGuaji>(Start + state.Stage), Familiar);
        fight.Record.actionResult = new ActionResult { result = ActionResult.OK, cold_time = SecondsOfFight - SecondsOfShow };
        if (fight.IsWon)
            fight.Record.rewardInfo = [.. Earn(player, state, EachHour * SecondsOfFight / 3600, state.Fights % FightsForThing == 0 ? 1 : 0)];
        return fight.Record;
    }

    /// <summary>What the line-up earns by itself in so many seconds.</summary>
    public static List<ResourceValue> Earn(Player player, int seconds) =>
        Earn(player, player.Part<State>(), EachHour * seconds / 3600, seconds / SecondsOfFight / FightsForThing);

    /// <summary>What the present stage brings for so much strength, and so many things.</summary>
    static List<ResourceValue> Earn(Player player, State state, double strength, int things, string spoils = "idle")
    {
        var (level, tables) = (LevelOf(state.Stage), player.World.Tables);
        // Sweeps cost strength: they bring what that is worth.
        var learning = spoils == "idle" ? WorldLevel.Learning(player) : 1;
        var pay = $"9,{MajorType.Silver},{Collect(ref state.Silver, tables.Curve("pay", level) * strength)}|9,{MajorType.Experience},{Collect(ref state.Experience, tables.Curve("lesson", level) * strength * learning)}";
        return [.. player.Add(pay).Where(static thing => thing.num > 0), .. player.Add(Spoils.Of(player.World, spoils, level, things))];
    }

    /// <summary>Takes what is whole; the rest waits.</summary>
    static long Collect(ref double earned, double more)
    {
        earned += more;
        var whole = Math.Floor(earned);
        earned -= whole;
        return (long)whole;
    }

    [Answers(42, 3)]
    static object Sweep(Player player, int num)
    {
        const int SweepLevel = 42;
        const int SweepCost = 4;
        const int GenerousVip = 7;
        if (num is not (1 or 5))
            throw new Refusal("数量不正确");
        if (player.User.level < SweepLevel)
            throw new Refusal($"{SweepLevel}级开放");
        player.Pay(MajorType.Order, num * SweepCost);
        var worth = num * (player.User.vip_lv >= GenerousVip ? 3 : 1);
        return new { rewardinfo = Earn(player, player.Part<State>(), worth * SweepCost, worth, "sweep") };
    }

    /// <summary>Two hours at once, for gold.</summary>
    [Answers(42, 4)]
    static object Jump(Player player)
    {
        const int Things = 12;
        const int Strength = 18;
        var state = player.Part<State>();
        if (state.Stage == 0)
            throw new Refusal("请先战胜第一关的Boss");
        var vip = player.Vip;
        new ExtraAttempts(vip.fast_time, vip.fast_cost).Buy(player, state.Jumps);
        state.Jumps++;
        List<ResourceValue> won = [.. Earn(player, state, 2 * EachHour, Things), player.Add(MajorType.Order, Strength)];
        return new { rewardinfo = Goods.Write(won) };
    }

    [Answers(42, 5)]
    static object OpenBox(Player player, int gid)
    {
        var state = player.Part<State>();
        var next = state.LastBox == 0 ? player.World.Tables.All<XmlGuajiGift>().First().id : player.World.Tables.Find<XmlGuajiGift>(state.LastBox)?.next_gift ?? 0;
        if (next == 0 || gid != next)
            throw new Refusal("已领取所有关卡奖励");
        if (Start + state.Stage < gid - 1)
            throw new Refusal("尚未达到领取条件");
        state.LastBox = gid;
        return new { rewardinfo = player.Add(player.World.Tables.Get<XmlGuajiGift>(gid).gift) };
    }
}
