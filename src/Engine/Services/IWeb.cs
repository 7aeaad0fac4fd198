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
