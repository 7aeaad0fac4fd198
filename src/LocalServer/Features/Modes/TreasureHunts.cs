using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>
/// Two follow a treasure map and fight six troops that guard the place. Friends come along when they are asked, and now and then one from town asks the player.
/// </summary>
static class TreasureHunts
{
    const int MostInvitations = 5;
    const int LongestWay = 6;

    /// <summary>The next invitation comes after two to eight of these.</summary>
    const int Patience = 300;

    /// <summary>Whoever has asked the player sets out that long after he has come.</summary>
    const int Packing = 6;
    const int Troops = 6;

    /// <summary>Beside the player's power: his weakest companion, and the first troop, which each later one and each star outdoes.</summary>
    const double Companions = 0.9;
    const double FirstTroop = 0.28;
    const double EachTroop = 0.03;
    const double EachStar = 0.01;

    public sealed class State : DailyState
    {
        /// <summary>Key of <see cref="XmlWealth"/>; 0 without a party.</summary>
        public int Place;

        /// <summary>Who goes along. He leads if the map is his.</summary>
        public int Companion;
        public bool IsGuest;

        /// <summary>He comes for his guild, once a day.</summary>
        public bool IsMate;

        /// <summary>Somebody who has said yes and is on his way.</summary>
        public int Coming;
        public int ComesAt;
        public int SetsOutAt;

        /// <summary>Who waits for the player's answer, and the place of his map.</summary>
        public Dictionary<int, int> Inviters = [];
        public int NextInvitation;

        /// <summary>Fights of today to which others have taken the player along.</summary>
        public int Invitations;

        protected override void BeginDay() => Invitations = 0;

        public void Leave() => (Place, Companion, IsGuest, IsMate, Coming, SetsOutAt) = (0, 0, false, false, 0, 0);
    }

    /// <summary>A party doesn't wait for somebody who has left the game. Over midnight it stays together.</summary>
    [AtEntry]
    static void ComeBack(Player player)
    {
        if (!player.IsOnline)
            Leave(player);
    }

    /// <summary>The other one of the party, when he is a player. Of a mate only the heroes come.</summary>
    static Player? Partner(Player player, State state) => state.IsMate ? null : player.World.Find(state.Companion);

    [Answers(38, 1), Needs("TreasureMap")]
    static object Unroll(Player player, int item_id)
    {
        var state = player.Part<State>();
        var place = player.World.Tables.All<XmlWealth>().FirstOrDefault(place => place.map == item_id) ?? throw new Refusal("这不是藏宝图");
        if (player.Count(ResourceType.DirectBid, item_id) == 0)
            throw new Refusal("您没有这个物品");
        Leave(player);
        state.Place = place.id;
        return Describe(player, state);
    }

    /// <summary>A party that is gone has nobody in it.</summary>
    [Answers(38, 2)]
    static object Show(Player player) => Describe(player, player.Part<State>());

    static object Describe(Player player, State state)
    {
        List<Citizen> party = state.Place == 0 ? [] : [Citizen.Of(player)];
        if (state.Place != 0 && Town.Find(player.World, state.Companion) is { } companion)
            party.Insert(state.IsGuest ? 0 : 1, companion);
        return new
        {
            small_team = party.Select(member => new { nickname = member.Name, userid = member.Id, hero_id = member.Hero, level = member.Level, battle_num = PowerOf(player, member), fname = member.Guild }),
            team_id = player.Id.ToString(CultureInfo.InvariantCulture),
            fuben_id = state.Place,
        };
    }

    /// <summary>Nobody goes along who couldn't keep up.</summary>
    static long PowerOf(Player player, Citizen member) => member.Player is null ? Math.Max(member.Power, (long)(player.User.battle_num * Companions)) : member.Power;

    [Answers(13, 11)]
    static object FriendsAround(Player player) => new
    {
        listvo = Town.Around(player.World).Where(citizen => Friends.IsFriend(player, citizen.Id))
            .Select(friend => new { user_id = friend.Id, nickname = friend.Name, level = friend.Level, btscore = friend.Power, status = 0 }),
    };

