/*
 * Draws one group of the handbook and passes taps on it to eventHandler. Show builds the cells of
 * the grid and then gives each one OnThing, so a tap on a thing and a tap on the row lead to the
 * same activation.
 */
namespace Sixfold;

/// <summary>Things that belong together. When all of them stand high enough the group shines, and a tap anywhere activates it.</summary>
[ForScripts]
[OnTemplate("CollectActivity/CollectHandbookCellItemRenderer")]
public sealed class UICollectHandbookCellItemRenderer : Cell<HandbookListCellValue>
{
    [Child("AttributeAdd")] Label mGain;
    [Child("Things")] Grid mThings;
    [Child("Status")] Sprite mStatus;
    [Child("Shine")] SceneObject mShine;

    public void OnTap()
    {
        if (Record is { isCanActivate: true })
            eventHandler?.Invoke(CollectActivityEventType.ON_CLICK_ACTIVATE, Record);
    }

    void OnThing(string type, object? thing)
    {
        // While the group can be activated, a thing acts as part of the row; otherwise its tap
        // tells about the thing itself.
        if (Record is { isCanActivate: true })
            OnTap();
        else
            UIGoodsItemRenderer.ShowTapped(type, thing);
    }

    protected override void Show(HandbookListCellValue group)
    {
        mGain.Text = (group.status == 1 ? ColorConfig.GreenString : "") + HandbookText.Gains(group.xmlHandbookCell.attribute);
        mThings.Object.ShowEach<UICollectHandbookCellBaseItemRenderer>(group.listItemValue);
        mThings.Place();
        // This has to follow ShowEach, which puts the current things below the grid.
        foreach (var thing in mThings.Object.GetBelow<UICollectHandbookCellBaseItemRenderer>())
            thing.eventHandler = OnThing;
        mShine.Active = group.isCanActivate;
        mStatus.Object.Active = !group.isCanActivate;
        mStatus.Picture = group.status == 1 ? "yijihuo" : "weidacheng";
    }
}
