namespace Sixfold;

/// <summary>A <see cref="SnatchTreasureOneKeyRewardItemValue"/>.</summary>
[ForScripts]
[OnTemplate("SnatchTreasure/SnatchTreasureOneKeyRewardItemRenderer")]
public sealed class UISnatchTreasureOneKeyRewardItemRenderer : Cell<SnatchTreasureOneKeyRewardItemValue>
{
    [Child("Title")] Label mTitle;
    [Child("Gains")] Label mGains;
    [Child("Item")] UIGoodsItemRenderer mItem;

    protected override void Show(SnatchTreasureOneKeyRewardItemValue attempt)
    {
        var piece = XmlModel.Get<XmlItemTreasureFragment>(attempt.fragmentid);
        mTitle.Text = $"第{attempt.index}次  " + (piece is null ? "很遗憾，没有获得碎片" : $"[00ff00]获得碎片：{piece.name}[-]");
        mGains.Text = $"铜币 +{StringHelper.Short(attempt.silver)}   经验 +{StringHelper.Short(attempt.getexp)}";
        mItem.Object.Active = attempt.reward_info.Count > 0;
        if (attempt.reward_info is [var reward, ..])
            mItem.Data = RewardCells.ByKind(reward);
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
    }
}
