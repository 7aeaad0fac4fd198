/*
 * Numbers the tabs; the number travels with the list request as its type.
 */
namespace Sixfold;

/// <summary>The shrine's tabs.</summary>
[ForScripts]
public enum GodWishType
{
    GodWishing = 1,
    DayScore,
    Exchange,
    DayPay,
    DayConsume,
}
