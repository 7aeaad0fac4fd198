namespace Sixfold.LocalServer.Features;

/// <summary>At the weekend: whoever beats somebody better takes his rank. Fights among the first can be seen by everybody.</summary>
static class RankRace
{
    const int Offered = 10;
    const int First = 20;
    const int MostReports = 30;
    const int FightsOfTown = 4;
    const int Reach = 3;
    const int BestTitle = 1;
    const int Famous = 3;
    const string Shelf = "herorank";

    /// <summary>People are so much of the player's strength when he meets them, from the last rank to the first.</summary>
    const double Weakest = 0.7;
    const double Strongest = 1.1;

    public sealed class State
    {
        /// <summary>Ids by rank.</summary>
        public List<int> Order = [];
        public List<ArenaTopReportItemValue> Top = [];

        /// <summary>Players who have fought this week: only they are paid.</summary>
        public List<int> Fighters = [];

        /// <summary>Of last week.</summary>
        public List<int> Winners = [];
    }

    public sealed class Log
    {
        public List<ArenaReportItemValue> Fights = [];
    }

    static State Of(World world)
    {
        var state = world.Part<State>();
        if (state.Order.Count == 0)
            state.Order = [.. PointRace.Order(world).Select(static citizen => citizen.Id)];
        return state;
    }

    /// <summary>Who comes later begins at the end.</summary>
    public static int RankOf(World world, int id)
    {
        var order = Of(world).Order;
        if (!order.Contains(id))
            order.Add(id);
        return order.IndexOf(id) + 1;
    }

    /// <summary>Of those whom somebody can fight: just before him, and behind him as far as he has nobody before him. Or the first one would have no fight, and nothing for it.</summary>
    static int FirstFor(int own) => Math.Max(own - Offered, 1);

    /// <summary>With the player himself among them.</summary>
    public static IEnumerable<object> Opponents(Player player)
    {
        var (world, own) = (player.World, RankOf(player.World, player.Id));
        return Of(world).Order.Skip(FirstFor(own) - 1).Take(Offered + 1).Select(id => Town.Find(world, id)).OfType<Citizen>()
            .Select(citizen => HeroRank.Describe(citizen, PowerFor(player, citizen), 0, RankOf(world, citizen.Id)));
    }

    /// <summary>With which somebody meets the player.</summary>
    static long PowerFor(Player player, Citizen citizen) => citizen.Player is not null ? citizen.Power
        : Math.Max(1, (long)(Power.AtItsBest(player) * (Strongest - (Strongest - Weakest) * RankOf(player.World, citizen.Id) / Ladder.Length(player.World))));

    public static ArenaResultValue Fight(Player player, Citizen opponent, int rank)
    {
        var world = player.World;
        if (RankOf(world, opponent.Id) != rank || opponent.Id == player.Id || rank - FirstFor(RankOf(world, player.Id)) is < 0 or > Offered)
            throw new Refusal("对方的排名已经变了，名单已更新");
        if (!Of(world).Fighters.Contains(player.Id))
            Of(world).Fighters.Add(player.Id);
        return Settle(world, Citizen.Of(player), opponent,
            Features.Fight.Play(world, Sides.Rival(player), Sides.Rival(world, opponent, opponent.Player is null ? PowerFor(player, opponent) : null)));
    }

