/*
 * Fills a sale row with an offer's goods, priced in RaceSoul against the Money of HeroRankModel.
 */
namespace Sixfold;

/// <summary>An offer of the hero ranking's store.</summary>
[ForScripts]
[OnTemplate("HeroRank/HeroRankStoreItemRender")]
public sealed class UIHeroRankStoreItemRender : SaleRow<ShopArenaItemValue>
{
    protected override void Show(ShopArenaItemValue offer)
    {
        // Only the first reward is shown, and an offer without any fills in nothing.
        if (offer.reward is [var goods, ..])
            Show(goods, ResourceValue.Of(MajorType.RaceSoul, offer.cost), $"{GoodsText.InfoOf(goods)}\n数量:{goods.num}",
                owned: ModelManager.GetModel<HeroRankModel>().Money);
    }
}
