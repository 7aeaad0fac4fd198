/*
 * Feeds the three boxes and the grid of prizes. The prizes come from a table and are set once at
 * the start, the boxes whenever a new list arrives. A touch on a box goes on to onTrigger as
 * CLICK_BOX.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>Three boxes, and what the best of them may hold. Its data is a <see cref="BoxActivityVO"/>.</summary>
[ForScripts]
[OnTemplate("BoxActivity/BoxActivityModule")]
public sealed class BoxActivityCanvas : UIScriptBehaviour
{
    [Child("ItemShow/ScrollView/ListContent")] UIListContent mGrid;
    [Children("Boxes")] BoxActivityItemRenderer[] mLstBox = [];

    protected override void OnStart()
    {
        mGrid.eventHandler = UIGoodsItemRenderer.ShowTapped;
        mGrid.DataProvider = RewardCells.ByKind(ResourceValue.ParseAll(XmlModel.Get<XmlShowBaoxiang>(1)?.show ?? ""));
        foreach (var box in mLstBox)
            box.eventHandler = (_, kind) => onTrigger?.Invoke(BoxActivityEventType.CLICK_BOX, kind);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Data is not BoxActivityVO boxes)
            return;
        foreach (var kind in boxes.list)
        {
            kind.CountOwned();
            // The discount comes as tenths in text: "8" becomes 0.8. Empty or unreadable text
            // means the full price, 1. It must be set before the boxes are shown, because their
            // prices use it.
            kind.dis = float.TryParse(boxes.dis, CultureInfo.InvariantCulture, out var tenths) ? tenths / 10 : 1;
        }

        mLstBox.ShowEach(boxes.list);
    }
}
