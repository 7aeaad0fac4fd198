namespace Sixfold.LocalServer.Features;

/// <summary>The offer of a store whose prices stand in a table.</summary>
/// <inheritdoc/>
public abstract class PricedOffer<T>(string list, string refreshPrice) : ChangingOffer(list, refreshPrice) where T : StorePrice
{
    protected override void Pay(Player player, OfferedGoods goods)
    {
        var price = player.World.Tables.Get<T>(goods.sid).Price;
        player.Pay(price.bid, price.id, price.num);
    }
}
