/*
 * Draws one catalogue entry and opens the popup that fits its type when the item is tapped. The
 * popup's search button comes back through OnPopup, which hands the entry to the cell's own
 * handler; in the catalogue that is ChartController.OnSearch.
 */
namespace Sixfold;

/// <summary>Something in the catalogue, dim until the player has had it. A tap tells about it.</summary>
[ForScripts]
[OnTemplate("Chart/ChartItemRenderer")]
public sealed class ChartItemRendererController : Cell<ChartVO>
{
    const string buttons = "Back|" + PopupBtnType.DropSearch;

    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Black")] SceneObject mBlack;

    protected override void OnStart()
    {
        mItem.eventHandler = (_, thing) => ShowInfo(thing);
        base.OnStart();
    }

    protected override void Show(ChartVO entry)
    {
        // ToValueByBID turns the pair of kind and id into the typed value that ShowInfo later
        // tells apart.
        mItem.Data = new ResourceValue { bid = entry.dropSearch.major_type, id = entry.dropSearch.id, num = 1 }.ToValueByBID();
        mBlack.Active = entry.state != 1;
    }

    void ShowInfo(object? thing)
    {
        // Each popup gets a new value carrying little but the id, with heroes and equipment at
        // level 1.
        switch (thing)
        {
            case HeroValue hero:
                HeroPopup.Show(new HeroValue { hero_id = hero.hero_id, hero_level = 1, hero_name = "" }, buttons, OnPopup, HeroPopup.Type.Owner, null, null);
                break;
            case EquipValue piece:
                EquipPopup.Show(new EquipValue { item_id = piece.item_id, level = 1, property_add = new AttributeAddValue() }, buttons, OnPopup, EquipPopup.Type.Owner);
                break;
            case TreasureValue treasure:
                TreasurePopup.Show(new TreasureValue { item_id = treasure.item_id }, buttons, OnPopup);
                break;
        }
    }

    void OnPopup(string type, object? thing)
    {
        // Sends Record, not the popup's thing, because OnSearch accepts only a ChartVO. Other
        // buttons are ignored here.
        if (type == PopupBtnType.DropSearch)
            eventHandler?.Invoke(type, Record);
    }
}
