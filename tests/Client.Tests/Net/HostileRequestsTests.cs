/*
 * Sends a local server requests with wrong types, extreme numbers, repeats and steps out of order.
 * The tests prepare the player through server.Do where needed, ask by module and command number,
 * and check the refusing message or that the state holds a thing once. Fake clock and seeded
 * random numbers help to make a failure repeatable. The broad test over all handlers checks only
 * that each request gets an answer and that no error is logged.
 */
using System.Reflection;
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What a modified client may send.</summary>
public sealed class HostileRequestsTests : IDisposable
{
    /// <summary>
    /// Tried on one field at a time: a missing value, both ends of int, numbers no int can hold,
    /// long text and wrong kinds of object.
    /// </summary>
    static readonly object?[] strange = [null, -1, 0, 3, int.MaxValue, int.MinValue, 1e300, double.NaN, "", "x", new string('长', 10_000), new object?[] { null }, new ASObject()];

    readonly Server server = new(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", Clock = new FakeClock(), Random = new Random(1) });
    readonly TestClient client;

    public HostileRequestsTests()
    {
        client = new TestClient(server);
        client.Enter(server, "墨白");
    }

    public void Dispose()
    {
        client.Dispose();
        server.Dispose();
    }

    /// <summary>An answer for each, and nothing that the server did not foresee.</summary>
    [Fact]
    public void EveryRequestIsAnsweredWhateverItHolds()
    {
        server.Do(static player =>
        {
            // Opens what depends on level, so that fewer requests are turned away before their
            // fields are looked at.
            player.User.level = 200;
            // Or each refusal would undo a week of war, and the next request would fight it again.
            Siege.Now(player.World);
        });
        var failures = new List<string>();
        void Hear(LogLevel level, string line) => failures.AddRange(level == LogLevel.Error ? [line] : []);
        Log.Written += Hear;
        // Handlers are found by their attribute, so a new one is covered without a change here.
        var answers = typeof(Server).Assembly.GetTypes().SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .SelectMany(method => method.GetCustomAttributes<AnswersAttribute>().Select(answer => (answer.Pair, method)));
        foreach (var ((module, command), method) in answers)
        {
            // Parameters of System types, such as int or string, are taken as the request's fields
            // and sent under their names; the rest are not sent.
            var fields = method.GetParameters().Where(parameter => parameter.ParameterType.Namespace == "System").Select(parameter => parameter.Name!).ToArray();
            // The empty name lets a handler without fields be asked too. With two fields, 2 x 13
            // requests follow, the other field being 1 each time.
            foreach (var one in fields.DefaultIfEmpty(""))
                foreach (var value in strange)
                    client.Ask(module, command, new ASObject(fields.ToDictionary(field => field, field => field == one ? value : 1)));
        }

        Log.Written -= Hear;
        Assert.Empty(failures);
    }

    /// <summary>Each run of an event gives everything anew, and so would each event that the same gifts are asked for in.</summary>
    [Fact]
    public void AnEventsGiftsAreItsOwn()
    {
        // An event that is running but does not own these gifts, so the refusal has to look at
        // more than whether the event runs.
        const int AlwaysRuns = 18;
        foreach (var (module, command) in new[] { (24, 16), (24, 57), (24, 59), (24, 61), (24, 67), (24, 69), (24, 71), (25, 10), (25, 22) })
            Assert.Equal("活动已结束", client.Ask(module, command, new { activity_id = AlwaysRuns, day = 1, id = 1, sid = 1, num = 1 })["msg"]);
    }

    [Fact]
    public void NumbersThatCannotBeCountedAreRefused()
    {
        // With 1 already bought, adding int.MaxValue in int arithmetic would wrap round to
        // int.MinValue, far below a limit.
        server.Do(static player => player.Part<VipWelfare.Week>().Bought[1] = 1);
        Assert.Equal("本周已购买", client.Ask(25, 21, new { id = 1, num = int.MaxValue })["msg"]);
        var people = server.See(static player => player.World.People.Take(2).Select(static person => person.Id).ToArray());
        Assert.Equal("战报不存在或已过期", client.Ask<BattleFightValue>(20, 1, new { battle_key = $"B{people[0]}-{long.MaxValue}-{people[1]}-{long.MaxValue}-5-1" }).actionResult!.msg);
    }

    [Fact]
    public void WhatOpensLaterIsRefused()
    {
        Assert.Equal("宝物进化65级开放", client.Ask(3, 39)["msg"]);
        server.Do(static player => player.User.level = 65);
        Assert.Equal(1, client.Ask(3, 39)["result"]);
    }

    [Fact]
    public void NobodyStandsBehindTheLastGuard()
    {
        // Asked first so that there are guards; ForEach over an empty list would beat nobody.
        client.Ask(4, 22);
        server.Do(static player => player.Part<Expedition.State>().Guards.ForEach(static guard => guard.IsBeaten = true));
        Assert.Equal("请先征服前面的守关武将。", client.Ask<BattleFightValue>(4, 23, new { floor_id = 0 }).actionResult!.msg);
    }

    [Fact]
    public void NobodyFightsHisWayFromTheLastPlaceToTheFirstAtOnce()
    {
        var first = server.See(static player => Ladder.Between(player.World, 1, 1).Single().Id);
        Assert.Equal("对方的排名已经变了，名单已更新", client.Ask<BattleFightValue>(14, 6, new { order_num = 1, opponentid = first }).actionResult!.msg);
    }

    [Fact]
    public void WhatIsListedInTwoWaysIsTakenOnce() => server.Do(static player =>
    {
        var number = player.Things.Genuines[0].etid;
        // For 7 this is `7,07, 7`: three spellings of one number, which must yield one item.
        Assert.Single(player.OwnAll<GenuineValue>($"{number},0{number}, {number}"));
    });

    [Fact]
    public void LettersOfOthersNeitherWashAwayGiftsNorAskTwice()
    {
        using var other = new TestClient(server);
        var id = ((ASObject)other.Enter(server, "小满")["playerVO"]!)["id"];
        Mailbox.State mailbox = null!;
        server.World.Do(() =>
        {
            var player = server.World.Find((int)id!)!;
            Mailbox.Post(player, new Letter { Reward = "9,99902,70" });
            mailbox = player.Part<Mailbox.State>();
        });
        // Not waited for one by one; the reward letter posted before must outlast all 320.
        for (var i = 0; i < 320; i++)
            client.Send(12, 3, new { name = "小满", title = "", content = "水" });
        // Asked twice on purpose: the mailbox must end with one waiting request from this player.
        client.Ask(13, 6, new { suser_id = id, content = "" });
        client.Ask(13, 6, new { suser_id = id, content = "" });
        var friend = server.World.People.First(static person => person.IsFriendly);
        client.Ask(12, 3, new { name = friend.Name, title = "", content = "水" });
        client.Ask(12, 3, new { name = friend.Name, title = "", content = "水" });
        server.Do(static player => Assert.Single(player.Part<Habits.State>().Answers));
        Assert.Equal(1, mailbox.Letters.Count(letter => letter.State == Letter.Waiting && letter.Sender == "墨白"));
        Assert.Contains(mailbox.Letters, letter => letter.Reward == "9,99902,70");
    }
}
