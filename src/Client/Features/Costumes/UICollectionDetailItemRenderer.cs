/*
 * Shows the title, progress and gains of one collection from a CheckFormationCollectionValue. The
 * same value holds the numbers of four collections, and the public type field picks which of them
 * this row reads, so it has to be set before the row is drawn.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>How far one of another player's collections has come, and what it gives.</summary>
[ForScripts]
[OnTemplate("CheckFormation/CollectionDetailItemRenderer")]
public sealed class UICollectionDetailItemRenderer : UIItemRenderer
{
    /// <summary>1 heroes, 2 equipment, 3 treasures, 4 costumes.</summary>
    public int type = 1;

    [Child("Title")] Label mTitle;
    [Child("Progress")] Bar mProgress;
    [Child("Progress/Label")] Label mCount;
    [Child("Attribute")] Label mAttribute;

    protected override void CommitData()
    {
        if (mData is not CheckFormationCollectionValue value)
            return;
        var (title, current, most, gains) = type switch
        {
            2 => ("装备图鉴", value.item_cur, value.item_max, value.itemlist),
            3 => ("宝物图鉴", value.treasure_cur, value.treasure_max, value.treasurelist),
            4 => ("时装图鉴", value.dress_cur, value.dress_max, value.dresslist),
            _ => ("武将图鉴", value.hero_cur, value.hero_max, value.herolist),
        };
        mTitle.Text = title;
        mCount.Text = $"{current}/{most}";
        // 5 of 20 gives 0.25. The bar stops at 1 when more are owned than counted, and an empty
        // collection gives 0 instead of a division by zero.
        mProgress.Value = most > 0 ? Math.Min(1, (float)current / most) : 0;
        mAttribute.Text = gains.Count == 0 ? "暂无加成" : string.Join("   ", gains.Select(Text));
    }

    static string Text(CollectionBaseAttributeValue gain)
    {
        var row = XmlModel.Get<XmlNumericBaseCell>(gain.type);
        // Percentages are stored in tenths: 125 is written as "+12.5%". Type 1, or an attribute
        // without a row, is written as the plain number.
        return row is { num_type: not 1 }
            ? $"{row.display} +{(gain.value / 10f).ToString("0.#", CultureInfo.InvariantCulture)}%"
            : $"{row?.display} +{gain.value}";
    }
}
