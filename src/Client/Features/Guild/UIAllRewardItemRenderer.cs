namespace Sixfold;

/// <summary>A thing in the guild's store.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/AllRewardItemRenderer")]
public sealed class UIAllRewardItemRenderer : Cell<ResourceValue>
{
    [Child("Item")] UIGoodsItemRenderer mItem;

    protected override void OnStart()
    {
        mItem.eventHandler = (_, _) => eventHandler?.Invoke(ArmyGroupEventType.JOIN_ALLOCATION, Record);
        base.OnStart();
    }

    protected override void Show(ResourceValue thing) => mItem.Data = thing.ToValueByBID();
}
