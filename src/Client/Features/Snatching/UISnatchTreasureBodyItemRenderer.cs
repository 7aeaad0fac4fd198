/*
 * Draws one treasure with a ring of cells for its pieces, and passes clicks on the picture or a
 * piece to the handler of the cell. Piece cells are looked up by name and made only when absent,
 * so a second Show fills the same ones again.
 */
namespace Sixfold;

/// <summary>A treasure as large as it is, with its pieces around. The tutorial knows them as "frag0", "frag1" and so on.</summary>
[ForScripts]
[OnTemplate("SnatchTreasure/SnatchTreasureBodyItemRenderer")]
public sealed class UISnatchTreasureBodyItemRenderer : Cell<SnatchTreasureItemValue>
{
    const float missing = 0.6f;
    const int mount = 5;

    [Child("Picture")] Picture mPicture;
    [Child("Name")] Label mName;

    internal SnatchTreasureItemValue Treasure => Record!;

    public void OnPicture() => eventHandler?.Invoke(SnatchTreasureType.CLICK_BODY, Treasure);

    protected override void Show(SnatchTreasureItemValue treasure)
    {
        // A treasure without a row in the tables leaves the cell as it was.
        if (treasure.Row is not { } row)
            return;
        mPicture.Image = AssetManager.Instace.LoadTexture(AssetURI.GetTreasureBodyPath(row.body_img));
        mPicture.Size = new Vector2(row.minor_type == mount ? 345 : 307);
        mName.WriteName(row.name, row.quality);
        var places = FragmentPlaces.Of(treasure.frag.Count);
        for (var i = 0; i < places.Length; i++)
            Draw(treasure.frag[i], Object.Find<UIGoodsItemRenderer>($"frag{i}") ?? Make(places[i], i));
    }

    UIGoodsItemRenderer? Make(Vector2 place, int index)
    {
        var cell = AssetManager.Instace.LoadAtModule("SnatchTreasureFragItemRenderer", ModuleName.SnatchTreasure)?.Make(Object, $"frag{index}").Get<UIGoodsItemRenderer>();
        if (cell is null)
            return null;
        cell.Object.Position = place;
        // The piece is looked up at the click, not when the cell is made, so a cell used again
        // tells of the treasure shown now.
        cell.eventHandler = (_, _) => eventHandler?.Invoke(SnatchTreasureType.CLICK_FRAG, Treasure.frag[index]);
        return cell;
    }

    static void Draw(TreasureFragmentValue piece, UIGoodsItemRenderer? cell)
    {
        if (cell is null)
            return;
        cell.Data = piece;
        cell.GoodName.Object.Active = false;
        // A piece with num 0 is drawn at 0.6 and highlighted; one with num 2 is opaque without
        // highlight.
        cell.Object.Get<Widget>()?.Alpha = piece.num > 0 ? 1 : missing;
        cell.Object.Find("Highlight")?.Active = piece.num < 1;
    }
}
