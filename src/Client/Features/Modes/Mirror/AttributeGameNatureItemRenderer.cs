namespace Sixfold;

[ForScripts]
[OnTemplate("AttributeGame/AttributeGameNutreItem")]
public sealed class AttributeGameNatureItemRenderer : Cell<AttributeNatureInfoVO>
{
    [Child("Icon")] Sprite mIcon;
    [Child("Name")] Label mName;
    [Child("LabelDesc")] Label mDesc;
    [Child("Price")] PriceTag mPrice;
    [Child("Get")] Button mGet;

    public void OnGet() => eventHandler?.Invoke("getBlessing", Record);

    protected override void Show(AttributeNatureInfoVO blessing)
    {
        if (XmlModel.Get<XmlAttributegameAltar>(blessing.aid) is not { } altar)
            return;
        mIcon.Picture = altar.icon;
        mName.Text = altar.name;
        mDesc.Text = altar.info;
        mPrice.Object.Active = blessing.finish == 0;
        if (blessing.finish == 1)
        {
            mGet.Refuse("已祝福");
            return;
        }

        mGet.Offer("祈求");
        mPrice.Show(ResourceValue.Gold(blessing.money));
    }
}
