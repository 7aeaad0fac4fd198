/*
 * Draws one card and decides what its single button does. Show keeps the card, and OnBuy later
 * goes by that copy: an owned card is claimed, another is bought once enough has been recharged.
 * The type chooses the wording and goes along with both requests.
 */
namespace Sixfold;

/// <summary>One of the cards on the page.</summary>
public sealed class MonthCardRow : Component
{
    [Child("Daily")] Label mDaily;
    [Child("Days")] Label mDays;
    [Child("Condition")] Label mCondition;
    [Child("Price")] PriceTag mPrice;
    [Child("Buy")] Button mButton;

    readonly MonthCardModel mModel = ModelManager.GetModel<MonthCardModel>();
    MonthCardValue? mCard;

    /// <summary>0 for the small card, 1 for the large one, which is for life.</summary>
    public int type;

    public void OnBuy()
    {
        // No answer has been shown yet, so there is nothing to decide by.
        if (mCard is not { } card)
            return;
        if (card.buy_status != 0)
            mModel.DoGetMonthPayReward(type);
        else if (!TellMissing())
            mModel.DoBuyMonthPay(type);
    }

    /// <summary>What is still to be recharged before the card can be bought, if anything is.</summary>
    internal bool TellMissing()
    {
        // Having exactly the needed sum is enough. With need_gold 1000 and have_pay 300 the popup
        // says 700 and 300, and true keeps OnBuy from sending the purchase.
        if (mCard is not { } card || card.have_pay >= card.need_gold)
            return false;
        MonthCardRechargePopup.Show($"{card.need_gold - card.have_pay}", $"{card.have_pay}", static _ => RechargePopup.Show(1));
        return true;
    }

    internal void Show(MonthCardValue card)
    {
        mCard = card;
        var isOwned = card.buy_status != 0;
        // Only the first reward is named; an empty list gives 0.
        mDaily.Text = $"激活后每日赠送[ffff00]{card.reward.FirstOrDefault()?.num ?? 0}[-]元宝";
        mDays.Text = (type, isOwned) switch
        {
            (0, true) => $"福利有效期：[00ff00]{card.left_day}天[-]",
            (0, false) => $"福利有效期：[00ff00]{card.max_day}天[-]，忘了领也不作废",
            (_, true) => "剩余可领取天数：[00ff00]永久[-]",
            _ => "[00ff00]终身有效[-]，忘了领也不作废",
        };
        mCondition.Text = isOwned ? "" : $"累计充值 {(card.have_pay < card.need_gold ? CostText.Red : "[00ff00]")}{card.need_gold}[-] 元宝后可买";
        mPrice.Object.Active = !isOwned;
        mPrice.Show(ResourceValue.Gold(card.gold));
        // An owned card passes 2 on when today's gold has been taken, and 1 for any other is_get.
        if (!isOwned)
            mButton.Offer("购买");
        else
            mButton.ShowClaim(card.is_get == 2 ? 2 : 1);
    }
}
