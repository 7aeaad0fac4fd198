/*
 * Holds the names under which FightingModel notifies its observers; sender and listener must use
 * the same string to meet.
 */
namespace Sixfold;

/// <summary>What <see cref="FightingModel"/> tells.</summary>
[ForScripts]
public static class FightingEventType
{
    public const string FIGHTING_INIT_RESULT = "FightingInitResult";
    public const string FIGHTING_ADD_RESULT = "FightingAddResult";
    public const string FIGHTING_MAIL_INFO_RESULT = "FightingMailInfoResult";
    public const string FIGHTING_AUTO_RESULT = "fighting_auto_result";
}
