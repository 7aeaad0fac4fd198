/*
 * Answers the screens of the weekly top fight: which stage is on, signing up, the elite groups and
 * the last bracket. What belongs to a player lies in Own, most of which starts afresh each week,
 * while the brackets belong to the world and are reached through TopFightWeek. Groups and the
 * stages ask TopFightWeek.Of first, and only then read brackets. The Tell and Describe methods
 * turn brackets and citizens into what is shown, and the other tournament classes use Describe and
 * Fill too.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>The weekly top fight, as its screen asks for it.</summary>
[Needs("StrongestMatch")]
static class TopFight
{
    const int Automatic = 1;

    public sealed class Own : WeeklyState
    {
        /// <summary>
        /// For this week only. Set on Monday by hand, by SignsUpByItself when the week begins, or
        /// by Stages for a newcomer.
        /// </summary>
        public bool IsSignedUp;

        /// <summary>Whoever has never been signed up needs no Monday for his first time.</summary>
        public bool IsKnown;
        public bool SignsUpByItself;
        public bool FightsByItself;
        public List<GroupFights.Meeting> Meetings = [];

        /// <summary>Whom the player has backed, and with which pack.</summary>
        public int Backed;
        /// <summary>
        /// 0 until he has made his guess, by which Offer tells whether to invite him.
        /// </summary>
        public int Pack;

        /// <summary>
        /// The automatic choices and IsKnown outlast the week. An empty list of meetings is what
        /// makes GroupFights draw new opponents.
        /// </summary>
        protected override void BeginWeek()
        {
            (IsSignedUp, Backed, Pack) = (SignsUpByItself, 0, 0);
            Meetings = [];
        }
    }

    /// <summary>
    /// A newcomer is told of his opponents although he isn't signed up yet, because opening the
    /// screen will sign him up. The order of the cases counts: the narrower one of a stage has to
    /// stand before its catch-all.
    /// </summary>
    [Offers("StrongestMatch")]
    static string Offer(Player player) => (TopFightWeek.StageOf(player.World), player.Part<Own>()) switch
    {
        (TopFightStage.SigningUp, { IsSignedUp: true }) => "已报名，周二开战",
        (TopFightStage.SigningUp, _) => "报名中",
        (TopFightStage.Groups, { IsSignedUp: true } or { IsKnown: false }) => GroupFights.Offer(player),
        (TopFightStage.Groups, _) => "预选赛进行中",
        (TopFightStage.Elites, _) => "精英赛进行中",
        (TopFightStage.Guessing, { Pack: 0 }) => "竞猜进行中",
        (TopFightStage.Guessing, _) => "已竞猜，周六开战",
        _ => TopFightWeek.IsDecided(player.World) ? "今日已决出冠军" : "巅峰赛进行中",
    };

    [Answers(21, 20)]
    static object Stages(Player player)
    {
        var (world, own) = (player.World, player.Part<Own>());
        var (state, stage) = (TopFightWeek.Of(world), TopFightWeek.StageOf(world));
        // Happens once for a player, as IsKnown stays set. Whoever has signed up before and misses
        // a later Monday has to sit that week out.
        if (stage == TopFightStage.Groups && !own.IsKnown)
            own.IsSignedUp = own.IsKnown = true;
        // Taking part means something else at each stage: first the sign-up, then a place in one
        // of the groups, and after that a place in the last bracket, where WinsOf is below 0 for
        // outsiders.
        bool IsIn(int stage) => stage switch
        {
            TopFightStage.SigningUp or TopFightStage.Groups => own.IsSignedUp,
            TopFightStage.Elites => GroupOf(world, player.Id) > 0,
            _ => state.Last.WinsOf(player.Id) >= 0,
        };
        return new
        {
            autosign = new[] { own.SignsUpByItself ? 1 : 0, own.FightsByItself ? 1 : 0 },
            listvo = Enumerable.Range(TopFightStage.SigningUp, TopFightStage.Last).Select(id => new TopFightPanelValue { id = id, open = id == stage ? 1 : 0, sign = IsIn(id) ? TopFightStage.TakesPart : 1 }),
        };
    }

    [Answers(21, 21)]
    static void SignUp(Player player)
    {
        var own = player.Part<Own>();
        if (TopFightWeek.StageOf(player.World) != TopFightStage.SigningUp)
            throw new Refusal("现在不是预选赛报名时间");
        if (own.IsSignedUp)
            throw new Refusal("已经报过名了");
        // IsKnown is set too, so that the exception for newcomers in Stages is used up.
        own.IsSignedUp = own.IsKnown = true;
    }

    [Answers(21, 33)]
    static void SetAutomatic(Player player, int type, int value)
    {
        // The level is needed only for switching on; switching off is open to everybody. Signing
        // up by itself is read when a week begins, so a change made now leaves the current week as
        // it is.
        var vip = type == Automatic ? TopFightStage.VipOfSignUp : TopFightStage.VipOfFights;
        if (value == 1 && player.User.vip_lv < vip)
            throw new Refusal($"需要VIP{vip}");
        if (type == Automatic)
            player.Part<Own>().SignsUpByItself = value == 1;
        else
            player.Part<Own>().FightsByItself = value == 1;
    }

    [Answers(21, 24)]
    static object Group(Player player, int gid)
    {
        var groups = Groups(player.World);
        // 0 asks which group is his own and brings no matches; the answer is 0 if he is in none.
        // Other numbers count from 1, so group 1 is the first in the list, and anything outside
        // the list is refused.
        return gid == 0 ? new { listvo = Enumerable.Empty<TopFightWedndayRetVO>(), gid = GroupOf(player.World, player.Id) }
            : gid > 0 && gid <= groups.Count ? new { listvo = Tell(player.World, groups[gid - 1]), gid }
            : throw new Refusal("精英赛还没有分组");
    }

    [Answers(21, 32)]
    static object LastBracket(World world, int gid) =>
        TopFightWeek.Of(world).Last is { Field.Count: > 0 } last ? new { listvo = Tell(world, last), gid } : throw new Refusal("现在不是巅峰赛时间");

    /// <summary>Everybody fights with what he has when it begins. Until then brackets show how strong he was when he was last asked.</summary>
    [Answers(21, 30)]
    static void RefreshLineUp(Player player)
    {
        // Only a match still to come counts, so whoever has been knocked out finds no bracket and
        // is refused.
        bool IsNext(Knockout bracket) => bracket.NextMatches().Any(match => match.First == player.Id || match.Second == player.Id);
        var bracket = Groups(player.World).Append(TopFightWeek.Of(player.World).Last).FirstOrDefault(IsNext) ?? throw new Refusal("您本周没有比赛了");
        // Changes his entry in that one bracket, which is where Tell takes the power it shows.
        bracket.Find(player.Id).Power = player.User.battle_num;
    }

    static List<Knockout> Groups(World world)
    {
        TopFightWeek.Of(world);
        return world.Part<TopFightWeek.Brackets>().Groups;
    }

    /// <summary>From 1 on; 0 for who hasn't come so far.</summary>
    static int GroupOf(World world, int id) => Groups(world).FindIndex(group => group.WinsOf(id) >= 0) + 1;

    /// <summary>What has been fought, and who meets next.</summary>
    static IEnumerable<TopFightWedndayRetVO> Tell(World world, Knockout bracket) => bracket.Rounds
        .Append([.. bracket.NextMatches().Select(static next => new Knockout.Match { First = next.First, Second = next.Second })])
        .Where(static round => round.Count > 0)
        .Select((round, index) => new TopFightWedndayRetVO { round = index + 1, battle_info = [.. round.Select((match, place) => Tell(world, bracket, match, place + 1))] });

    /// <summary>
    /// Matches still to come are made up by the caller without games, so they have no results and
    /// finish stays 0. The power is that of the bracket and may differ from what he has now.
    /// </summary>
    static TopFightWedndayBattleVO Tell(World world, Knockout bracket, Knockout.Match match, int place) => new()
    {
        ak = Describe(world, match.First, bracket.Find(match.First).Power, match.WinsOf(match.First)),
        df = Describe(world, match.Second, bracket.Find(match.Second).Power, match.WinsOf(match.Second)),
        battle_result = [.. match.Games.Select(static (game, index) => new TopFightTWedndayBattleResultVO { num = index + 1, win = game.IsWon ? 1 : 0, battle_key = game.Key })],
        finish = match.Games.Count > 0 ? 1 : 0,
        order = place,
    };

    public static TopFightTWedndayVO Describe(World world, int id, long power, int wins = 0)
    {
        // Somebody who can't be found keeps his place under a general name, with the server worked
        // out from his id, so that old brackets and careers can still be shown.
        var info = Town.Find(world, id) is { } citizen ? Describe(citizen, power) : new TopFightTWedndayVO { accountid = $"{id}", nickname = "无名氏", serverid = $"{Strangers.ServerOf(world, id)}", power = power };
        info.win = wins;
        return info;
    }

    public static TopFightTWedndayVO Describe(Citizen citizen, long power) => Fill(new TopFightTWedndayVO(), citizen, power);

    /// <summary>
    /// Fills the object it is given and hands back the same one, in its own type, so that
    /// GroupFights can use it for its longer rows. Power comes from the caller, since brackets and
    /// meetings remember their own.
    /// </summary>
    public static T Fill<T>(T info, Citizen citizen, long power) where T : TopFightTWedndayVO
    {
        info.accountid = citizen.Id.ToString(CultureInfo.InvariantCulture);
        info.nickname = citizen.Name;
        info.level = citizen.Level;
        info.serverid = $"{citizen.Server}";
        info.family_name = citizen.Guild;
        // For people of other towns the hero follows from the id alone and so stays the same at
        // every look: id 1234 with a team of five gives (1234 + 12) % 5 = 1, the second of the
        // team. Without a team it is the citizen's own hero.
        info.image = ShownHeroOf(citizen);
        info.showhero = $"{info.image}";
        info.power = power;
        return info;
    }

    /// <summary>People of other towns show one of their heroes.</summary>
    static int ShownHeroOf(Citizen citizen) => citizen.Person is { Team.Length: > 0 } person ? person.Team[(person.Id + person.Id / 100) % person.Team.Length] : citizen.Hero;
}
