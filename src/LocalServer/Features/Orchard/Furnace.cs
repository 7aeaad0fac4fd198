namespace Sixfold.LocalServer.Features;

/// <summary>
/// Turns peaches into the orchard's money as long as it burns. How far it has grown follows from the peaches in it alone: harvests raise its level, and
/// the fire, which feeds on them, lowers it.
/// </summary>
[Needs("Factory")]
static class Furnace
{
    const int Hour = 60 * 60;
    const int Light = 1;
    const int ForCharcoal = 2;
    const int Fire = 7 * Hour;
    const int CharcoalFire = 12 * Hour;

    /// <summary>Between two times that it burns longer for nothing.</summary>
    const int Rest = 4 * Hour;

    const int Charcoal = 12169;
    const int CharcoalPrice = 500;

    /// <summary>In an hour the fire eats half of what a middling tree bears.</summary>
    const int SecondsOfPeach = 400;

    public sealed class State
    {
        /// <summary>When the fire goes out.</summary>
        public int Until;

        /// <summary>Up to when everything is worked out.</summary>
        public int Seen;

        /// <summary>Seconds for which the next peach has been burning.</summary>
        public int Burnt;

        /// <summary>What isn't a whole coin yet, in coins times seconds of an hour.</summary>
        public int Change;

        /// <summary>When it can burn longer for nothing again.</summary>
        public int Rested;
    }

    public sealed class Today : DailyState
    {
        public int Batches;

        protected override void BeginDay() => Batches = 0;
    }

    /// <summary>Peaches that the player has picked.</summary>
    public static void Feed(Player player, int peaches)
    {
        Update(player);
        player.Add(MajorType.Peach, peaches);
    }

    /// <summary>What the player has of the orchard's money by now.</summary>
    public static int Coins(Player player)
    {
        Update(player);
        return (int)Math.Min(player.Resource(MajorType.OrchardCoin), int.MaxValue);
    }

    [Answers(30, 16)]
    static OpenFactoryWorkInfoValue Show(Player player)
    {
        var (world, state) = (player.World, Update(player));
        var (level, peaches) = Level(player, player.Resource(MajorType.Peach));
        return new OpenFactoryWorkInfoValue
        {
            vgold = Coins(player),
            daynum = player.Part<Today>().Batches,
            lv = level.id,
            exp = (int)Math.Min(peaches, int.MaxValue),
            ctime = Left(player, state),
            cold_time = world.Until(state.Rested, Rest),
        };
    }

    /// <summary>A batch at once, which sometimes turns out two or three times as large.</summary>
    [Answers(30, 17)]
    static object MakeBatch(Player player)
    {
        var today = player.Part<Today>();
        new ExtraAttempts(player.Vip.overwork_time, player.Vip.overwork_price).Buy(player, today.Batches);
        today.Batches++;
        Update(player);
        var times = player.World.Random.Next(100) switch { < 5 => 3, < 20 => 2, _ => 1 };
        player.Add(MajorType.OrchardCoin, times * player.World.Tables.Get<XmlFactoryWorkBuy>(Level(player, player.Resource(MajorType.Peach)).Level.id).get_vgold);
        return new { cold_time = times };
    }

    /// <param name="type">2 for the longer fire, which costs something.</param>
    /// <param name="start">1 lights it, 2 lets it burn longer.</param>
    [Answers(30, 18)]
    static void Burn(Player player, int type, int start)
    {
        var (now, state) = (player.World.Now, Update(player));
        var left = Left(player, state);
        if (start == Light)
        {
            if (left > 0)
                throw new Refusal("精炼炉正在生产");
            (state.Seen, state.Until) = (now, now + Fire);
            return;
        }

        if (left == 0)
            throw new Refusal("请先启动精炼炉");
        var (more, most) = (type == ForCharcoal ? CharcoalFire : Fire, player.Vip.factory_time);
        // Whoever pays gets all of it.
        if (left + more > most)
            throw new Refusal($"再延长{more / Hour}小时就超过{most / Hour}小时了，晚些再来");
        if (type == ForCharcoal)
            player.PayEither(Charcoal, CharcoalPrice);
        else if (player.World.Until(state.Rested, Rest) > 0)
            throw new Refusal("冷却时间还没到");
        else
            state.Rested = now + Rest;
        state.Until = now + left + more;
    }

    /// <summary>Seconds that it still burns.</summary>
    static int Left(Player player, State state) => player.World.Until(state.Until, player.Vip.factory_time);

    /// <summary>Lets everything happen that the fire has done since, however long nobody looked.</summary>
    static State Update(Player player)
    {
        var state = player.Part<State>();
        var (end, peaches) = (Math.Min(player.World.Now, state.Until), player.Resource(MajorType.Peach));
        var (left, coins) = (peaches, (long)state.Change);
        while (state.Seen < end)
        {
            var seconds = Math.Min(end - state.Seen, SecondsOfPeach - state.Burnt);
            coins += seconds * Level(player, left).Level.output_vgold;
            state.Seen += seconds;
            state.Burnt = (state.Burnt + seconds) % SecondsOfPeach;
            if (state.Burnt == 0 && left > 0)
                left--;
        }

        state.Change = (int)(coins % Hour);
        player.Pay(MajorType.Peach, peaches - left);
        player.Add(MajorType.OrchardCoin, coins / Hour);
        return state;
    }

    /// <returns>The level that so many peaches make, and those that are left for the next one.</returns>
    static (XmlFactoryWork Level, long Peaches) Level(Player player, long peaches)
    {
        var (tables, most) = (player.World.Tables, HighestFor(player.User.level));
        var level = tables.Get<XmlFactoryWork>(1);
        while (level.id < most && peaches >= level.need_num)
        {
            peaches -= level.need_num;
            level = tables.Get<XmlFactoryWork>(level.id + 1);
        }

        return (level, peaches);
    }

    static int HighestFor(int level) => level > 109 ? 20 : level > 80 ? 15 : level > 50 ? 10 : 5;
}
