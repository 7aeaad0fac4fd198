/*
 * Shows a treasure with its description, its worth as food and the buttons allowed for it; opening
 * and the handling of presses come from TreasureInfoPopup.
 */
namespace Sixfold;

/// <summary>About a treasure that nobody wears: food for others, and keepsakes.</summary>
[ForScripts]
[OnTemplate("Controls/TreasureBasePopup")]
public sealed class TreasureBasePopup : TreasureInfoPopup<TreasureBasePopup>
{
    [Child("Content/TreasureBodyRender")] UITreasureBodyRender mBodyRender;
    [Child("Content/AttributeInfo")] TreasureAttribute mAttribute;
    [Child("Content/AttributeInfo/Food")] SceneObject mFood;
    [Child("Content/ButtonGrid")] Grid mButtonGrid;

    protected override Grid Buttons => mButtonGrid;

    protected override void CommitData()
    {
        if (mData is not { } treasure || XmlModel.Get<XmlItemTreasure>(treasure.item_id) is not { } row)
            return;
        mBodyRender.Data = treasure;
        mAttribute.SetName(row.name, row.quality);
        mAttribute.SetDescription(row.info);
        // The line for the normal attribute carries the experience that the treasure gives when
        // eaten.
        mAttribute.SetNormalAttribute($"+{TreasureHelper.CalculateExperience(treasure)}");
        // Keepsakes are worth something, too, but nobody eats them.
        mFood.Active = !string.IsNullOrEmpty(row.base_attr1);
        // If no hero wears it and the flags don't include DropSearch, FlagsOf leaves only Confirm.
        ShowButtons(FlagsOf(treasure), null);
    }
}
