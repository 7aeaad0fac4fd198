namespace Sixfold;

/// <summary>Posts forms to web servers; answers arrive on the main thread.</summary>
[ForScripts]
public static class HttpHelper
{
    /// <summary>The callback gets the text of the answer, or "error".</summary>
    public static void CreatePostHttpResponse(string url, Dictionary<string, string>? args, EventHandler? callback, int waitTime)
    {
    }

    public static void CreatePostHttpResponse(string url, IScriptTable? table, IScriptFunction? callback, int waitTime)
    {
    }

    /// <summary>The callback gets the fields under "request" and the text under "response", or "error".</summary>
    public static void CreatePostHttpResponse2(string url, Dictionary<string, string>? args, EventHandler? callback, int waitTime)
    {
    }

    public static void CreatePostHttpResponse2(string url, IScriptTable? table, IScriptFunction? callback, int waitTime)
    {
    }
}
