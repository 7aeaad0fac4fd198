namespace Sixfold.LocalServer.Features;

/// <summary>What each card of the hub says about attempts and hours.</summary>
static class Hub
{
    static readonly Dictionary<string, Func<Player, string>> offers =
        Handlers.Find<OffersAttribute, string>(static offer => offer.Module).ToDictionary(static found => found.Key, static found => found.Value.CreateDelegate<Func<Player, string>>());

    [Answers(39, 50)]
    static object Show(Player player) =>
        new { listvo = offers.Where(offer => player.HasReached(offer.Key)).Select(offer => new { module = offer.Key, offer = offer.Value(player) }) };

    /// <summary>Fights that cost endurance.</summary>
    public static string Affordable(Player player, int endurance) => $"耐力还可挑战 {player.User.endurace / endurance} 次";

    /// <summary>Attempts of a day.</summary>
    public static string Left(int attempts) => attempts > 0 ? $"今日剩余 {attempts} 次" : "今日次数已用完";
}
