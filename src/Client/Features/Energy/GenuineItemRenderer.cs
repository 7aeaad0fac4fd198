/*
 * Draws an orb in a cell and lets the marks on the orb decide what a tap does. With item_type 1
 * the tap only raises CHECK, and the listener sets the tick and updates the cell; otherwise
 * GenuineAlert opens. Its answer comes back to OnStreng, which opens the growth screen or tells
 * why the orb cannot grow that way.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>A small burning orb with its level. A touch tells about it, or ticks it where orbs are chosen.</summary>
[ForScripts]
[OnTemplate("Genuine/GenuinesItemRenderer")]
public sealed class GenuineItemRenderer : Cell<GenuineValue>
{
    public const string CHECK = "check";

    [Child("Label")] public Label lblName;
    [Child("Check")] public Sprite imgCheck;
    [Child("Effects")] UIAnimation mEffect;
    [Child("Background/LV")] Sprite mSprLv;
    [Child("Background/LV/Label")] Label mLblLevel;

    protected override void OnClick() => OnShowGenuine();

    protected override void Show(GenuineValue orb)
    {
        if (XmlModel.Get<XmlZhenqi>(orb.item_id) is not { } row)
            return;
        lblName.WriteName(row.name, row.quality);
        mEffect.Burn(row);
        imgCheck.Object.Active = orb.check;
        mLblLevel.Text = orb.level.ToString(CultureInfo.InvariantCulture);
        mSprLv.Object.Active = row.upgrade_able == 1;
    }

    public void OnShowGenuine()
    {
        // item_type is asked before shop, so an orb marked for choosing never opens the window.
        // Offers, with shop 1, get a window without a handler, as they are not yet owned.
        if (Record is not { } orb)
            return;
        if (orb.item_type == 1)
            eventHandler?.Invoke(CHECK, orb);
        else if (orb.shop == 1)
            GenuineAlert.Show(orb, null, "", "关闭", false, "");
        else
            GenuineAlert.Show(orb, OnStreng, "升级", "关闭", true, "进阶");
    }

    static void OnStreng(string type, object? data)
    {
        if (data is not GenuineValue orb || XmlModel.Get<XmlZhenqi>(orb.item_id) is not { } row)
            return;
        // Page 1 raises the level and needs upgrade_able 1; page 2 raises the quality and needs
        // quality_up above 0.
        if (type == GenuineAlert.YES)
            Grow(orb, row.upgrade_able == 1, 1, "该真气无法升级");
        else if (type == GenuineAlert.MORE + 1)
            Grow(orb, row.quality_up > 0, 2, "该真气无法进阶");
    }

    static void Grow(GenuineValue orb, bool isPossible, int page, string refusal)
    {
        if (isPossible)
            GenuineStrengController.Show(orb, null, page);
        else
            LabelAlert.Show(refusal);
    }
}
