/*
 * Names the events that carry LuckyPlateModel's answers to the wheel's view.
 */
namespace Sixfold;

[ForScripts]
public static class LuckyPlateType
{
    public const string INIT_SUCCEED = "InitSucceed";

    /// <summary>With the <see cref="LuckyPlateRewardValue"/>.</summary>
    public const string ROLL_LUCKY_PLATE_SUCCEED = "RollLuckyPlateSucceed";
}
