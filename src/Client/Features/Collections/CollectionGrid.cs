/*
 * Fills a list of cells from the entries handed to Show and keeps them, so that a later change can
 * find its cell. A changed collection or hero record leads by its id to one entry, and that cell
 * alone is updated. Touches come to OnCell, which opens a popup by the event's type.
 */
namespace Sixfold;

/// <summary>The cells of a collection, and what follows when the player touches them.</summary>
[ForScripts]
public sealed class CollectionGrid : Component
{
    [Child] UIListLayout mCells;

    internal List<CollectionEntry> Entries { get; private set; } = [];

    protected override void OnStart()
    {
        this.Hear<Change<CollectInfoVO>>(change => Redraw(change.After?.id));
        this.Hear<Change<DaoHengHeroValue>>(change => Redraw(change.After?.hero_id));
    }

    internal void Show(List<CollectionEntry> entries)
    {
        Entries = entries;
        mCells.EventHandler = OnCell;
        mCells.DataProvider = new ListCollection(entries);
    }

    internal void Redraw() => mCells.BindAnew();

    void Redraw(int? id)
    {
        if (Entries.Find(entry => entry.Id == id) is { } changed)
            mCells.DataProvider?.UpdateItem(changed);
    }

    static void OnCell(string type, object? data)
    {
        // Events that carry no entry are dropped before their type is looked at.
        if (data is not CollectionEntry entry)
            return;
        if (type == HeroBuffItemRenderer.CLICK_HERO)
            HeroBuffAlert.Show(entry);
        else if (type == HeroBuffItemRenderer.BUFF_UP)
            EquipBuffUpController.Show(entry);
        else if (type == PopupBtnType.DropSearch)
            ChartDropSearchController.Show(entry.Id, null);
    }
}
