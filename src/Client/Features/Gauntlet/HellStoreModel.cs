namespace Sixfold;

/// <summary>The merchant behind the passes: his offer, what is bought of it, and a new one for tallies.</summary>
[ForScripts]
public sealed class HellStoreModel : RemoteModel, IHellStoreModel
{
    /// <summary>What guards of the passes carry, and stores there take.</summary>
    [NotForScripts] public const int Tally = 12093;

    HellStoreItemValue? mSelectedItem;

    /// <summary>Whether the store is open. The passes ask for its offer, too.</summary>
    bool mIsOpen;

    public HellStoreModel() : base(33)
    {
        Answer<HellStoreValue>(10, OnOffer);
        Answer<ASObject>(11, OnBought);
        Answer<ASObject>(12, OnRefreshed);
    }

    /// <summary>None before the server has told it.</summary>
    public HellStoreValue? HellStoreValue { get; private set; }

    public ListCollection? HellStoreItemCollection => HellStoreValue is { } store ? new ListCollection(store.shopList) : null;

    public void DoOpenHellStore() => Ask(10);

    public void DoBuyHellStoreItem(int sid, int id) => Send(11, new ASObject { ["sid"] = sid, ["id"] = id });

    public void DoRefreshHellStore(int from) => Send(12, new ASObject { ["from"] = from });

    public void AddHellStoreCallback() => mIsOpen = true;

    public void RemoveHellStoreCallback() => mIsOpen = false;

    public void UpdateSelected(HellStoreItemValue value) => mSelectedItem = value;

    void OnOffer(HellStoreValue store)
    {
        if (!mIsOpen)
            return;
        HellStoreValue = store;
        NotifyAnObserver(HellStoreEventType.OPEN_HELL_STORE_SUCCEED);
    }

    void OnBought(ASObject reply)
    {
        mSelectedItem?.has = 1;
        DoOpenHellStore();
        LabelAlert.Show("兑换成功");
        AudioManager.GetInstance().PlaySound("reward");
        NotifyAnObserver(HellStoreEventType.BUY_HELL_STORE_ITEM_SUCCEED);
    }

    void OnRefreshed(ASObject reply)
    {
        LabelAlert.Show("刷新成功");
        DoOpenHellStore();
        NotifyAnObserver(HellStoreEventType.REFRESH_HELL_STORE_ITEM_SUCCEED);
    }
}
