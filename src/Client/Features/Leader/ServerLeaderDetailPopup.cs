/*
 * Shows the leader's figure, power and companions, and offers either the battle button or the
 * confirm button. The challenge itself is left to the caller: a press closes the popup and invokes
 * the handler that Show was given.
 */
namespace Sixfold;

/// <summary>Whom the leader fights with. Who has signed up can challenge him.</summary>
[ForScripts]
[OnTemplate("ServerLeader/ServerLeaderDetailPopup")]
public sealed class ServerLeaderDetailPopup : SinglePopup<ServerLeaderDetailPopup>
{
    const string OnClickBattle = "OnClickBattle";

    [Child("Body")] Picture mBody;
    [Child("Name")] Label mName;
    [Child("Level")] Label mLevel;
    [Child("Power")] Label mPower;
    [Child("Heroes")] SceneObject mHeroes;
    [Child("Timer")] Countdown mTimer;
    [Child("Battle")] Button mBattle;
    [Child("Confirm")] Button mConfirm;

    OpenDistrictLeaderValue? mValue;
    TypeEventHandler? mHandler;

    public static void Show(OpenDistrictLeaderValue? data, TypeEventHandler handler)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mValue, popup.mHandler) = (data, handler);
        popup.InvalidNow();
    }

    protected override void CommitData()
    {
        // Without a leader nothing is drawn, and the labels keep what they had.
        if (mValue?.listvo is not { leader: { } leader } value)
            return;
        mBody.Image = leader.Figure;
        mName.Text = leader.Title;
        mLevel.Text = $"Lv.{leader.level}";
        mPower.Text = $"战力 {StringHelper.FormatNumber(leader.powernum)}";
        // The first id is the lord himself and is skipped; ids that are 0 or unreadable drop out.
        // "7,11,0,12" leaves 11 and 12, so two places are filled and the others hidden.
        var heroes = leader.heroinfo.Split(',').Skip(1).Select(static id => int.TryParse(id, out var number) ? number : 0).Where(static id => id > 0).ToList();
        foreach (var (index, place) in mHeroes.Children.Index())
        {
            place.Active = index < heroes.Count;
            if (place.Active)
                place.Get<HeroHead>()!.Show(heroes[index]);
        }

        mBattle.Object.Active = value.CanChallenge;
        mConfirm.Object.Active = !value.CanChallenge;
        // The redraw at the end of the countdown evaluates CanChallenge again, so a candidate gets
        // the battle button without a new answer from the server.
        if (value.Wait > 0)
            mTimer.Begin(value.Wait, "挑战冷却倒计时:{0}", InvalidNow);
        else
            mTimer.Stop("");
    }

    public void OnBattle()
    {
        Close();
        mHandler?.Invoke(OnClickBattle, mValue);
    }
}
