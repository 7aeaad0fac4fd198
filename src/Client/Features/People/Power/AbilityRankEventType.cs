/*
 * Names the event by which AbilityRankModel announces a new list.
 */
namespace Sixfold;

[ForScripts]
public static class AbilityRankEventType
{
    public const string INIT_SUCCEED = "InitSucceed";
}
