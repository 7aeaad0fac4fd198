/*
 * Shows a grid of rewards under a heading, in a window that grows with the number of lines up to a
 * limit. Show opens the popup and hands over heading, crown and data; CommitData then writes them
 * and lets Layout size the window and the scrolled part.
 */
using System.Collections;

namespace Sixfold;

/// <summary>What comes back when something becomes as it came.</summary>
[ForScripts]
[OnTemplate("Dragon/DragonRewardPopup")]
public sealed class DragonRewardPopupController : SinglePopup<DragonRewardPopupController>
{
    const int mostLines = 4;
    const int highest = 750;

    /// <summary>Of the window without its rows.</summary>
    const int frame = 240;

    /// <summary>For the lines between heading and button: just as many as are seen at once.</summary>
    const int room = 560;

    [Child("Popup/Top")] SceneObject mTop;
    [Child("Popup/Background")] Sprite mBackground;
    [Child("Popup/Background/Title")] Label mLblDesc;
    [Child("Popup/Background/Close")] SceneObject mClose;
    [Child("Popup/Confirm")] SceneObject mConfirm;
    [Child("Popup/RewardPanel")] Panel mPnl;
    [Child("Popup/RewardPanel")] ScrollView mScroll;
    [Child("Popup/RewardPanel/Grid")] Grid mGrid;

    IList mData = Array.Empty<object>();
    string mDesc = "";
    bool mTittle;

    public object Data
    {
        set
        {
            mData = (IList)value;
            InvalidNow();
        }
    }

    /// <summary>The heading.</summary>
    public string Desc
    {
        set => mDesc = value;
    }

    /// <summary>Whether the window is crowned.</summary>
    public bool Tittle
    {
        set => mTittle = value;
    }

    /// <param name="data">The things themselves.</param>
    public static DragonRewardPopupController? Show(object data, string desc, bool tittle)
    {
        // Data comes last in this assignment: its setter calls InvalidNow, and CommitData needs
        // the heading and the crown to be there already.
        if (OpenOne() is not { } popup)
            return null;
        (popup.Desc, popup.Tittle, popup.Data) = (desc, tittle, data);
        return popup;
    }

    protected override void CommitData()
    {
        mLblDesc.Text = mDesc;
        mTop.Active = mTittle;
        RewardCells.Fill(mGrid, mData);
        Layout(RewardCells.LinesOf(mData.Count));
    }

    void Layout(int lines)
    {
        var length = lines * (int)mGrid.Cell.Y;
        // With cells 130 high, three lines give 390 + 240 = 630. From four lines on the height
        // stays at 750 and the rest is scrolled.
        var height = lines >= mostLines ? highest : length + frame;
        mBackground.Height = height;
        (mTop.Y, mClose.Y, mLblDesc.Object.Y, mConfirm.Y) = (height / 2 - 4, height / 2 - 25, height / 2 - 73, -height / 2 + 58);
        // The visible part gets 24 more than the lines need but at most 560: three lines of 130
        // give 414, five would give 674 and are cut to 560.
        mPnl.ClipHeight(Math.Min(length + 24, room), 0);
        mScroll.MeasureAgain();
        mScroll.Reset();
    }
}
