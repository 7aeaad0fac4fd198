/*
 * Shows the small and the large gold card on one page. MonthCardModel's answer reaches Draw, which
 * gives the small row the answer itself and the large row a copy in the same shape, so that
 * MonthCardRow needs to know one type only.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("MonthCard/MonthCardModule")]
public sealed class MonthCardController : Component
{
    [Child] EventPage mPage;
    [Child("Small")] MonthCardRow mSmall;
    [Child("Large")] MonthCardRow mLarge;

    readonly MonthCardModel mModel = ModelManager.GetModel<MonthCardModel>();

    protected override void OnStart()
    {
        (mPage.Title, mPage.About) = ("月卡", "今天存一笔，往后天天有得取。\n月卡多还您一成，豪华月卡一直还下去。");
        this.Observe(mModel, MonthCardEventType.OPEN_MONTH_PAY, data => Draw((MonthCardValue)data!));
        this.Observe(mModel, MonthCardEventType.TO_RECHARGE, _ => mSmall.TellMissing());
        // A recharge can change have_pay, so the cards are asked for anew.
        this.Observe(ModelManager.GetModel<ShopModel>(), ShopEventType.RECHARGE_SUCCESS, _ => mModel.DoOpenMonthPay());
        this.KeepAsking(mModel.DoOpenMonthPay);
    }

    void Draw(MonthCardValue cards)
    {
        mSmall.Show(cards);
        var large = cards.luxury;
        // Days left and at most stay 0 here; a row whose type isn't 0 doesn't print them.
        mLarge.Show(new MonthCardValue
        {
            buy_status = large.lux_buy_status, is_get = large.lux_is_get, reward = large.lux_reward,
            have_pay = large.lux_have_pay, need_gold = large.lux_need_gold, gold = large.lux_gold,
        });
    }
}
