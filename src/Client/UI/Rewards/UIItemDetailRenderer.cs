/*
 * Wraps one goods cell that is made under this object at the start; CommitData feeds it the
 * reward, and a tap on it goes through OnClickItem to ShowTapped.
 */
namespace Sixfold;

/// <summary>One place in a strip of rewards. A tap tells about the thing.</summary>
[ForScripts]
public sealed class UIItemDetailRenderer : UIItemRenderer
{
    UIGoodsItemRenderer itemRenderer;

    public void OnClickItem(string type, object? data) => UIGoodsItemRenderer.ShowTapped(type, data);

    protected override void OnStart()
    {
        itemRenderer = UIGoodsItemRenderer.Make(Object);
        itemRenderer.Object.Position = new Vector2(0, -45);
        itemRenderer.eventHandler = OnClickItem;
        base.OnStart();
    }

    protected override void CommitData()
    {
        var reward = Data as ItemValue;
        // Null, or data of another type, hides the cell, which keeps its last contents meanwhile.
        itemRenderer.Object.Active = reward is not null;
        if (reward is not null)
            itemRenderer.Data = reward.ToValue();
    }
}
