namespace Sixfold;

/// <summary>The gift of a day with payments: before them its button leads to where one can pay.</summary>
[ForScripts]
[OnTemplate("ServiceGift/NewServiceGiftItemRenderer")]
public sealed class NewServiceGiftItemRenderer : ServiceGiftItemRenderer
{
    const int RechargeFirst = 3;

    protected override string GetEvent => "clickNewReward";

    protected override void Show(ASObject row)
    {
        base.Show(row);
        if (row.Int("flag") == RechargeFirst)
            mGet.Offer("充值");
    }
}
