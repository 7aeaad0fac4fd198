namespace Sixfold;

[ForScripts]
public static class CornucopiaEventType
{
    public const string BOWL_OPEN = "Bowl_Open";

    /// <summary>With how many times the usual came out.</summary>
    public const string BOWL_GOLD = "Bowl_Gold";

    public const string BOWL_AWARD = "Bowl_Award";

    /// <summary>For scripts, once: the player has used the bowl.</summary>
    public const string BOWL_RED = "BowlRedDot";
}
