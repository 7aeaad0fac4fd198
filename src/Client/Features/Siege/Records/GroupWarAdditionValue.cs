namespace Sixfold;

/// <summary>What last week's place in the siege gives the guild in this one.</summary>
[ForScripts]
public sealed class GroupWarAdditionValue
{
    /// <summary>Below 1 there was none.</summary>
    public int order_num;
    public List<GroupWarAttributeValue> listvo = [];
}
