namespace Sixfold;

[ForScripts]
public static class LimitHeroEventType
{
    /// <summary>The first answer, and every later one.</summary>
    public const string INITIALIZE = "Initialize";
    public const string UPDATE = "Update";

    /// <summary>With the number of the hero.</summary>
    public const string BUY_SUCCEED = "BuySucced";

    /// <summary>From a hero whom the player has touched, with his <see cref="XmlHero"/>.</summary>
    public const string CLICK_HERO = "ClickHero";
}
