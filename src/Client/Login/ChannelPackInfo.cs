namespace Sixfold;

/// <summary>What a channel's files are called.</summary>
[ForScripts]
public sealed class ChannelPackInfo
{
    public string defineName = "";
    public string chineseName = "";
    public string fileName = "";
}
