namespace Sixfold;

/// <summary>A thing that is needed, with how many of it the player has.</summary>
[ForScripts]
public sealed class UIGoodsNumItemRenderer : UIItemRenderer
{
    [Child("Number")] Label mLblNum;
    UIGoodsItemRenderer mItem;

    protected override void OnStart()
    {
        mItem = UIGoodsItemRenderer.Make(Object);
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        mItem.Object.Find("Name")?.Active = false;
        mItem.Object.Find<Label>("Number")?.Alpha = 0;
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Data is not ResourceNumValue { info: { } needed } value)
            return;
        mItem.Data = needed.ToValueByBID();
        mLblNum.Text = CostText.Of(value.num, needed.num);
        base.CommitData();
    }
}
