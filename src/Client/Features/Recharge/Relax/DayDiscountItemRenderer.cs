namespace Sixfold;

/// <summary>The cheap offer of a <see cref="RechargeRelaxAccListValue"/>.</summary>
[OnTemplate("RechargeRelax/DayDiscountItemRenderer")]
public sealed class DayDiscountItemRenderer : BundleRow<RechargeRelaxAccListValue>
{
    /// <summary>A fifth of the price is left.</summary>
    const int cheaper = 5;

    protected override string GetEvent => "OnClickBuy";

    protected override void Show(RechargeRelaxAccListValue day)
    {
        var offer = day.change;
        Show($"第{day.day}天  当日充值{day.ngold}元宝", RewardCells.ByKind(offer.changelist), 1);
        Sell(ResourceValue.Gold(offer.changegold), offer.changegold * cheaper, offer.cs switch { 0 => ButtonState.NotReached, 1 => null, _ => "已购买" }, isAhead: offer.cs == 0);
    }
}
