using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>
/// Three of a guild fight the six troops before one of its bosses. Mates who are called come at once; others have begun teams of their own, which the player can join.
/// Everybody fights as he is. Silver comes for the first victory of a day.
/// </summary>
[Needs("ArmyGroup")]
static class TeamCopy
{
    const int OpenTeams = 2;

    /// <summary>A team of others sets out so many seconds after the player has come.</summary>
    const int Packing = 4;

    /// <summary>
    /// Beside the one in the middle of the team, whom no strong mate lifts: the first troop, which each later one and each boss outdoes.
    /// Three equals win seven times out of ten, those with a mate three times as strong always, those with one a third as strong rarely.
    /// </summary>
    const double FirstTroop = 0.7;
    const double EachTroop = 0.03;
    const double EachStage = 0.005;

    public sealed class State : DailyState
    {
        /// <summary>Key of <see cref="XmlBpDungeon"/>; 0 without a team.</summary>
        public int Copy;

        /// <summary>Besides the player. The first one leads when the player is a guest, and is the only one when he is a player, too.</summary>
        public List<int> Mates = [];
        public bool IsGuest;
        public int SetsOutAt;
        public int Wins;

        protected override void BeginDay() => Wins = 0;

        public void Leave()
        {
            (Copy, IsGuest, SetsOutAt) = (0, false, 0);
            Mates.Clear();
        }
    }

    /// <summary>Nobody waits for somebody who has left the game.</summary>
    [AtEntry]
    static void ComeBack(Player player)
    {
        if (!player.IsOnline)
            Leave(player);
    }

    /// <summary>The other player whose guest somebody is, or he himself.</summary>
    static Player HostOf(Player player) => player.Part<State>() is { IsGuest: true, Mates: [var leader, ..] } && player.World.Find(leader) is { } host ? host : player;

    /// <summary>Who plays with a host, himself included. Of players who are away only the heroes come when they are called.</summary>
    static List<Player> PlayersOf(Player host) =>
        [host, .. host.Part<State>().Mates.Select(host.World.Find).OfType<Player>().Where(mate => mate.Id != host.Id && HostOf(mate).Id == host.Id)];

    [Answers(9, 27)]
    static object Show(Player player)
    {
        Guilds.Own(player);
        return new { curproc = player.Part<State>().Wins, max_fight = 1, listvo = player.World.Tables.All<XmlBpDungeon>().Select(static copy => new { fuid = copy.id }) };
    }

    /// <param name="fuben_id">0 from who was called and has never looked.</param>
    [Answers(9, 28)]
    static object Teams(Player player, int fuben_id)
    {
        var (state, host) = (player.Part<State>(), HostOf(player));
        var copy = fuben_id == 0 ? player.World.Tables.All<XmlBpDungeon>().First() : Find(player, fuben_id);
        var guild = Guilds.Own(player);
        var own = Team(host, host.Part<State>());
        return new
        {
            big_team = OthersOf(player, guild).Select(leader => Describe(leader, guild, copy.team_num - 1, copy))
                .Concat(Waiting(player, guild, copy).Select(leader => Describe(Citizen.Of(leader), guild, leader.Part<State>().Mates.Count + 1, copy)))
                .Concat(state.Copy != 0 && !state.IsGuest ? [Describe(Citizen.Of(player), guild, own.Count, copy)] : []),
            small_team = own.Select((member, index) => new
            {
                nickname = member.Name, pri = index == 0 ? 1 : 0, userid = member.Id, hero_id = member.Hero, level = member.Level, battle_num = member.Power, fid = guild.Id,
            }),
        };
    }

    static object Describe(Citizen leader, Guild guild, int members, XmlBpDungeon copy) => new
    {
        teamname = leader.Name, cur_num = members, max_num = copy.team_num, level = leader.Level, hero_id = leader.Hero, team_id = leader.Id.ToString(CultureInfo.InvariantCulture), fid = guild.Id,
    };

    static XmlBpDungeon Find(Player player, int copy) => player.World.Tables.Find<XmlBpDungeon>(copy) ?? throw new Refusal("没有这个副本");