    /// <summary>Players find the invitation in the city; people in town come in a few seconds.</summary>
    [Answers(38, 3)]
    static void Invite(Player player, int invite_id)
    {
        var (world, state) = (player.World, OpenParty(player));
        if (invite_id != player.Id && world.Find(invite_id) is { IsOnline: true } other)
        {
            if (!other.HasReached("TreasureMap"))
                throw new Refusal("对方等级还不够");
            Invite(other, Citizen.Of(player), state.Place);
            return;
        }

        if (Town.Find(world, invite_id) is not { Person.IsFriendly: true, IsAround: true })
            throw new Refusal("对方正忙，换个人试试");
        (state.Coming, state.ComesAt) = (invite_id, world.Now + world.Random.Next(2, LongestWay));
    }

    static void Invite(Player player, Citizen by, int place)
    {
        player.Part<State>().Inviters[by.Id] = place;
        player.Push(100, 120, new { user_id = by.Id, nickname = by.Name, wealth_id = place, team_id = by.Id.ToString(CultureInfo.InvariantCulture) });
    }

    /// <summary>The player's own, with a place left.</summary>
    static State OpenParty(Player player)
    {
        var state = player.Part<State>();
        if (state.Place == 0 || state.IsGuest)
            throw new Refusal("先打开一张藏宝图");
        return state.Companion == 0 ? state : throw new Refusal("队伍已满");
    }

    /// <param name="invite_id">A mate from the player's guild, who comes at once; 0 when the player himself accepts an invitation.</param>
    [Answers(38, 4)]
    static void Join(Player player, int fuben_id, int team_id = 0, int invite_id = 0)
    {
        if (invite_id == 0)
        {
            Accept(player, fuben_id, team_id);
            return;
        }

        var state = OpenParty(player);
        if (!PearlGrab.CanCall(player, invite_id))
            throw new Refusal("他今天已经陪你去过了");
        (state.Companion, state.IsMate, state.Coming) = (invite_id, true, 0);
        player.Push(100, 121, new { });
    }

    static void Accept(Player player, int place, int inviter)
    {
        var (world, state) = (player.World, player.Part<State>());
        if (!state.Inviters.Contains(new(inviter, place)))
            throw new Refusal("队伍已经出发了，下次早点来");
        if (state.Invitations >= MostInvitations)
            throw new Refusal("今日受邀次数已用完");
        Leave(player);
        if (world.Find(inviter) is { } leader)
        {
            var party = leader.Part<State>();
            if (!leader.IsOnline || party.Place != place || party.IsGuest || party.Companion != 0)
                throw new Refusal("队伍已经出发了，下次早点来");
            (party.Companion, party.Coming) = (player.Id, 0);
            leader.Push(100, 121, new { });
        }

        (state.Place, state.Companion, state.IsGuest, state.SetsOutAt) = (place, inviter, true, world.Now + Packing);
        state.Inviters.Remove(inviter);
    }

    [Answers(38, 10)]
    static object Left(Player player) => new { curnum = player.Part<State>().Invitations, maxnum = MostInvitations };

    [Answers(38, 5)]
    static void Dismiss(Player player)
    {
        var state = player.Part<State>();
        if (state.IsGuest)
            return;
        if (Partner(player, state) is { } guest)
        {
            guest.Part<State>().Leave();
            guest.Push(100, 121, new { });
        }

        (state.Companion, state.Coming, state.IsMate) = (0, 0, false);
    }

    /// <summary>Without its leader a party is gone; without its guest it has a place left.</summary>
    [Answers(38, 6)]
    [Answers(38, 8)]
    static void Leave(Player player)
    {
        var state = player.Part<State>();
        if (Partner(player, state) is { } other)
        {
            if (state.IsGuest)
                other.Part<State>().Companion = 0;
            else
                other.Part<State>().Leave();
            other.Push(100, 121, new { });
        }

        state.Leave();
    }

