namespace Sixfold;

/// <summary>What a certain damage is exchanged for. Its data has the damage as "need", and the thing as "damger".</summary>
[ForScripts]
[OnTemplate("DragonBossBattle/DragonBossBattleLabelItemRenderer")]
public sealed class DragonBossBattleLabelItemRenderer : Cell<ASObject>
{
    [Child("Label")] Label mLblDesc;
    [Child("Item")] UIGoodsItemRenderer mItem;

    protected override void OnStart()
    {
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        base.OnStart();
    }

    protected override void Show(ASObject exchange)
    {
        mLblDesc.Text = $"[BCA672]每造成[-]{StringHelper.Short(exchange.Int("need"))}[BCA672]点伤害可以转换为：[-]";
        mItem.Data = ResourceValue.ParseAll(exchange["damger"] as string ?? "").FirstOrDefault()?.ToValueByBID();
    }
}
