namespace Sixfold;

/// <summary>A thing of a group, with the level that it has or needs in its collection.</summary>
[ForScripts]
[OnTemplate("CollectActivity/CollectHandbookCellBaseItemRenderer")]
public sealed class UICollectHandbookCellBaseItemRenderer : Cell<HandbookCellListItemValue>
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Level")] Label mLevel;
    [Child("Lock")] SceneObject mLock;

    protected override void OnStart()
    {
        mItem.eventHandler = (type, thing) => eventHandler?.Invoke(type, thing);
        base.OnStart();
    }

    protected override void Show(HandbookCellListItemValue thing)
    {
        mItem.Data = thing.itemData;
        mLock.Active = !thing.IsReached;
        mLevel.Text = thing.IsReached ? $"{ColorConfig.GreenString}收藏+{thing.level}" : $"{ColorConfig.RedString}收藏+{thing.openLevel}";
    }
}
