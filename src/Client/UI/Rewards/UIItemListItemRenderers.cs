/*
 * Shows an array of item values in a grid, one UIItemDetailRenderer to an entry, and reuses the
 * ones it already has.
 */
namespace Sixfold;

/// <summary>One line of a strip of rewards. Its places are made once and filled anew.</summary>
[ForScripts]
[OnTemplate("Dungeon/ItemListItemRenderers")]
public sealed class UIItemListItemRenderers : UIItemRenderer
{
    [Child("Grid")] Grid mGrid;

    ItemValue?[]? itemValueArr;
    readonly List<UIItemDetailRenderer> go = [];

    protected override void CommitData()
    {
        itemValueArr = Data as ItemValue?[];
        if (itemValueArr is null || AssetManager.Instace.LoadAtModule("ItemDetailRenderer", "Dungeon") is not { } template)
            return;
        // The list grows but never shrinks: after five entries and then three it still holds five,
        // and the loop below hides the last two and gives them null.
        while (go.Count < itemValueArr.Length)
            go.Add(template.Make(mGrid.Object).Get<UIItemDetailRenderer>()!);
        for (var i = 0; i < go.Count; i++)
        {
            go[i].Object.Active = i < itemValueArr.Length;
            go[i].Data = itemValueArr.ElementAtOrDefault(i);
        }

        mGrid.Place();
    }
}
