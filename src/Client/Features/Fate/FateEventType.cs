/*
 * Names the events by which FateModel reports a fetched ladder, a lit level and a refusal.
 */
namespace Sixfold;

[ForScripts]
public static class FateEventType
{
    public const string GET_FATE_LIST_SUCCEED = "get_fate_list_succeed";
    public const string UP_FATE_LEVEL_SUCCEED = "up_fate_level_succeed";
    public const string UP_FATE_LEVEL_DEFAIL = "up_fate_level_defail";
}
