/*
 * Draws one reward step with its item and the bounty it needs. Status 1 lights the highlight, 2
 * shows the taken mark, and 0 shows neither. A row without a reward leaves the item's data null.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("Ghost/GhostExchangeItemRenderer")]
public sealed class UIGhostExchangeItemRenderer : Cell<GhostExchangeDataValue>
{
    [Child("Item")] UIGoodsItemRenderer itemRenderer;
    [Child("Taken")] SceneObject taken;
    [Child("Highlight")] SceneObject highlight;
    [Child("ExchangeCost")] Label exchangeCost;

    protected override void OnStart()
    {
        itemRenderer.eventHandler = UIGoodsItemRenderer.ShowTapped;
        base.OnStart();
    }

    protected override void Show(GhostExchangeDataValue row)
    {
        itemRenderer.Data = row.reward?.ToValue();
        taken.Active = row.status == 2;
        highlight.Active = row.status == 1;
        exchangeCost.Text = $"{row.ghost_need}赏金";
    }
}
