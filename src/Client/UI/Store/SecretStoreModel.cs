/*
 * Keeps the merchant's last offer and exchanges requests 5, 6 and 7 with the server; the
 * constructor ties each number to the handler of its answer. OnOffer stores the offer and tells
 * the observers. OnBought and OnRefreshed ask for the offer again, so new goods reach the screen
 * through the open event.
 */
namespace Sixfold;

/// <summary>The travelling merchant's offer, and what the player asks of him.</summary>
[ForScripts]
public sealed class SecretStoreModel : RemoteModel
{
    ListCollection? mSecretStoreItemCollection;

    /// <summary>As the last answer told it.</summary>
    public SecretStoreValue? secretStoreValue;

    /// <summary>What is being bought.</summary>
    public SecretStoreItemValue? selectedItem;

    public SecretStoreModel() : base(22, ActionResult.Type.ALERT)
    {
        Answer<SecretStoreValue>(5, OnOffer);
        Answer<ASObject>(6, OnBought);
        Answer<ASObject>(7, OnRefreshed);
    }

    public void DoOpenSecretStore() => Ask(5);

    public void DoBuySecretStoreItem(int sid, int id) => Send(6, new ASObject { ["sid"] = sid, ["id"] = id });

    public void DoRefreshSecretStore(int from) => Send(7, new ASObject { ["from"] = from });

    public void UpdateSelected(SecretStoreItemValue? item) => selectedItem = item;

    /// <summary>The offer as a new list, marked with the player's own heroes; none before the first answer.</summary>
    public ListCollection? GetStoreItemListCollection()
    {
        if (secretStoreValue is null)
            return null;
        // The former list is emptied as well, so whoever still holds it loses its goods.
        mSecretStoreItemCollection?.Clear();
        mSecretStoreItemCollection = [];
        foreach (var goods in secretStoreValue.shopList)
        {
            // A hero counts by its own id, debris by the hero it composes. Other goods, and debris
            // without an entry, give 0 and get no mark.
            var hero = goods.bid switch
            {
                ResourceType.HeroBid => goods.id,
                ResourceType.HeroDebrisBid => XmlModel.Get<XmlHerosDebris>(goods.id)?.compose_hero_id ?? 0,
                _ => 0,
            };
            var place = hero == 0 ? 0 : ModelManager.GetModel<GlobalModel>().IsPartnerOrLineup(hero);
            // Both marks are written on the offer's own objects at each call, so a hero who has
            // left the line-up loses the old one.
            goods.isOnline = place == 1;
            goods.isPartner = place == 2;
            mSecretStoreItemCollection.Add(goods);
        }

        return mSecretStoreItemCollection;
    }

    void OnOffer(SecretStoreValue offer)
    {
        secretStoreValue = offer;
        NotifyAnObserver(SecretStoreEventType.OPEN_SECRET_STORE_SUCCEED);
    }

    void OnBought(ASObject reply)
    {
        // Marks the goods at once, without waiting for the offer that is asked for below.
        if (selectedItem is not null)
        {
            selectedItem.has = 1;
            mSecretStoreItemCollection?.UpdateItem(selectedItem);
        }

        DoOpenSecretStore();
        LabelAlert.Show("兑换成功!");
        AudioManager.GetInstance().PlaySound("reward");
        NotifyAnObserver(SecretStoreEventType.BUY_SECRET_STORE_ITEM_SUCCEED);
    }

    void OnRefreshed(ASObject reply)
    {
        DoOpenSecretStore();
        LabelAlert.Show("刷新成功!");
    }
}
