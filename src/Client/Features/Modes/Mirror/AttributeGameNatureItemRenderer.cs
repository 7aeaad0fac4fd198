/*
 * Draws a blessing with name, icon and text from the altar table, and its state and price from the
 * record. A touch goes to the owner, or brings a message if the altar has no choice left.
 */
namespace Sixfold;

/// <summary>A blessing, which is taken by a touch. Those that can't be had any more lie under a cover.</summary>
[ForScripts]
[OnTemplate("AttributeGame/AttributeGameNutreItem")]
public sealed class AttributeGameNatureItemRenderer : Cell<AttributeNatureInfoVO>
{
    [Child("Icon")] Sprite mIcon;
    [Child("Name")] Label mName;
    [Child("LabelDesc")] Label mDesc;
    [Child("Price")] PriceTag mPrice;
    [Child("bg")] SceneObject mCover;
    [Child("Flag")] SceneObject mFlag;

    protected override void OnClick()
    {
        // A taken blessing skips the message even when withheld; its event goes out, and the
        // controller ignores it because finish isn't 0.
        if (Record is { IsWithheld: true, finish: 0 })
            LabelAlert.Show("每个祭坛最多选择3个祝福");
        else
            eventHandler?.Invoke(AttributeGameEventType.ON_CLICK_ATTRIBUTE_NATURE, Record);
    }

    protected override void Show(AttributeNatureInfoVO blessing)
    {
        if (XmlModel.Get<XmlAttributegameAltar>(blessing.aid) is not { } altar)
            return;
        mIcon.Picture = altar.icon;
        mName.Text = altar.name;
        mDesc.Text = altar.info;
        mFlag.Active = blessing.finish == 1;
        // Either reason covers the cell, and the price is seen only without a cover.
        mCover.Active = blessing.finish == 1 || blessing.IsWithheld;
        mPrice.Object.Active = !mCover.Active;
        mPrice.Show(ResourceValue.Gold(blessing.money));
    }
}
