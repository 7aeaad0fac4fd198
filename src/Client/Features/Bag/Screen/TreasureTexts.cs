/*
 * Fills the texts and pictures of one treasure's row, so that cells with different templates draw
 * it alike. The children are looked up once, when the object is made from the row; after that Show
 * can run for one treasure after another. ShowChoice builds on Show and then changes what a choice
 * list needs otherwise.
 */
namespace Sixfold;

/// <summary>What every row of a treasure says about it, under the same names in each template.</summary>
sealed class TreasureTexts(SceneObject row)
{
    readonly UIGoodsItemRenderer mItem = row.Find<UIGoodsItemRenderer>("Item")!;
    readonly Label mRefineLevel = row.Find<Label>("Item/Label")!;
    readonly Label mName = row.Find<Label>("Name")!;
    readonly Sprite mType = row.Find<Sprite>("Type")!;
    readonly Label mLevel = row.Find<Label>("Level/Label")!;
    readonly Label mBase = row.Find<Label>("Attribute/Base")!;
    readonly Label mRefine = row.Find<Label>("Attribute/Refine")!;
    readonly Label mQuality = row.Find<Label>("Quality/Label")!;
    readonly SceneObject mNew = row.Find("Item/New")!;
    readonly Sprite mQualification = row.Find<Sprite>("Qualification/Sprite")!;

    public void Show(TreasureValue treasure, XmlItemTreasure template, TypeEventHandler tapped)
    {
        mItem.eventHandler = tapped;
        mItem.Data = treasure;
        mRefineLevel.Text = treasure.refine > 0 ? $"[00ff00]+{treasure.refine}" : "";
        mName.WriteName(template.name, template.quality);
        mQuality.Text = $"{template.quality}";
        mLevel.Text = treasure.num > 1 ? $"x{treasure.num}" : $"Lv.{treasure.level}";
        mBase.Text = TreasureHelper.GetBaseAttributeString(treasure);
        mRefine.Text = treasure.refine > 0 ? TreasureHelper.GetRefineAttributeString(treasure) : "";
        mQualification.Picture = $"qualification_{template.qualifications}";
        mQualification.UseNaturalSize();
        // From 8 on a kind borrows the picture of the one three below it: 8 shows equiptype_5 and
        // 9 shows equiptype_6. Both 7 and 10 come out as 7, which is hidden.
        var type = template.minor_type < 8 ? template.minor_type : template.minor_type - 3;
        mType.Picture = $"equiptype_{type}";
        mType.Object.Active = type != 7;
    }

    /// <summary>In a list from which one is chosen.</summary>
    public void ShowChoice(TreasureValue treasure, XmlItemTreasure template, TypeEventHandler tapped)
    {
        // This has to go first, because it writes the refine attributes into the label that gets
        // the refine level below.
        Show(treasure, template, tapped);
        mNew.Active = treasure.isNew;
        mRefine.Text = treasure.refine > 0 ? $"精炼等级 +{treasure.refine}" : "";
    }
}
