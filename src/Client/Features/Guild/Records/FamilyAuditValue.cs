namespace Sixfold;

/// <summary>Somebody who would like to join.</summary>
[ForScripts]
public sealed class FamilyAuditValue
{
    public string nickname = "";
    public int level;
    public int hero_id;
    public int btscore;

    /// <summary>His place among all.</summary>
    public int order_num;
    public int user_id;
}