    [Answers(38, 9)]
    static void Start(Player player)
    {
        var state = player.Part<State>();
        if (state.Place == 0 || state.IsGuest || state.Companion == 0)
            throw new Refusal("未达到开战最低人数");
        player.Pay(ResourceType.DirectBid, player.World.Tables.Get<XmlWealth>(state.Place).map, 1);
        SetOut(player, state);
    }

    static void SetOut(Player player, State state)
    {
        var (world, place) = (player.World, player.World.Tables.Get<XmlWealth>(state.Place));
        var companion = Town.Find(world, state.Companion) ?? throw new Refusal("同伴已经离开");
        var friend = Contender.Of(world, companion, PowerOf(player, companion));
        var record = TeamFight.Play(world, state.IsGuest ? [friend, Contender.Of(player)] : [Contender.Of(player), friend], [.. Enumerable.Range(0, Troops).Select(troop => Guard(player, place, troop))]);
        if (state.IsMate)
            player.Part<PearlGrab.Today>().Called.Add(companion.Id);
        var partner = Partner(player, state);
        End(player, place, record);
        if (partner is not null)
            End(partner, place, record);
    }

    /// <summary>The map's owner gets what the place holds, and who went along his part of the coins.</summary>
    static void End(Player player, XmlWealth place, BattleTeamFightValue record)
    {
        var state = player.Part<State>();
        if (record.win == 1)
            record.rewardinfo = [.. state.IsGuest ? [player.Add(MajorType.Silver, place.coins)] : player.Add(place.mission_rewards)];
        if (state.IsGuest)
            state.Invitations++;
        state.Leave();
        player.Push(100, 122, new { battle_key = TeamReplays.Keep(player.World, record) });
    }

    static Contender Guard(Player player, XmlWealth place, int troop)
    {
        var leaders = place.army_show.Split(',').Select(int.Parse).ToArray();
        var leader = leaders[troop % leaders.Length];
        var power = (long)(player.User.battle_num * (FirstTroop + EachTroop * troop + EachStar * place.id));
        return new Contender(new BattleTeamUserValue { serverid = "0", userid = $"-{troop + 1}", nickName = player.World.Tables.Find<XmlHero>(leader)?.name ?? "", heroid = leader, image = leader, level = player.User.level },
            () => Sides.OfTroop(player.World, leaders, leader, power));
    }

    [EverySecond]
    static void Live(Player player)
    {
        if (!player.HasReached("TreasureMap"))
            return;
        var (world, state) = (player.World, player.Part<State>());
        var partner = Partner(player, state);
        if (partner is { IsOnline: false })
            Leave(partner);
        else if (state.Coming != 0 && world.Until(state.ComesAt, LongestWay) == 0)
        {
            (state.Companion, state.Coming) = (state.Coming, 0);
            player.Push(100, 121, new { });
        }
        else if (state.IsGuest && partner is null && world.Until(state.SetsOutAt, Packing) == 0)
            SetOut(player, state);
        else if (state.Place == 0 && world.Until(state.NextInvitation, Patience * 8) == 0)
            Ask(player, state);
    }

    /// <summary>Not at once when somebody has just come in.</summary>
    static void Ask(Player player, State state)
    {
        var world = player.World;
        var isFirst = state.NextInvitation == 0;
        state.NextInvitation = world.Now + world.Random.Next(Patience * 2, Patience * 8);
        var friends = Town.Around(world).Where(citizen => citizen.Person?.IsFriendly == true && Friends.IsFriend(player, citizen.Id)).ToList();
        if (isFirst || friends.Count == 0 || state.Invitations >= MostInvitations)
            return;
        var friend = world.Pick(friends);
        // Who asks again still has the same map.
        Invite(player, friend, state.Inviters.TryGetValue(friend.Id, out var place) ? place : world.Random.Next(1, 4));
    }
}
