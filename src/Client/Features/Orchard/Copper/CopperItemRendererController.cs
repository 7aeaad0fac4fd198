namespace Sixfold;

/// <summary>A place, and who holds it.</summary>
[ForScripts]
[OnTemplate("Copper/CopperItemRenderer")]
public sealed class CopperItemRendererController : UIItemRenderer
{
    public const string ITEM_CLICK = "ClickCopperItem";

    [Child("Item")] Sprite mItem;
    [Child("Bg")] SceneObject mBg;
    [Child("Label/LabelName")] Label mLblName;
    [Child("Label/LabelLevel")] Label mLblLevel;
    [Child("Label/LabelFamily")] Label mLblFamily;
    [Child("Label/Pattern")] FamilyWarLogo mPatternItemRenderer;

    protected override void CommitData()
    {
        if (mData is not CopperPageInfoVO place)
            return;
        mItem.Picture = $"copper_{place.type}{(place.level > 0 ? "a" : "")}";
        mBg.Active = place.level > 0;
        mLblName.Text = Label.LiteralLine(place.nickname);
        mLblLevel.Text = place.level > 0 ? $"[ffff00]{place.level}" : "";
        mLblFamily.Text = place.family_name.Length > 0 ? $"[ffff00][{Label.LiteralLine(place.family_name)}]" : "";
        mPatternItemRenderer.Data = place.family_name.Length > 0 ? place.pattern : "";
    }

    protected override void OnClick()
    {
        AudioManager.PlayButtonSound();
        eventHandler?.Invoke(ITEM_CLICK, mData);
    }
}
