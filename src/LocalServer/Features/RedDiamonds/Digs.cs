namespace Sixfold.LocalServer.Features;

/// <summary>
/// One dig: ten mines are offered, one is chosen, and half a minute later its red diamonds belong to the player, or somebody has come by before.
/// Who is away then hears of it by letter.
/// </summary>
static class Digs
{
    const int Mines = 10;
    const int Seconds = 30;
    const int Poorest = DiamondBattleMineVal.Poorest;
    const int Middling = 3;
    const int Richest = DiamondBattleMineVal.Richest;

    /// <summary>The client says so when the player has been digging for that long.</summary>
    const int AlreadyDug = 3;

    const int FirstMeeting = 8;
    const int LastMeeting = 20;

    /// <summary>Of the player's own power.</summary>
    const double WeakestRival = 0.75;
    const double StrongestRival = 1.1;

    const int Neighbours = 8;
    const string Shelf = "diamonds";
    const int MostKept = 60;

    const int Won = 1;
    const int Lost = 2;
    const int DugOut = DiamondBattleEndValue.DugOut;

    public sealed class State
    {
        public int LastId;

        /// <summary>How rich each mine is. It stays until one was chosen: nobody gets a better one by coming again.</summary>
        public List<int> Offer = [];

        public Dig? Present;
    }

    public sealed class Dig
    {
        public int Place;
        public int Count;
        public int Until;

        /// <summary>When somebody comes by; 0 for nobody.</summary>
        public int Meeting;
    }

    /// <summary>What the client knows of it, for who comes back while it goes on.</summary>
    public static DiamondBattleUserVal? Describe(Player player)
    {
        var state = player.Part<State>();
        return state.Present is { } dig && player.World.Until(dig.Until, Seconds) is > 0 and var left
            ? new DiamondBattleUserVal { mine_id = state.LastId, pos = dig.Place, giveinfo = Shown(dig.Count), ctime = left } : null;
    }

    [Answers(39, 2), Needs(ModuleName.DiamondBattle)]
    static object Offer(Player player)
    {
        var (world, state) = (player.World, player.Part<State>());
        Check(player, state);
        if (RedDiamonds.Left(player) == 0)
            throw new Refusal("红钻争夺战未到开放时间");
        if (state.Offer.Count == 0)
            (state.Offer, state.LastId) = (Draw(world), state.LastId + 1);
        return new
        {
            mine_id = state.LastId,
            mine_info = state.Offer.Select((quality, index) => new { pos = index + 1, sw = Shown(YieldOf(world, quality)), qa = quality, time = Seconds }),
            time = Seconds,
        };
    }

    /// <summary>Also when the hour has ended meanwhile.</summary>
    [Answers(39, 32), Needs(ModuleName.DiamondBattle)]
    static void Begin(Player player, int pos)
    {
        var (world, state) = (player.World, player.Part<State>());
        Check(player, state);
        if (pos < 1 || pos > state.Offer.Count)
            throw new Refusal("这处矿堆已经没有了");
        var quality = state.Offer[pos - 1];
        state.Offer.Clear();
        player.Part<RedDiamonds.Today>().Digs++;
        if (player.Part<RedDiamonds.State>() is { OwnHour: 0 } first)
            first.OwnHour = world.Now;
        state.Present = new Dig
        {
            Place = pos,
            Count = YieldOf(world, quality),
            Until = world.Now + Seconds - AlreadyDug,
            // What glitters most is seen from afar.
            Meeting = world.Random.NextDouble() < quality switch { Poorest => 0.2, Middling => 0.33, _ => 0.5 } ? world.Now + world.Random.Next(FirstMeeting, LastMeeting + 1) : 0,
        };
    }

    static void Check(Player player, State state)
    {
        if (state.Present is not null)
            throw new Refusal("您还在挖矿");
        if (player.Part<RedDiamonds.Today>().Digs >= RedDiamonds.MostDigs)
            throw new Refusal("本日的挖矿次数已用完");
    }

    /// <summary>Now and then there is a rich one among them, and nearly always some that are worth the walk.</summary>
    static List<int> Draw(World world)
    {
        var best = BestOf(world.Random.NextDouble());
        var (rich, middling) = (best == Richest ? 1 : 0, best > Poorest ? world.Random.Next(2, 5) : 0);
        int[] mines = [.. Enumerable.Range(0, Mines).Select(mine => mine < rich ? Richest : mine < rich + middling ? Middling : Poorest)];
        world.Random.Shuffle(mines);
        return [.. mines];
    }

