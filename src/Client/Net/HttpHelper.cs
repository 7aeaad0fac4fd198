namespace Sixfold;

/// <summary>
/// Posts forms to web servers. Answers arrive on the main thread, one frame later; a post that times out is never heard of again.
/// </summary>
[ForScripts]
public static class HttpHelper
{
    /// <summary>What callbacks get instead of an answer. An answer may read the same; this very object is the failure.</summary>
    public const string Failed = "error";

    static readonly string[] secrets = ["password", "repassword", "passwd", "oPwd", "newPwd", "token", "sessionId"];

    /// <summary>The callback gets the text of the answer, or "error".</summary>
    public static void CreatePostHttpResponse(string url, Dictionary<string, string>? args, EventHandler? callback, int waitTime)
    {
        LogRequest(url);
        Post(url, args, waitTime, callback);
    }

    /// <summary>The function gets the text of the answer, and hears nothing of failures.</summary>
    public static void CreatePostHttpResponse(string url, ScriptTable? table, ScriptFunction? callback, int waitTime)
    {
        LogRequest(url);
        CreatePostHttpResponse2(url, table, callback, waitTime);
    }

    /// <summary>The callback gets the fields under "request" and the text under "response", or "error".</summary>
    public static void CreatePostHttpResponse2(string url, Dictionary<string, string>? args, EventHandler? callback, int waitTime) =>
        Post(url, args, waitTime, answer => callback?.Invoke(
            ReferenceEquals(answer, Failed) ? Failed : new ASObject { ["request"] = args, ["response"] = answer }));

    public static void CreatePostHttpResponse2(string url, ScriptTable? table, ScriptFunction? callback, int waitTime) =>
        Post(url, table is null ? null : Util.GetTableToDictForString(table), waitTime, answer =>
        {
            if (!ReferenceEquals(answer, Failed))
                callback?.Call(answer);
        });

    static void Post(string url, Dictionary<string, string>? args, int waitTime, EventHandler? callback)
    {
        var scheduler = UpdateManager.GetInstance();
        if (!IsSafe(url, args))
        {
            Log.Error("A password was about to leave this machine in the clear; the request was not sent");
            scheduler.DelayCallNextFrame(answer => callback?.Invoke(answer), Failed);
            return;
        }

        var state = new HttpState(scheduler, callback);
        scheduler.DelayCall(state.OnTimeout, waitTime / 1000f, null);
        state.Request = Services.Web.Post(url, args ?? []);
        state.Request.Done = state.OnDone;
    }

    static bool IsSafe(string url, Dictionary<string, string>? args) =>
        !Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme == Uri.UriSchemeHttps || address.IsLoopback
        || args is null || !Array.Exists(secrets, args.ContainsKey);

    /// <summary>Queries may carry secrets.</summary>
    static void LogRequest(string url) => DebugUtil.LogColor("Request:\n" + url.Split('?')[0]);

    /// <summary>One request under way, with a time-out of its own.</summary>
    sealed class HttpState(UpdateManager scheduler, EventHandler? callback)
    {
        bool isTimedOut;

        public WebRequest? Request;

        public void OnTimeout(object? sender)
        {
            isTimedOut = true;
            Request?.Abort();
        }

        public void OnDone(WebRequest request)
        {
            if (isTimedOut)
                return;
            scheduler.RemoveDelayCall(OnTimeout);
            // A request that ended after the return to login has nobody to tell.
            scheduler.DelayCallNextFrame(answer => callback?.Invoke(answer), request.Error is null ? request.Text : Failed);
        }
    }
}
