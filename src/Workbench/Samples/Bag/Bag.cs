/*
 * Shows the bag's two pages, selling from either of them, and the windows for using an item. The
 * samples build on each other: Treasures and Use end up in Consumables, which opens the bag and
 * lets it settle, and the selling ones then tap a button in it.
 */
using Sixfold.LocalServer;

namespace Sixfold.Workbench.Samples;

/// <summary>The bag with what the chosen player has in it.</summary>
static class Bag
{
    [Sample("Bag/BagModule", "consumables")]
    static void Consumables(ClientHost host)
    {
        host.OpenModule(ModuleName.Bag);
        host.Run(1.5f);
    }

    [Sample("Bag/BagModule", "treasures")]
    static void Treasures(ClientHost host)
    {
        // Must be set before the bag opens; setting it later would leave the page as it is.
        BagModel.DefaultOpen = 1;
        Consumables(host);
    }

    [Sample("Bag/BagModule", "selling treasures")]
    static void Selling(ClientHost host)
    {
        Treasures(host);
        host.Tap("Modules/Bag/Menu/ButtonSell");
        host.Run(0.5f);
    }

    [Sample("Bag/BagModule", "selling consumables")]
    static void SellingConsumables(ClientHost host)
    {
        Consumables(host);
        host.Tap("Modules/Bag/Menu/ButtonSell");
        host.Run(0.5f);
    }

    [Sample("Bag/BagUseWindow")]
    static void Using(ClientHost host) => Use(host, 12011, 30);

    [Sample("Bag/BagSelectRewardWindow")]
    static void Choosing(ClientHost host) => Use(host, 12304, 3);

    static void Use(ClientHost host, int item, int count)
    {
        host.Enter();
        // Item 12011 with a count of 30 is added as "6,12011,30".
        host.Do(player => player.Add($"6,{item},{count}"));
        // The client's model learns of the new item only after a while. Without the wait, the
        // lookup below could hand null to the bag.
        host.WaitFor(() => ModelManager.GetModel<GlobalModel>().GetDirectByID(item) is not null);
        Consumables(host);
        host.Find("Modules/Bag").Get<BagController>()!.UseDirect(ModelManager.GetModel<GlobalModel>().GetDirectByID(item)!);
        host.Run(0.5f);
    }
}
