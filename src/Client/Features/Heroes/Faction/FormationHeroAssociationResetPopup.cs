/*
 * Lists goods over a single button and calls a handler when that is pressed. The static Show
 * methods open the popup, store the texts, depth and goods, and only then ask for a drawing;
 * CommitData fits the background to the number of reward lines.
 */
using System.Collections;

namespace Sixfold;

/// <summary>Asks whether a hero shall leave its side, and shows what comes back.</summary>
[ForScripts]
[OnTemplate("Formation/FormationHeroAssociationResetPopup")]
public sealed class FormationHeroAssociationResetPopup : SinglePopup<FormationHeroAssociationResetPopup>
{
    [Child("Popup")] Clips mAnimation;
    [Child("Popup/Background")] Sprite mBackground;
    [Child("Popup/Title")] Label mTitle;
    [Child("Popup/Confirm")] Button mConfirm;
    [Child("Popup/Reward")] Grid mReward;
    [Child("Popup/Reward")] Panel mRewardPanel;
    [Child] Panel mPanel;

    int mDepth;

    public IList? Data { get; set; }

    /// <summary>Hears only of a yes.</summary>
    public EventHandler? CloseHandler { get; set; }

    public string TitleString { get; set; } = "";

    public string BtnNameString { get; set; } = "";

    /// <summary>0 lets it open with its animation.</summary>
    public int AnimaFlag { get; set; }

    public static void Show(List<ResourceValue>? data, EventHandler? closeHandler, string title, int depth, int anima, string btnName)
    {
        // Without a list no popup opens at all.
        if (data is not null)
            Show(RewardCells.ByNumber(data), closeHandler, title, depth, anima, btnName);
    }

    public static void Show(IList? data, EventHandler? closeHandler, string title, int depth, int anima, string btnName)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.Data, popup.CloseHandler, popup.mDepth) = (data, closeHandler, depth);
        (popup.TitleString, popup.AnimaFlag, popup.BtnNameString) = (title, anima, btnName);
        popup.InvalidNow();
    }

    protected override void CommitData()
    {
        if (Data is null)
            return;
        mPanel.Depth = mDepth;
        // The rewards have a panel of their own, one step above the popup's: depth 95 puts them at
        // 96.
        mRewardPanel.Depth = mDepth + 1;
        mAnimation.Enabled = AnimaFlag == 0;
        mTitle.Text = TitleString.Length > 0 ? TitleString : "[ffd800]恭喜您获得如下奖励：";
        mConfirm.Text = BtnNameString.Replace(" ", "");
        RewardCells.Fill(mReward, Data);
        // Each line of rewards takes 130, the rest 210. Two lines give a height of 470, with the
        // title at 187 and the button at -180.
        var height = RewardCells.LinesOf(Data.Count) * 130 + 210;
        mBackground.Height = height;
        mTitle.Object.Y = height * 0.5f - 48;
        mConfirm.Object.Y = 55 - height * 0.5f;
    }

    public void OnConfirm()
    {
        // The handler is read before closing and called after it, so it runs when Close has
        // already been done.
        var handler = CloseHandler;
        Close();
        handler?.Invoke(null);
    }
}
