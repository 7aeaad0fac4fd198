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
        var isOffered = blessing is { finish: 0, IsWithheld: false };
        mPrice.Object.Active = isOffered;
        if (!isOffered)
        {
            mGet.Refuse(blessing.finish == 1 ? "已祝福" : "已选满");
            return;
        }

        mGet.Offer("祈求");
        mPrice.Show(ResourceValue.Gold(blessing.money));
    }
}
