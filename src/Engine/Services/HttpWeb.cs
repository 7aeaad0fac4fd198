/*
 * Runs web requests, and reads of file addresses, on pool threads and reports each through a
 * WebRequest that the caller gets at once. Send chooses between Fetch and ReadFile; both pass
 * their stream to Take, which uses Copy to fill either memory or a file. Status, progress and
 * bytes are set on the request from the pool thread as they come. Failures don't reach the caller
 * as exceptions: they become the request's Error, and Finish is then handed to the ticking thread.
 */
using System.Net;

namespace Sixfold.Engine;

/// <summary>Web requests through the platform's client, with its certificate checks.</summary>
public sealed class HttpWeb : IWeb, IDisposable
{
    /// <summary>Counted as it is unpacked. Nothing that the game reads whole or keeps as a file comes near.</summary>
    const int largestWhole = 64 << 20;
    /// <summary>
    /// Larger than for whole bodies, as a download goes to disk block by block and isn't held in
    /// memory.
    /// </summary>
    const long largestFile = 1L << 30;
    /// <summary>
    /// So one call sends at most six requests; the sixth answer is returned whatever it says.
    /// </summary>
    const int mostRedirects = 5;

    readonly Action<Action> post;
    readonly TimeSpan patience;

    // Made by the first request, on its own thread: the first picture needn't wait for it.
    readonly Lazy<HttpClient> client = new(static () => new HttpClient(new SocketsHttpHandler
    {
        Proxy = new OuterProxy(HttpClient.DefaultProxy),
        AutomaticDecompression = DecompressionMethods.All,
        AllowAutoRedirect = false,
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
    })
    {
        // The client's own limit, 100 seconds by default, is off; the token of RequestLimit ends a
        // request instead.
        Timeout = Timeout.InfiniteTimeSpan,
    });

    /// <param name="post">Hands work to the ticking thread.</param>
    /// <param name="patience">Seconds of silence after which a server counts as lost.</param>
    public HttpWeb(Action<Action> post, float patience = 30) => (this.post, this.patience) = (post, TimeSpan.FromSeconds(patience));

    public WebRequest Get(string address, float timeout = 0) => Send(HttpMethod.Get, address, null, null, timeout);

    public WebRequest Download(string address, string path, float timeout = 0) => Send(HttpMethod.Get, address, null, path, timeout);

    public WebRequest Head(string address, float timeout = 0) => Send(HttpMethod.Head, address, null, null, timeout);

    public WebRequest Post(string address, IEnumerable<KeyValuePair<string, string>> form, float timeout = 0) =>
        Send(HttpMethod.Post, address, new FormUrlEncodedContent(form), null, timeout);

    public void Dispose()
    {
        // Asking for Value would make a client just to dispose of it.
        if (client.IsValueCreated)
            client.Value.Dispose();
    }

    WebRequest Send(HttpMethod method, string address, HttpContent? body, string? path, float timeout)
    {
        var request = new WebRequest();
        var underway = Underway.Begin();
        _ = Task.Run(async () =>
        {
            // Whoever posts a form decides alone how long the answer may take.
            using var limit = new RequestLimit(request.Cancel, timeout, body is null ? patience : Timeout.InfiniteTimeSpan);
            try
            {
                if (address.StartsWith("file://", StringComparison.Ordinal))
                    await ReadFile(request, address, path, limit).ConfigureAwait(false);
                else
                    await Fetch(request, method, address, body, path, limit).ConfigureAwait(false);
            }
            catch (OperationCanceledException)
            {
                // The limit's token is cancelled in either case; the request's own Cancel tells
                // whether the caller gave up or time ran out.
                request.Error = request.Cancel.IsCancellationRequested ? "aborted" : "timed out";
            }
            catch (Exception exception)
            {
                // The innermost cause says more than the wrapper, for example a refused connection
                // inside a failed request. A malformed address ends here too.
                request.Error = exception.GetBaseException().Message;
            }

            // Comes after success and failure alike, once the results are set, so they are
            // complete when Finish runs.
            post(request.Finish);
            underway.Dispose();
        });
        return request;
    }

    async Task Fetch(WebRequest request, HttpMethod method, string address, HttpContent? body, string? path, RequestLimit limit)
    {
        using var answer = await Ask(method, new Uri(address), body, limit).ConfigureAwait(false);
        // Status and headers are set before the check for success, so a failed request has them
        // too. A header with several values becomes one text, joined by commas, and is found in
        // upper or lower case.
        request.Status = (int)answer.StatusCode;
        request.Headers = answer.Headers.Concat(answer.Content.Headers)
            .ToDictionary(static header => header.Key, static header => string.Join(", ", header.Value), StringComparer.OrdinalIgnoreCase);
        if (!answer.IsSuccessStatusCode)
        {
            // Also for a redirect that Ask didn't follow, since 3xx is no success.
            request.Error = $"{(int)answer.StatusCode} {answer.ReasonPhrase}";
            return;
        }

        // Its headers tell the length of a body that doesn't come.
        if (method == HttpMethod.Head)
            return;
        // Ask returns once the headers are in, so the body is still to come and is read as a
        // stream. A body without a stated length passes 0 to Take, which then can't tell progress.
        var stream = await answer.Content.ReadAsStreamAsync(limit.Token).ConfigureAwait(false);
        await using (stream.ConfigureAwait(false))
            await Take(request, stream, answer.Content.Headers.ContentLength ?? 0, path is null ? largestWhole : largestFile, path, limit).ConfigureAwait(false);
    }

