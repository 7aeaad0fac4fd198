namespace Sixfold;

/// <summary>The travelling merchant's offer, and what the player asks of him.</summary>
[ForScripts]
public sealed class SecretStoreModel : Model
{
    readonly SocketManager mSocketManager = SocketManager.GetInstance();
    ListCollection? mSecretStoreItemCollection;

    /// <summary>As the last answer told it.</summary>
    public SecretStoreValue? secretStoreValue;

    /// <summary>What is being bought.</summary>
    public SecretStoreItemValue? selectedItem;

    public SecretStoreModel()
    {
        mSocketManager.RegisterCallback(22, 5, OpenCallback, true);
        mSocketManager.RegisterCallback(22, 6, BuyCallback, true);
        mSocketManager.RegisterCallback(22, 7, RefreshCallback, true);
    }

    public void DoOpenSecretStore() => mSocketManager.Ask(22, 5);

    public void DoBuySecretStoreItem(int sid, int id) => mSocketManager.PushMessage(22, 6, new ASObject { ["sid"] = sid, ["id"] = id });

    public void DoRefreshSecretStore(int from) => mSocketManager.PushMessage(22, 7, new ASObject { ["from"] = from });

    public void UpdateSelected(SecretStoreItemValue? item) => selectedItem = item;

    /// <summary>The offer as a new list, marked with the player's own heroes; none before the first answer.</summary>
    public ListCollection? GetStoreItemListCollection()
    {
        if (secretStoreValue is null)
            return null;
        mSecretStoreItemCollection?.Clear();
        mSecretStoreItemCollection = [];
        foreach (var goods in secretStoreValue.shopList)
        {
            var hero = goods.bid switch
            {
                ResourceType.HeroBid => goods.id,
                ResourceType.HeroDebrisBid => XmlModel.Get<XmlHerosDebris>(goods.id)?.compose_hero_id ?? 0,
                _ => 0,
            };
            var place = hero == 0 ? 0 : ModelManager.GetModel<GlobalModel>().IsPartnerOrLineup(hero);
            goods.isOnline = place == 1;
            goods.isPartner = place == 2;
            mSecretStoreItemCollection.Add(goods);
        }

        return mSecretStoreItemCollection;
    }

    void OpenCallback(ASObject? response, ASObject? request)
    {
        if (response is null || !ActionResult.Check(response["actionResult"], true))
            return;
        secretStoreValue = ObjectHelper.Get<SecretStoreValue>(response);
        NotifyAnObserver(SecretStoreEventType.OPEN_SECRET_STORE_SUCCEED);
    }

    /// <summary>Servers put the status of this answer into either place.</summary>
    void BuyCallback(ASObject? response, ASObject? request)
    {
        if (response is null || !ActionResult.Check(response.ContainsKey("result") ? response : response["actionResult"], true))
            return;
        if (selectedItem is not null)
        {
            selectedItem.has = 1;
            mSecretStoreItemCollection?.UpdateItem(selectedItem);
        }

        DoOpenSecretStore();
        LabelAlert.Show("兑换成功!");
        NotifyAnObserver(SecretStoreEventType.BUY_SECRET_STORE_ITEM_SUCCEED);
    }

    void RefreshCallback(ASObject? response, ASObject? request)
    {
        if (response is null || !ActionResult.Check(response["actionResult"], true))
            return;
        DoOpenSecretStore();
        LabelAlert.Show("刷新成功!");
    }
}