    /// <summary>The class of the best among ten.</summary>
    public static int BestOf(double luck) => luck < 0.12 ? Richest : luck < 0.88 ? Middling : Poorest;

    public static int YieldOf(World world, int quality) => (int)Goods.Read(world.Tables.Get<XmlRedBattle>(XmlRedBattle.Mine).red_rewars).ElementAt(quality - Poorest).num;

    static DiaminGiveinfoVO Shown(int count) => new() { bid = ResourceType.DirectBid, ctype = ResourceType.Direct, id = RedDiamonds.Item, num = count };

    /// <summary>Before the player's record leaves, which tells of a dig that still goes on.</summary>
    [AtEntry]
    static void Return(Player player)
    {
        GoOn(player);
        player.User.diamond = Describe(player);
    }

    /// <summary>Also before the player is told that he isn't digging: he hears of the end first.</summary>
    [EverySecond]
    public static void GoOn(Player player)
    {
        var (world, state) = (player.World, player.Part<State>());
        if (state.Present is not { } dig || world.Until(dig.Meeting > 0 ? dig.Meeting : dig.Until, Seconds) > 0)
            return;
        state.Present = null;
        var (own, other, end, key) = dig.Meeting > 0 ? Fight(player, dig.Count) : (dig.Count, 0, DugOut, "");
        Diggers.Record(player, own + (end == Won ? other : 0), end == Won);
        List<ResourceValue> gains = [Diamonds(own)];
        List<ResourceValue> taken = other > 0 ? [Diamonds(other)] : [];
        if (end == Won)
            gains.Add(Goods.Make(ResourceType.ResourceBid, MajorType.Silver, BonusOf(player)));
        List<ResourceValue> all = end == Won ? [.. gains, .. taken] : gains;
        if (!player.IsOnline)
        {
            player.Part<RedDiamonds.Today>().Gains.AddRange(all);
            Write(player, end, Goods.Write(all), key);
            return;
        }

        RedDiamonds.Gain(player, all);
        player.Push(100, 123, new { win = end, sget = gains, sother = taken, battle_key = key });
    }

    /// <summary>Who wins keeps what he has dug and takes half of the other's.</summary>
    static (int Own, int Other, int End, string Key) Fight(Player player, int count)
    {
        var world = player.World;
        var rival = Diggers.Near(player, Neighbours);
        var theirs = YieldOf(world, world.Random.Next(Poorest, Richest + 1));
        var power = (long)(Power.AtItsBest(player) * (WeakestRival + world.Random.NextDouble() * (StrongestRival - WeakestRival)));
        var side = Sides.Rival(world, rival, power);
        side.Leader.serverid = $"{rival.Server}";
        var fight = Features.Fight.Play(world, Sides.Rival(player), side);
        var info = fight.Record.battleInfo!;
        (info.akObj!.diamond, info.dfObj!.diamond) = (Stake(count), Stake(theirs));
        Replays.Keep(world, fight.Record, Shelf, MostKept);
        return fight.IsWon ? (count, theirs / 2, Won, info.battle_key) : (count - count / 2, count / 2, Lost, info.battle_key);
    }

    /// <summary>The more fights of a day were won, the better each is paid.</summary>
    static int BonusOf(Player player) => player.World.Tables.Silver(player.User.level, ++player.Part<RedDiamonds.Today>().Victories);

    static ResourceValue Diamonds(int count) => Goods.Make(ResourceType.DirectBid, RedDiamonds.Item, count);

    /// <summary>The kind names the picture that is seen during the fight.</summary>
    static ResourceValue Stake(int count)
    {
        var stake = Diamonds(count);
        stake.ctype = "red_diamond";
        return stake;
    }

    static void Write(Player player, int end, string reward, string key) => Mailbox.Post(player, new Letter
    {
        Kind = key.Length > 0 ? Letter.Report : Letter.FromTown,
        Sender = "红钻矿",
        Title = end switch { Won => "矿上动了手", Lost => "矿上遭了抢", _ => "矿挖完了" },
        Text = end switch
        {
            Won => "你走开的时候有人来抢，没抢成，还留下了一半红钻。",
            Lost => "你走开的时候有人来抢，拿走了一半红钻。剩下的给你收好了。",
            _ => "你走开的时候矿正好挖完，红钻一颗不少。",
        },
        Reward = reward,
        Battle = key,
    });
}
