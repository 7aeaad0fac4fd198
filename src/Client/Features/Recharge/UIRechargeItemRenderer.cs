/*
 * Draws one row of the price list and hands its Record to eventHandler when the player buys.
 */
namespace Sixfold;

/// <summary>So much gold for so much money.</summary>
[ForScripts]
[OnTemplate("Shop/RechargeItemRenderer")]
public sealed class UIRechargeItemRenderer : Cell<XmlCharge>
{
    [Child("Gold/LeftGoldNum")] Label mGold;
    [Child("Gold/Song")] SceneObject mBonus;
    [Child("Gold/Song/RightGoldNum")] Label mBonusGold;
    [Child("LimitedLabel")] SceneObject mLimited;
    [Child("RechargeBtn")] Button mBuy;

    public void OnBuy() => eventHandler?.Invoke(ShopEventType.GO_RECHARGE, Record);

    protected override void Show(XmlCharge goods)
    {
        // The bonus gave_num2 holds until this price is found in pay_money; a null list counts as
        // nothing paid. Afterwards gave_num takes its place.
        var isFirst = goods.gave_num2 > 0 && GlobalModel.GetUser().pay_money?.Any(price => price == goods.price) != true;
        var bonus = isFirst ? goods.gave_num2 : goods.gave_num;
        mGold.Text = $"{goods.coins_num}";
        mBonus.Active = bonus > 0;
        mBonusGold.Text = $"{bonus}";
        mLimited.Active = isFirst;
        mBuy.Text = $"{goods.price}元";
    }
}
