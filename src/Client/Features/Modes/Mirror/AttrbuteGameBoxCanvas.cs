/*
 * Offers the boxes that points can buy. Each commit writes the balance, adds cells until there is
 * one for each reward row, and passes a cell's click to the owner through onTrigger.
 */
namespace Sixfold;

/// <summary>Boxes for what fights have earned.</summary>
[ForScripts]
public sealed class AttrbuteGameBoxCanvas : UIScriptBehaviour
{
    [Child("Label")] Label mLabel;
    [Child("Grid")] Grid mGrid;

    public Template? cell;

    public void OnClose() => Object.Active = false;

    protected override void CommitData()
    {
        if (mData is not AttributeViewValue view)
            return;
        mLabel.Text = $"个人鉴识点：{view.score}\n[00ff00]1.鉴识可以通过战斗关卡获得\n2.宝箱可获得宝石等资源，可点击宝箱查看奖品";
        var boxes = XmlModel.GetAll<XmlAttributeGameReward>();
        while (mGrid.Object.Children.Count < boxes.Count)
            cell!.Make(mGrid.Object).Get<AttributeGameBoxItemRenderer>()!.eventHandler = (type, box) => onTrigger?.Invoke(type, box);
        var cells = mGrid.Object.GetBelow<AttributeGameBoxItemRenderer>(true);
        // Points must be set before ShowEach, because a cell compares them with the price while it
        // is drawn.
        cells.ForEach(cell => cell.Points = view.score);
        cells.ShowEach(boxes);
        mGrid.Place();
    }
}
