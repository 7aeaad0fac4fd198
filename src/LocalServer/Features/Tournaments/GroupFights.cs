/*
 * Runs the preliminary round of the top fight: draws the opponents of a player, plays his bouts
 * against them and ranks everybody by points. Meetings are drawn when first needed and stay in the
 * player's weekly part, where a filled key marks a bout as fought. People of the field don't fight
 * here; their points are worked out from the wins they were given, in step with the time of day.
 * Order mixes both kinds into one list, which the two screens and other code can read.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Tuesday: each player meets fifteen others, and points decide who goes on.</summary>
static class GroupFights
{
    const int Opponents = 15;
    const int PointsOfVictory = 10;
    const int PointsOfDefeat = 2;
    const int Shown = 100;
    const string Shelf = "topfightgroups";

    /// <summary>
    /// Power is copied from the field at the draw, so the opponent stays as strong as he was
    /// listed.
    /// </summary>
    public sealed class Meeting
    {
        public int Id;
        public long Power;

        /// <summary>Empty until they have fought.</summary>
        public string Key = "";
        public bool IsWon;
    }

    public sealed record Standing(int Id, long Power, int Points);

    /// <summary>
    /// Ten wins in fifteen fights make 10 * 10 + 5 * 2 = 110. Even a defeat gives points, so no
    /// points means no fight.
    /// </summary>
    static int PointsOf(int fights, int wins) => wins * PointsOfVictory + (fights - wins) * PointsOfDefeat;

    static int PointsOf(TopFight.Own own) => PointsOf(own.Meetings.Count(static meeting => meeting.Key.Length > 0), own.Meetings.Count(static meeting => meeting.IsWon));

    static bool IsOver(World world) => TopFightWeek.Of(world).Events > 0;

    /// <summary>People fight through the whole day.</summary>
    static int FightsOfPeople(World world)
    {
        // The share of the span that has passed, cut down to whole fights: halfway through it is
        // 7.5, so 7. Once the round is over all fifteen count.
        var (from, until) = (world.Last("Tue 0:00"), world.Next(TopFightWeek.Qualified));
        return IsOver(world) ? Opponents : (int)(Opponents * (double)(world.Now - from) / (until - from));
    }

    /// <summary>From the first on. Players who haven't fought stand nowhere.</summary>
    /// <param name="fights">That people have behind them.</param>
    public static List<Standing> Order(World world, int fights = Opponents)
    {
        // Wins are spread evenly over the day. Somebody with 9 wins in all has 9 * 7 / 15 = 4
        // after seven fights, thus 4 * 10 + 3 * 2 = 46 points. With all fifteen fought the number
        // is his own again.
        var people = world.Part<TopFightWeek.State>().Field.Select(entrant => new Standing(entrant.Id, entrant.Power, PointsOf(fights, entrant.Wins * fights / Opponents)));
        var players = world.Players.Select(static player => new Standing(player.Id, player.User.battle_num, PointsOf(player.Part<TopFight.Own>()))).Where(static player => player.Points > 0);
        // With equal points the stronger stands first. If power is equal too, the sort keeps
        // people before players, as they were joined.
        return [.. people.Concat(players).OrderByDescending(static one => one.Points).ThenByDescending(static one => one.Power)];
    }

    /// <summary>Drawn from the whole field, the weakest first.</summary>
    static List<Meeting> MeetingsOf(Player player)
    {
        // The list in the player's part is itself filled below, so the draw happens once a week
        // and looking again brings the same opponents.
        var (meetings, field) = (player.Part<TopFight.Own>().Meetings, TopFightWeek.Of(player.World).Field);
        if (meetings.Count > 0)
            return meetings;
        // With fewer entrants than opponents the step would be 0, and all fifteen would be the
        // same one.
        if (field.Count < Opponents)
            throw new Refusal(TopFightStage.NotOpen);
        var step = field.Count / Opponents;
        // One offset for all, so nobody is drawn twice, which Fight needs to find a meeting by id.
        // A field of 100 has steps of 6: with an offset of 2 the places are 2, 8 and so on up to
        // 86. Reversed, the one furthest down the field comes first.
        var first = player.World.Random.Next(step);
        meetings.AddRange(Enumerable.Range(0, Opponents).Select(index => field[first + index * step]).Reverse().Select(static entrant => new Meeting { Id = entrant.Id, Power = entrant.Power }));
        return meetings;
    }

    /// <summary>
    /// Draws nobody: before the first look the list is empty, and that counts as fifteen left.
    /// </summary>
    public static string Offer(Player player) => IsOver(player.World) ? "预选赛正在排名" :
        Opponents - player.Part<TopFight.Own>().Meetings.Count(static meeting => meeting.Key.Length > 0) is > 0 and var left ? $"还有 {left} 个对手" : "十五场都打完了";

    /// <summary>
    /// Newcomers are signed up by TopFight.Stages, so until that has been asked this turns them
    /// away even on the right day.
    /// </summary>
    static void NeedsToBeOpen(Player player)
    {
        if (TopFightWeek.StageOf(player.World) != TopFightStage.Groups)
            throw new Refusal("现在不是预选赛时间");
        if (!player.Part<TopFight.Own>().IsSignedUp)
            throw new Refusal("此次巅峰赛您未报名");
    }

    [Answers(21, 22), Needs("StrongestMatch")]
    static object List(Player player)
    {
        NeedsToBeOpen(player);
        var (world, meetings) = (player.World, MeetingsOf(player));
        // A player without a fight is missing from the order, so FindIndex gives -1 and his place
        // becomes 0.
        var self = Describe(Citizen.Of(player), player.User.battle_num);
        (self.score, self.order) = (PointsOf(player.Part<TopFight.Own>()), Order(world, FightsOfPeople(world)).FindIndex(one => one.Id == player.Id) + 1);
        return new
        {
            listvo = new TopFightTusedayPanelVO
            {
                selfdata = self,
                challenge = [.. meetings.Select((meeting, index) =>
                {
                    // An opponent who can't be found in the town still gets his row, with nothing
                    // but the id to describe him, so the list stays at its full length.
                    var row = Town.Find(world, meeting.Id) is { } citizen ? Describe(citizen, meeting.Power) : new TopFightTusedayVO { accountid = $"{meeting.Id}" };
                    (row.order, row.battle_key, row.win) = (index + 1, meeting.Key, meeting.IsWon ? 1 : 0);
                    return row;
                })],
            },
        };
    }

    static TopFightTusedayVO Describe(Citizen citizen, long power) => TopFight.Fill(new TopFightTusedayVO(), citizen, power);

    [Answers(21, 23), Needs("StrongestMatch")]
    static object Fight(Player player, int accountid)
    {
        NeedsToBeOpen(player);
        var world = player.World;
        if (IsOver(world))
            throw new Refusal("预选赛已经结束，正在排名");
        // Drawing here as well lets a fight be asked for before the list was ever shown, though
        // only an id from the draw is accepted.
        var meeting = MeetingsOf(player).Find(meeting => meeting.Id == accountid) ?? throw new Refusal("找不到这个对手");
        if (meeting.Key.Length > 0)
            throw new Refusal("已经交过手了");
        Meet(player, meeting);
        return new { listvo = new TopFightTusedayRetValue { battle_key = meeting.Key, win = meeting.IsWon ? 1 : 0 } };
    }

    /// <summary>
    /// The player fights with his power of now, the opponent with that of the draw. Key and result
    /// are set together, and the key is what keeps the meeting from being fought again.
    /// </summary>
    static void Meet(Player player, Meeting meeting) => (meeting.Key, meeting.IsWon) =
        Bouts.Play(player.World, new Contestant { Id = player.Id, Power = player.User.battle_num }, new Contestant { Id = meeting.Id, Power = meeting.Power }, $"{Shelf}{player.Id}", Opponents);

    /// <summary>For those who have asked for it.</summary>
    [At("Tue 1:00")]
    static void FightByThemselves(World world)
    {
        // MeetingsOf would refuse a field this small, and here there is no player to take the
        // refusal.
        if (TopFightWeek.Of(world).Field.Count < Opponents)
            return;
        // Only meetings without a key are played, so whatever he has fought by hand keeps its
        // result.
        foreach (var player in world.Players.Where(static player => player.Part<TopFight.Own>() is { IsSignedUp: true, FightsByItself: true }))
            foreach (var meeting in MeetingsOf(player).Where(static meeting => meeting.Key.Length == 0))
                Meet(player, meeting);
    }

    [Answers(21, 31), Needs("StrongestMatch")]
    static object Ranking(Player player)
    {
        var world = player.World;
        var order = Order(world, FightsOfPeople(world));
        TusdayTopListVO Tell(Standing one, int place) => new() { order = place, score = one.Points, userinfo = TopFight.Describe(world, one.Id, one.Power) };
        var own = order.FindIndex(one => one.Id == player.Id);
        // Whoever isn't ranked gets place 0 and no points for himself, and his own line is there
        // even when he is beyond the places shown.
        return new
        {
            selflist = own < 0 ? Tell(new Standing(player.Id, player.User.battle_num, 0), 0) : Tell(order[own], own + 1),
            listvo = order.Take(Shown).Select((one, index) => Tell(one, index + 1)),
        };
    }
}
