namespace Sixfold;

/// <summary>One day of the daily recharge gift, with a box that can be looked into.</summary>
[ForScripts]
[OnTemplate("RechargeRelax/RewardPreviewItemRenderer")]
public sealed class UIRewardPreviewItemRenderer : Cell<RechargeRelaxAccListValue>
{
    [Child("Day")] Label mDay;

    public void OnBox() => eventHandler?.Invoke(RechargeRelaxEventType.PREVIEW_BOX, Record);

    protected override void Show(RechargeRelaxAccListValue value) => mDay.Text = $"第[00ff00]{value.day}[-]天";
}
