namespace Sixfold;

/// <summary>One game server.</summary>
[ForScripts]
public sealed class ChannelValue
{
    public string serverid;
}
