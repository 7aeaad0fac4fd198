/*
 * Draws one piece of food, or an empty place when there is none.
 */
namespace Sixfold;

/// <summary>A place for food.</summary>
[ForScripts]
public sealed class TreasureStrengthenMaterial : Component
{
    [Child("Item")] SceneObject treasureItem;
    [Child("Item/Color")] Sprite itemColor;
    [Child("Item/Border")] Sprite itemFrame;
    [Child("Item/Icon")] Sprite itemIcon;

    public bool IsFilled => treasureItem.Active;

    public void SetTreasure(TreasureValue? treasure)
    {
        // No treasure is looked up as id 0; whenever no row is found the item is hidden, and
        // IsFilled turns false with it.
        var row = XmlModel.Get<XmlItemTreasure>(treasure?.item_id ?? 0);
        treasureItem.Active = row is not null;
        if (row is null)
            return;
        itemColor.Picture = $"frame_color_{row.quality}";
        itemFrame.Picture = $"item_frame_{row.quality}";
        itemIcon.Picture = row.head_icon;
    }
}
