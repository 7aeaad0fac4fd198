/*
 * Fills its fixed set of rows with the suits from the table and fits the window to the rows in
 * use.
 */
namespace Sixfold;

/// <summary>All suits of orbs and what they give.</summary>
[ForScripts]
[OnTemplate("Genuine/GenuineSuitDetailPopup")]
public sealed class GenuineSuitDetailPopup : SinglePopup<GenuineSuitDetailPopup>
{
    const float edges = 216;
    const float rowHeight = 244;

    [Child("Background")] Sprite mWindow;
    [Child("Head")] SceneObject mHead;
    [Children("Head/Content")] UIGenuineSuitDetailItemRenderer[] mItems = [];
    [Child("Confirm")] Button mConfirm;

    public static void Show() => OpenOne()?.InvalidNow();

    protected override void CommitData()
    {
        var suits = XmlModel.GetAll<XmlZhenqiSuit>();
        mItems.ShowEach(suits);

        // Three suits with three rows or more give 216 + 3 * 244 = 948; suits beyond the last row
        // add no height.
        mWindow.Height = edges + rowHeight * Math.Min(suits.Count, mItems.Length);
        mHead.Y = mWindow.Height / 2;
        // Takes the head's shift back out: at height 948 the head is at 474 and the button at
        // -418.
        mConfirm.Object.Y = 56 - mHead.Y;
    }
}
