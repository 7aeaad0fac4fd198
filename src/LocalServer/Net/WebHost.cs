using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Sixfold.LocalServer;

/// <summary>The web side: the built files that clients download, and the forms of the notice and account services.</summary>
sealed class WebHost : IDisposable
{
    const int MaxForm = 64 << 10;

    readonly Server server;
    readonly string files;
    readonly HttpListener listener;

    public WebHost(Server server)
    {
        this.server = server;
        files = Path.GetFullPath(server.World.Options.CdnFolder);
        (listener, Port) = Start(server.World.Options.WebPort);
        _ = Task.Run(AcceptAll);
    }

    public int Port { get; }

    static (HttpListener Listener, int Port) Start(int wanted)
    {
        for (var attempt = 0; ; attempt++)
        {
            var port = wanted == 0 ? FindPort() : wanted;
            // One that could not start is of no more use.
            var listener = new HttpListener();
            listener.Prefixes.Add($"http://127.0.0.1:{port}/");
            try
            {
                listener.Start();
                return (listener, port);
            }
            catch (HttpListenerException) when (wanted == 0 && attempt < 20)
            {
                // Somebody else was faster; the system has more ports.
            }
        }
    }

    static int FindPort()
    {
        using var probe = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        probe.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        return ((IPEndPoint)probe.LocalEndPoint!).Port;
    }

    async Task AcceptAll()
    {
        try
        {
            while (true)
                _ = Serve(await listener.GetContextAsync());
        }
        catch (Exception exception) when (exception is HttpListenerException or ObjectDisposedException)
        {
            // Disposed.
        }
    }

    async Task Serve(HttpListenerContext context)
    {
        try
        {
            await Task.Delay(server.Switches.Delay, server.World.Clock);
            var request = context.Request;
            var content = request.HttpMethod switch
            {
                // From a page of somebody else, whom the player's browser obeys.
                "POST" when request.Headers["Origin"] is { } origin && origin != $"http://127.0.0.1:{Port}" => null,
                "POST" => server.World.HandleForm(request.Url!.AbsolutePath, await ReadForm(request)) is { } text ? Encoding.UTF8.GetBytes(text) : null,
                "GET" or "HEAD" => await ReadFile(request.Url!.AbsolutePath),
                _ => null,
            };
            // One that is kept is closed after 15 idle seconds, and a client that asks again at that moment hears of a broken pipe.
            context.Response.KeepAlive = false;
            context.Response.StatusCode = content is null ? 404 : 200;
            context.Response.ContentLength64 = content?.Length ?? 0;
            if (content is not null && request.HttpMethod != "HEAD")
                await context.Response.OutputStream.WriteAsync(content);
            context.Response.Close();
        }
        catch (Exception exception)
        {
            Log.Warning($"A web request failed: {exception.Message}");
            Refuse(context.Response);
        }
    }

    static void Refuse(HttpListenerResponse response)
    {
        try
        {
            response.StatusCode = 400;
            response.Close();
        }
        catch (Exception exception) when (exception is InvalidOperationException or HttpListenerException)
        {
            // It has begun, or nobody waits for it.
            response.Abort();
        }
    }

    static async Task<ASObject> ReadForm(HttpListenerRequest request)
    {
        if (request.ContentLength64 is < 0 or > MaxForm)
            throw new InvalidDataException("the form is too long");
        using var reader = new StreamReader(request.InputStream, Encoding.UTF8);
        var fields = new ASObject();
        foreach (var pair in (await reader.ReadToEndAsync()).Split('&', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = pair.Split('=', 2);
            fields[WebUtility.UrlDecode(parts[0])] = parts.Length > 1 ? WebUtility.UrlDecode(parts[1]) : "";
        }

        return fields;
    }

    /// <summary>Only what lies below the folder of built files. Channel files leave open where this server is, since nobody knows its ports before it runs.</summary>
    async Task<byte[]?> ReadFile(string address)
    {
        var path = Path.GetFullPath(Path.Combine(files, Uri.UnescapeDataString(address).TrimStart('/')));
        if (!path.StartsWith(files + Path.DirectorySeparatorChar, StringComparison.Ordinal) || !File.Exists(path))
            return null;
        var content = await File.ReadAllBytesAsync(path);
        return Path.GetExtension(path) == ".xml" ? Encoding.UTF8.GetBytes(FillIn(Encoding.UTF8.GetString(content))) : content;
    }

    string FillIn(string text) => text
        .Replace("{web}", $"http://127.0.0.1:{Port}")
        .Replace("{webhost}", $"127.0.0.1:{Port}")
        .Replace("{host}", "127.0.0.1")
        .Replace("{port}", server.GamePort.ToString())
        // The closed server's number is 2, and its port the base plus that.
        .Replace("{closedbase}", (server.ClosedPort - 2).ToString());

    public void Dispose() => listener.Close();
}
