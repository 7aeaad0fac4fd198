/*
 * Shows the secret store fresh, still opening, partly bought, sold out and with large numbers.
 * Open waits until the model holds the store's value; the samples then change that value, the user
 * or the tables in place, and call Show to make the observers take the changes up. Opening does
 * without Open, since it is meant to be seen before the data has come.
 */
namespace Sixfold.Workbench.Samples;

static class Stores
{
    [Sample("SecretStore/SecretStoreModule")]
    static void Fresh(ClientHost host) => Open(host);

    [Sample("SecretStore/SecretStoreModule", "opening")]
    static void Opening(ClientHost host)
    {
        host.Enter();
        // Set after entering and before opening, so that entering is not slowed but the store's
        // answer comes 0.3 seconds late.
        host.Server.Switches.Delay = TimeSpan.FromSeconds(0.3);
        host.OpenModule(ModuleName.SecretStore);
    }

    [Sample("SecretStore/SecretStoreModule", "bought, and a line-up of their heroes")]
    static void Bought(ClientHost host)
    {
        Open(host);
        var goods = ModelManager.GetModel<SecretStoreModel>().secretStoreValue!.shopList;
        for (var i = 0; i < goods.Count; i++)
        {
            goods[i].has = i % 3 == 0 ? 1 : 0;
            // The remainders by 3 and by 2 mix the cases: the first four goods already cover
            // bought and not bought with is_on 2 and 4. Goods without a debris row give hero id 0.
            ModelManager.GetModel<GlobalModel>().Heroes.Add(new HeroValue { hero_id = XmlModel.Get<XmlHerosDebris>(goods[i].id)?.compose_hero_id ?? 0, is_on = i % 2 == 0 ? 2 : 4 });
        }

        Show();
    }

    [Sample("SecretStore/SecretStoreModule", "sold out, out of money")]
    static void SoldOut(ClientHost host)
    {
        Open(host);
        var store = ModelManager.GetModel<SecretStoreModel>().secretStoreValue!;
        (store.seyen, store.fcount, store.fnum, store.ctime) = (0, 0, 0, 7199);
        (GlobalModel.GetUser().gold, GlobalModel.GetUser().seyen) = (0, 0);
        // Every item is marked as bought, and the user's gold and seyen are 0 by now, so both
        // reasons not to buy show together.
        store.shopList.ForEach(static goods => goods.has = 1);
        Show();
        host.Run(1);
    }

    [Sample("SecretStore/SecretStoreModule", "large numbers")]
    static void Dear(ClientHost host)
    {
        Open(host);
        var store = ModelManager.GetModel<SecretStoreModel>().secretStoreValue!;
        (store.seyen, store.fcount, store.fnum, store.ngold, store.ctime) = (2_000_000_000, 0, 0, 1000, 360_000);
        (GlobalModel.GetUser().gold, GlobalModel.GetUser().seyen) = (2_000_000_000_000, store.seyen);
        foreach (var goods in store.shopList)
        {
            goods.num = 1_000_000;
            // The price is in the table row, not in the goods, so the row itself is changed; goods
            // with the same sid share it.
            XmlModel.Get<XmlMystery>(goods.sid)!.spend_num = 12_345_678;
        }

        Show();
        host.Run(1);
    }

    static void Open(ClientHost host)
    {
        host.OpenModule(ModuleName.SecretStore);
        host.RunUntil(static () => ModelManager.GetModel<SecretStoreModel>().secretStoreValue is not null);
    }

    /// <summary>
    /// Raises the event of a successful opening, so observers read what the callers have just
    /// written into the model. Call it after the last change.
    /// </summary>
    static void Show() => ModelManager.GetModel<SecretStoreModel>().NotifyAnObserver(SecretStoreEventType.OPEN_SECRET_STORE_SUCCEED);
}
