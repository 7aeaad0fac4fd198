/*
 * Lists a batch of stones in a grid and sizes the window to fit them. Show fills the properties of
 * the opened popup and then has it redrawn, and CommitData places title and buttons by the number
 * of stone lines. Closing calls the handler with null.
 */
namespace Sixfold;

/// <summary>Several stones that were bought at once.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreStoneRewardPopup")]
public sealed class ExploreStoneRewardPopup : SinglePopup<ExploreStoneRewardPopup>
{
    const string usualTitle = "恭喜您获得如下奖励：";

    /// <summary>Heights of a line, and of all that stands above and below the stones.</summary>
    const int line = 164;
    const int frame = 240;

    [Child("Popup/Background")] Sprite mBackground;
    [Child("Popup/Sprite")] SceneObject mWords;
    [Child("Popup/Title")] Label mTitle;
    [Child("Popup/Reward")] Grid mItemGrid;
    [Child("Popup/Confirm")] Button mConfirm;
    [Child("Popup/Close")] Button mClose;

    public EventHandler? CloseHandler { get; set; }

    public string TitleString { get; set; } = "";

    public List<StoneValue> Data { get; set; } = [];

    public static void Show(List<StoneValue>? data, EventHandler? closeHandler, string tittle)
    {
        // Null data is tested first, so it opens no popup, and closeHandler is not called either.
        if (data is null || OpenOne() is not { } popup)
            return;
        (popup.Data, popup.CloseHandler, popup.TitleString) = (data, closeHandler, tittle);
        popup.InvalidNow();
    }

    protected override void OnClosed() => CloseHandler?.Invoke(null);

    protected override void CommitData()
    {
        mItemGrid.Object.ShowEach<UIExploreStoneRewardRender>(Data);
        mItemGrid.Place();
        mTitle.Text = TitleString.Length > 0 ? TitleString : usualTitle;
        // Two lines give 2 * 164 + 240 = 568, so half is 284: the title goes to 192, the close
        // button to 239 and the confirm button to -222.
        var height = RewardCells.LinesOf(Data.Count) * line + frame;
        mBackground.Height = height;
        mWords.Y = height / 2;
        mTitle.Object.Y = height / 2 - 92;
        mClose.Object.Y = height / 2 - 45;
        mConfirm.Object.Y = 62 - height / 2;
    }
}
