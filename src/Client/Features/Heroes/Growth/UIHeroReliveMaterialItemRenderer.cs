namespace Sixfold;

/// <summary>A thing that something costs: its picture and name, and how many of those that are needed the player has.</summary>
[ForScripts]
public sealed class UIHeroReliveMaterialItemRenderer : Cell<ResourceNumValue>
{
    [Child("Number")] Label mNumber;

    [Child("Item")] UIGoodsItemRenderer mGoods;

    protected override void OnStart()
    {
        mGoods.eventHandler = eventHandler ?? UIGoodsItemRenderer.ShowTapped;
        mGoods.onValidate = PlaceName;
        base.OnStart();
    }

    protected override void Show(ResourceNumValue cost)
    {
        if (cost.info is not { } needed)
            return;
        mGoods.Data = needed.id != 0 ? needed.ToValueByBID(cost.num) : needed.ToValue();
        mNumber.Text = CostText.Of(cost.num, needed.num);
    }

    /// <summary>To the right, with the number below it. The number of the cell itself would say the same.</summary>
    void PlaceName()
    {
        mGoods.GoodName.Pivot = Pivot.Left;
        mGoods.GoodName.Object.Position = new Vector2(58, 18);
        mGoods.HasNumber = false;
    }
}
