/*
 * Runs the race for points. Each player has a weekly list of opponents, which Draw fills,
 * Opponents shows and Fight looks up; a win marks the entry as beaten and adds its points to the
 * player's Score. People in town do not fight for points: theirs are computed from the hours
 * passed and their place on the Ladder. Order ranks both kinds together, and Pay sends the rewards
 * by that ranking when the race ends.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>From Monday to Friday: opponents about as strong as the player, who bring the more points the stronger they are.</summary>
static class PointRace
{
    const int Offered = 10;
    const int Around = 20;
    const double Weakest = 0.7;
    /// <summary>
    /// Ten people get shares from 0.7 to 1.06 of the player's strength, which makes them worth 8 to
    /// 12 points.
    /// </summary>
    const double Step = 0.04;
    const double PointsOfEqual = 12;

    /// <summary>How much people in town gather an hour, from the arena's last to its first.</summary>
    const double Least = 0.5;
    const double Most = 7;

    public sealed class Opponent
    {
        public int Id;
        public long Power;
        public int Points;
        public bool IsBeaten;
    }

    public sealed class Offers : WeeklyState
    {
        public List<Opponent> All = [];

        protected override void BeginWeek() => All.Clear();
    }

    public sealed class Score : WeeklyState
    {
        public int Points;

        protected override void BeginWeek() => Points = 0;
    }

    public static int PointsOf(Player player) => player.Part<Score>().Points;

    /// <summary>
    /// With 100 places on the ladder and all 119 hours over, the first has 119 * 6.935, cut to 825,
    /// and the last 119 * 0.5, cut to 59. The factor is a double before it is divided, so no
    /// fraction is lost between neighbours.
    /// </summary>
    public static int PointsOf(World world, Citizen citizen) =>
        citizen.Player is { } player ? PointsOf(player) : (int)(RaceWeek.HoursOfPoints(world) * (Most - (Most - Least) * Ladder.RankOf(world, citizen.Id) / Ladder.Length(world)));

    /// <summary>
    /// Equal points are settled by the lower id, so that ranks do not change from one call to the
    /// next.
    /// </summary>
    public static IEnumerable<Citizen> Order(World world) => Town.All(world).OrderByDescending(citizen => PointsOf(world, citizen)).ThenBy(static citizen => citizen.Id);

    public static int RankOf(Player player) => Order(player.World).TakeWhile(citizen => citizen.Id != player.Id).Count() + 1;

    public static IEnumerable<object> Opponents(Player player)
    {
        var offers = player.Part<Offers>().All;
        // Draw fills this same list in place, which is why it need not be fetched again.
        if (offers.Count == 0)
            Draw(player);
        return offers.Select(offer => (Offer: offer, Citizen: Town.Find(player.World, offer.Id))).Where(static row => row.Citizen is not null)
            .Select(row => HeroRank.Describe(row.Citizen!, PowerOf(player, row.Offer), row.Offer.Points, 0, row.Offer.IsBeaten));
    }

    /// <summary>People of about the player's level, from the weakest on.</summary>
    public static void Draw(Player player)
    {
        var (world, offers) = (player.World, player.Part<Offers>().All);
        offers.Clear();
        // Takes the 20 nearest in level, shuffles them, keeps 10 and sorts those by level. The
        // last sort must stay: the index sets the share, so higher levels become stronger and
        // worth more.
        var people = world.People.OrderBy(person => Math.Abs(person.Level - player.User.level)).Take(Around).OrderBy(_ => world.Random.Next()).Take(Offered).OrderBy(static person => person.Level);
        offers.AddRange(people.Select((person, index) => (person.Id, Share: Weakest + index * Step))
            .Select(one => new Opponent { Id = one.Id, Power = Math.Max(1, (long)(Power.AtItsBest(player) * one.Share)), Points = (int)(PointsOfEqual * one.Share) }));
    }

    /// <summary>Whoever has grown since they were drawn finds them as strong as their points say.</summary>
    static long PowerOf(Player player, Opponent opponent) => Math.Max(opponent.Power, (long)(Power.AtItsBest(player) * (opponent.Points / PointsOfEqual)));

    public static ArenaResultValue Fight(Player player, Citizen citizen)
    {
        // Someone already beaten counts as not on the list, so each entry brings its points only
        // once.
        var opponent = player.Part<Offers>().All.Find(offer => offer.Id == citizen.Id && !offer.IsBeaten) ?? throw new Refusal("对手已经换了，名单已更新");
        var fight = Features.Fight.Play(player.World, Sides.Rival(player), Sides.Rival(player.World, citizen, PowerOf(player, opponent)));
        Replays.Keep(player.World, fight.Record);
        var result = new ArenaResultValue { battle_key = fight.Record.battleInfo!.battle_key };
        // The opponent stays unbeaten and can be challenged again.
        if (!fight.IsWon)
            return result;
        opponent.IsBeaten = true;
        player.Part<Score>().Points += opponent.Points;
        (result.win_flag, result.score) = (1, opponent.Points);
        return result;
    }

    [At(RaceWeek.PointsEnd)]
    static void Pay(World world)
    {
        // A row's id is the last rank it covers, and Find takes the first that fits, so rows must
        // ascend. With ids 1, 3 and 10, rank 2 gets the row of 3 and rank 11 gets nothing.
        var rows = world.Tables.All<XmlFightJifenreward>().ToList();
        foreach (var player in world.Players.Where(static player => PointsOf(player) > 0))
            if (RankOf(player) is var rank && rows.Find(row => rank <= row.id) is { } row)
                RaceRewards.Post(player, "积分赛", rank, row.reward);
    }
}
