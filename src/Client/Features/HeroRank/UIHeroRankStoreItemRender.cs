namespace Sixfold;

/// <summary>An offer of the hero ranking's store.</summary>
[ForScripts]
[OnTemplate("HeroRank/HeroRankStoreItemRender")]
public sealed class UIHeroRankStoreItemRender : SaleRow
{
    protected override void CommitData()
    {
        if (Data is ShopArenaItemValue { reward: [var goods, ..] } offer)
            Show(goods, new ResourceValue { bid = ResourceType.ResourceBid, id = MajorType.RaceSoul, num = offer.cost }, $"数量:{goods.num}");
    }
}
