/*
 * Shows the guild's stock and puts together a share of it for one member. CommitData fills the
 * stock lists and empties the share; OPEN_WAREHOUSE_ALLOCATION then sets the receiver and turns to
 * the allocation page. JOIN_ALLOCATION opens the amount window, whose JOIN_ALLOCATION_NUM brings
 * the count to Pick, while CANCEL_ALLOCATION leads to PutBack. Both move amounts between mLeft and
 * mAdds, and Give sends mAdds to the receiver.
 */
namespace Sixfold;

/// <summary>What the guild has in store. Its leader picks some of it for a member.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyWarehouse")]
public sealed class ArmyWarehouse : GuildWindow
{
    [Child("WarehouseCanvas")] SceneObject mWarehouse;
    [Child("WarehouseCanvas/Stock/ListContent")] UIListLayoutTiled mStock;
    [Child("WarehouseCanvas/ScrollView")] ScrollView mMemberScroll;
    [Child("WarehouseCanvas/ScrollView/ListContent")] UIListContent mMembers;
    [Child("WarehouseCanvas/Empty")] Label mEmpty;
    [Child("AllocationCanvas")] SceneObject mAllocation;
    [Child("AllocationCanvas/Stock/ListContent")] UIListLayoutTiled mAllStock;
    [Child("AllocationCanvas/Pending/ListContent")] UIListLayoutTiled mPending;
    [Child("AllocationCanvas/For")] Label mFor;
    [Child("AssignedAmountWin")] AssignedAmountWin mAmount;
    [Child("AllocationLogWin")] AllocationLogWin mLog;

    /// <summary>What was picked, each thing once.</summary>
    ListCollection mAdds = new();
    /// <summary>
    /// What is still to be had. Pick lowers num without removing the thing, so one that is used up
    /// stays at 0 and PutBack can find it again.
    /// </summary>
    ListCollection mLeft = new();
    FamilyMemberInfoValue? mReceiver;
    /// <summary>
    /// The thing whose amount is being asked. It is kept here because JOIN_ALLOCATION_NUM brings
    /// only the count.
    /// </summary>
    ResourceValue? mAddData;

    /// <summary>Somebody's share is being picked, which an answer would put back.</summary>
    public bool IsGiving => mAllocation.Active;

    protected override void OnStart()
    {
        mStock.EventHandler = UIGoodsItemRenderer.ShowTapped;
        // One handler hears the lists and the amount window, so OnEvent has to tell their messages
        // apart by type alone.
        mMembers.eventHandler = mAllStock.EventHandler = mPending.EventHandler = mAmount.eventHandler = OnEvent;
        this.Observe(Model, ArmyGroupEventType.OPEN_FAMILY_MEMBER_SUCC, members => mMemberScroll.KeepPlace(() => mMembers.DataProvider = (ListCollection)members!));
        this.Observe(Model, ArmyGroupEventType.GET_GIVE_DATA, given => mLog.Show((List<AllocationLogValue>)given!));
        AskWhenLost(Model.OnGetStoreHouse);
        base.OnStart();
    }

    public override void Leave()
    {
        mAmount.Object.Active = mLog.Object.Active = false;
        base.Leave();
    }

    protected override void CommitData()
    {
        if (mData is not FamilyWarehouseValue warehouse)
            return;
        // New data ends a share in progress: the stock page returns, and both collections are
        // replaced below.
        ShowAllocation(false);
        mEmpty.Object.Active = warehouse.itemListVO.Count == 0;
        mStock.DataProvider = RewardCells.ByNumber(warehouse.itemListVO);
        mAllStock.DataProvider = mLeft = new ListCollection(warehouse.itemListVO);
        mPending.DataProvider = mAdds = new ListCollection();
        Model.OnOpenFamilyMember();
    }

    public void OnLog() => Model.OnGetGiveData();

    public void OnReturn() => ShowAllocation(false);

    void OnEvent(string type, object? data)
    {
        switch (type)
        {
            case ArmyGroupEventType.OPEN_WAREHOUSE_ALLOCATION:
                mReceiver = (FamilyMemberInfoValue)data!;
                mFor.Text = $"分配给 [ffd36a]{Label.LiteralLine(mReceiver.nickname)}[-]";
                ShowAllocation(true);
                break;
            // Has to come before the plain case, which would take things with nothing left as
            // well.
            case ArmyGroupEventType.JOIN_ALLOCATION when data is ResourceValue { num: < 1 }:
                LabelAlert.Show("已经全部选上了");
                break;
            case ArmyGroupEventType.JOIN_ALLOCATION:
                mAddData = (ResourceValue)data!;
                mAmount.Show((int)mAddData.num);
                break;
            case ArmyGroupEventType.JOIN_ALLOCATION_NUM:
                Pick(mAddData!, (int)data!);
                break;
            case ArmyGroupEventType.CANCEL_ALLOCATION:
                PutBack((ResourceValue)data!);
                break;
        }
    }

    /// <summary>
    /// Two records mean the same thing only when both id and bid match; null when there is none.
    /// </summary>
    static ResourceValue? Find(ListCollection things, ResourceValue like) => things.Cast<ResourceValue>().FirstOrDefault(thing => thing.id == like.id && thing.bid == like.bid);

    void Pick(ResourceValue from, int count)
    {
        // With 10 in store, picking 3 leaves 7; picking 2 more leaves 5 and raises the same picked
        // entry to 5.
        from.num -= count;
        mLeft.UpdateItem(from);
        if (Find(mAdds, from) is { } picked)
        {
            picked.num += count;
            mAdds.UpdateItem(picked);
        }
        else
        {
            // A record of its own, because num in the store's record counts what is left and here
            // what was picked.
            mAdds.Add(new ResourceValue { tid = from.tid, bid = from.bid, id = from.id, num = count, ctype = from.ctype });
        }
    }

    /// <summary>
    /// Takes back the whole picked amount at once: with 5 left and 5 picked, the store shows 10
    /// again and the entry goes.
    /// </summary>
    void PutBack(ResourceValue picked)
    {
        if (Find(mLeft, picked) is { } from)
        {
            from.num += picked.num;
            mLeft.UpdateItem(from);
        }

        mAdds.Remove(picked);
    }

    /// <summary>What was picked before goes to whoever was chosen last.</summary>
    public void Give()
    {
        // The share is sent as id:num pairs joined by commas, so three of id 12 and one of id 7
        // become "12:3,7:1". The lists aren't emptied here; CommitData does that.
        if (mAdds.Count == 0)
            LabelAlert.Show("请先选择要分配的物品");
        else if (mReceiver is not null)
            Model.OnGiveItemPlayer(new ASObject { ["to_userid"] = mReceiver.user_id, ["reward_str"] = string.Join(',', mAdds.Cast<ResourceValue>().Select(static thing => $"{thing.id}:{thing.num}")) });
    }

    /// <summary>
    /// Exactly one of the two pages is active, which is why IsGiving needs to look only at the
    /// allocation.
    /// </summary>
    void ShowAllocation(bool isShown) => (mWarehouse.Active, mAllocation.Active) = (!isShown, isShown);
}
