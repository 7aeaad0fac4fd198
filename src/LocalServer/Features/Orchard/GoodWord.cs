/*
 * Raises a player's reputation for payment, refusing before PayEither once it stands at
 * Growers.Best, because Judge clamps there and the points would be lost.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>A better reputation can be bought.</summary>
static class GoodWord
{
    const int Item = 12168;
    const int Price = 1000;
    const int Points = 20;

    [Answers(30, 23), Needs("Factory")]
    static void Spread(Player player)
    {
        if (Growers.Of(player.World, player.Id).Reputation >= Growers.Best)
            throw new Refusal("您的口碑已经无可挑剔");
        player.PayEither(Item, Price);
        Growers.Judge(player.World, player.Id, Points);
    }
}
