/*
 * Shows received rewards in a window that grows with them. Show opens the popup, stores its
 * arguments in the fields and asks for a redraw; Draw writes the silver, fills the grid and ends
 * with Layout. That order matters, since Layout measures the window after the rewards are in it.
 */
using System.Collections;

namespace Sixfold;

/// <summary>Says what was received, silver apart from the rest.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/RewardShowPopup")]
public sealed class RewardShowPopup : RewardListPopup<RewardShowPopup>
{
    [Child("Popup/Background")] Sprite mBackground;
    [Child("Popup/Background")] UIAutoSize mAutoSize;
    [Child("Popup/Background/Close")] SceneObject mCorner;
    [Child("Popup/Background/Title")] SceneObject mTitle;
    [Child("Popup/SilverLabel")] SceneObject mSilver;
    [Child("Popup/SilverLabel/SilverLabel")] Label mSilverLabel;
    [Child("Popup/RewardInfo/RewardPanel")] Grid mItemGrid;

    public int silver;

    public static void Show(List<ResourceValue>? data, string title = "", int silver = 0, EventHandler? handler = null, string btnLabel = "")
    {
        if (data is not null)
            Show(RewardCells.ByKind(data), title, silver, handler, btnLabel);
    }

    public static void Show(IList? data, string title = "", int silver = 0, EventHandler? handler = null, string btnLabel = "")
    {
        // When no popup can be had, the call ends here and the handler is not kept.
        if (OpenOne() is not { } popup)
            return;
        popup.Data = data;
        popup.titleStr = title;
        popup.silver = silver;
        popup.handler = handler;
        popup.btnStr = btnLabel;
        popup.InvalidNow();
    }

    protected override void Draw(IList rewards)
    {
        mSilverLabel.Text = StringHelper.Short(silver);
        RewardCells.Fill(mItemGrid, rewards);
        Layout();
    }

    /// <summary>The window is as high as the rewards need, and everything on its rim follows.</summary>
    void Layout()
    {
        mAutoSize.Resize();
        // Read after Resize, which works on the same object. Offsets count from the middle: a
        // height of 400 makes half 200, so the corner sits at 170, the title at 152, the silver at
        // 92 and the button at -142.
        var half = mBackground.Height * 0.5f;
        mCorner.Position = new Vector2(262, half - 30);
        mTitle.Position = new Vector2(0, half - 48);
        mSilver.Position = new Vector2(0, half - 108);
        mConfirm.Object.Position = new Vector2(0, 58 - half);
    }
}
