/*
 * Brings a ClientHost to one of the VIP pages and leaves it there to be looked at. A sample either
 * goes through LadderPages.Open with a number and a module name, or enters and opens its module
 * itself, which leaves room to change user data in between.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

static class VipPages
{
    [Sample("Cornucopia/CornucopiaModule")]
    static void Bowl(ClientHost host)
    {
        LadderPages.Open(host, 5001, ModuleName.Cornucopia);
        for (var use = 0; use < 7; use++)
            ModelManager.GetModel<CornucopiaModel>().DoBowlGold();
        // This run comes before Hide so that a reward popup that shows up during it is gone from
        // the page at the end.
        host.Run(2);
        RewardPopup.Hide();
        host.Run(1);
    }

    [Sample("VipWelfare/VipWelfareModule")]
    static void Gifts(ClientHost host) => LadderPages.Open(host, 19, ModuleName.VipWelfare);

    [Sample("VipWelfare/VipWelfareModule", "packs")]
    static void Packs(ClientHost host)
    {
        ModelManager.GetModel<VipWelfareModel>().OpenType = 2;
        Gifts(host);
    }

    [Sample("VipServerGift/VipServerGiftModule")]
    static void Boxes(ClientHost host) => LadderPages.Open(host, 6001, ModuleName.VipServerGift);

    [Sample("VipServerGift/VipServerGiftModule", "for each")]
    static void BoxesForEach(ClientHost host) => LadderPages.Open(host, 6101, ModuleName.VipServerGift);

    [Sample("VipOnly/VipOnlyModule")]
    static void Contact(ClientHost host)
    {
        host.Enter();
        host.OpenModule(ModuleName.VipOnly);
        host.Run(2);
    }

    [Sample("VipOnly/VipOnlyModule", "invited")]
    static void Invited(ClientHost host)
    {
        host.Enter();
        // Both values are changed after entering and before opening, so they are in place when the
        // page is built.
        Config.ChargeRate = 10;
        GlobalModel.GetUser().vip_point = 20000;
        host.OpenModule(ModuleName.VipOnly);
        host.Run(2);
    }
}
