namespace Sixfold;

/// <summary>The gift of a <see cref="RechargeRelaxAccListValue"/>.</summary>
[ForScripts]
[OnTemplate("RechargeRelax/RechargeRelaxRewardItemRenderer")]
public sealed class UIRechargeRelaxRewardItemRenderer : RewardRow<RechargeRelaxAccListValue>
{
    protected override void Show(RechargeRelaxAccListValue day)
    {
        Show($"第{day.day}天礼包  当日充值[ffff00]{day.ngold}[-]元宝", RewardCells.ByKind(day.reward), day.has, day.has == 0 && day.cgold > 0 ? $"{day.cgold}/{day.ngold}" : "");
        if (day is { has: 0, IsOver: true })
            mGet.Refuse(ButtonState.Over);
    }
}
