namespace Sixfold;

[ForScripts]
public static class BadGoldEggEventType
{
    public const string OPEN_EGG_SUCC = "Open_egg_succ";

    /// <summary>With the number of the prize.</summary>
    public const string GET_EGG_REWARD_SUCC = "Get_egg_reward_succ";
}