    /// <summary>The leader first; empty without a team.</summary>
    static List<Citizen> Team(Player player, State state)
    {
        if (state.Copy == 0)
            return [];
        var team = state.Mates.Select(id => Town.Find(player.World, id)).OfType<Citizen>().ToList();
        team.Insert(state.IsGuest ? 1 : 0, Citizen.Of(player));
        return team;
    }

    /// <summary>Mates who have begun a team today: others each day.</summary>
    static IEnumerable<Citizen> OthersOf(Player player, Guild guild)
    {
        var mates = guild.People(player.World).Where(citizen => citizen.Player is null && PearlGrab.CanCall(player, citizen.Id)).ToList();
        return Enumerable.Range(0, Math.Min(OpenTeams, mates.Count / 2)).Select(team => mates[(player.World.Today.DayNumber + team) % mates.Count]);
    }

    /// <summary>Mates who play, too, and have a place left, or have called the player while he was away.</summary>
    static IEnumerable<Player> Waiting(Player player, Guild guild, XmlBpDungeon copy) =>
        from member in guild.Members
        let mate = player.World.Find(member.Id)
        where mate is { IsOnline: true } && mate.Id != player.Id
        let state = mate.Part<State>()
        where state.Copy == copy.id && !state.IsGuest && (state.Mates.Count + 1 < copy.team_num || state.Mates.Contains(player.Id))
        select mate;

    [Answers(9, 29)]
    static void Begin(Player player, int fuben_id)
    {
        Guilds.Own(player);
        Leave(player);
        player.Part<State>().Copy = Find(player, fuben_id).id;
    }

    /// <param name="invite_id">A mate who shall come into the player's own team; 0 when the player himself joins another one.</param>
    [Answers(9, 30)]
    static void Join(Player player, int fuben_id, string team_id, int invite_id)
    {
        var state = player.Part<State>();
        if (invite_id == 0)
            JoinOthers(player, state, Find(player, fuben_id), team_id);
        else
            Call(player, state, invite_id);
    }

    static void Call(Player player, State state, int mate)
    {
        if (state.Copy == 0 || state.IsGuest)
            throw new Refusal("请先创建队伍");
        if (state.Mates.Count + 1 >= Find(player, state.Copy).team_num)
            throw new Refusal("队伍已满");
        if (state.Mates.Contains(mate) || !PearlGrab.CanCall(player, mate))
            throw new Refusal("他今天已经召集过了");
        if (player.World.Find(mate) is { IsOnline: true } other)
        {
            if (other.Part<State>().Copy != 0)
                throw new Refusal("他已经在别的队伍里了");
            TakeIn(player, other);
            return;
        }

        state.Mates.Add(mate);
        Refresh(PlayersOf(player));
    }

    static void TakeIn(Player host, Player guest)
    {
        var (team, state) = (host.Part<State>(), guest.Part<State>());
        (state.Copy, state.IsGuest) = (team.Copy, true);
        state.Mates.Add(host.Id);
        // He may have been called while he was away.
        team.Mates.Remove(guest.Id);
        team.Mates.Add(guest.Id);
        Refresh(PlayersOf(host));
    }

    static void JoinOthers(Player player, State state, XmlBpDungeon copy, string team)
    {
        var guild = Guilds.Own(player);
        if (Waiting(player, guild, copy).FirstOrDefault(host => host.Id.ToString(CultureInfo.InvariantCulture) == team) is { } host)
        {
            Leave(player);
            TakeIn(host, player);
            return;
        }

        var leaders = OthersOf(player, guild).ToList();
        var leader = leaders.Find(leader => leader.Id.ToString(CultureInfo.InvariantCulture) == team) ?? throw new Refusal("队伍已经出发了");
        var others = guild.Members.Where(member => !leaders.Exists(leader => leader.Id == member.Id) && PearlGrab.CanCall(player, member.Id)).OrderBy(member => player.World.Find(member.Id) is not null).Take(copy.team_num - 2).Select(static member => member.Id);
        Leave(player);
        (state.Copy, state.IsGuest, state.SetsOutAt) = (copy.id, true, player.World.Now + Packing);
        state.Mates.AddRange([leader.Id, .. others]);
    }

