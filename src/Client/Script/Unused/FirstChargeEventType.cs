/*
 * Names the event that FirstChargeModel raises when its request 11 is answered.
 */
namespace Sixfold;

[ForScripts]
public static class FirstChargeEventType
{
    /// <summary>With the rewards.</summary>
    public const string OPEN_FIRST_PAY = "Open_first_pay";
}
