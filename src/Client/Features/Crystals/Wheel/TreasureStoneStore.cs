/*
 * Lists the rows of the exchange table and passes clicks in its cells, and its own buttons, on
 * through onTrigger. The list is set once in OnStart; a new shard count in Data only binds the
 * cells again.
 */
namespace Sixfold;

/// <summary>Everything that crystal shards buy.</summary>
[ForScripts]
[OnTemplate("TreasureStone/TreasureStoneStore")]
public sealed class TreasureStoneStore : UIScriptBehaviour
{
    [Child("ScrollView/ListContent")] UIListContent mLayout;

    protected override void OnStart()
    {
        mLayout.eventHandler = (type, data) => onTrigger?.Invoke(type, data);
        mLayout.DataProvider = new ListCollection(ModelManager.GetModel<TreasureStoneModel>().StoreStones);
        base.OnStart();
    }

    /// <summary>The number of shards.</summary>
    protected override void CommitData()
    {
        // Each cell hands the player's shards to its price tag, so a changed count needs every
        // price drawn anew.
        mLayout.BindAnew();
        SubUserInfoController.Show(Object, Object.Get<Panel>()!.Depth + 4, type: SubUserInfoType.Other, bid: ResourceType.ResourceBid, id: MajorType.Shards, num: Data as int? ?? 0);
    }

    public void OnInsert() => onTrigger?.Invoke(TreasureStoneEventType.CLICK_INSERT, null);

    public void OnBack() => onTrigger?.Invoke(TreasureStoneEventType.CLOSE_SHOP, null);
}
