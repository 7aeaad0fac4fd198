using System.Globalization;

namespace Sixfold;

/// <summary>Asks before all food is given away, unless the player has said today that it needn't.</summary>
[ForScripts]
[OnTemplate("Formation/FormationFriendshipEatAlert")]
public sealed class FormationFriendshipEatAlert : SinglePopup<FormationFriendshipEatAlert>
{
    const string key = "IsHideFriendshipEatAlert";
    const string asks = "0";

    [Child("CheckBox")] Toggle mSilent;

    TypeEventHandler? mHandler;

    /// <summary>An open one keeps its handler.</summary>
    public static void Show(TypeEventHandler? handler)
    {
        if (mInstance == null)
            OpenOne()?.mHandler = handler;
    }

    /// <summary>Goes on at once when the player doesn't want to be asked.</summary>
    [NotForScripts]
    public static void Ask(Action goOn)
    {
        if (IsSilenced())
            goOn();
        else
            Show((_, _) => goOn());
    }

    public void OnClickYes()
    {
        if (mSilent.IsOn)
            Services.Preferences.Set(key, TimeHelper.ServerTime.ToString(CultureInfo.InvariantCulture));
        var handler = mHandler;
        Close();
        handler?.Invoke("OnClickYes", null);
    }

    public void OnClickNo() => Close();

    protected override void OnStart()
    {
        mSilent.Changed.Add(static toggle =>
        {
            if (!toggle.IsOn)
                Services.Preferences.Set(key, asks);
        });
        base.OnStart();
    }

    /// <summary>It holds until the day is over.</summary>
    static bool IsSilenced()
    {
        if (!long.TryParse(Services.Preferences.GetText(key, asks), CultureInfo.InvariantCulture, out var since) || since <= 0)
            return false;
        if (TimeHelper.GetTime(since).Date == TimeHelper.GetTime(TimeHelper.ServerTime).Date)
            return true;
        Services.Preferences.Set(key, asks);
        return false;
    }
}
