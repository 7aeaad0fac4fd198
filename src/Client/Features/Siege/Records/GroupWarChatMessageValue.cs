namespace Sixfold;

/// <summary>A line of those who take part in the siege.</summary>
[ForScripts]
public sealed class GroupWarChatMessageValue
{
    public string platformid = "";
    public string family_name = "";
    public string nickname = "";
    public string msg = "";
}
