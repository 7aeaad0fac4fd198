/*
 * Draws one orb with its name, level and flame, and takes hpos 0 as missing: name and flame turn
 * grey and the animation stands still. A click hands the record to the item display.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>An orb of a suit: bright when it is worn, grey when it is missing.</summary>
[ForScripts]
[OnTemplate("Formation/HeroGenuineSuitItemRender")]
public sealed class UIHeroGenuineSuitItemRenderer : Cell<GenuineValue>
{
    [Child("Name")] public Label lblName;
    [Child("Effects")] Sprite mOrb;
    /// <summary>
    /// Sits on the same object as mOrb, so Burn changes the atlas of the very sprite that is
    /// tinted.
    /// </summary>
    [Child("Effects")] UIAnimation mFlame;
    [Child("Background/LV/Label")] Label mLevel;

    protected override void OnClick() => OnShowGenuine();

    public void OnShowGenuine() => UIGoodsItemRenderer.ShowItem(Record);

    protected override void Show(GenuineValue orb)
    {
        if (XmlModel.Get<XmlZhenqi>(orb.item_id) is not { } row)
            return;
        var isWorn = orb.hpos != 0;
        lblName.WriteName(row.name, row.quality);
        if (!isWorn)
            lblName.Tint = ColorConfig.Gray;
        mOrb.Tint = isWorn ? Colour.White : ColorConfig.Gray;
        mFlame.Burn(row);
        // Has to follow Burn, which starts the animation.
        if (!isWorn)
            mFlame.Pause();
        mLevel.Text = orb.level.ToString(CultureInfo.InvariantCulture);
    }
}
