namespace Sixfold;

/// <summary>One announcement. In its texts \n begins a new line.</summary>
[ForScripts]
public sealed class BoardsNewsInfoValue
{
    public string title = "";
    public string content = "";
    public string enter_str = "";
    public string time_str = "";
    public string scope_str = "";
    public string rule_str = "";
    public string is_new = "";
    public BoardsRewardInfoValue[] detail_str = [];

    /// <summary>Its row in <see cref="XmlCallBoard"/>.</summary>
    public int seri_id;

    /// <summary>kind:id:count, several joined by |.</summary>
    public string reward = "";

    /// <summary>1 for the one that is described.</summary>
    public int select;
}
