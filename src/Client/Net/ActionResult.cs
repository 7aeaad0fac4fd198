namespace Sixfold;

/// <summary>The status that the server puts under "actionResult" into its replies.</summary>
[ForScripts]
public class ActionResult
{
    public const int OK = 1;
    public const int FAIL = 0;

    /// <summary>How a plain failure is shown.</summary>
    public enum Type
    {
        NONE,
        ALERT,
        LABEL,
    }

    public int status;
    public int result;
    public string msg = "";
    public int gold;
    public int silver;
    public int orders;
    public int exp;
    public int max_exp;
    public int level;
    public int cold_time;

    public static bool Check(object? obj, bool alert) => false;

    public static bool Check(object? obj, Type type) => false;

    public static bool Check(ActionResult? result, bool alert) => false;

    public static bool Check(ActionResult? result, bool alert, bool label) => false;
}
