/*
 * Draws one place with its picture, holder and guild, and raises ITEM_CLICK with the record when
 * clicked. CopperController also fills such cells with search choices, which have a name but no
 * holder.
 */
namespace Sixfold;

/// <summary>A place, and who holds it.</summary>
[ForScripts]
[OnTemplate("Copper/CopperItemRenderer")]
public sealed class CopperItemRendererController : Cell<CopperPageInfoVO>
{
    public const string ITEM_CLICK = "ClickCopperItem";

    const int line = 23;

    [Child("Item")] Sprite mItem;
    [Child("Bg")] Sprite mBg;
    [Child("Label/LabelName")] Label mLblName;
    [Child("Label/LabelLevel")] Label mLblLevel;
    [Child("Label/LabelFamily")] Label mLblFamily;
    [Child("Label/Pattern")] FamilyWarLogo mPatternItemRenderer;

    protected override void Show(CopperPageInfoVO place)
    {
        // A level above 0 means that somebody holds the place: kind 2 shows copper_2 when free and
        // copper_2a when held.
        mItem.Picture = $"copper_{place.type}{(place.level > 0 ? "a" : "")}";
        mLblName.Text = Label.LiteralLine(place.nickname);
        mLblLevel.Text = place.level > 0 ? $"[ffff00]{place.level}" : "";
        mLblFamily.Text = UserText.Guild(place.family_name, "[ffff00]");
        mPatternItemRenderer.Data = place.family_name.Length > 0 ? place.pattern : "";
        // Needs both texts set, since it lines up the level and the name together.
        HolderLabels.Centre(mLblLevel, mLblName);
        mBg.Object.Active = place.nickname.Length > 0;
        // One line gives 23 + 8 = 31, and a guild adds a second for 54.
        mBg.Height = (place.family_name.Length > 0 ? 2 : 1) * line + 8;
    }

    protected override void OnClick() => eventHandler?.Invoke(ITEM_CLICK, Record);
}
