/*
 * Moves a FakeClock and watches how the server's world follows: the hours of a schedule, the ends
 * of days and weeks, and the time between two runs. NewServer always uses the same state file in
 * the test's folder, so a second server continues the world of the first. The first has to be
 * disposed before that, which is why it often stands in a block of its own. Times given as text
 * are UTC, while schedules are read in the clock's zone.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Time in the world goes on when nobody looks, and ahead when somebody wants to see what comes.</summary>
public sealed class WorldTimeTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("sixfold").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    Server NewServer(FakeClock clock) => new(new WorldOptions { StateFile = Path.Combine(folder, "world"), ContentFolder = Project.Content, Clock = clock, Random = new Random(1) });

    /// <summary>In this zone clocks are set ahead on Sunday, 29 March 2026 at 2:00, and back on Sunday, 25 October at 3:00.</summary>
    static readonly TimeZoneInfo zone = TimeZoneInfo.CreateCustomTimeZone("Town", TimeSpan.FromHours(1), "", "", "",
    [
        TimeZoneInfo.AdjustmentRule.CreateAdjustmentRule(DateTime.MinValue.Date, DateTime.MaxValue.Date, TimeSpan.FromHours(1),
            TimeZoneInfo.TransitionTime.CreateFloatingDateRule(new DateTime(1, 1, 1, 2, 0, 0), 3, 5, DayOfWeek.Sunday),
            TimeZoneInfo.TransitionTime.CreateFloatingDateRule(new DateTime(1, 1, 1, 3, 0, 0), 10, 5, DayOfWeek.Sunday)),
    ]);

    /// <summary>
    /// A moment that is just now counts as the last one, not as the next. In the first row 19:00
    /// UTC is 20:00 in town, and the next 20:00 comes after 23 hours, at 18:00 UTC. In the third
    /// row 2:00 occurs twice and only the first counts. In the fourth 2:00 does not exist, and
    /// 3:00, which is 01:00 UTC, takes its place. Days and hours combine freely: Monday and
    /// Tuesday, each at 6:00 and 7:30.
    /// </summary>
    [Theory]
    [InlineData("20:00", "2026-03-28 19:00", "03-28 19:00", "03-29 18:00")]
    [InlineData("0:00 20:00", "2026-10-24 22:00", "10-24 22:00", "10-25 19:00")]
    [InlineData("2:00", "2026-10-25 00:30", "10-25 00:00", "10-26 01:00")]
    [InlineData("2:00", "2026-03-29 01:30", "03-29 01:00", "03-30 00:00")]
    [InlineData("Sat 20:00", "2026-03-28 19:00", "03-28 19:00", "04-04 18:00")]
    [InlineData("Mon Tue 6:00 7:30", "2026-06-03 00:00", "06-02 05:30", "06-08 04:00")]
    public void TimesOfTheWeekComeOnceAndAtTheirHour(string times, string now, string last, string next)
    {
        var clock = new FakeClock { Start = DateTimeOffset.Parse(now + "Z"), Zone = zone };
        using var server = NewServer(clock);
        string Write(int time) => DateTimeOffset.FromUnixTimeSeconds(time).ToString("MM-dd HH:mm");
        Assert.Equal((last, next), (Write(server.World.Last(times)), Write(server.World.Next(times))));
    }

    /// <summary>
    /// Both begin at 23:00 in town, an hour before midnight. The following day has 23 hours in
    /// March and 25 in October, which makes 24 and 26.
    /// </summary>
    [Theory]
    [InlineData("2026-03-28 22:00", 24)]
    [InlineData("2026-10-24 21:00", 26)]
    public void ADayOnWhichClocksAreChangedEndsWhenItsCountdownDoes(string now, int hours)
    {
        var clock = new FakeClock { Start = DateTimeOffset.Parse(now + "Z"), Zone = zone };
        using var server = NewServer(clock);
        Assert.Equal(hours * 3600, server.World.UntilEndOf(server.World.Today.AddDays(1)));
    }

    sealed class Week : WeeklyState
    {
        /// <summary>
        /// The 3 would appear in the results if a new state were used without BeginWeek.
        /// </summary>
        public int Wins = 3;

        protected override void BeginWeek() => Wins = 0;
    }

    [Fact]
    public void AWeekBeginsOnMondayAlsoOnAClockThatWasSetAhead()
    {
        var clock = new FakeClock();
        var wins = new List<int>();
        using (var server = NewServer(clock))
        {
            foreach (var day in (string[])["Sun 23:59", "Mon 0:00", "Sun 12:00"])
            {
                // Moves the world ahead by exactly the seconds to the wanted moment; the FakeClock
                // itself stays where it is.
                server.World.Later(TimeSpan.FromSeconds(server.World.Next(day) - server.World.Now));
                // Notes the wins before adding one. Sunday gives 0, Monday starts again with 0,
                // and the Sunday of that same week gives 1, which leaves 2 for the later server.
                server.World.Do(() => wins.Add(server.World.Part<Week>().Wins++));
            }
        }

        using var later = NewServer(clock);
        // The clock has not moved, so this Sunday can only come from what the first server stored.
        Assert.Equal(DayOfWeek.Sunday, later.World.Today.DayOfWeek);
        later.World.Do(() => wins.Add(later.World.Part<Week>().Wins));
        Assert.Equal([0, 0, 1, 2], wins);
    }

    /// <summary>Stamina grows meanwhile, the player is seen to be there once a minute, and people chat now and then.</summary>
    [Fact]
    public void WhileNothingHappensNothingIsWritten()
    {
        var clock = new FakeClock();
        using var server = NewServer(clock);
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        server.Do(static player => player.Pay("9,99904,10"));
        var sizes = new HashSet<long>();
        for (var i = 0; i < 100; i++)
        {
            clock.Advance(TimeSpan.FromSeconds(1));
            // The write-ahead log beside the state file grows with writing, so the number of
            // different sizes tells how often something was written.
            sizes.Add(new FileInfo(Path.Combine(folder, "world-wal")).Length);
        }

        // At least two sizes show that writing happens at all, at most 15 that it does not happen
        // each second.
        Assert.InRange(sizes.Count, 2, 15);
    }

    /// <summary>A machine with an empty battery begins in another year, and is right a minute later.</summary>
    [Theory]
    [InlineData(-2107)]
    [InlineData(2107)]
    public void AnotherYearIsBelievedOnlyWhenItStays(int days)
    {
        var clock = new FakeClock();
        using (var server = NewServer(clock))
            server.World.Do(() => { });
        var today = DateOnly.FromDateTime(clock.Start.DateTime);
        // Shifts the start of the clock without letting time pass, unlike Advance, which the next
        // test uses for its 400 days.
        clock.Start += TimeSpan.FromDays(days);
        using var later = NewServer(clock);
        Assert.Equal(today, later.World.Today);
        clock.Advance(TimeSpan.FromMinutes(10));
        // Holds only as long as the ten minutes do not run past midnight.
        Assert.Equal(today.AddDays(days), later.World.Today);
    }

    /// <summary>On a machine that has run for a while. Else a short evening would be the same one each time.</summary>
    [Fact]
    public void WhoComesBackAfterMoreThanAYearFindsToday()
    {
        var clock = new FakeClock();
        using (var server = NewServer(clock))
            server.World.Do(() => { });
        // These 400 days pass on the clock, so they are believed at once, while a shifted start is
        // not.
        clock.Advance(TimeSpan.FromDays(400));
        using var later = NewServer(clock);
        Assert.Equal(clock.GetUtcNow(), later.World.Clock.GetUtcNow());
    }

    [Fact]
    public void AMonthWithoutAnybodyIsLivedThrough()
    {
        var clock = new FakeClock();
        using (var server = NewServer(clock))
            server.World.Do(() => { });
        clock.Advance(TimeSpan.FromDays(30));
        using var later = NewServer(clock);
        BossRound round = null!;
        later.World.Do(() => round = later.World.Part<BossEvent.State>().Rounds[17]);
        Assert.True(round.IsOver);
        // The round must belong to the latest 21:00 before now, not to the evening on which the
        // first server stopped.
        Assert.Equal(later.World.Last("21:00"), round.Begin);
        Assert.NotInRange(round.Level, 35, 45);
    }
}
