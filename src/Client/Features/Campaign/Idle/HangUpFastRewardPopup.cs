/*
 * Shows a list of rewards in a window that grows with the number of lines, and tells the caller
 * how it was closed. Show stores its arguments in the popup and calls InvalidNow, after which
 * CommitData fills the grid and Layout sizes everything around it. Each way of closing ends in
 * OnClosed, which hands mDetail to CloseHandler.
 */
using System.Collections;

namespace Sixfold;

/// <summary>Reports what the road has brought in some hours. It closes with 1 by its button and with 2 otherwise.</summary>
[ForScripts]
[OnTemplate("HandUp/HangUpFastRewardPopup")]
public sealed class HangUpFastRewardPopup : SinglePopup<HangUpFastRewardPopup>
{
    const string usualDesc = "[ffd800]恭喜您获得如下奖励：";

    /// <summary>Lines that are seen at once; more are scrolled.</summary>
    const int mostLines = 4;

    /// <summary>Title, text and button.</summary>
    const int besides = 276;

    [Child] Panel mPanel;
    [Child("Popup")] Clips mAnimation;
    [Child("Popup/Background")] Sprite mBackground;
    [Child("Popup/Close")] Button mBtnClose;
    [Child("Popup/Confirm")] Button mBtnConfirm;
    [Child("Popup/Title")] Label mLblTitle;
    [Child("Popup/Desc")] Label mLblDesc;
    [Child("Popup/ScollerView")] Panel mPnlReward;
    [Child("Popup/ScollerView/Reward")] Grid mGrid;

    int mDepth;
    /// <summary>
    /// Starts at 2, so a closing that passes neither button still reports 2.
    /// </summary>
    int mDetail = 2;

    public EventHandler? CloseHandler { get; set; }

    public string DescString { get; set; } = "";

    public string TitleString { get; set; } = "";

    /// <summary>0 lets it open with its animation.</summary>
    public int AnimaFlag { get; set; }

    public string BtnNameString { get; set; } = "";

    public IList? Data { get; set; }

    /// <summary>Without a list there is nothing to report.</summary>
    public static void Show(List<ResourceValue>? data, EventHandler? closeHandler, string desc, string title, int depth, int anima, string btnName)
    {
        // For null no popup opens, and closeHandler is not called either.
        if (data is not null)
            Show(RewardCells.ByNumber(data), closeHandler, desc, title, depth, anima, btnName);
    }

    public static void Show(IList? data, EventHandler? closeHandler, string desc, string title, int depth, int anima, string btnName)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mDepth, popup.CloseHandler, popup.Data) = (depth, closeHandler, data);
        (popup.DescString, popup.TitleString, popup.AnimaFlag, popup.BtnNameString) = (desc, title, anima, btnName);
        popup.InvalidNow();
    }

    protected override void OnClosed() => CloseHandler?.Invoke(mDetail);

    protected override void CommitData()
    {
        if (Data is null)
            return;
        // It may have been put higher, over other popups.
        mPanel.Depth = Math.Max(mPanel.Depth, mDepth);
        // The scrolled list is a panel of its own and has to stay one above the popup's, so it
        // follows each change of that depth.
        mPnlReward.Depth = mPanel.Depth + 1;
        mAnimation.Enabled = AnimaFlag == 0;
        mLblDesc.Text = DescString.Length > 0 ? DescString : usualDesc;
        mLblTitle.Text = TitleString;
        mBtnConfirm.Text = BtnNameString.Replace(" ", "");
        RewardCells.Fill(mGrid, Data);
        Layout(RewardCells.LinesOf(Data.Count));
    }

    public void OnConfirm() => Close(1);

    public override void OnClose() => Close(2);

    void Layout(int lines)
    {
        // One line gives 406 and three give 666; from four on the height stays at 690.
        var height = lines < mostLines ? lines * 130 + besides : 690;
        mBackground.Height = height;
        mLblTitle.Object.Y = height / 2 - 48;
        mLblDesc.Object.Y = height / 2 - 106;
        mBtnClose.Object.Y = height / 2 - 30;
        mBtnConfirm.Object.Y = 64 - height / 2;
        // From four lines on the grid moves down by 65, half a line, for each line beyond three:
        // four give -73, five give -138.
        mGrid.Object.Position = new Vector2(0, lines < mostLines ? -8 : -8 - 65 * (lines - 3));
        mPnlReward.ClipHeight(height - besides, -23);
        var scroll = mPnlReward.Object.Get<ScrollView>()!;
        // Measured only after grid and clip have their new sizes, then put back to the start.
        scroll.MeasureAgain();
        scroll.Reset();
    }

    void Close(int detail)
    {
        // Has to be set before Close(), because OnClosed reads it.
        mDetail = detail;
        Close();
    }
}
