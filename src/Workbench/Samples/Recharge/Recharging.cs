/*
 * Shows the recharge popup for different payers, and the privilege and limit popups beside it. The
 * client's own user is altered or a VipInfoValue is made up, so the server's player stays as it
 * was. Ways only loads the tables, as its popup does without a player.
 */
namespace Sixfold.Workbench.Samples;

static class Recharging
{
    [Sample("Shop/RechargePopup", "first")]
    static void First(ClientHost host)
    {
        host.Enter();
        (GlobalModel.GetUser().haspay, GlobalModel.GetUser().pay_money) = (0, null);
        Show(host, new VipInfoValue { vip_lv = 0, need_gold = 60, need_gold_max = 60 });
    }

    [Sample("Shop/RechargePopup", "paid before")]
    static void Later(ClientHost host)
    {
        host.Enter();
        GlobalModel.GetUser().pay_money = [6, 30, 98];
        RechargePopup.Show(1);
        host.Run(1);
    }

    [Sample("Shop/RechargePopup", "highest")]
    static void Highest(ClientHost host)
    {
        host.Enter();
        Show(host, new VipInfoValue { vip_lv = 15 });
    }

    [Sample("Shop/SelectRechargeWayPopup")]
    static void Ways(ClientHost host)
    {
        host.LoadTables();
        SelectRechargeWayPopup.Show(6, 1);
    }

    [Sample("VipPrivilEge/VipPrivilEgeCanvas")]
    static void Privileges(ClientHost host)
    {
        host.Enter();
        VipPrivilegeController.Show(new VipInfoValue { vip_lv = 4, need_gold = 2900, need_gold_max = 3000 });
    }

    [Sample("Popup/VipLimitPopup")]
    static void Limited(ClientHost host)
    {
        host.Enter();
        var road = ModelManager.GetModel<HandUpModel>();
        road.DoVipConsGuideLimit();
        // The answer comes later, so the list is read only once the guide exists and its status is
        // above 0; the last entry is shown.
        host.RunUntil(() => road.VipLimitConsGuide is { status: > 0 });
        VipLimitPopup.Show(road.VipLimitConsGuide!.listvo[^1]);
    }

    static void Show(ClientHost host, VipInfoValue info)
    {
        RechargePopup.Show(1);
        host.Run(1);
        // Sent after a second's run, since the popup must be listening before the event can reach
        // it.
        ModelManager.GetModel<ShopModel>().NotifyAnObserver(ShopEventType.OPEN_RECHARGE_SHOW, info);
    }
}
