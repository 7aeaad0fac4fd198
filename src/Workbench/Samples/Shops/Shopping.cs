/*
 * Stages the shop and its recruiting results. Open enters the game, chooses the tab and opens the
 * module, and the other methods build on it. Purchases and dialogs are not tapped but raised as
 * events on the ShopController that Shop finds, so the module has to be open first. Recruit also
 * pays for the draw and waits for its result.
 */
namespace Sixfold.Workbench.Samples;

static class Shopping
{
    [Sample("Shop/ShopModule", "recruiting")]
    static void Recruiting(ClientHost host) => Open(host, 0);

    [Sample("Shop/ShopModule", "goods")]
    static void Goods(ClientHost host) => Open(host, 1);

    [Sample("Shop/ShopModule", "packs")]
    static void Packs(ClientHost host) => Open(host, 2);

    [Sample("Shop/ShopModule", "how many")]
    static void Count(ClientHost host)
    {
        Open(host, 1);
        // Raising the event with made-up goods brings up the quantity dialog without looking for a
        // row to tap.
        Shop(host).OnTriggerEvent(ShopEventType.BUY_GOODS, new ShopGoodsValue { shopid = 3209, bproc = 18, proc_count = 2 });
    }

    [Sample("Shop/ShopModule", "in a pack")]
    static void Pack(ClientHost host)
    {
        Open(host, 2);
        Shop(host).OnTriggerEvent(ShopEventType.OPEN_PACKS_SHOW, XmlModel.Get<XmlItemShop>(3304));
    }

    [Sample("Shop/ShopModule", "for gold")]
    static void ForGold(ClientHost host)
    {
        Open(host, 0);
        Shop(host).OnTriggerEvent(ShopEventType.GOOD_HERO_TEAR, new ShopValue { shopid = 3102, gold_cost = 280, gold_cost_ten = 2520, next_count = 7, downtime = 100000 });
    }

    [Sample("Shop/ShopHeroShowWin", "one")]
    static void One(ClientHost host) => Recruit(host, ShopValue.Ordinary, 1);

    [Sample("Shop/ShopHeroShowWin", "one for gold")]
    static void Golden(ClientHost host) => Recruit(host, 3102, 1);

    [Sample("Shop/ShopHeroShowWin", "shared")]
    static void Shared(ClientHost host)
    {
        // The share button belongs to the result window, so a finished draw of ten has to be on
        // screen first.
        Ten(host);
        host.Tap("Modules/Shop/ShopHeroShowWin(Clone)/Infomation/Share");
        host.Run(0.5f);
    }

    [Sample("Shop/ShopHeroShowWin", "ten")]
    static void Ten(ClientHost host) => Recruit(host, 3102, 10);

    static void Recruit(ClientHost host, int way, int count)
    {
        Open(host, 0);
        // The means to pay are added before the event is raised, so that the draw does not depend
        // on what the player already owns.
        host.Do(static player => player.Add("9,99902,50000|6,12082,100"));
        Shop(host).OnTriggerEvent(ShopEventType.HERO_TEAR, new ASObject { ["shopid"] = way, ["buy_proc"] = count });
        // The window may not exist yet or may still hide its information; the pattern fails on
        // null as well as on inactive, so the wait covers both.
        host.RunUntil(() => host.Root.Find("Modules/Shop/ShopHeroShowWin(Clone)/Infomation") is { Active: true });
        host.Run(2);
    }

    static void Open(ClientHost host, int tab)
    {
        host.Enter();
        // The tab is set on the model before the module opens, so the shop starts on it: 0 for
        // recruiting, 1 for goods, 2 for packs.
        ModelManager.GetModel<ShopModel>().ShowType = tab;
        host.OpenModule("Shop");
        host.Run(1);
    }

    static ShopController Shop(ClientHost host) => host.Find("Modules/Shop").Get<ShopController>()!;
}
