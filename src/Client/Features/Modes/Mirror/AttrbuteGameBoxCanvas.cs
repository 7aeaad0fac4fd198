namespace Sixfold;

/// <summary>Boxes for what fights have earned.</summary>
[ForScripts]
public sealed class AttrbuteGameBoxCanvas : Component
{
    [Child("Label")] Label mLabel;
    [Child("Grid")] Grid mGrid;

    public Template? cell;

    public void Show(int score)
    {
        Object.Active = true;
        mLabel.Text = $"个人鉴识点：{score}\n[00ff00]1.鉴识可以通过战斗关卡获得\n2.宝箱可获得宝石等资源，可点击宝箱查看奖品";
        var boxes = XmlModel.GetAll<XmlAttributeGameReward>();
        while (mGrid.Object.Children.Count < boxes.Count)
            cell!.Make(mGrid.Object);
        mGrid.Object.GetBelow<AttributeGameBoxItemRenderer>(true).ShowEach(boxes);
        mGrid.Place();
    }

    public void OnClose() => Object.Active = false;
}
