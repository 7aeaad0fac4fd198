/*
 * Opens a new box for each call of Show and gives it the data, whose setter asks for a redraw.
 * CommitData has Describe choose the table by the type of the data and join the row's text with a
 * GoodsLook, from which the widgets are filled. Confirming and closing do the same: they remove
 * this one box, and no static field has to be kept in step.
 */
namespace Sixfold;

/// <summary>A box that presents one thing that was received or looked at. Each call opens another one.</summary>
[ForScripts]
[OnTemplate("Controls/GoodsAlert")]
public sealed class GoodsAlert : UIAutoCommitBehaviour
{
    object? mData;

    [Child("Alert/GoodsInfo/Item/Color")] Sprite mFrameColor;
    [Child("Alert/GoodsInfo/Item/Frame")] Sprite mFrameBorder;
    [Child("Alert/GoodsInfo/Item/Icon")] Sprite mIcon;
    [Child("Alert/GoodsInfo/Item/Flag")] SceneObject mFlag;
    [Child("Alert/GoodsInfo/Name")] Label mName;
    [Child("Alert/GoodsInfo/Number")] Label mNumber;
    [Child("Alert/GoodsInfo/Description")] Label mDescription;

    public object? Data
    {
        get => mData;
        set
        {
            mData = value;
            InvalidNow();
        }
    }

    public static void Show(object? data)
    {
        // Null data or a missing template opens nothing.
        if (data is null || AssetManager.Instace.LoadAtControls("GoodsAlert")?.Make() is not { } popup)
            return;
        PopupManager.AddPopup(popup, true, true);
        popup.Get<GoodsAlert>()!.Data = data;
    }

    /// <summary>
    /// A null resource stays null through the conversion and so opens no box.
    /// </summary>
    public static void Show(ResourceValue? data) => Show(data?.ToValue());

    public void OnConfirm() => OnClose();

    public void OnClose() => PopupManager.RemovePopup(Object);

    protected override void CommitData()
    {
        // Null from Describe means an unknown type, a missing row or no look; the widgets then
        // stay untouched.
        if (Describe(mData) is not var (look, text))
            return;
        look.Paint(mFrameColor, mFrameBorder, mIcon, mName);
        mNumber.Text = $"数量: {look.Count}";
        mDescription.Text = text;
        // The flag shows only for a look that carries a mark.
        mFlag.Active = look.Mark.Length > 0;
    }

    /// <summary>Pieces are told of by their own rows, where the cell shows what they become.</summary>
    static (GoodsLook Look, string Text)? Describe(object? data) => data switch
    {
        DirectValue thing => Look(thing, XmlModel.Get<XmlItemDirect>(thing.item_id)?.info),
        EquipValue thing => Look(thing, XmlModel.Get<XmlItemArm>(thing.item_id)?.info),
        EquipFragmentValue thing when XmlModel.Get<XmlItemFragment>(thing.item_id) is { } row =>
            Look(thing, row.info, look => look with { Icon = row.head_icon, Quality = row.quality, Name = row.name }),
        EquipDressValue thing => Look(thing, XmlModel.Get<XmlDress>(thing.item_id)?.info, static look => look with { Count = 1 }),
        TreasureValue thing => Look(thing, XmlModel.Get<XmlItemTreasure>(thing.item_id)?.info),
        TreasureFragmentValue thing => Look(thing, XmlModel.Get<XmlItemTreasureFragment>(thing.item_id)?.info),
        HeroValue thing => Look(thing, XmlModel.Get<XmlHero>(thing.hero_id)?.info, static look => look with { Count = 1 }),
        HeroDebrisValue thing when XmlModel.Get<XmlHerosDebris>(thing.id) is { } row =>
            Look(thing, XmlModel.Get<XmlHero>(row.compose_hero_id)?.info, look => look with { Name = row.name }),
        ResourceValue thing => Look(thing, XmlModel.Get<XmlResourceBaseCell>(thing.id)?.name),
        _ => null,
    };

    /// <summary>
    /// Yields a result only when both the text and the look exist. The optional change adjusts a
    /// copy of the look before it is painted: a hero or a dress counts as 1, and a hero's debris
    /// takes the name from its own row while its text comes from the hero it makes up.
    /// </summary>
    static (GoodsLook Look, string Text)? Look(object thing, string? text, Func<GoodsLook, GoodsLook>? change = null) =>
        text is not null && GoodsLook.Of(thing) is { } look ? (change?.Invoke(look) ?? look, text) : null;
}
