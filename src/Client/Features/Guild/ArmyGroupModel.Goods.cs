namespace Sixfold;

// What the guild trades, and what it has in store.
public sealed partial class ArmyGroupModel
{
    /// <summary>What is being bought.</summary>
    object? mBuyShopItem;

    void HearGoods()
    {
        Answer<ASObject>(15, reply => OnGoods<FamilyShopListValue>(reply, ArmyGroupEventType.OPEN_STORE_FINE_SUCC));
        // A no may mean that another member was faster.
        Answer<ASObject>(16, _ => OnBought(OnFamilyStoreFine), refused: () => Questions.AskAgain(OnFamilyStoreFine));
        Answer<ASObject>(17, reply => OnGoods<FamilyShopListCommonValue>(reply, ArmyGroupEventType.OPEN_STORE_COMMON_SUCC));
        Answer<ASObject>(18, _ => OnBought(OnFamilyStoreCommon));
        Answer<FamilyWarehouseValue>(49, ArmyGroupEventType.GET_STORE_HOUSE);
        Answer<ASObject>(50, reply => Tell(Words(reply), OnGetStoreHouse));
        Answer<ASObject>(51, reply => NotifyAnObserver(ArmyGroupEventType.GET_GIVE_DATA, Read<AllocationLogValue>(reply["listVO"])));
    }

    public void OnFamilyStoreFine() => Ask(15);

    public void OnFamilyStoreCommon() => Ask(17);

    /// <param name="data">With the item_id, its num, and the reward to show.</param>
    public void OnBuyFamilyFine(ASObject data) => Buy(16, data, "item_id", "num");

    /// <param name="data">With the item_id, its num, the shop's level as nlevel, and the reward to show.</param>
    public void OnBuyFamilyCommon(ASObject data) => Buy(18, data, "item_id", "num", "nlevel");

    public void OnGetStoreHouse() => Ask(49);

    /// <param name="args">With to_userid and reward_str, "id:count" with commas between them.</param>
    public void OnGiveItemPlayer(ASObject args) => Send(50, args);

    public void OnGetGiveData() => Ask(51);

    void Buy(int command, ASObject data, params string[] fields)
    {
        mBuyShopItem = data["reward"];
        var request = new ASObject();
        foreach (var field in fields)
            request[field] = data[field];
        Send(command, request);
    }

    void OnBought(Action askAgain)
    {
        Questions.AskAgain(askAgain);
        RewardPopup.Show(new ListCollection(new[] { mBuyShopItem }));
    }

    void OnGoods<T>(ASObject reply, string type) where T : new()
    {
        var shop = new FamilyShopValue { shopListVO = new ListCollection(Read<T>(reply["shopListVO"])), devote = reply.Int("devote"), ctime = reply.Int("ctime") };
        MyFamilyData.pcon = shop.devote;
        NotifyAnObserver(type, shop);
    }
}
