/*
 * Fights up to three duels a day for each player who takes part, with silver at stake and a bonus
 * that can be drawn. FightForAll at the set hours and Show on request both lead to FightDue, which
 * fights the hours that have come and were not fought yet. The length of State.Duels is the round:
 * it picks the opponent, the power and the next hour, so a duel is added only once it has been
 * fought. Of draws the day's opponents and has to run before anything reads them.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Whoever has joined fights three times a day, against people who are about as strong as he is by then.</summary>
[Needs("Fighting")]
static class DailyDuels
{
    /// <summary>
    /// These times start the fights, while the hours array decides which are due, so both must name
    /// the same hours.
    /// </summary>
    const string Times = "12:00 18:00 22:00";
    const string Shelf = "duels";
    const int KeptFights = 60;

    /// <summary>Somebody who never comes isn't fought for any longer.</summary>
    const int LongestAbsence = 7;

    /// <summary>In strength's worth of silver.</summary>
    const int OwnStake = 1;
    const int OthersStake = 3;
    const string Token = "6,12132,1";

    /// <summary>
    /// Its length is also the number of rounds and opponents, so powers needs one entry for each
    /// hour.
    /// </summary>
    static readonly int[] hours = [12, 18, 22];

    /// <summary>As parts of the player's power.</summary>
    static readonly double[] powers = [0.88, 0.94, 1];

    static readonly int[] bonuses = [AttributeId.HpRate, AttributeId.AttackRate, AttributeId.DefenceRate];

    public sealed class State : DailyState
    {
        public bool IsAutomatic;

        // Today.
        public bool HasJoined;
        /// <summary>
        /// Ids in the order of the rounds; empty until Of draws them.
        /// </summary>
        public List<int> Opponents = [];
        public List<Duel> Duels = [];
        /// <summary>
        /// Bonuses drawn today; the count sets the price of the next one.
        /// </summary>
        public int Draws;
        /// <summary>
        /// One of the attributes in bonuses, or 0 before the first draw.
        /// </summary>
        public int Bonus;
        /// <summary>
        /// In percent, 5 to 15 once drawn.
        /// </summary>
        public int BonusValue;

        /// <summary>
        /// IsAutomatic is left out because the choice holds beyond the day. Clearing the opponents
        /// makes Of draw new ones.
        /// </summary>
        protected override void BeginDay()
        {
            (HasJoined, Draws, Bonus, BonusValue) = (false, 0, 0, 0);
            Opponents.Clear();
            Duels.Clear();
        }
    }

    public sealed class Duel
    {
        public int Hour;
        public string Key = "";
        public bool IsWon;

        /// <summary>What went from one to the other: kind,id,count joined by |.</summary>
        public string Stakes = "";
    }

    static State Of(Player player)
    {
        var (world, state) = (player.World, player.Part<State>());
        // The random 0 to 11 varies the choice: for a player of level 50, somebody of level 60
        // scores 10 to 21 and can still come before one of level 50, who scores 0 to 11.
        if (state.Opponents.Count == 0)
            state.Opponents = [.. world.People.Where(static person => person.IsComplete).OrderBy(person => Math.Abs(person.Level - player.User.level) + world.Random.Next(hours.Length * 4)).Take(hours.Length).Select(static person => person.Id)];
        return state;
    }

    /// <summary>
    /// Reads the state without Of, so setting the mark draws no opponents.
    /// </summary>
    [AtEntry, AtNewLevel]
    static void Mark(Player player) => player.Mark(Marks.Fighting, player.Part<State>() is { HasJoined: false, IsAutomatic: false } ? 1 : 0, "Fighting");

    [At(Times)]
    static void FightForAll(World world)
    {
        foreach (var player in world.Players.Where(static player => player.HasReached("Fighting")))
        {
            var state = player.Part<State>();
            // Automatic players join here without coming, unless they have been away too long.
            // Whoever has joined already stays joined.
            state.HasJoined |= state.IsAutomatic && Absence.DaysOf(player) < LongestAbsence;
            if (state.HasJoined)
                FightDue(player);
        }
    }

    /// <summary>Also those that were missed before he joined.</summary>
    static void FightDue(Player player)
    {
        var state = Of(player);
        // Each fight adds a duel, which moves Next on and ends the loop. Somebody who joins at
        // 19:00 fights for 12 and 18 at once; one whose character was made at 13:00 today starts
        // at index 1, the fight at 18:00.
        while (Next(player, state) is var next && next < hours.Length && hours[next] <= player.World.Clock.GetLocalNow().Hour)
            Fight(player, state, hours[next]);
    }

    /// <summary>Which of the day's hours he fights at next. None counts from before his character was made.</summary>
    static int Next(Player player, State state) =>
        state.Duels.Count + (player.FirstDay == state.Day ? hours.Count(hour => hour <= player.World.LocalTime(player.User.createTime).Hour) : 0);

    static void Fight(Player player, State state, int hour)
    {
        // The round counts duels, not hours: on the first day round 0 can be the fight at 18:00.
        var (world, round) = (player.World, state.Duels.Count);
        var opponent = Opponent(player, state);
        var rate = state.BonusValue / 100.0;
        // Only the drawn attribute is raised, by 0.05 for a value of 5. Features.Fight is the
        // class, as Fight alone means this method.
        var fight = Features.Fight.Play(world, Sides.Rival(player, hero => hero.Raised(
            state.Bonus == AttributeId.HpRate ? rate : 0, state.Bonus == AttributeId.AttackRate ? rate : 0, state.Bonus == AttributeId.DefenceRate ? rate : 0)),
            Sides.Rival(world, opponent, PowerIn(player, round)));
        Replays.Keep(world, fight.Record, Shelf, KeptFights);
        // Win counts the duels won so far, so it has to run before this one is added.
        var duel = new Duel { Hour = hour, Key = fight.Record.battleInfo!.battle_key, IsWon = fight.IsWon, Stakes = fight.IsWon ? Win(player, state) : Lose(player) };
        // Tell finds the duel by its round, so it must be in the list before the letter is
        // written.
        state.Duels.Add(duel);
        if (!player.IsOnline)
            Mailbox.Post(player, new Letter { Kind = Letter.FromTown, Sender = "切磋场", Title = $"{duel.Hour}点的切磋", Text = Tell(player, state, round), Time = world.Now });
    }

    static string Win(Player player, State state)
    {
        var wins = state.Duels.Count(static duel => duel.IsWon) + 1;
        // The number must match exactly: the second win brings the award for two, not that for one
        // again.
        var prizes = player.World.Tables.All<XmlFightDayAward>().Where(row => row.get_award == wins).Select(static row => row.award);
        var all = ResourceValue.Merge(Goods.Read(string.Join('|', prizes.Prepend(StakeOf(player, OthersStake) + "|" + Token))));
        player.Add(all);
        return Goods.Write(all);
    }

    /// <summary>Nobody loses more than he has.</summary>
    static string Lose(Player player)
    {
        var stake = Goods.Read(StakeOf(player, OwnStake)).Single();
        // With 100 silver and a stake of 300 he pays 100. With none the stakes stay empty, and
        // Tell has words for that.
        stake.num = Math.Min(stake.num, player.Resource(stake.id));
        player.Pay(stake.id, stake.num);
        return stake.num > 0 ? Goods.Write([stake]) : "";
    }

    /// <summary>
    /// Gives the kind,id,count form that Goods.Read takes, in the invariant culture so that the
    /// text doesn't vary with the machine.
    /// </summary>
    static string StakeOf(Player player, int strength) =>
        string.Create(CultureInfo.InvariantCulture, $"{ResourceType.ResourceBid},{MajorType.Silver},{player.World.Tables.Silver(player.User.level, strength)}");

    /// <summary>
    /// Without a round it is the next opponent. After the third duel the count is 3, past the end
    /// of the list, so it is held at the last one and Show still has somebody to name.
    /// </summary>
    static Citizen Opponent(Player player, State state, int? round = null) =>
        Town.Find(player.World, state.Opponents[Math.Min(round ?? state.Duels.Count, hours.Length - 1)]) ?? throw new Refusal("对手已经离开");

    static long PowerIn(Player player, int round) => (long)(Power.AtItsBest(player) * powers[Math.Min(round, hours.Length - 1)]);

    /// <summary>
    /// Joining comes first and the due fights second, so that the answer already holds their
    /// results. An automatic player joins just by looking.
    /// </summary>
    [Answers(34, 1)]
    static object Show(Player player, int active = 0)
    {
        var (world, state) = (player.World, Of(player));
        if ((active == 1 || state.IsAutomatic) && !state.HasJoined)
        {
            state.HasJoined = true;
            player.Mark(Marks.Fighting, 0);
        }

        // Clients ask at the very second.
        if (state.HasJoined)
            FightDue(player);

        // Counts hours of the clock, not fights: at 13:30 passed is 1, tact is 2 and the wait runs
        // to 18:00. From 22:00 on tact is 0 and the wait -1.
        var passed = hours.Count(hour => hour <= world.Clock.GetLocalNow().Hour);
        var (user, opponent) = (player.User, Opponent(player, state));
        return new
        {
            action = state.HasJoined ? 1 : 0,
            info = new
            {
                akinfo = new { info = new { userid = user.id, heroid = user.hero_id, power = user.battle_num, user.nickname }, costnum = state.Draws, chip = Goods.Read(StakeOf(player, OwnStake)), attribute = BonusOf(state) },
                dfinfo = new { info = new { userid = opponent.Id, heroid = opponent.Hero, power = PowerIn(player, state.Duels.Count), nickname = opponent.Name }, costnum = 0, chip = Goods.Read(StakeOf(player, OthersStake) + "|" + Token) },
                // Clients that read 0 wait for ever.
                ttime = passed < hours.Length ? Math.Max(world.Next(Times) - world.Now, 1) : -1,
                win = state.Duels.Count(static duel => duel.IsWon),
                battle = state.Duels.Select(duel => new { time = duel.Hour, key = duel.Key, win = duel.IsWon ? 1 : 0, award = Goods.Read(duel.Stakes).Select(thing => new { type = Goods.NameOf(world.Tables, thing), num = (int)thing.num }) }),
                tact = passed < hours.Length ? passed + 1 : 0,
                auto = state.IsAutomatic ? 1 : 0,
            },
        };
    }

    static object BonusOf(State state) => new { type = state.Bonus, value = state.BonusValue };

    /// <summary>
    /// A draw replaces the bonus before it and holds for the rest of the day's duels, so it is
    /// refused when none is left.
    /// </summary>
    [Answers(34, 2)]
    static object DrawBonus(Player player)
    {
        var (world, state) = (player.World, Of(player));
        if (!state.HasJoined)
            throw new Refusal("请先参加今天的切磋");
        if (Next(player, state) >= hours.Length)
            throw new Refusal("今天的战斗已结束，无法获得属性加成！");
        // The count goes up first, so PriceOf is asked about this very draw; where it gives no
        // price, nothing is paid.
        if (XmlFightdayAttribute.PriceOf(++state.Draws, [.. world.Tables.All<XmlFightdayAttribute>()]) is { } price)
            player.Pay(price.bid, price.id, price.num);
        (state.Bonus, state.BonusValue) = (world.Pick(bonuses), world.Random.Next(5, 16));
        return new { attribute = BonusOf(state) };
    }

    [Answers(34, 3)]
    static object Notes(Player player)
    {
        var state = Of(player);
        return new { mailinfo = state.Duels.Select((duel, round) => new { title = $"{duel.Hour}:00", message = Tell(player, state, round) }) };
    }

    static string Tell(Player player, State state, int round)
    {
        var duel = state.Duels[round];
        var stakes = string.Join("，", Goods.Read(duel.Stakes).Select(thing => $"{Goods.NameOf(player.World.Tables, thing)}{thing.num}"));
        return $"你与{Opponent(player, state, round).Name}切磋，{(duel.IsWon ? "赢了，收下" : stakes.Length > 0 ? "输了，付出" : "输了，没有铜币可付")}{stakes}。";
    }

    /// <summary>
    /// Changes only the flag; the joining itself is left to the next Show or FightForAll.
    /// </summary>
    [Answers(34, 4)]
    static void SwitchAutomatic(Player player)
    {
        var state = Of(player);
        state.IsAutomatic = !state.IsAutomatic;
    }
}
