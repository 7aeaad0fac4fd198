namespace Sixfold.Engine;

/// <summary>Web requests. Results arrive at the beginning of a tick.</summary>
public interface IWeb
{
    /// <summary>http, https or file (three or four slashes).</summary>
    WebRequest Get(string address, float timeout = 0);

    /// <summary>Into a file, by way of a temporary one beside it.</summary>
    WebRequest Download(string address, string path, float timeout = 0);

    WebRequest Head(string address, float timeout = 0);

    /// <summary>A form, percent-encoded.</summary>
    WebRequest Post(string address, IEnumerable<KeyValuePair<string, string>> form, float timeout = 0);
}

/// <summary>A request under way; a routine can wait for it.</summary>
public sealed class WebRequest : Wait
{
    public bool IsDone { get; internal set; }

    /// <summary>What went wrong, in words; none after a success.</summary>
    public string? Error { get; internal set; }

    public byte[] Bytes { get; internal set; } = [];

    public string Text => System.Text.Encoding.UTF8.GetString(Bytes);

    /// <summary>0 to 1.</summary>
    public float Progress { get; internal set; }

    public IReadOnlyDictionary<string, string> Headers { get; internal set; } = new Dictionary<string, string>();

    /// <summary>Called once, when done.</summary>
    public Action<WebRequest>? Done { get; set; }

    public void Abort()
    {
    }

    protected internal override bool IsOver(float elapsed) => IsDone;
}
