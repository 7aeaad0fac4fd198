namespace Sixfold;

/// <summary>One line of a strip of rewards. Its places are made once and filled anew.</summary>
[ForScripts]
[OnTemplate("Dungeon/ItemListItemRenderers")]
public sealed class UIItemListItemRenderers : UIItemRenderer
{
    [Child("Grid")] Grid mGrid;

    ItemValue?[]? itemValueArr;
    UIItemDetailRenderer[]? go;

    protected override void CommitData()
    {
        itemValueArr = Data as ItemValue?[];
        if (itemValueArr is null || AssetManager.Instace.LoadAtModule("ItemDetailRenderer", "Dungeon") is not { } template)
            return;
        go ??= [.. itemValueArr.Select(_ => template.Make(mGrid.Object).Get<UIItemDetailRenderer>()!)];
        for (var i = 0; i < go.Length; i++)
            go[i].Data = itemValueArr[i];
        mGrid.Place();
    }
}
