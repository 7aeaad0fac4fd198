namespace Sixfold;

/// <summary>A thing in the guild's store that can be picked for a member.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/AllRewardItemRenderer")]
public sealed class UIAllRewardItemRenderer : Cell<ResourceValue>
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("AddBtn")] Button mAdd;

    public void OnAdd() => eventHandler?.Invoke(ArmyGroupEventType.JOIN_ALLOCATION, Record);

    protected override void OnStart()
    {
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        base.OnStart();
    }

    protected override void Show(ResourceValue thing)
    {
        mItem.Data = thing.ToValueByBID();
        mAdd.IsDim = thing.num < 1;
    }
}
