namespace Sixfold.LocalServer.Features;

/// <summary>The store that takes god jade, which guilds win.</summary>
static class JadeStore
{
    public sealed class State() : PricedOffer<XmlGvGShop>("jade-store", "9,99902,100");

    /// <summary>It once lay among the other resources.</summary>
    [AtEntry]
    static void TakeOver(Player player)
    {
        if (player.Things.Resources.Remove(MajorType.GodJade, out var jade))
            player.Add(MajorType.GodJade, jade);
    }

    [Answers(40, 17)]
    static object Open(Player player) => Current(player).Answer(player.World);

    [Answers(40, 18)]
    static void Buy(Player player, int sid, int id) => Current(player).Sell(player, sid, id);

    [Answers(40, 19)]
    static void Refresh(Player player) => Current(player).Refresh(player);

    static State Current(Player player) => ChangingOffer.Of<State>(player);
}
