namespace Sixfold;

/// <summary>A thing that was picked for a member; a tap puts it back.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/AllocationAddItemRenderer")]
public sealed class UIAllocationAddItemRenderer : Cell<ResourceValue>
{
    [Child("Item")] UIGoodsItemRenderer mItem;

    protected override void OnStart()
    {
        mItem.eventHandler = (_, _) => eventHandler?.Invoke(ArmyGroupEventType.CANCEL_ALLOCATION, Record);
        base.OnStart();
    }

    protected override void Show(ResourceValue thing) => mItem.Data = thing.ToValueByBID();
}
