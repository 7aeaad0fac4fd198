namespace Sixfold.Tests;

/// <summary>The web as it was but for some answers. Whoever gives them returns nothing for all other addresses.</summary>
sealed class OtherWeb(Func<IWeb, string, WebRequest?>? get = null, Func<IWeb, string, WebRequest?>? post = null, Func<IWeb, string, WebRequest?>? download = null) : IWeb, IDisposable
{
    readonly IWeb web = Services.Web;

    public WebRequest Get(string address, float timeout = 0) => get?.Invoke(web, address) ?? web.Get(address, timeout);

    public WebRequest Download(string address, string path, float timeout = 0) => download?.Invoke(web, address) ?? web.Download(address, path, timeout);

    public WebRequest Head(string address, float timeout = 0) => web.Head(address, timeout);

    public WebRequest Post(string address, IEnumerable<KeyValuePair<string, string>> form, float timeout = 0) =>
        post?.Invoke(web, address) ?? web.Post(address, form, timeout);

    public void Dispose() => (web as IDisposable)?.Dispose();
}
