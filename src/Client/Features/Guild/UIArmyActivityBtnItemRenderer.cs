/*
 * Shows one guild activity as an icon that is either open or counting down to its opening. Show
 * sets both states from remainingTime, and CommitOpen changes to the open one when the countdown
 * ends, without new data.
 */
namespace Sixfold;

/// <summary>The way to something that the guild does together.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyActivityBtnItemRenderer")]
public sealed class UIArmyActivityBtnItemRenderer : Cell<MoreActivityBtnValue>
{
    const int coin = 12137;

    [Child("ActivityIcon")] Button mIcon;
    [Child("ActivityName")] Label mName;
    [Child("RemainingTime")] Countdown mTime;

    protected override void Show(MoreActivityBtnValue activity)
    {
        mIcon.Normal = $"ArmyGroup/ArmyGroup:{activity.activityIcon}";
        mName.Text = activity.activityName;
        mIcon.Usable = activity.remainingTime < 1;
        mTime.Object.Active = activity.remainingTime > 0;
        mTime.Begin(activity.remainingTime, "{minutes}后开放", CommitOpen);
        // The dot shows for status 1; the turntable also gets it while the player holds at least
        // one of the coin.
        RedDot.Show(mIcon.Object, activity.status == 1 || (activity.moduleName == ModuleName.ArmyGroupTurntable && ModelManager.GetModel<GlobalModel>().GetDirectByID(coin) is { num: > 0 }));
    }

    public void OnIcon() => eventHandler?.Invoke(ArmyGroupEventType.CLICK_ACTIVITY_BUTTON, Record);

    void CommitOpen() => (mIcon.Usable, mTime.Object.Active) = (true, false);
}
