using System.Globalization;

namespace Sixfold;

/// <summary>An orb before or after it has become a better one.</summary>
[ForScripts]
public sealed class UIGenuineSuccintItemRenderer : Cell<GenuineValue>
{
    [Child("GenuinesItemRenderer")] GenuineItemRenderer mItem;
    [Child("Panel")] QualityStars mSprStars;
    [Child("Attribute")] Label mLblAttribute;
    [Child("Attribute/Label")] Label mLblAttributeTitle;

    /// <summary>What the orb gives, in per cent of whole units with one digit.</summary>
    public static string SetBaseAttrl(string text, int level)
    {
        if (TableText.Rows(text) is not [[var attribute, var first, _, var step, ..], ..] || XmlModel.Get<XmlNumericBaseCell>((int)attribute) is not { } cell)
            return "";
        var amount = (int)first + (level - 1) * (int)step;
        return cell.IsAmount ? $"+{amount}" : $"+{(amount / 1000f * 100).ToString("0.#", CultureInfo.InvariantCulture)}%";
    }

    protected override void Show(GenuineValue orb)
    {
        if (XmlModel.Get<XmlZhenqi>(orb.item_id) is not { } row)
            return;
        // A touch only tells about it.
        (orb.item_type, orb.shop) = (0, 1);
        mItem.Data = orb;
        mSprStars.Show(row.quality);
        mLblAttributeTitle.Text = row.minor_display + "：";
        mLblAttribute.Text = SetBaseAttrl(row.base_attrl, orb.level);
    }
}
