namespace Sixfold;

/// <summary>The way to something that the guild does together.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyActivityBtnItemRenderer")]
public sealed class UIArmyActivityBtnItemRenderer : UIItemRenderer
{
    const int coin = 12137;

    [Child("ActivityIcon")] Button mIcon;
    [Child("ActivityName")] Label mName;
    [Child("RemainingTime")] Countdown mTime;

    protected override void OnStart()
    {
        mIcon.Clicked.Add(() => eventHandler?.Invoke(ArmyGroupEventType.CLICK_ACTIVITY_BUTTON, mData));
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not MoreActivityBtnValue activity)
            return;
        mIcon.Normal = $"ArmyGroup/ArmyGroup:{activity.activityIcon}";
        mName.Text = activity.activityName;
        mIcon.Usable = activity.remainingTime < 1;
        mTime.Object.Active = activity.remainingTime > 0;
        mTime.Begin(activity.remainingTime, "{0}后开放", CommitOpen);
        RedDot.Show(mIcon.Object, activity.status == 1 || (activity.moduleName == ModuleName.ArmyGroupTurntable && ModelManager.GetModel<GlobalModel>().GetDirectByID(coin) is { num: > 0 }));
    }

    void CommitOpen() => (mIcon.Usable, mTime.Object.Active) = (true, false);
}
