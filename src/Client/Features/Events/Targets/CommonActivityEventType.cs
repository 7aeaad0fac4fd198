/*
 * Names the event by which CommonActivityModel hands its goals to CommonActivityController.
 */
namespace Sixfold;

[ForScripts]
public static class CommonActivityEventType
{
    public const string GET_COMMONACTIVITY_RESULT = "GetCommonActivityResult";
}
