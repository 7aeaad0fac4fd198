/*
 * Shows the pages for first charge, month cards, fund and recharge days. Most of them go through
 * LadderPages.Open with a page's id and module name, while First sets the hub's default page
 * itself. Samples of something bought continue from the page already open and buy through the
 * client's model, after the server has given the player gold where it is needed.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

static class Cards
{
    [Sample("FirstCharge/FirstChargeModule")]
    static void First(ClientHost host)
    {
        host.Enter();
        host.Do(static player => player.User.haspay = 0);
        // The hub reads its default page as it opens, so both values have to be set before
        // OpenModule.
        var hub = ModelManager.GetModel<MoreActivityModel>();
        (hub.defaultModule, hub.defaultId) = (ModuleName.FirstCharge, 2);
        host.OpenModule(ModuleName.MoreActivity);
        host.Run(2);
    }

    [Sample("MonthCard/MonthCardModule")]
    static void Months(ClientHost host)
    {
        LadderPages.Open(host, 18, ModuleName.MonthCard);
        ModelManager.GetModel<MonthCardModel>().DoBuyMonthPay(0);
        host.Run(2);
    }

    [Sample("MonthCard/MonthCardModule", "both")]
    static void BothMonths(ClientHost host)
    {
        Months(host);
        // The gold is added on the server before the purchase, which would otherwise depend on
        // what the player happens to own.
        host.Do(static player => player.Add(MajorType.Gold, 8000));
        ModelManager.GetModel<MonthCardModel>().DoBuyMonthPay(1);
        host.Run(2);
    }

    [Sample("MonthCard/MonthCardRechargePopup")]
    static void Missing(ClientHost host)
    {
        host.Enter();
        MonthCardRechargePopup.Show("240", "60", null);
        host.Run(1);
    }

    [Sample("SpecialMonthCard/SpecialMonthCardModule")]
    static void Advanced(ClientHost host) => LadderPages.Open(host, 5101, ModuleName.SpecialMonthCard);

    [Sample("SpecialMonthCard/SpecialMonthCardModule", "bought")]
    static void AdvancedBought(ClientHost host)
    {
        Advanced(host);
        host.Do(static player => player.Add(MajorType.Gold, 9000));
        ModelManager.GetModel<SpecialMonthCardModel>().DoBuySpecialMonthCard();
        host.Run(2);
    }

    [Sample("GrowthProject/GrowthProjectModule")]
    static void Fund(ClientHost host) => LadderPages.Open(host, 3, ModuleName.GrowthProject);

    [Sample("RechargeRelax/RechargeRelaxModule")]
    static void Days(ClientHost host) => LadderPages.Open(host, 75, ModuleName.RechargeRelax);

    [Sample("RechargeRelax/RechargeRelaxModule", "offer")]
    static void Offer(ClientHost host)
    {
        Days(host);
        var page = host.Root.Find("Modules/MoreActivity/RechargeRelax")!;
        // The toggle is switched directly, without a tap. Both lookups insist on a result, so
        // renaming either object in the template breaks this sample.
        page.Find<Toggle>("Offers")!.IsOn = true;
        host.Run(1);
    }
}
