namespace Sixfold;

/// <summary>What came of several fights at once.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleAuto")]
public sealed class HellBattleAutoController : SinglePopup<HellBattleAutoController>
{
    const int mostFights = 3;
    const int rowHeight = 88;
    const int rewardHeight = 220;

    [Child("Window")] Sprite mWindow;
    [Child("Title")] SceneObject mTitle;
    [Child("Fights")] SceneObject mFights;
    [Child("Reward")] SceneObject mReward;
    [Child("Reward/LabelDesc")] Label mLblDesc;
    [Child("Reward/ScrollView/Grid")] Grid mGrid;
    [Child("BtnOK")] SceneObject mConfirm;

    HellBattleAutoVO mData = new();
    Action? mClosed;
    int mLess;

    [NotForScripts]
    public static void Show(HellBattleAutoVO fights, Action closed)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mData, popup.mClosed) = (fights, closed);
        popup.InvalidNow();
    }

    public void OnClickOK() => Close();

    protected override void OnClosed() => mClosed?.Invoke();

    protected override void CommitData()
    {
        mFights.ShowEach<HellBattleAtuoItemRenderer>(mData.listvo);
        mReward.Active = mData.silver > 0;
        Fit(((mostFights - mData.listvo.Count) * rowHeight) + (mReward.Active ? 0 : rewardHeight));
        var section = mData.hellreward;
        mLblDesc.Text = mData.listvo.Select(static fight => XmlModel.Get<XmlHellArmy>(fight.hell_id)?.reward_info).LastOrDefault(static text => !string.IsNullOrEmpty(text)) is { } text && section?.section_star > 0
            ? $"{text}[ffff00]{section.section_star}[-]" : "获得奖励";
        RewardCells.Fill(mGrid, RewardCells.ByNumber(ResourceValue.Merge([ResourceValue.Silver(mData.silver), .. section?.reward?.SelectMany(static tier => tier.reward ?? []) ?? []])));
    }

    /// <summary>The template has room for three fights and what they bring.</summary>
    void Fit(int less)
    {
        (var change, mLess) = (less - mLess, less);
        mWindow.Height -= change;
        foreach (var above in (ReadOnlySpan<SceneObject>)[mTitle, mFights])
            above.Y -= change / 2;
        foreach (var below in (ReadOnlySpan<SceneObject>)[mReward, mConfirm])
            below.Y += change / 2;
    }
}