    /// <summary>Follows a server to other places of its own, and to nobody else's.</summary>
    async Task<HttpResponseMessage> Ask(HttpMethod method, Uri address, HttpContent? body, RequestLimit limit)
    {
        for (var redirects = 0; ; redirects++)
        {
            using var message = new HttpRequestMessage(method, address) { Content = body };
            var answer = await client.Value.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, limit.Token).ConfigureAwait(false);
            // Follows 301 to 399 with a Location. A form is never sent a second time: its first
            // answer counts, whatever it is.
            if (body is not null || redirects == mostRedirects || answer.Headers.Location is not { } location || answer.StatusCode is < HttpStatusCode.Moved or >= HttpStatusCode.BadRequest)
                return answer;
            // The place may be relative: "/b" keeps the scheme and host of the current address.
            var next = new Uri(address, location);
            // The host must stay the same and https may not fall back to http, though http may
            // rise to https. Otherwise the redirect itself is the answer, and Fetch reports it as
            // an error.
            if (next.Host != address.Host || (address.Scheme == Uri.UriSchemeHttps && next.Scheme != Uri.UriSchemeHttps))
                return answer;
            // Gives up this answer before the next request; the one that is returned belongs to
            // Fetch.
            answer.Dispose();
            address = next;
        }
    }

    /// <summary>Paths have a slash in front, so their addresses have three slashes, or four where somebody added one.</summary>
    static async Task ReadFile(WebRequest request, string address, string? path, RequestLimit limit)
    {
        // The query is cut off before unescaping, so that an escaped question mark stays part of
        // the name: "/a%20b?v=1" becomes "/a b".
        var source = Uri.UnescapeDataString(address["file://".Length..].Split('?')[0]);
        // "/C:/x" becomes "C:/x" on Windows; elsewhere "//x" becomes "/x".
        source = OperatingSystem.IsWindows() ? source.TrimStart('/') : "/" + source.TrimStart('/');
        using var file = File.OpenRead(source);
        // The length is also the most that is read, so a file that grows meanwhile fails.
        await Take(request, file, file.Length, file.Length, path, limit).ConfigureAwait(false);
    }

    /// <param name="length">0 where nobody knows it.</param>
    static async Task Take(WebRequest request, Stream from, long length, long most, string? path, RequestLimit limit)
    {
        if (path is null)
        {
            // A large file that grows as it comes would take up several times its size.
            using var memory = new MemoryStream((int)Math.Min(length, most));
            await Copy(request, from, memory, length, most, limit).ConfigureAwait(false);
            // With a length known beforehand the buffer is exactly full and is handed over without
            // a copy; one that grew has room to spare and is trimmed by copying.
            request.Bytes = memory.Length == memory.Capacity ? memory.GetBuffer() : memory.ToArray();
            return;
        }

        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        // This would also delete the part of another download to the same path, so there must be
        // just one at a time.
        AtomicFile.DropLeftovers(path);
        var part = $"{path}.{Guid.NewGuid():N}.part";
        try
        {
            using (var file = File.Create(part))
                await Copy(request, from, file, length, most, limit).ConfigureAwait(false);
            // Reached only when Copy got everything and the part is closed, so a broken download
            // leaves an older file at the path as it was.
            File.Move(part, path, overwrite: true);
        }
        finally
        {
            // Does nothing after a successful move, as the part is gone by then.
            File.Delete(part);
        }
    }

    static async Task Copy(WebRequest request, Stream from, Stream to, long length, long most, RequestLimit limit)
    {
        var block = new byte[81920];
        long total = 0;
        for (int read; (read = await from.ReadAsync(block, limit.Token).ConfigureAwait(false)) > 0;)
        {
            await to.WriteAsync(block.AsMemory(0, read), limit.Token).ConfigureAwait(false);
            // Each block that arrives counts as a sign of life, so a slow but steady server isn't
            // taken for lost.
            limit.Heard();
            total += read;
            // Counts the bytes that really came, as the stated length may be missing or wrong.
            if (total > most)
                throw new IOException($"there is no end to it after {most >> 20} MB");
            request.Received = total;
            if (length > 0)
                request.Progress = Math.Min(1, (float)total / length);
        }

        // A stream that ends early just reads 0, like a complete one. With 400 of 1000 bytes this
        // throws, so that Take neither sets Bytes nor moves the part into place.
        if (length > 0 && total < length)
            throw new IOException($"the connection ended after {total} of {length} bytes");
    }
}
