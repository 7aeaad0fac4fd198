/*
 * Names the event that WelfareActivityModel raises with each notice.
 */
namespace Sixfold;

[ForScripts]
public static class WelfareActivityEventType
{
    public const string INIT_SUCCEED = "InitSucceed";
}
