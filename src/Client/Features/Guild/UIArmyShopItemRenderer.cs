/*
 * Sells both kinds of guild goods for contribution. Show picks text and button state by the
 * record's type, and OnBuy packs the order and sends it as a fine or a common purchase, so a new
 * kind of goods needs a branch in both.
 */
namespace Sixfold;

/// <summary>Goods of the guild's shop.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyShopItemRenderer")]
public sealed class UIArmyShopItemRenderer : SaleRow<GuildGoods>
{
    static long Contribution => ModelManager.GetModel<ArmyGroupModel>().MyFamilyData.pcon;

    protected override void Show(GuildGoods goods)
    {
        var info = GoodsText.InfoOf(goods.Goods);
        switch (goods)
        {
            case FamilyShopListValue fine:
                Show(fine.Goods, Price(fine.price), $"{info}\n军团今日还剩{fine.limit}件", fine.limit < 1 ? ButtonState.SoldOut : null, Contribution);
                break;
            // Comes before the general case, so goods above the shop's level show the level they
            // need instead of today's count.
            case FamilyShopListCommonValue common when common.now_level < common.need_level:
                Show(common.Goods, Price(common.price), $"{info}\n军团商店{common.need_level}级开放", $"{common.need_level}级开放");
                break;
            case FamilyShopListCommonValue common:
                // With a limit of 5 and 2 bought, 3 are left. Whether it is sold out depends on
                // can_buy, not on this difference.
                Show(common.Goods, Price(common.price), $"{info}\n你今日还可以换{common.limit - common.buy_num}次", common.can_buy == 1 ? null : ButtonState.SoldOut, Contribution);
                break;
        }
    }

    public override void OnBuy()
    {
        if (Record is not { } goods)
            return;
        var order = new ASObject { ["item_id"] = goods.id, ["num"] = goods.num, ["reward"] = goods.Goods.ToValueByBID() };
        if (goods is FamilyShopListCommonValue common)
            order["nlevel"] = common.need_level;
        eventHandler?.Invoke(goods is FamilyShopListValue ? ArmyGroupEventType.BUY_FAMILY_FINE : ArmyGroupEventType.BUY_FAMILY_COMMON, order);
    }

    static ResourceValue Price(int contribution) => ResourceValue.Of(MajorType.Contribution, contribution);
}
