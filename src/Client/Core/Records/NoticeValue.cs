namespace Sixfold;

/// <summary>Something new waits in a feature.</summary>
[ForScripts]
public sealed class NoticeValue
{
    public string type;
    public string userId;
}