    static ArenaResultValue Settle(World world, Citizen attacker, Citizen defender, Fight fight)
    {
        var (order, from, to) = (Of(world).Order, RankOf(world, attacker.Id), RankOf(world, defender.Id));
        var isRising = fight.IsWon && to < from;
        var isTop = isRising && to <= First;
        if (isTop)
            Replays.Keep(world, fight.Record, Shelf, First);
        else
            Replays.Keep(world, fight.Record);
        var key = fight.Record.battleInfo!.battle_key;
        if (isRising)
            (order[from - 1], order[to - 1]) = (defender.Id, attacker.Id);
        if (isTop)
            Of(world).Top.Add(new ArenaTopReportItemValue
            {
                akServerid = HeroRank.OwnServer, akAccountid = $"{attacker.Id}", akNickname = attacker.Name, akHeroid = attacker.Hero, akOrder = from, akPower = (int)attacker.Power,
                dfServerid = HeroRank.OwnServer, dfAccountid = $"{defender.Id}", dfNickname = defender.Name, dfHeroid = defender.Hero, dfOrder = to, dfPower = (int)defender.Power,
                battleKey = key, winSide = 1,
            }, First);
        foreach (var (player, isAttacker) in new[] { (attacker.Player, 1), (defender.Player, 0) })
            if (player is not null)
                player.Part<Log>().Fights.Add(new ArenaReportItemValue
                {
                    akServerid = HeroRank.OwnServer, akAccountid = $"{attacker.Id}", akNickname = attacker.Name, akOrderOriginal = from, akOrderNow = RankOf(world, attacker.Id),
                    dfServerid = HeroRank.OwnServer, dfAccountid = $"{defender.Id}", dfNickname = defender.Name, dfOrderOriginal = to, dfOrderNow = RankOf(world, defender.Id),
                    winSide = fight.IsWon ? 1 : 0, iself = isAttacker,
                }, MostReports);
        return new ArenaResultValue { battle_key = key, win_flag = fight.IsWon ? 1 : 0 };
    }

    /// <summary>Of people in town, who always fight. The records of players have theirs.</summary>
    public static string TitleOf(World world, int id) => world.Part<State>().Winners.Contains(id) ? $"{BestTitle}" : "";

    [Answers(14, 18)]
    static object Reports(Player player) => new { listvo = player.Part<Log>().Fights.AsEnumerable().Reverse() };

    [Answers(14, 19)]
    static object TopFights(World world) => new { listvo = Of(world).Top };

    [Answers(14, 22)]
    static object HallOfFame(World world)
    {
        var winners = Of(world).Winners.Select(id => Town.Find(world, id)).OfType<Citizen>().ToList();
        if (winners.Count == 0)
            winners = [.. world.People.Select(person => Citizen.Of(person, world)).OrderByDescending(static citizen => citizen.Power).Take(Famous)];
        return new
        {
            listvo = winners.Select(static citizen => new HallOfFameValue
            {
                serverid = HeroRank.OwnServer, accountid = $"{citizen.Id}", nickname = citizen.Name, heroid = citizen.Hero, power = (int)citizen.Power, familyName = citizen.Guild,
            }),
        };
    }

    /// <summary>Whoever has gathered more points begins before the others.</summary>
    [At(RaceWeek.PointsEnd)]
    static void Prepare(World world)
    {
        world.Part<State>().Order.Clear();
        world.Part<State>().Fighters.Clear();
        Of(world);
    }

    /// <summary>People in town fight for the first ranks, too, and each rises to his opponent: else nothing would ever change there.</summary>
    [At("Sat Sun 7:00 13:00 19:00")]
    static void Contend(World world)
    {
        for (var i = 0; i < FightsOfTown; i++)
        {
            var order = Of(world).Order;
            var place = world.Random.Next(1, Math.Min(First, order.Count));
            if (Town.Find(world, order[place]) is not { Player: null } attacker || Town.Find(world, order[Math.Max(0, place - 1 - world.Random.Next(Reach))]) is not { } defender)
                continue;
            var power = defender.Power;
            // Only a player defends himself with more than the number says. Against that, hardly anybody who has risen to it would win.
            Settle(world, attacker, defender, Features.Fight.Play(world, Sides.Rival(world, attacker, power), Sides.Rival(world, defender, defender.Player is null ? power : null)));
        }
    }

    [At(RaceWeek.RanksEnd)]
    static void Pay(World world)
    {
        var (state, rows) = (Of(world), world.Tables.All<XmlFightPaiweireward>().ToList());
        state.Winners = [.. state.Order.Take(rows.FindLast(static row => row.chenghao == BestTitle)?.id ?? 0)];
        foreach (var player in world.Players)
        {
            // A title is worn until the next race has been decided.
            player.User.cname = "";
            if (state.Order.IndexOf(player.Id) + 1 is not (> 0 and var rank) || !state.Fighters.Contains(player.Id) || rows.Find(row => rank <= row.id) is not { } row)
                continue;
            if (row.chenghao > 0)
                player.User.cname = $"{row.chenghao}";
            RaceRewards.Post(player, "排位赛", rank, row.reward, state.Winners.Contains(player.Id) ? "你的名字进了名人堂。" : "");
        }
    }
}
