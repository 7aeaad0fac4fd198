/*
 * Shows the pages of events that reward paying, spending or growing, through the one hub that
 * holds them. Each sample gives Open an event's id and the page's module; Open makes sure the
 * event runs, gives the player some dealings, and points the hub at the page.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

static class LadderPages
{
    [Sample("AccPay/AccPayModule")]
    static void Recharge(ClientHost host) => Open(host, 4, ModuleName.AccPay);

    [Sample("AccPayGift/AccPayGiftModule")]
    static void Today(ClientHost host) => Open(host, 32, ModuleName.AccPayGift);

    [Sample("AccConsume/AccConsumeModule")]
    static void Spending(ClientHost host) => Open(host, 5, ModuleName.AccConsume);

    [Sample("AccFightNum/AccFightNumModule")]
    static void Power(ClientHost host) => Open(host, 5701, ModuleName.AccFightNum);

    [Sample("AccDayPerpay/AccDayPerpayModule")]
    static void Single(ClientHost host) => Open(host, 5801, ModuleName.AccDayPerpay);

    [Sample("SundriesShop/SundriesShopModule")]
    static void Grocery(ClientHost host) => Open(host, 29, ModuleName.SundriesShop);

    /// <summary>The event runs, and the player has paid and spent something.</summary>
    internal static void Open(ClientHost host, int id, string module)
    {
        host.Enter();
        host.Do(player =>
        {
            // An event that is running already is left alone and not called a second time.
            if (!Calendar.IsRunning(player.World, id))
                Calendar.Call(player.World, id);
            // Two payments, 300 and 60, come to 360 in sum with 300 as the largest; 320 gold is
            // then spent.
            Ledger.Recharge(player, 300);
            Ledger.Recharge(player, 60);
            player.Pay(MajorType.Gold, 320);
        });
        // Id and module must belong together, and are set before the hub opens so that it starts
        // on this page.
        var hub = ModelManager.GetModel<MoreActivityModel>();
        (hub.defaultModule, hub.defaultId) = (module, id);
        host.OpenModule(ModuleName.MoreActivity);
        host.Run(2);
    }
}
