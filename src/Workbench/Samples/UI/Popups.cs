/*
 * Shows dialogs, purchase confirmations, shortage alerts and list popups. Those that depend only
 * on their arguments are single calls. MoneyAlert and ItemAlert read the player's state, so Money
 * and Shortage first write it into the client's models and then open the alert. These writes stay
 * in the shared models after the sample has run.
 */
namespace Sixfold.Workbench.Samples;

static class Popups
{
    [Sample("Common/CommonTextDialog")]
    static void Dialog(ClientHost host) => CommonTextDialog.Show("一次付清，往后所有的灯油钱都免了。\n\n买断之后：\n1. 每天多领一份体力；\n2. 商城里的货，一律按老主顾的价；\n3. 名字前头多一盏小灯，走到哪里都认得。", "买断活动");

    [Sample("Common/CommonTextDialog", "long")]
    static void LongDialog(ClientHost host) => CommonTextDialog.Show(string.Concat(Enumerable.Repeat("城里的灯整夜亮着，影子们排着队上台。", 24)), "很长很长很长的一个标题");

    [Sample("Controls/ImagePopup")]
    static void Image(ClientHost host)
    {
        // The flag is global, so it is off only around the call and is set to true straight after.
        Config.IsHideNewModules = false;
        ImagePopup.Show("login_prompt_3.png");
        Config.IsHideNewModules = true;
    }

    [Sample("Controls/BuyConfirmPopup")]
    static void Buy(ClientHost host) => BuyConfirmPopup.Show(1, "是否花费元宝 {daoju_05}200\n提前开启额外小武将格位");

    [Sample("Controls/BuyConfirmPopup", "large number")]
    static void BuyDear(ClientHost host) => BuyConfirmPopup.Show(1, "是否花费元宝 {daoju_05}2000000000 和铜币 {daoju_01}2000000000\n提前开启额外小武将格位");

    [Sample("Controls/MoneyAlert", "VIP 0")]
    static void NoVip(ClientHost host) => Money(host, 0, 0);

    [Sample("Controls/MoneyAlert", "VIP 4")]
    static void SomeVip(ClientHost host) => Money(host, 4, 2100);

    [Sample("Controls/MoneyAlert", "highest")]
    static void TopVip(ClientHost host) => Money(host, 15, 999_999);

    [Sample("Controls/MoneyAlert", "no gift")]
    static void NoGift(ClientHost host)
    {
        host.LoadTables();
        // Changes the loaded row itself, which is why the tables are loaded here although Money
        // loads them too. It has to happen before Money opens the alert.
        XmlModel.Get<XmlVipLevel>(14)!.rewards_desc = "";
        Money(host, 14, 0);
    }

    [Sample("Controls/ItemAlert", "endurance")]
    static void Endurance(ClientHost host) => Shortage(host, ItemAlert.ENDURACE, 12023, 12);

    [Sample("Controls/ItemAlert", "endurance, none left")]
    static void NoEndurance(ClientHost host) => Shortage(host, ItemAlert.ENDURACE, 0, 0);

    [Sample("Controls/ItemAlert", "orders")]
    static void Orders(ClientHost host) => Shortage(host, ItemAlert.ORDERS, 12020, 2_000_000);

    [Sample("Controls/ItemAlert", "silver")]
    static void Silver(ClientHost host) => Shortage(host, ItemAlert.SILVER, 12012, 3);

    /// <summary>
    /// The one shortage that passes an id, since OTHERS alone does not say which item is lacking.
    /// </summary>
    [Sample("Controls/ItemAlert", "key")]
    static void Key(ClientHost host) => Shortage(host, ItemAlert.OTHERS, 0, 0, 71002);

    [Sample("Controls/CommonListPopup")]
    static void List(ClientHost host)
    {
        host.LoadTables();
        // Makes one value for every treasure row; the tables must be loaded before the rows are
        // read.
        CommonListPopup.Show(new ListCollection(XmlModel.GetAll<XmlItemTreasure>().ConvertAll(static row => new TreasureValue { item_id = row.id, num = 1 })), parent: host.ModulePlace, listItemName: "GoodsRow", listModuleName: "Workbench", title: "选择宝物");
    }

    [Sample("Controls/CommonListPopup", "empty")]
    static void EmptyList(ClientHost host) =>
        CommonListPopup.Show([], parent: host.ModulePlace, listItemName: "GoodsRow", listModuleName: "Workbench", title: "选择宝物");

    /// <summary>
    /// Show takes no arguments, so level and points have to be on the user before it is called.
    /// </summary>
    static void Money(ClientHost host, int level, int points)
    {
        host.LoadTables();
        (GlobalModel.GetUser().vip_lv, GlobalModel.GetUser().vip_point) = (level, points);
        MoneyAlert.Show();
    }

    /// <summary>
    /// Sets what the player owns before the alert opens. An owned id of 0 means that nothing is
    /// added, whatever the count.
    /// </summary>
    static void Shortage(ClientHost host, string kind, int owned, int count, int id = 0)
    {
        host.Enter();
        var bag = ModelManager.GetModel<GlobalModel>().Direct;
        // Takes out both ids first, so that only the item added below counts: Endurance leaves
        // twelve of 12023, and NoEndurance leaves none of either.
        bag.RemoveAll(item => item.item_id is 12020 or 12023);
        if (owned > 0)
            bag.Add(new DirectValue { etid = 1, item_id = owned, num = count });
        ItemAlert.Show(kind, id);
        // The label is filled some time after opening. While the object, the label or its text is
        // missing, the comparison with null is false and the wait goes on.
        host.RunUntil(() => host.Root.Find("ItemAlert(Clone)/Background/BtnUse/LabelHave")?.Get<Label>()?.Text.Length > 0);
    }
}
