/*
 * Exercises HttpWeb and HttpHelper against the web port of a real server, whose files lie in a
 * temporary folder. Requests are started directly, but their results arrive only while Run moves
 * the fake clock, the stage and the UpdateManager on. Post collects the answers to forms in
 * answers, in order of arrival. Services.Web and UpdateManager belong to the whole process, so
 * Dispose ends them after each test.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Files and forms between the client and the server's web side.</summary>
public sealed class WebTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("sixfold").FullName;
    readonly FakeClock clock = new();
    readonly Stage stage = new();
    readonly Server server;
    readonly List<object?> answers = [];

    public WebTests()
    {
        Directory.CreateDirectory(Path.Combine(folder, "cdn", "vt2"));
        // Lies one level above the served folder, where an address that climbs out with ".." would
        // find it.
        File.WriteAllText(Path.Combine(folder, "secret.txt"), "secret");
        File.WriteAllText(Path.Combine(folder, "cdn", "vt2", "map.txt"), "NW_TEST|nwtest");
        // The server replaces {web} and {port} with its own address and game port when it hands
        // out the file.
        File.WriteAllText(Path.Combine(folder, "cdn", "vt2", "nwtest.xml"), """<a web="{web}" port="{port}"/>""");
        server = new Server(new WorldOptions { CdnFolder = Path.Combine(folder, "cdn"), Clock = clock });
        Services.Web = new HttpWeb(stage.Post);
    }

    public void Dispose()
    {
        ((HttpWeb)Services.Web).Dispose();
        UpdateManager.DisposeInstance();
        server.Dispose();
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// Runs whole ticks until the time is used up, so any rest shorter than a tick still costs a
    /// full one. The clock waits for pending work before it moves on, otherwise fake time would
    /// outrun the real network traffic.
    /// </summary>
    void Run(float seconds)
    {
        for (var left = seconds; left > 0; left -= Stage.TickLength)
        {
            clock.WaitForWork();
            clock.Advance(TimeSpan.FromSeconds(Stage.TickLength));
            stage.Tick(Stage.TickLength);
            UpdateManager.GetInstance().Update(Stage.TickLength);
        }
    }

    void Post(string path, Dictionary<string, string>? fields = null, int wait = 10_000) =>
        HttpHelper.CreatePostHttpResponse($"http://127.0.0.1:{server.WebPort}{path}", fields, answers.Add, wait);

    /// <summary>
    /// Claims every address for a proxy on port 9 of this machine, so a request that obeys it does
    /// not reach the server.
    /// </summary>
    sealed class DeadProxy : IWebProxy
    {
        public System.Net.ICredentials? Credentials { get; set; }

        public Uri GetProxy(Uri destination) => new("http://127.0.0.1:9");

        public bool IsBypassed(Uri host) => false;
    }

    [Fact]
    public void TheServerOnThisMachineIsReachedWithoutTheSystemsProxy()
    {
        // The default proxy holds for the whole process and must be put back even if the test
        // fails.
        var usual = HttpClient.DefaultProxy;
        HttpClient.DefaultProxy = new DeadProxy();
        try
        {
            var request = Services.Web.Get($"http://127.0.0.1:{server.WebPort}/vt2/map.txt");
            Run(1);
            Assert.Equal("NW_TEST|nwtest", request.Text);
        }
        finally
        {
            HttpClient.DefaultProxy = usual;
        }
    }

    [Fact]
    public void OnlyServedFilesAreServed()
    {
        // Takes method and path together and returns the whole response, head included.
        // "Connection: close" is needed because ReadToEnd waits for the server to hang up.
        string Get(string address)
        {
            // No client library would send such addresses as they stand.
            using var socket = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
            socket.Connect(IPAddress.Loopback, server.WebPort);
            socket.Send(Encoding.ASCII.GetBytes($"{address} HTTP/1.1\r\nHost: 127.0.0.1:{server.WebPort}\r\nConnection: close\r\n\r\n"));
            using var reader = new StreamReader(new NetworkStream(socket));
            return reader.ReadToEnd();
        }

        Assert.EndsWith("NW_TEST|nwtest", Get("GET /vt2/map.txt?version=5"));
        Assert.EndsWith($"<a web=\"http://127.0.0.1:{server.WebPort}\" port=\"{server.GamePort}\"/>", Get("GET /vt2/nwtest.xml"));
        // "NW_TEST|nwtest" has 14 bytes; HEAD tells the length without sending them.
        Assert.Contains("Content-Length: 14", Get("HEAD /vt2/map.txt"));
        Assert.DoesNotContain("NW_TEST", Get("HEAD /vt2/map.txt"));
        // A form of another page, whose browser says so.
        Assert.Contains("404", Get("POST /api/gameapi/getGameVersion.php HTTP/1.1\r\nOrigin: http://example.org\r\nContent-Length: 0\r\nX:").Split('\n')[0]);
        // Climbing out is tried plainly, with encoded dots and with an encoded slash; the last
        // address is a folder. Only the status line counts.
        Assert.All((string[])["GET /../secret.txt", "GET /vt2/%2e%2e/%2e%2e/secret.txt", "GET /..%2fsecret.txt", "GET /vt2"], address =>
            Assert.DoesNotContain("200 OK", Get(address).Split('\n')[0]));
    }

    [Fact]
    public void AskingWhetherAFileIsThereNeedsNoContent()
    {
        var there = Services.Web.Head($"http://127.0.0.1:{server.WebPort}/vt2/map.txt");
        var missing = Services.Web.Head($"http://127.0.0.1:{server.WebPort}/vt2/nothing.txt");
        Run(0.2f);
        Assert.Equal((true, null, true), (there.IsDone, there.Error, missing.Error is not null));
    }

    [Fact]
    public void FormsArriveIntactAndAnswersComeBackOnTheMainThread()
    {
        // The characters &, =, % and + have a meaning in encoded forms, so any slip in encoding
        // would change the name or the password.
        var fields = new Dictionary<string, string> { ["username"] = "墨 &=%+白", ["password"] = "a&b=c d", ["repassword"] = "a&b=c d" };
        Post("/api/tn_dev/register.php", fields);
        // Nothing may be delivered from another thread before the first tick.
        Assert.Empty(answers);
        Run(0.2f);
        // Without an answer one asks again.
        Post("/api/tn_dev/register.php", fields);
        Run(0.2f);
        // The same name with another password is no repetition and must be refused.
        fields["password"] = fields["repassword"] = "a&b=c e";
        Post("/api/tn_dev/register.php", fields);
        Run(0.2f);
        Post("/nothing.php");
        Run(0.2f);
        Post("/api/gameapi/getGameVersion.php");
        Run(0.2f);
        Assert.Equal(["ok:注册成功", "ok:注册成功", "fail::账号已存在", HttpHelper.Failed, ""], answers);

        using var client = new TestClient(server);
        // Logging in over the game port proves that the server stored exactly what was typed.
        Assert.Equal(1, client.Ask(99, 1, new { userName = "墨 &=%+白", passWord = "a&b=c d" })["result"]);
    }

    [Fact]
    public void EachRequestHasItsOwnTimeOut()
    {
        // The delay of three seconds lies between the two time-outs, so only the second request
        // gets its answer.
        server.Switches.Delay = TimeSpan.FromSeconds(3);
        Post("/api/gameapi/getGameVersion.php", wait: 1000);
        Post("/api/gameapi/getGameVersion.php", wait: 5000);
        Run(4);
        Assert.Equal([""], answers);
        // The request that timed out stays silent, even when its late answer would be due.
        Run(4);
        Assert.Single(answers);
    }

    [Fact]
    public void PasswordsNeverLeaveThisMachineInTheClear()
    {
        HttpHelper.CreatePostHttpResponse("http://192.0.2.1/register.php", new() { ["password"] = "secret" }, answers.Add, 1000);
        // A tenth of a second is far below the time-out of 1000 ms, so the failure cannot come
        // from waiting.
        Run(0.1f);
        Assert.Equal([HttpHelper.Failed], answers);
    }
}
