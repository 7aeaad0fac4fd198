namespace Sixfold;

/// <summary>A thing that is needed, with how many of it the player has.</summary>
[ForScripts]
public sealed class UIGoodsNumItemRenderer : UIItemRenderer
{
    static readonly TypeEventHandler showDetail = (type, data) =>
    {
        if (type == UIGoodsItemRenderer.ITEM_CLICK)
            UIGoodsItemRenderer.ShowItem(data);
    };

    [Child("Number")] Label? mLblNum;
    UIGoodsItemRenderer? mItem;

    protected override void OnStart()
    {
        mItem = AssetManager.Instace.LoadAtControls("GoodsItemRenderer")?.Make(Object).Get<UIGoodsItemRenderer>();
        mItem?.eventHandler = showDetail;
        mItem?.Object.Find("Name")?.Active = false;
        mItem?.Object.Find<Label>("Number")?.Alpha = 0;
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Data is not ResourceNumValue { info: { } needed } value)
            return;
        mItem?.Data = needed.ToValueByBID();
        mLblNum?.Text = $"{(value.num < needed.num ? ColorConfig.RedString : ColorConfig.GreenString)}{value.num}/{needed.num}";
        base.CommitData();
    }
}
