namespace Sixfold;

/// <summary>What <see cref="HeroExchangeModel"/> and its page tell.</summary>
[ForScripts]
public static class HeroExchangeType
{
    /// <summary>With a <see cref="HeroExchangeValue"/>.</summary>
    public const string ON_PUT_HERO_INTO_EXCHANGE_SUCCEED = "ON_PUT_HERO_INTO_EXCHANGE_SUCCEED";
    public const string ON_PUT_HERO_EXCHANGE_SUCCEED = "ON_PUT_HERO_EXCHANGE_SUCCEED";

    /// <summary>Free for scripts.</summary>
    public const string DO_PUT_HERO_INTO_EXCHANGE = "DO_PUT_HERO_INTO_EXCHANGE";
}
