/*
 * Draws one page of the region: the grid of sixteen trees, or the corner view when the page number
 * equals the list's totalpage. Show decides between them from the model's latest list, and hides
 * the grid as long as the page has no complete set of trees. Clicks on a cell are passed to this
 * cell's own eventHandler under ITEM_CLICK.
 */
namespace Sixfold;

/// <summary>Sixteen trees, or the corner with small ones.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryPanel")]
public sealed class FactoryPanelController : Cell<FactoryPanelValue>
{
    public const string ITEM_CLICK = "onClickCopperItem";

    /// <summary>Which tree stands where: the first ones in the middle.</summary>
    static readonly int[] mPosition = [15, 5, 9, 13, 12, 1, 3, 6, 8, 4, 2, 10, 16, 11, 7, 14];

    [Child("Grid")] SceneObject mGrid;
    [Child("DisuseView")] FactoryDisuseController mGoDisuseView;

    protected override void OnStart()
    {
        foreach (var cell in mGrid.GetBelow<UIFactoryItemRenderer>(true))
            cell.eventHandler = (_, tree) => eventHandler?.Invoke(ITEM_CLICK, tree);
        base.OnStart();
    }

    protected override void Show(FactoryPanelValue page)
    {
        var isLast = page.page == ModelManager.GetModel<FactoryModel>().OpenFactoryInfoListValue?.totalpage;
        mGoDisuseView.Object.Active = isLast;
        // A page not yet asked for has null info, and null never equals 16, so the grid stays
        // hidden and pageinfo is not read below.
        mGrid.Active = !isLast && page.info?.pageinfo.Count == mPosition.Length;
        if (isLast)
            mGoDisuseView.Data = page;
        if (!mGrid.Active)
            return;
        // mPosition counts trees from 1, hence the minus 1: cell 0 gets tree 15, pageinfo[14], and
        // tree 1 lands in cell 5.
        foreach (var (place, cell) in mGrid.GetBelow<UIFactoryItemRenderer>(true).Index())
            cell.Data = page.info!.pageinfo[mPosition[place] - 1];
    }
}
