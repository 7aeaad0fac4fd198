/*
 * Drives a local server through test clients and checks what it answers, pushes and stores. xUnit
 * makes a new instance of the class for each test, so folder, clock and server belong to one test
 * alone. Requests go through Ask with a module and a command number, while Do and See change and
 * read the player's state directly. Time passes through Advance on the clock, so hours of waiting
 * cost none. To restart, a test disposes the server and then calls NewServer, which opens the same
 * state file.
 */
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The local server decides like a real one.</summary>
public sealed class LocalServerTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("sixfold").FullName;
    /// <summary>
    /// Not readonly, as a test may put a new clock here. NewServer reads the field, so that has to
    /// happen before the call.
    /// </summary>
    FakeClock clock = new();
    Server server;

    public LocalServerTests() => server = NewServer();

    /// <summary>
    /// Both paths stay the same for the whole test, so a second server goes on with what the first
    /// has stored. The fixed seed makes chance repeat itself from run to run.
    /// </summary>
    Server NewServer() => new(new WorldOptions { StateFile = Path.Combine(folder, "world.db"), ContentFolder = folder, Clock = clock, Random = new Random(1) });

    public void Dispose()
    {
        // The server goes first, since it works with files in the folder that is deleted next.
        server.Dispose();
        Directory.Delete(folder, true);
    }

    void WriteTable(string name, string rows)
    {
        Directory.CreateDirectory(Path.Combine(folder, "tables"));
        File.WriteAllText(Path.Combine(folder, "tables", name + ".xml"), $"<table>{rows}</table>");
    }

    [Fact]
    public void OnlyWhoHoldsPasswordAndKeyGetsIn()
    {
        using var client = new TestClient(server);
        var entered = client.Enter(server, "墨白");
        Assert.Equal("墨白", ((ASObject)entered["playerVO"]!)["nickname"]);
        Assert.Equal(35, ((object?[])((ASObject)entered["playerVO"]!)["ext_icon"]!).Length);

        using var stranger = new TestClient(server);
        // Three ways to fail: the right name with another password, a name that nobody has entered
        // with, and the player's true id without the key.
        Assert.Equal(0, stranger.Ask(99, 1, new { userName = "墨白", passWord = "secret2" })["result"]);
        Assert.Equal(0, stranger.Ask(99, 1, new { userName = "无名", passWord = "secret1" })["result"]);
        Assert.Equal(0, stranger.Ask(1, 2, new { user_id = server.See(player => player.Id), sign = "" })["result"]);
        Assert.Equal(2, stranger.Ask(2, 1)["result"]);
        // The pattern also takes in files beside the database whose names begin alike. Their bytes
        // are searched raw, so a password in plain text would be found wherever it stood.
        Assert.All(Directory.GetFiles(folder, "world*"), static file => Assert.False(File.ReadAllBytes(file).AsSpan().IndexOf("secret1"u8) >= 0));
    }

    [Fact]
    public void ASecondDeviceEndsTheFirst()
    {
        using var first = new TestClient(server);
        first.Enter(server, "墨白");
        using var second = new TestClient(server);
        second.Enter(server, "墨白");
        first.WaitFor(() => first.Received.Exists(record => (record.Dest, record.Cmd) == (99999, 99999)));
        first.WaitFor(() => first.Reports.Contains("disconnected"));
        Assert.Equal(1, second.Ask(2, 1)["result"]);
    }

    /// <summary>Characters of an older build have some.</summary>
    [Fact]
    public void ADotBehindWhichNothingWaitsIsGoneAtTheNextEntry()
    {
        using TestClient first = new(server), second = new(server);
        first.Enter(server, "墨白");
        server.Do(static player => player.User.ext_icon![Marks.SignIn] = 1);
        var entered = second.Enter(server, "墨白");
        Assert.Equal(0, ((object?[])((ASObject)entered["playerVO"]!)["ext_icon"]!)[Marks.SignIn]);
    }

    [Fact]
    public void PurchasesArePaidKeptAndToldAndRefusedToThoseWhoCannot()
    {
        // The first offer costs 10 gold and the second piece 5 more. Two cost 10 + 15 = 25, which
        // leaves 5 of the 30 granted below, and they bring 2 x 2 = 4 of item 500.
        WriteTable("XmlItemShop", """
            <data id="1" name="墨" gold_cost="10" times_limit_every="3" goods_show="6,500,2" need_cost_change="1,5,100"/>
            <data id="2" name="一包" goods_show="6,600,1" vip_show="6,601,3|6,602,1" need_cost_change="0,0,0"/>
            """);
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        server.Do(player => player.Add("9,99902,30"));

        Assert.Equal(1, client.Ask(22, 4, new { shopid = 1, num = 2 })["result"]);
        // The list spans everything received since the client began, so one push too many, or
        // another order, fails the test.
        var pushes = client.Received.Where(record => record.Sn == 0).Select(record => $"{record.Dest}/{record.Cmd}").ToList();
        Assert.Equal(["100/101", "100/101", "120/6"], pushes);
        Assert.Equal((5L, 4L), server.See(player => (player.User.gold, player.Count(6, 500))));

        client.Ask(22, 4, new { shopid = 2, num = 2 });
        // For this player vip_show takes the place of goods_show: two packs give 2 x 3 of 601, 2 x
        // 1 of 602 and nothing of 600.
        Assert.Equal((0L, 6L, 2L), server.See(player => (player.Count(6, 600), player.Count(6, 601), player.Count(6, 602))));

        // Dearer by now, so there is not enough gold; and never more than the day allows, nor less than one.
        Assert.Equal(MajorType.Gold, client.Ask(22, 4, new { shopid = 1, num = 1 })["status"]);
        // Two are bought already, so 2 more would pass the limit of 3. With the largest int, a
        // plain sum of bought and wanted would wrap around to a negative number and slip under the
        // limit. Status 0 tells these refusals from the lack of gold above.
        foreach (var num in (int[])[2, 0, -5, int.MaxValue])
            Assert.Equal((0, 0), (client.Ask(22, 4, new { shopid = 1, num })["result"], client.Ask(22, 4, new { shopid = 1, num })["status"]));

        server.Dispose();
        server = NewServer();
        Assert.Equal((5L, 4L), server.See(player => (player.User.gold, player.Count(6, 500))));
    }

    [Fact]
    public void ARefusalUndoesEverythingThatCameBeforeIt()
    {
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        var told = client.Received.Count;
        Assert.Throws<Refusal>(() => server.Do(static player =>
        {
            // This grant succeeds, and 200 of the 500 silver could be paid, but there is no gold
            // for the second half of the price. Pay throws, and the grant has to be taken back
            // with it.
            player.Add("9,99901,500|6,7,3");
            player.Pay("9,99901,200|9,99902,1");
        }));
        Assert.Equal((0L, 0L), server.See(player => (player.User.silver, player.Count(6, 7))));
        // Records arrive in order, so a push from the refused action would be here before this
        // answer. One record more than before means the answer alone.
        client.Ask(77, 1);
        Assert.Equal(told + 1, client.Received.Count);
    }

    [Fact]
    public void StaminaGrowsWithTimeOnlineAndOffline()
    {
        using (var client = new TestClient(server))
        {
            client.Enter(server, "墨白");
            server.Do(player => player.Pay("9,99904,10"));
            // Ten points are missing and one takes 300 seconds: the next comes in 300, the last in
            // 10 x 300 = 3000.
            Assert.Equal((300, 3000), server.See(player => (player.User.order_left_time, player.User.order_full_time)));
            clock.Advance(TimeSpan.FromSeconds(300));
            client.WaitFor(() => client.Received.Exists(record => (record.Dest, record.Cmd) == (100, 112)));
            Assert.Equal(91, server.See(player => player.User.orders));
        }

        clock.Advance(TimeSpan.FromSeconds(450));
        using var again = new TestClient(server);
        var player = (ASObject)again.Enter(server, "墨白")["playerVO"]!;
        // 450 seconds offline bring one point and half of another. 91 becomes 92, the next is 150
        // seconds away, and the 8 missing take 150 + 7 x 300 = 2250.
        Assert.Equal((92, 150, 2250), (player["orders"], player["order_left_time"], player["order_full_time"]));
    }

    /// <summary>What a journey has found can't be read any more.</summary>
    [Fact]
    public void AFeatureThatFailsEverySecondStopsNoOther()
    {
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        server.Do(player =>
        {
            player.Pay("9,99904,10");
            var journey = player.Part<Journeys.State>();
            (journey.Area, journey.Events) = (1, [new Journeys.Happening { Reward = "9,?" }]);
        });
        clock.Advance(TimeSpan.FromSeconds(300));
        client.WaitFor(() => server.See(static player => player.User.orders) == 91);
    }

    [Fact]
    public void StayingIsCountedWhileThePlayerIsThere()
    {
        WriteTable("XmlOnlineReward", "<data id='1' reward_cd='600' online_rewards='9,99901,1' />");
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        client.Ask(23, 1);
        clock.Advance(TimeSpan.FromSeconds(300));
        client.Stop();
        // The server notices the end of a connection in its own time. Without this wait the five
        // hours could still count as time online.
        Assert.True(SpinWait.SpinUntil(() => server.See(static player => !player.IsOnline), FakeClock.Patience));
        clock.Advance(TimeSpan.FromHours(5));
        client.Connect();
        client.Enter(server, "墨白");
        // 300 of the 600 seconds were stayed, so 300 are left. The range lets up to 60 more be
        // counted, but the hours offline would have used up the rest.
        Assert.InRange(((ASObject)client.Ask(23, 1)["awardList"]!).Int("reward_cd"), 240, 300);
    }

    [Fact]
    public void AClockThatWasAheadOnceStopsNothing()
    {
        WriteTable("XmlOnlineReward", "<data id='1' reward_cd='60' online_rewards='9,99901,1' />");
        using (var client = new TestClient(server))
        {
            clock.Advance(TimeSpan.FromDays(2000));
            client.Enter(server, "墨白");
            client.Ask(23, 1);
            // Leaves a time in the file that lies about 2000 days ahead of the next server's
            // clock. A bare subtraction there would keep the player waiting for years.
            server.Do(static player => player.Part<Road.State>().LastFight = player.World.Now);
            Assert.Equal(60, client.Ask(42, 1)["ctime"]);
        }

        server.Dispose();
        clock = new FakeClock();
        server = NewServer();
        clock.Advance(TimeSpan.FromMinutes(10));
        using var again = new TestClient(server);
        again.Enter(server, "墨白");
        Assert.Equal(1, ((ASObject)again.Ask(23, 1)["awardList"]!)["action"]);
        Assert.Equal(0, again.Ask(42, 1)["ctime"]);
    }

    [Fact]
    public void WhatCannotBeReadAtAllIsPutAsideAndToldToItsPlayers()
    {
        var file = Path.Combine(folder, "world.db");
        foreach (var damaged in (string[])["no database", "none either"])
        {
            server.Dispose();
            // The copy goes as well, so that nothing is left beside the damaged file to restore
            // from.
            File.Delete(file + ".copy");
            File.WriteAllText(file, damaged);
            server = NewServer();
        }

        // The second damaged file must not replace the first one that was put aside.
        Assert.Equal("no database", File.ReadAllText(file + ".lost"));
        using var client = new TestClient(server);
        var refusal = (ASObject)client.Ask(99, 1, new { userName = "赵铁山", passWord = "secret1" })["actionResult"]!;
        Assert.Contains(file + ".lost", (string)refusal["msg"]!);
        Assert.Equal(1, client.Enter(server, "墨白")["result"]);
    }

    [Fact]
    public void WhatIsWrongInTheWorldCostsOnlyItself()
    {
        using (var client = new TestClient(server))
        {
            client.Enter(server, "墨白");
            server.Do(player => player.Add("6,500,3|6,501,4"));
        }

        server.Dispose();
        var file = Path.Combine(folder, "world.db");
        var state = new JsonObject { ["player 1o7"] = new JsonObject { ["x"] = new JsonObject() } };
        using (var store = new Store(file))
            foreach (var owner in (string[])["world", .. store.Owners.Where(static owner => owner != "world")])
                state[owner] = JsonNode.Parse(store.Describe(owner));
        var player = state.AsObject().Single(static owner => owner.Value?["Things"] is not null).Value!;
        // A text where a number belongs costs this one stack, item 500, while item 501 keeps its
        // 4. The missing list below counts as empty.
        player["Things"]!["Directs"]![0]!["num"] = "three";
        player["Things"]!["Equips"] = null;
        player["Stamina.State"] = new JsonObject { ["Orders"] = int.MinValue };
        File.Delete(file);
        // The database is deleted, so the server has to take the world from the JSON file of the
        // same name.
        File.WriteAllText(Path.ChangeExtension(file, ".json"), state.ToJsonString());
        server = NewServer();
        using var again = new TestClient(server);
        Assert.Equal(1, again.Enter(server, "墨白")["result"]);
        Assert.Equal((0L, 4L, 1, 0), server.See(static known => (known.Count(6, 500), known.Count(6, 501), known.Things.Heroes.Count, known.Things.Equips.Count)));
    }

    /// <summary>Somebody else who holds the file stands for a full disk.</summary>
    [Fact]
    public void ADiskThatTakesNothingIsToldOnce()
    {
        var lines = new List<string>();
        void Hear(LogLevel level, string line)
        {
            if (level == LogLevel.Error)
                lines.Add(line);
        }

        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        // Without pooling, the end of the block really closes the file instead of keeping the
        // connection open for reuse.
        using (var other = new SqliteConnection($"Data Source={Path.Combine(folder, "world.db")};Pooling=false"))
        {
            other.Open();
            // In this library a transaction takes the write lock as it begins, so the server can't
            // write while it is held.
            using var held = other.BeginTransaction();
            Log.Written += Hear;
            for (var i = 0; i < 2; i++)
                server.Do(static player => player.User.gold++);
            Log.Written -= Hear;
        }

        Assert.Single(lines);
        server.Do(static player => player.User.gold++);
        // 1 and not 3: the two additions that could not be written were taken back.
        Assert.Equal(1, server.See(static player => player.User.gold));
    }
}
