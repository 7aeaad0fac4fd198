namespace Sixfold;

/// <summary>The servers of one edition of the game.</summary>
[ForScripts]
public sealed class PackageValue
{
    /// <summary>Of its server list.</summary>
    public string cfgName = "";
    public string? define;
    public string name = "";

    /// <summary>With {0} in place of a server's number.</summary>
    public string host = "";

    /// <summary>Added to a server's number.</summary>
    public int port;
    public int flag;
    public int bind;

    /// <summary>Where the numbers of its servers begin.</summary>
    public string serverid = "0";
    public string prehost = "";

    /// <summary>Version of the package with tables and scripts.</summary>
    public int zipVersion = 1;
    public int release;

    /// <summary>1: shows servers that are not open yet, too.</summary>
    public int allServerFlag;
}
