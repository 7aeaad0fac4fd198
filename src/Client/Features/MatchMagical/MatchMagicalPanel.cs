/*
 * Shows the last champion, the time until the next contest, and the buttons for signing up and
 * bowing, from one MatchMagicalVO. CommitData passes it to ShowChampion and ShowButtons and then
 * starts the countdown, whose end calls ContestBegan. Taps go to the model or open a popup, and
 * their effect shows here when the contest is requested again and Data is set.
 */
namespace Sixfold;

/// <summary>The last champion on his stage. Below him one signs up for the next contest, and bows.</summary>
[ForScripts]
public sealed class MatchMagicalPanel : DataView<MatchMagicalVO>
{
    const string nobody = "未产生冠军";
    const float apart = 150;

    /// <summary>The middle of his guild's flag from his name.</summary>
    const float beside = 30;

    [Child("Card/Champion")] MatchMagicalHalfBodyRenderController mCard;
    [Child("Card/NameTab")] SceneObject mNameTab;
    [Child("Card/NameTab/Banner")] UIPatternItemRenderer mBanner;
    [Child("Card/Name")] Label mName;
    [Child("Card/Label")] Countdown mLeft;
    [Child("Bottom/BtnSign")] Button mBtnSign;
    [Child("Bottom/BtnWorship")] Button mBtnWorship;
    [Child("Bottom/LabelWorship")] Label mLblWorship;

    readonly MatchMagicalModel mModel = ModelManager.GetModel<MatchMagicalModel>();

    /// <summary>Called when the time until the next one has run out.</summary>
    internal Action? ContestBegan { get; set; }

    protected override void OnStart()
    {
        mCard.eventHandler = MatchPlayers.Look;
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is null)
            return;
        ShowChampion(mData.last_champ);
        ShowButtons(mData);
        // The countdown is visible only when the bracket has no round to come. LeftTiem stems from
        // the bracket's answer, which is why that is asked for before the contest.
        mLeft.Object.Active = mModel.LeftTiem == 0;
        mLeft.Begin(mData.lefttime, "距离下一次比武大会还有: [00ff00]{days}", ContestBegan);
    }

    void ShowChampion(MatchMagicalLastChamp champion)
    {
        // A hero_id of 0 means that there is no champion: the name tab disappears and the text
        // says so, while the card is still given a player with that id.
        var isThere = champion.hero_id != 0;
        mCard.Data = new MatchPlayer(champion.hero_id, "", true, champion.cuid, "");
        mNameTab.Active = isThere;
        mName.Text = !isThere ? nobody
            : $"[00ff9e]{Label.LiteralLine(champion.nickname)}" + UserText.Guild(champion.family_name, "[ff990e]", " ");
        mBanner.Object.Active = champion.family_name.Length > 0;
        mBanner.Data = champion.pattern;
        // Has to follow the setting of the name, whose printed width it uses. A name 200 wide puts
        // the flag at -130: half the width, and 30 more.
        mBanner.Object.X = -mName.PrintedSize.X / 2 - beside;
    }

    void ShowButtons(MatchMagicalVO contest)
    {
        // Besides the player who has signed up already, one who comes while signing up is closed
        // finds the button unusable, but with its usual text.
        if (contest.sign_status == MatchMagicalVO.SignedUp)
            mBtnSign.Refuse("已报名");
        else
            (mBtnSign.Text, mBtnSign.Usable) = ("报名", contest.sign_status == MatchMagicalVO.SignUpOpen);
        var canBow = contest.Allowed > 0;
        // The two buttons share the row, so this one moves 150 aside when one can bow and stands
        // at 0 when it is alone.
        mBtnSign.Object.X = canBow ? -apart : 0;
        mBtnWorship.Object.Active = mLblWorship.Object.Active = canBow;
        if (!canBow)
            return;
        mLblWorship.Text = $"今日剩余膜拜次数：{contest.Remaining}";
        // The mark tells merely whether a bow is left, not how many: 3 become 1, and 0 stays 0.
        GlobalModel.GetUser().SetMark(Marks.Tournament, Math.Min(contest.Remaining, 1));
        RedDot.Show(mBtnWorship.Object, contest.Remaining > 0);
        if (contest.Remaining == 0)
            MatchMagicalWorshipPopup.Hide();
    }

    public void OnSign() => mModel.DoMagicSginUpRequest();

    public void OnWorship()
    {
        if (mData is not { Remaining: > 0 } contest)
            Alert.Show("本日膜拜次数已用完", "提示");
        else
            MatchMagicalWorshipPopup.Show(contest);
    }

    public void OnExplain() => ExplainPopup.Show(MatchMagicalRules.All);

    public void OnAward() => MatchMagicReward.Show();
}