    static void Refresh(IEnumerable<Player> players)
    {
        foreach (var player in players)
            player.Push(100, 115, new { type = "reflash_family_fuben" });
    }

    [Answers(9, 31)]
    static void Dismiss(Player player, int kick_uid)
    {
        var (state, players) = (player.Part<State>(), PlayersOf(player));
        if (state.IsGuest || !state.Mates.Remove(kick_uid))
            return;
        players.Find(guest => guest.Id == kick_uid)?.Part<State>().Leave();
        Refresh(players);
    }

    /// <summary>Without its leader a team breaks up.</summary>
    [Answers(9, 32)]
    [Answers(9, 34)]
    static void Leave(Player player)
    {
        var host = HostOf(player);
        var players = PlayersOf(host);
        host.Part<State>().Mates.Remove(player.Id);
        foreach (var one in players.Where(one => host.Id == player.Id || one.Id == player.Id))
            one.Part<State>().Leave();
        Refresh(players.Where(one => one.Id != player.Id));
    }

    /// <summary>Only mates fight together: who leaves the guild leaves its teams, also those into which he was called while he was away.</summary>
    public static void LeaveWithGuild(World world, int who)
    {
        if (world.Find(who) is { } player)
            Leave(player);
        foreach (var host in world.Online.Where(one => one.Part<State>() is { IsGuest: false } team && team.Mates.Contains(who)).ToList())
        {
            host.Part<State>().Mates.Remove(who);
            Refresh(PlayersOf(host));
        }
    }

    /// <summary>Lanes are given in the order in which they came.</summary>
    [Answers(9, 33)]
    static void Arrange(Player player) => Guilds.Own(player);

    [Answers(9, 35)]
    static void Start(Player player)
    {
        var state = player.Part<State>();
        if (state.Copy == 0 || state.IsGuest || state.Mates.Count + 1 < Find(player, state.Copy).team_num)
            throw new Refusal("队伍人数不足");
        SetOut(player, state);
    }

    [EverySecond]
    static void Live(Player player)
    {
        var (state, host) = (player.Part<State>(), HostOf(player));
        if (PlayersOf(host).Find(static one => !one.IsOnline) is { } gone)
            Leave(gone);
        else if (state.IsGuest && host.Id == player.Id && player.World.Until(state.SetsOutAt, Packing) == 0)
            SetOut(player, state);
    }

    static void SetOut(Player player, State state)
    {
        var (world, copy, team) = (player.World, Find(player, state.Copy), Team(player, state));
        var record = TeamFight.Play(world, team.ConvertAll(member => Contender.Of(world, member)), Troops(world, copy, team.Select(Power.AtItsBest).Order().ElementAt(team.Count / 2)));
        player.Part<PearlGrab.Today>().Called.AddRange(state.Mates);
        var players = PlayersOf(player);
        foreach (var one in players)
        {
            record.rewardinfo = record.win == 1 && one.Part<State>().Wins++ == 0 ? [one.Add(MajorType.Silver, copy.coins)] : null;
            one.Part<State>().Leave();
            one.Push(100, 111, new { battle_key = TeamReplays.Keep(world, record) });
        }

        Refresh(players);
    }

    static List<Contender> Troops(World world, XmlBpDungeon copy, double power)
    {
        var leaders = copy.army_show.Split(',').Select(int.Parse).ToArray();
        return
        [
            .. leaders.Select((leader, index) => new Contender(
                new BattleTeamUserValue { serverid = "0", userid = $"-{index + 1}", nickName = world.Tables.Find<XmlHero>(leader)?.name ?? "", heroid = leader, image = leader },
                () => Sides.OfTroop(world, leaders, leader, (long)(power * (FirstTroop + EachTroop * index + EachStage * (copy.id % 100)))))),
        ];
    }
}
