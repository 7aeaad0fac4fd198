namespace Sixfold;

/// <summary>One game server.</summary>
[ForScripts]
public sealed class ChannelValue
{
    /// <summary>Its number within its package.</summary>
    public int id;

    /// <summary>Also the key under which the player's choice is kept.</summary>
    public string? name;
    public string? host;
    public int port;

    /// <summary>Picks the mark "flag_" + flag.</summary>
    public int flag;

    /// <summary>1: accounts of this server may have to be bound.</summary>
    public int bind;
    public bool isSelected;

    /// <summary>The number that no other server has.</summary>
    public string? serverid;
    public string? prehost;

    /// <summary>1: nobody enters before the opening time.</summary>
    public int release;

    /// <summary>Opening time in Unix seconds; 0 for none.</summary>
    public double serverTime;
    public string? serverTimeStr;
    public string cfgName = "";
}
