using System.Collections;

namespace Sixfold;

/// <summary>Says what the player has received. It closes with 1 by its button and with 2 otherwise.</summary>
[ForScripts]
[OnTemplate("Controls/RewardPopup")]
public sealed partial class RewardPopup : SinglePopup<RewardPopup>
{
    const string usualTitle = "恭喜您获得如下奖励：";
    const string usualButton = "确 定";
    const int usualDepth = 95;

    /// <summary>Lines that are seen at once; more are scrolled.</summary>
    const int mostLines = 4;

    /// <summary>Seconds in which nobody has read what he got.</summary>
    const double hastyTime = 0.5;

    /// <summary>Set by scripts that add to the popup: its object, the rewards as JSON, title, depth, animation and caption.</summary>
    public static Action<SceneObject, string?, string, int, int, string>? onShow;

    [Child("Popup/Background")] Sprite mBackground;
    [Child("Popup/Background/Sprite")] SceneObject mTittle;
    [Child("Popup/Background/Confirm")] Button mConfirm;
    [Child("Popup/Sprite")] Sprite mScollerBg;
    [Child("Popup/Close")] Button mClose;
    [Child("Popup/Title")] Label mTitle;
    [Child("Popup")] Clips mAnimation;
    [Child("Popup/ScollerView")] Panel mPnlReward;
    [Child("Popup/ScollerView/Reward")] Grid mItemGrid;
    [Child] Panel mPnl;

    int mDepth = usualDepth;
    int mDetail = 2;
    double mFilledAt;

    public IList? Data { get; set; }

    public EventHandler? CloseHandler { get; set; }

    public CloseEventHandler? LuaHandler { get; set; }

    public string TitleString { get; set; } = "";

    public string BtnNameString { get; set; } = usualButton;

    /// <summary>0 lets it open with its animation.</summary>
    public int AnimaFlag { get; set; }

    public void Close(int detail)
    {
        mDetail = detail;
        Close();
    }

    public void OnConfirm() => Close(1);

    protected override void OnClosed()
    {
        CloseHandler?.Invoke(mDetail);
        LuaHandler?.Invoke(mDetail);
    }

    /// <summary>Beside the window. So early a touch was still meant for what has brought it up.</summary>
    protected override void OnClick()
    {
        if (Object.Stage!.RealTime > mFilledAt + hastyTime)
            OnClose();
    }

    protected override void CommitData()
    {
        if (Data is null)
            return;
        mFilledAt = Object.Stage!.RealTime;
        // It may have been put higher, over other popups.
        mPnl.Depth = Math.Max(mPnl.Depth, mDepth);
        mPnlReward.Depth = mPnl.Depth + 1;
        mAnimation.Enabled = AnimaFlag == 0;
        if (string.IsNullOrEmpty(TitleString))
            TitleString = usualTitle;
        mTitle.Text = TitleString;
        mConfirm.Text = BtnNameString.Replace(" ", "");
        RewardCells.Fill(mItemGrid, Data);
        Layout(RewardCells.LinesOf(Data.Count));
    }

    /// <summary>Of many lines half a one is seen at the edge, which tells that there are more.</summary>
    void Layout(int lines)
    {
        var hasMore = lines >= mostLines;
        var height = hasMore ? 640 : lines * 130 + 250;
        var hidden = hasMore ? 45 : 0;
        mBackground.Height = height;
        mScollerBg.Height = height - 250 - hidden;
        mTittle.Position = new Vector2(0, height / 2);
        mConfirm.Object.Position = new Vector2(0, -(height / 3) - 18);
        mTitle.Object.Y = height * 0.5f - 100;
        mClose.Object.Y = height * 0.5f - 45;
        mItemGrid.Object.Position = new Vector2(0, hasMore ? (lines - 3) * -65 + 15 - hidden / 2 : 15);
        mPnlReward.ClipHeight(height - 270 - hidden, 0);
        var scroll = mPnlReward.Object.Get<ScrollView>()!;
        scroll.MeasureAgain();
        scroll.Reset();
    }
}
