/*
 * Plays the siege on a server with a fake clock and writes answers, scores and timings to files
 * below /tmp/siege, for somebody to read. Nothing is asserted, so a test fails only when something
 * throws. The folder has to exist, as opening a file doesn't create it. World state is read and
 * changed inside World.Do, while TestClient sends the requests as a player's client would. The
 * random numbers start from a fixed seed, which makes runs easier to compare.
 */
using System.Diagnostics;
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class SiegeProbe
{
    [Fact]
    public void Look()
    {
        var clock = new FakeClock();
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = clock, Random = new Random(1), StartingPlayer = "top" });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        // Flushing after each write keeps the lines that came before an exception.
        using var o = new StreamWriter("/tmp/siege/out.txt") { AutoFlush = true };
        // Sends one request of group 40 and logs its answer, cut to the given number of
        // characters. The time is read after the answer has been turned into JSON, so it includes
        // that work.
        void Ask(int c, object? content = null, int most = 1500)
        {
            var w = Stopwatch.StartNew();
            var r = client.Ask(40, c, content);
            // The relaxed encoder leaves Chinese text readable instead of writing it as escapes.
            var j = System.Text.Json.JsonSerializer.Serialize(r, new System.Text.Json.JsonSerializerOptions { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping });
            o.WriteLine($"== {clock.GetLocalNow():ddd HH:mm:ss} 40/{c} {w.ElapsedMilliseconds} ms: {(j.Length > most ? j[..most] : j)}");
        }
        // Advances the clock by the seconds between now and the next time of that name; "20:00"
        // asked for at 19:00 means 3600.
        void To(string time) => server.World.Do(() => clock.Advance(TimeSpan.FromSeconds(server.World.Next(time) - server.World.Now)));
        void Sum()
        {
            server.World.Do(() =>
            {
                var w = server.World;
                foreach (var e in w.Part<Siege.Evenings>().All)
                    o.WriteLine($"day {e.Day}: {e.Warriors.Count} warriors, " + string.Join("; ", e.Matches.Select(m => $"{m.City}/{m.Round}/{m.Place} guilds {string.Join(",", m.Guilds)} duels {m.Duels.Count} turns {m.Turns} won {m.Winner}")));
                var (g, p) = SiegeScores.Of(w, w.Now);
                o.WriteLine("guilds " + string.Join(", ", g.Select(s => $"{Guilds.Find(w, s.Id)?.Name} {s.Points}")));
                o.WriteLine("people " + string.Join(", ", p.Take(35).Select(s => $"{s.Warrior!.Name}({s.Warrior.Level}) {s.Points}")));
                // Gives the length of the evenings' JSON, a measure of how much state they hold.
                // Fields have to be included explicitly, as the serializer skips them otherwise.
                o.WriteLine("json " + System.Text.Json.JsonSerializer.Serialize(w.Part<Siege.Evenings>(), new System.Text.Json.JsonSerializerOptions { IncludeFields = true }).Length);
            });
        }
        Ask(1);
        Sum();
        Ask(2);
        Ask(6);
        Ask(8, new { day = 1, type = 2, page = 1, nickname = "" });
        To("20:00");
        Ask(1);
        Ask(8, new { day = 3, type = 1, page = 1, nickname = "" });
        clock.Advance(TimeSpan.FromSeconds(5));
        // The same request as five seconds before, so that the two answers show what has moved on
        // in between.
        Ask(8, new { day = 3, type = 1, page = 1, nickname = "" });
        clock.Advance(TimeSpan.FromSeconds(200));
        Ask(21, new { day = 3, cityid = 0, place = 0, ak_unique = "", df_unique = "" }, 4000);
        Ask(8, new { day = 3, type = 4, page = 1, nickname = "" }, 4000);
        To("Sun 12:00");
        Ask(1);
        Sum();
        Ask(12, new { round = 0, page = 1, ctype = 0, nickname = "" }, 5000);
        Ask(9, new { cityid = 100001, round = 1, page = 1, ak_unique = "", df_unique = "" }, 5000);
        Ask(10, new { cityid = 100005, type = 0, page = 1, nickname = "" }, 3000);
        Ask(13);
        Ask(14);
        Ask(14);
        Ask(22);
        To("Mon 12:00");
        Ask(1);
        Ask(5);
        Ask(2);
        // Single relies on this world having one player. Only the siege's own letters are listed,
        // with their times turned from Unix seconds.
        server.World.Do(() => { foreach (var l in server.World.Players.Single().Part<Mailbox.State>().Letters.Where(l => l.Sender == "攻城战")) o.WriteLine($"{DateTimeOffset.FromUnixTimeSeconds(l.Time):ddd HH:mm} {l.Title}: {l.Text} {l.Reward}"); });
    }

    [Fact]
    public void Weeks()
    {
        var clock = new FakeClock();
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = clock, Random = new Random(1), StartingPlayer = "middle" });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        using var o = new StreamWriter("/tmp/siege/weeks.txt") { AutoFlush = true };
        // The player is raised to level 60 and joins a guild, so that his own duels can turn up in
        // the lines below.
        server.World.Do(() => { var p = server.World.Players.Single(); p.User.level = 60; Guilds.Join(server.World, Guilds.Find(server.World, "半山茶社")!, p.Id); });
        for (var week = 0; week < 40; week++)
        {
            // Each round goes to the next Sunday noon, so all but the first cover a full week.
            server.World.Do(() => clock.Advance(TimeSpan.FromSeconds(server.World.Next("Sun 12:00") - server.World.Now)));
            // Started after the clock has moved, so it measures the request together with whatever
            // the server works out only when asked.
            var w0 = Stopwatch.StartNew();
            client.Ask(40, 1);
            var took = w0.ElapsedMilliseconds;
            server.World.Do(() =>
            {
                var w = server.World;
                // A place without a holder, or a guild that isn't found, is written as "-".
                string N(int id) => Guilds.Find(w, id)?.Name ?? "-";
                var (g, p) = SiegeScores.Of(w, w.Now);
                o.WriteLine($"{took} ms palace {N(Siege.HolderOf(w, Siege.Palace, w.Now))} towns {string.Join(" ", Enumerable.Range(Siege.FirstTown, 8).Select(t => N(Siege.HolderOf(w, t, w.Now))))} order {string.Join(" ", g.Select(s => N(s.Id) + s.Points))}");
                var me = w.Players.Single().Id;
                // Lists the player's duels on either side as day and result: "3+" is one won on
                // day 3, "3-" one lost.
                var own = w.Part<Siege.Evenings>().All.SelectMany(e => e.Matches.SelectMany(m => m.Duels).Where(d => d.Left.Who == me || d.Right.Who == me).Select(d => $"{e.Day}{(d.Winner.Who == me ? "+" : "-")}"));
                o.WriteLine($"   own duels {string.Join(" ", own)} first {string.Join(" ", p.Take(5).Select(s => s.Warrior!.Name + s.Points))}");
            });
        }
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < 200; i++)
            client.Ask(40, 12, new { round = 0, page = 1, ctype = 0, nickname = "" });
        // Dividing by 200.0 keeps the fractions: 500 ms in all give 2.5 ms for each request, where
        // whole numbers would give 2.
        o.WriteLine($"a poll {watch.ElapsedMilliseconds / 200.0} ms");
        // Restart sets the watch back to zero, so the polls don't count towards the store.
        watch.Restart();
        for (var i = 0; i < 200; i++)
            client.Ask(40, 17);
        o.WriteLine($"the store {watch.ElapsedMilliseconds / 200.0} ms");
    }

    [Fact]
    public void Json()
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, Random = new Random(1), StartingPlayer = "middle" });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        server.World.Do(() =>
        {
            // Saves the player's side with the options used for state.
            var text = System.Text.Json.JsonSerializer.Serialize(SavedSide.Of(Sides.Of(server.World.Players.Single())), StateJson.Options);
            // Reads the text back and makes a side from it with the world's tables. The number of
            // fighters at the end of the file shows whether they came through the round trip.
            File.WriteAllText("/tmp/siege/json.txt", text + "\n" + System.Text.Json.JsonSerializer.Deserialize<SavedSide>(text, StateJson.Options)!.Make(server.World.Tables).Fighters.Count);
        });
    }
}
