/*
 * Runs the player's side of the weekly dojo duels: drawing opponents, fighting them, and the daily
 * limits and victory gifts. Week keeps the opponents by dojo and the report lines until the week
 * changes, while Today keeps the counters of the day. Challenge and ChallengeAll both go through
 * Meet, which plays the fight, counts it and books points in the shared state of Dojos. Dojos
 * calls back into Draw and Write when it makes up visits by others.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Six opponents in each dojo, all about as strong as the player.</summary>
[Needs(ModuleName.WarFamily)]
static class DojoFights
{
    /// <summary>
    /// Bought fights are added on top of this, see Left.
    /// </summary>
    const int FightsADay = 12;
    /// <summary>
    /// So many refreshes are free each day; further ones cost PriceOfRefresh in gold.
    /// </summary>
    const int RefreshesADay = 6;
    const int PriceOfRefresh = 200;
    const int LevelForAll = 15;
    const int MostLines = 40;
    const int MostReplays = 30;

    /// <summary>What people have of the player's power for a week, where their own is too far from it.</summary>
    static readonly double[] powers = [0.8, 0.87, 0.94, 1, 1.07, 1.15];

    public sealed class Week : WeeklyState
    {
        /// <summary>By dojo.</summary>
        public SortedDictionary<int, List<Foe>> Foes = [];

        /// <summary>What happened, the last line last.</summary>
        public List<Line> Lines = [];

        protected override void BeginWeek()
        {
            Foes.Clear();
            Lines.Clear();
        }
    }

    public sealed class Foe
    {
        /// <summary>
        /// Id of the person, which Town.Find turns into a citizen when he is shown or fought.
        /// </summary>
        public int Who;
        /// <summary>
        /// Fixed when he is drawn, so the list and the fight use the same strength even if the
        /// player has grown since.
        /// </summary>
        public long Power;
        /// <summary>
        /// Holds the result of the last fight; after a defeat it stays false and he can be
        /// challenged again.
        /// </summary>
        public bool IsBeaten;
    }

    public sealed class Line
    {
        public int Time;
        public string Text = "";
    }

    public sealed class Today : ClaimedDay
    {
        public int Refreshed;
        public int Fought;
        public int Bought;
        public int Won;

        /// <summary>Gifts for so many victories that the player has.</summary>
        public List<int> Claimed = [];

        protected override void BeginDay()
        {
            (Refreshed, Fought, Bought, Won) = (0, 0, 0, 0);
            Claimed.Clear();
        }
    }

    [AtEntry]
    static Today Of(Player player) => ClaimedDay.Of<Today>(player, "道场",
        today => player.World.Tables.All<XmlAllTeamFighWinGift>().Where(gift => IsReady(gift, today)).Select(static gift => gift.reward));

    /// <summary>
    /// The id of a gift is also the number of victories it takes: gift 3 is ready from the third
    /// victory of the day until it is claimed.
    /// </summary>
    static bool IsReady(XmlAllTeamFighWinGift gift, Today today) => today.Won >= gift.id && !today.Claimed.Contains(gift.id);

    public static void Write(Player player, string text, int time)
    {
        // The time comes from the caller because visits are made up later and carry the time of
        // their round, not the present one.
        var lines = player.Part<Week>().Lines;
        lines.Add(new Line { Time = time, Text = text }, MostLines);
    }

    /// <summary>People of other guilds, those near the player's power first.</summary>
    public static List<Foe> Draw(World world, Player player)
    {
        // The player's own guild is left out, as are people without a guild. Nearness goes by
        // level, and the nearest eighteen (three times the six strengths) are kept for the draw.
        var (own, power) = (player.User.family_id, Power.AtItsBest(player));
        var near = world.People.Concat(Strangers.OfGuilds(world)).Where(person => Guilds.Of(world, person.Id) is { } guild && guild.Id != own)
            .OrderBy(person => Math.Abs(person.Level - player.User.level)).Take(powers.Length * 3).ToArray();
        // Shuffling before the grouping decides by chance who stands for each strength. Ordering
        // by the index within the group then takes the first of every group before any second, so
        // second ones fill up only where a strength is missing. A real power within 0.8 to 1.15 of
        // the player's is kept: at 1000, somebody with 900 stays so, while one with 5000 and
        // strength 2 is set to 940.
        world.Random.Shuffle(near);
        // One of each strength, as far as they go.
        return [.. near.GroupBy(Strength).SelectMany(static alike => alike.Index()).OrderBy(static one => one.Index).Take(powers.Length).Select(one => new Foe
        {
            Who = one.Item.Id,
            Power = Citizen.Of(one.Item, world).Power is var real && real >= power * powers[0] && real <= power * powers[^1] ? real : (long)(power * powers[Strength(one.Item)]),
        }).OrderBy(_ => world.Random.Next())];

        // The same person keeps his strength for a whole week and moves on by one step in the
        // next, since the day number of Monday divided by 7 grows by 1.
        int Strength(Person person) => (person.Id + world.Monday.DayNumber / 7) % powers.Length;
    }

    static Guild Own(Player player)
    {
        // Other methods call this just for its refusals, before they change anything. It closes
        // the dojos from the end of the week's contest until Monday.
        var guild = Guilds.Own(player);
        if (Dojos.Left(player.World) == 0)
            throw new Refusal("奖励结算中，周一再来");
        return guild;
    }

    static void Check(World world, int dojo)
    {
        if (!Dojos.All(world).Any(row => row.id == dojo))
            throw new Refusal("没有这座道场");
    }

    /// <summary>
    /// With 2 bought and 13 fought, 12 + 2 - 13 leaves 1.
    /// </summary>
    static int Left(Today today) => Math.Max(FightsADay + today.Bought - today.Fought, 0);

    [Offers("WarFamily")]
    static string Offer(Player player) =>
        Dojos.Left(player.World) == 0 ? "奖励结算中，周一再来"
        : player.User.family_id == 0 ? "加入军团后可参加"
        : Hub.Left(Left(Of(player)));

    [Answers(43, 1)]
    static object List(Player player) => new
    {
        info = Dojos.All(player.World).Select(dojo => new { dojo.id, open = Dojos.Now(player.World).Flags.GetValueOrDefault(player.User.family_id) == dojo.id ? 1 : 0 }),
        mtime = Dojos.Left(player.World),
    };

    /// <summary>The guild's people go where the flag is.</summary>
    [Answers(43, 2)]
    static void Plant(Player player, int dojo)
    {
        Check(player.World, dojo);
        // Dojos.Now first lives through the rounds that are due, so these still follow the old
        // flag and the new one counts from the next round on.
        Dojos.Now(player.World).Flags[Guilds.Ruled(player).Id] = dojo;
    }

    [Answers(43, 3)]
    static object Enter(Player player, int dojo)
    {
        Own(player);
        return Describe(player, dojo);
    }

    [Answers(43, 4)]
    static object Refresh(Player player, int dojo)
    {
        Own(player);
        var today = Of(player);
        // The seventh refresh of a day is the first that costs gold. Payment comes before the
        // counter and the removal, so a payment that throws leaves both as they were.
        if (today.Refreshed >= RefreshesADay)
            player.Pay(MajorType.Gold, PriceOfRefresh);
        today.Refreshed++;
        // Without an entry Foes draws a new list when Describe asks for it; the marks of beaten
        // opponents go with the old one.
        player.Part<Week>().Foes.Remove(dojo);
        return Describe(player, dojo);
    }

    static List<Foe> Foes(Player player, int dojo)
    {
        Check(player.World, dojo);
        // Drawn on first use and stored, so the same opponents come back until a refresh or a new
        // week.
        var all = player.Part<Week>().Foes;
        if (!all.TryGetValue(dojo, out var foes))
            all[dojo] = foes = Draw(player.World, player);
        return foes;
    }

    static object Describe(Player player, int dojo)
    {
        var (world, today, foes) = (player.World, Of(player), Foes(player, dojo));
        // A guild without points is missing from the standings; Find then returns the default
        // tuple, whose Points are 0.
        var standings = Dojos.Standings(world, Dojos.Now(world), dojo);
        return new
        {
            heroInfo = foes.Select(foe => Describe(world, foe)),
            selfInfo = new
            {
                refreshNum = Math.Max(RefreshesADay - today.Refreshed, 0),
                battleNum = Left(today),
                failHeroId = foes.Where(static foe => foe.IsBeaten).Select(static foe => foe.Who),
                familyVO = DojoLists.Describe(world, Guilds.Own(player), standings.Find(row => row.Guild.Id == player.User.family_id).Points),
                battleNumGold = today.Bought,
                info = standings.Select(row => DojoLists.Describe(world, row.Guild, row.Points)),
            },
        };
    }

    static object Describe(World world, Foe foe)
    {
        var citizen = Town.Find(world, foe.Who)!;
        return new
        {
            id = foe.Who,
            level = citizen.Level,
            nickName = citizen.Name,
            family_name = citizen.Guild,
            power = foe.Power,
            heroId = DojoLists.HeroesOf(citizen),
            serverid = citizen.Server,
            userid = foe.Who,
            accountid = foe.Who.ToString(CultureInfo.InvariantCulture),
        };
    }

    [Answers(43, 5)]
    static void Buy(Player player)
    {
        Own(player);
        var today = Of(player);
        // The number already bought is handed over before it is raised, so this purchase is judged
        // by the earlier ones.
        new ExtraAttempts(player.Vip.all_time, player.Vip.all_cost).Buy(player, today.Bought);
        today.Bought++;
    }

    [Answers(43, 6)]
    static object Challenge(Player player, int dojo, int id)
    {
        Own(player);
        // He must be in the current list and unbeaten; an id from a list that has since been
        // refreshed is refused.
        if (Foes(player, dojo).Find(foe => foe.Who == id) is not { IsBeaten: false } foe)
            throw new Refusal("换一位对手吧");
        if (Left(Of(player)) == 0)
            throw new Refusal("今天的挑战次数用完了");
        var fight = Meet(player, dojo, foe);
        // Replays are kept for single challenges; ChallengeAll drops the fights that Meet returns.
        Replays.Keep(player.World, fight.Record, "dojo", MostReplays);
        return new { info = new { fight.Record.battleInfo!.battle_key, win_flag = fight.IsWon ? 1 : 0 } };
    }

    [Answers(43, 7)]
    static void ChallengeAll(Player player, int dojo)
    {
        Own(player);
        if (player.User.vip_lv < LevelForAll)
            throw new Refusal($"一键挑战需要达到Vip{LevelForAll}");
        // The day's fights must suffice for all who are unbeaten, or none is fought: four
        // opponents with three fights left are refused.
        var foes = Foes(player, dojo).FindAll(static foe => !foe.IsBeaten);
        if (foes.Count == 0)
            throw new Refusal("换一批对手吧");
        if (Left(Of(player)) < foes.Count)
            throw new Refusal($"还有{foes.Count}位对手，今天的挑战次数不够了");
        foreach (var foe in foes)
            Meet(player, dojo, foe);
    }

    static Fight Meet(Player player, int dojo, Foe foe)
    {
        var (world, today) = (player.World, Of(player));
        // Dojos.Now brings the shared week up to date before points are added, so due rounds are
        // not mixed up with this fight.
        var (state, other) = (Dojos.Now(world), Town.Find(world, foe.Who)!);
        var fight = Fight.Play(world, Sides.Rival(player), Sides.Rival(world, other, foe.Power));
        today.Fought++;
        foe.IsBeaten = fight.IsWon;
        // Even a defeat brings a point: 5 for a victory, 1 otherwise.
        var points = fight.IsWon ? Dojos.Won : Dojos.Lost;
        Dojos.Add(state, player.User.family_id, player.Id, dojo, points);
        if (fight.IsWon)
        {
            today.Won++;
            // A beaten opponent loses a point for his own guild in this dojo; Dojos.Add keeps his
            // share from falling below 0.
            if (Guilds.Of(world, foe.Who) is { } guild)
                Dojos.Add(state, guild.Id, foe.Who, dojo, -1);
        }

        Write(player, $"您在{Dojos.All(world).First(row => row.id == dojo).name}{(fight.IsWon ? "战胜" : "输给")}了{other.InWords}，道场积分+{points}。", world.Now);
        return fight;
    }

    [Answers(43, 8)]
    static object Gifts(Player player) => new { awardId = Of(player).Claimed, wimNum = Of(player).Won };

    [Answers(43, 9)]
    static void Claim(Player player, int awardId)
    {
        var today = Of(player);
        if (player.World.Tables.Find<XmlAllTeamFighWinGift>(awardId) is not { } gift || !IsReady(gift, today))
            throw new Refusal("没有奖励可以领取");
        today.Claimed.Add(gift.id);
        player.Add(gift.reward);
    }

    [Answers(43, 10)]
    static object Lines(Player player)
    {
        // Called for its effect: rounds that are due may bring visitors, whose lines must be
        // written before the list is read.
        Dojos.Now(player.World);
        return new { info = Enumerable.Reverse(player.Part<Week>().Lines).Select(static line => new { mtime = line.Time, content = line.Text }) };
    }

    [Answers(43, 14)]
    static object Look(Player player, int todojo, string toaccountid)
    {
        var world = player.World;
        // The opponent is looked up by his id as text, in the same invariant form in which
        // Describe sends it as accountid. The cold_time of the answer carries his points from all
        // dojos together.
        if (Foes(player, todojo).Find(foe => foe.Who.ToString(CultureInfo.InvariantCulture) == toaccountid) is not { } foe)
            throw new Refusal("换一位对手吧");
        return new
        {
            heroInfo = Describe(world, foe),
            actionResult = new { cold_time = Dojos.Valid(world, Dojos.Now(world)).Where(share => share.Who == foe.Who).Sum(static share => share.Points) },
        };
    }
}
