/*
 * Shows the rune stones' module and the many popups around it. Samples of the module start from
 * Sockets, mostly through the helpers Tap, which presses a button, and Work, which opens an
 * upgrade page for the worn stone. Samples of popups enter and then show the popup directly, often
 * with Worn as its stone. Where no player is needed, as in Menu and Stars, only the tables are
 * loaded.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>Rune stones, and what can be done to them.</summary>
static class Stones
{
    const string module = "Modules/Stone/";

    /// <summary>
    /// The client's model, looked up anew on each use.
    /// </summary>
    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    /// <summary>
    /// The first stone the client has at position 1. It is read again each time, so it follows
    /// changes, but it throws if there is no stone there or the player has not been loaded yet.
    /// </summary>
    static StoneValue Worn => Player.GetStoneByHPos(1)[0];

    [Sample("Stone/StoneModule", "sockets")]
    static void Sockets(ClientHost host)
    {
        host.OpenModule(ModuleName.Stone);
        host.Run(1);
    }

    [Sample("Stone/StoneModule", "smelting")]
    static void Smelting(ClientHost host)
    {
        Tap(host, "Menu/TabForge");
        host.Tap(module + "Forge/AutoPut");
        host.Run(0.5f);
    }

    [Sample("Stone/StoneModule", "melting")]
    static void Melting(ClientHost host)
    {
        Smelting(host);
        // No run follows, so the sample stops at the start of the melting.
        host.Tap(module + "Forge/Forge");
    }

    [Sample("Stone/StoneModule", "identifying")]
    static void Identifying(ClientHost host)
    {
        Sockets(host);
        // The event goes straight to the controller with a made-up stone, so none has to be found
        // in the player's package.
        host.Find(module + "Insert").Get<StoneInsertController>()!.OnTypeEvent(StoneEventType.SHOW_IDENTIFY_STONE, new StoneValue { item_id = 14132, is_can = 1, level = 1 });
        host.Run(0.5f);
    }

    [Sample("Stone/StoneModule", "package")]
    static void Package(ClientHost host) => Tap(host, "Menu/TabPackage");

    [Sample("Stone/StoneModule", "selling")]
    static void Selling(ClientHost host)
    {
        Package(host);
        host.Tap(module + "Package/Sell");
        host.Run(0.5f);
        // The layout also holds a child called Bounds and rows that are switched off; neither can
        // be ticked, so the first real row is searched for.
        host.Tap(host.Find(module + "Seller/ScrollView/Layout").Children.First(static row => row is { Name: not "Bounds", Active: true }).Find("CheckBox")!);
    }

    [Sample("Stone/StoneModule", "shop")]
    static void Shop(ClientHost host) => Tap(host, "Insert/Top/BtnShop");

    [Sample("Stone/StoneModule", "single stones")]
    static void Single(ClientHost host)
    {
        Shop(host);
        // Dragging the first real row by 900 scrolls the list on to the single stones, which lie
        // out of sight when the shop opens.
        host.Drag(host.Find(module + "ExploreShop(Clone)/ScrollView/Layout").Children.First(static row => row is { Active: true, Name: not "Bounds" }), 0, 900);
        host.Run(1);
    }

    [Sample("Stone/StoneModule", "how many")]
    static void HowMany(ClientHost host)
    {
        Shop(host);
        host.Tap(module + "ExploreShop(Clone)/ScrollView/Layout/ExploreShopRender(Clone)/Exchange");
        host.Run(0.5f);
    }

    [Sample("Stone/StoneModule", "taking apart")]
    static void Breaking(ClientHost host)
    {
        Tap(host, "Insert/Top/BtnDecompose");
        // Inactive cells are left out and the first active one is passed over, so with five active
        // cells the second, third and fourth are tapped. ToArray fixes the choice before the first
        // tap can change the list.
        foreach (var cell in host.Find(module + "StoneDecomRender(Clone)/StoneListMutiSelectRender/ScrollView/Layout").Children.Where(static cell => cell.Active).Skip(1).Take(3).ToArray())
            host.Tap(cell.Find("Item")!);
    }

    [Sample("Stone/StoneModule", "free stones")]
    static void Free(ClientHost host) => Tap(host, "Insert/Top/BtnPackage");

    [Sample("Stone/StoneModule", "a stone for an empty socket")]
    static void Choosing(ClientHost host) => Tap(host, "Insert/Top/Stone/Parts/Part6");

    [Sample("Stone/StoneModule", "another in its place")]
    static void Replacing(ClientHost host)
    {
        // Part1 holds a worn stone, so the tap opens its popup, and Replace leads on to the list.
        // Choosing taps Part6, which is empty, and gets its list at once.
        Tap(host, "Insert/Top/Stone/Parts/Part1");
        host.Tap("StonePopup(Clone)/Replace");
        host.Run(0.5f);
    }

    [Sample("Stone/StoneModule", "feeding")]
    static void Feeding(ClientHost host) => Work(host, StonePromoteType.Strengthen);

    [Sample("Stone/StoneModule", "washing")]
    static void Washing(ClientHost host) => Work(host, StonePromoteType.Wash);

    [Sample("Stone/StoneModule", "one line")]
    static void Line(ClientHost host)
    {
        Washing(host);
        host.Tap(module + "StoneUpgradeRender(Clone)/Wash/StoneDescWashRender/WashBackground/Grid/Attr1/Wash");
        host.Run(0.5f);
    }

    [Sample("Stone/StoneModule", "washed")]
    static void Washed(ClientHost host)
    {
        Line(host);
        // Washes through the model rather than by a button, and names the stone by the etid of
        // Worn at that moment.
        ModelManager.GetModel<StoneModel>().DoWashStone(Worn.etid, 1, 2, 10);
        host.Run(1);
    }

    [Sample("Stone/StoneModule", "moving lines")]
    static void Moving(ClientHost host)
    {
        Washing(host);
        host.Tap(module + "StoneUpgradeRender(Clone)/Wash/StoneDescWashRender/StoneChange");
        host.Run(0.5f);
    }

    [Sample("Stone/StonePopup", "worn")]
    static void Popup(ClientHost host)
    {
        host.Enter();
        StonePopup.Show(Worn, false, null);
        host.Run(0.5f);
    }

    [Sample("Stone/StonePopup", "only named")]
    static void Named(ClientHost host)
    {
        host.Enter();
        // Only an item id and a number are given, so the popup has to describe the stone from the
        // tables.
        UIGoodsItemRenderer.ShowItem(new StoneValue { item_id = 14465, num = 1 });
        host.Run(0.5f);
    }

    [Sample("Stone/StoneSuitDescPopup")]
    static void Suits(ClientHost host)
    {
        host.Enter();
        UIStoneSuitDescPopup.Show();
        host.Run(0.5f);
    }

    [Sample("Stone/StoneLevelPopup")]
    static void Levels(ClientHost host) => Menu(host, "StoneLevelPopup", 5);

    [Sample("Stone/StoneSuitPopup")]
    static void SuitMenu(ClientHost host) => Menu(host, "StoneSuitPopup", 2);

    [Sample("Stone/StoneStarUpgradePopup")]
    static void Stars(ClientHost host)
    {
        host.LoadTables();
        // The callback does nothing, as the choice is not used; 1 and 2 are the stars already
        // chosen when it opens.
        UIStoneStarUpgradePopup.Make(host.Root, static (_, _) => { })!.Open([1, 2]);
        host.Run(0.5f);
    }

    [Sample("Stone/StoneRewardPopup")]
    static void New(ClientHost host)
    {
        host.Enter();
        StoneRewardPopup.Show(Worn);
        host.Run(0.5f);
    }

    [Sample("Explore/ExploreStonePopup")]
    static void BoughtOne(ClientHost host)
    {
        host.Enter();
        ExploreStonePopup.Show(Worn, null);
        host.Run(0.5f);
    }

    [Sample("Explore/ExploreStoneRewardPopup")]
    [Sample("Explore/ExploreStoneRewardRender")]
    static void Bought(ClientHost host)
    {
        host.Enter();
        // Takes the first seven rows of the table, or fewer if it is shorter, and makes a stone of
        // level 1 from each.
        ExploreStoneRewardPopup.Show([.. XmlModel.GetAll<XmlFushi>().Take(7).Select(static row => new StoneValue { item_id = row.id, level = 1 })], null, "");
        host.Run(0.5f);
    }

    [Sample("Stone/StoneUpgradeSuccPopup")]
    static void Grown(ClientHost host)
    {
        host.Enter();
        // A separate stone is filled by Copy, because setting the level on Worn itself would
        // change both sides of the comparison. Only the level then differs on the before side,
        // which is set to 9.
        var before = new StoneValue();
        before.Copy(Worn);
        before.level = 9;
        StoneUpgradeSuccPopup.Show(before, Worn);
        host.Run(0.5f);
    }

    [Sample("Stone/StoneCheckOthersPopup")]
    static void Others(ClientHost host)
    {
        host.Enter();
        var others = ModelManager.GetModel<CheckFormationModel>();
        others.DoCheckOthersFormation(900003, "", "");
        // The formation arrives after the request, so it must not be read before this run. A
        // formation without stones gives an empty list below.
        host.Run(1);
        StoneCheckOthersPopup.Show(others.checkFormationValue.fushi ?? [], 900003, 1, null);
        host.Run(0.5f);
    }

    [Sample("Stone/StoneWash10ReplacePopup")]
    static void Ten(ClientHost host)
    {
        host.Enter();
        // Put sets up the template itself, so the popup is filled here by hand, and Data must be
        // given before any line.
        var popup = host.Put("Stone/StoneWash10ReplacePopup").Get<StoneWash10ReplacePopup>()!;
        popup.Data = Worn;
        // The stone's first added line serves for all lines of the popup; a stone without added
        // lines would throw here.
        var kept = Worn.stone_add_data![0];
        popup.CommitProperyData(0, kept, "[ffffff]");
        for (var line = 1; line <= 10; line++)
            popup.CommitProperyData(line, kept, popup.GetColorString(null, kept));
        popup.SetRecommendTips(3);
    }

    [Sample("Stone/StoneRefinePopup")]
    static void Refining(ClientHost host)
    {
        host.Enter();
        StoneRefinePopup.Show(Worn, null);
        host.Run(0.5f);
    }

    /// <summary>
    /// One filter popup serves several templates: the name picks the template, and chosen is the
    /// entry marked when it opens. Make may return null, which would throw here.
    /// </summary>
    static void Menu(ClientHost host, string template, int chosen)
    {
        host.LoadTables();
        UIStoneFilterPopup.Make(template, host.Root, static (_, _) => { })!.Open(chosen);
        host.Run(0.5f);
    }

    /// <summary>
    /// Takes a path below the stone module, unlike host.Tap, which needs the whole path. It always
    /// opens the module first, so it begins a sample and is not meant for a second tap.
    /// </summary>
    static void Tap(ClientHost host, string button)
    {
        Sockets(host);
        host.Tap(module + button);
        host.Run(1);
    }

    static void Work(ClientHost host, StonePromoteType page)
    {
        Sockets(host);
        // Asks the controller directly for the page, so the stone's own popup need not be opened
        // first. Sockets must have run, since the controller is found on the open module.
        host.Find("Modules/Stone").Get<StoneController>()!.AddUpgradeRender(Worn, 1, page);
        host.Run(0.5f);
    }
}
