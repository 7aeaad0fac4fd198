/*
 * Holds one answer about the wheel, with its tiers in toggle order.
 */
namespace Sixfold;

[ForScripts]
public sealed class LuckyPlateValue
{
    public int remainingTime;
    public string time_str;

    /// <summary>The three tiers.</summary>
    public List<LuckyPlateItemValue> listInfo = [];
}
