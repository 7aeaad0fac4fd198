/*
 * Fills one row of the report on several fights: its number, the piece won, the endurance spent,
 * experience, silver and an item. The endurance is the fixed price of an attempt, not a number
 * from the answer.
 */
namespace Sixfold;

/// <summary>A <see cref="SnatchTreasureOneKeyRewardItemValue"/>.</summary>
[ForScripts]
[OnTemplate("SnatchTreasure/SnatchTreasureOneKeyRewardItemRenderer")]
public sealed class UISnatchTreasureOneKeyRewardItemRenderer : Cell<SnatchTreasureOneKeyRewardItemValue>
{
    [Child("Index")] Label labelIndex;
    [Child("Frag")] Label labelFrag;
    [Child("Endurance")] Label labelEndurance;
    [Child("Exp")] Label labelExp;
    [Child("Silver")] Label labelSilver;
    [Child("Item")] UIGoodsItemRenderer mItem;

    protected override void Show(SnatchTreasureOneKeyRewardItemValue attempt)
    {
        // A fight that won nothing has fragmentid 0; whenever no row is found, the text of regret
        // is shown.
        var piece = XmlModel.Get<XmlItemTreasureFragment>(attempt.fragmentid);
        labelIndex.Text = $"第 {attempt.index} 次";
        labelFrag.Text = piece is null ? "很遗憾，没有获得碎片" : $"[00ff00]获得碎片： {piece.name}[-]";
        labelEndurance.Text = $"-{SnatchTreasureModel.Price}";
        labelExp.Text = $"+{StringHelper.Short(attempt.getexp)}";
        labelSilver.Text = $"+{StringHelper.Short(attempt.silver)}";
        // Only the first reward is drawn; without any, the cell is hidden and its data left alone.
        mItem.Object.Active = attempt.reward_info.Count > 0;
        if (attempt.reward_info is [var reward, ..])
            mItem.Data = RewardCells.ByKind(reward);
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
    }
}
