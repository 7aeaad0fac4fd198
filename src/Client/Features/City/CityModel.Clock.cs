/*
 * Sends the questions whose answers may light the city's buttons, and sets three timers by the
 * local clock: noon and evening for OnMealTime, midnight for OnMidnight. The timers raise their
 * marks through UpdateFlag without asking the server; only CheckHeroShowAc asks anew at midnight.
 */
namespace Sixfold;

public sealed partial class CityModel
{
    const int noon = 12 * 3600;
    const int evening = 18 * 3600;
    const int day = 24 * 3600;

    /// <summary>Asks once for everything that may light up a button, and waits for the hours that bring something new.</summary>
    public void CheckRedDot()
    {
        mSocketManager.Ask(1, 88);
        mSocketManager.Ask(22, 1);
        mSocketManager.Ask(22, 5);
        ModelManager.GetModel<OnlineRewardModel>().DoGetOnlineAwardListRequest();
        mSocketManager.Ask(24, 3);
        mSocketManager.Ask(24, 5, new ASObject { ["type"] = 1 });
        mSocketManager.Ask(24, 9);
        mSocketManager.Ask(25, 2);
        mSocketManager.Ask(32, 7, new ASObject { ["type"] = 1, ["day"] = 1 });
        CheckHeroShowAc();
        mSocketManager.Ask(24, 42, new ASObject { ["type"] = 1, ["day"] = 1 });
        mSocketManager.Ask(22, 3);

        var now = (int)Services.Clock.GetLocalNow().TimeOfDay.TotalSeconds;
        var timers = UpdateManager.GetInstance();
        timers.DelayCall(OnMealTime, SecondsUntil(noon, now));
        timers.DelayCall(OnMealTime, SecondsUntil(evening, now));
        timers.DelayCall(OnMidnight, SecondsUntil(day, now));
    }

    /// <summary>
    /// An hour already reached, even to the second, waits for tomorrow: at 13:00, noon gives 43200
    /// + 86400 - 46800 = 82800 seconds, which is 23 hours.
    /// </summary>
    static float SecondsUntil(int hour, int now) => now < hour ? hour - now : hour + day - now;

    void OnMealTime() => UpdateFlag(ModuleName.MoreActivity, true, 0);

    void OnMidnight()
    {
        var user = GlobalModel.GetUser();
        UpdateFlag(ModuleName.ServiceGift, true, 0);
        UpdateFlag(ModuleName.Sign, true, 0);
        // Without a family this takes the mark back rather than leaving it as it was.
        UpdateFlag(ModuleName.ArmyGroup, user.family_id > 0, 0);
        user.SetMark(Marks.GuildWorship, 0);
        // The weekday is read when the timer fires, so this means the start of Saturday, not its
        // end.
        if (Services.Clock.GetLocalNow().DayOfWeek == DayOfWeek.Saturday)
            UpdateFlag(ModuleName.Activity, true, 0);
        UpdateVisible(ModuleName.MoreActivity, true);
        CheckHeroShowAc();
        Services.Preferences.Set("IsHideFriendshipEatAlert", "0");
    }
}
