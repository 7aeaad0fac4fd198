/*
 * Sets up scenes of the equipment bag, its selling window, and the views for refining, washing and
 * forging a piece. The bag scenes go through Open and Sell, while the others take a worn piece
 * from Worn and hand it to a view or popup directly. Page places views that are not popups
 * themselves into one. Results of forging are made by hand, so no request to the server is needed
 * to see them.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>The equipment bag, as the local server fills it for the chosen player.</summary>
static class Equipment
{
    [Sample("Equip/EquipModule")]
    static void Pieces(ClientHost host) => Open(host);

    [Sample("Equip/EquipModule", "fragments")]
    static void Fragments(ClientHost host)
    {
        Open(host);
        host.Tap("Modules/Equip/Menu/Tab/ToggleTab2");
    }

    [Sample("Equip/EquipModule", "selling")]
    static void Selling(ClientHost host)
    {
        Open(host);
        Sell(host);
        // The rows are put in a list first, so the taps cannot upset the loop over the children.
        foreach (var row in host.Find("Modules/Equip/SellItemWin/ScrollView/ListContent").Children.Take(3).ToList())
            host.Tap(row.Find("CheckToggle")!);
    }

    [Sample("Equip/EquipModule", "selling fragments")]
    static void SellingFragments(ClientHost host)
    {
        Fragments(host);
        // The fragments tab has only just been tapped, and needs time before the sell button is
        // used.
        host.Run(1);
        Sell(host);
    }

    [Sample("Equip/StarToSellWin")]
    static void Stars(ClientHost host)
    {
        Open(host);
        Sell(host);
        host.Tap("Modules/Equip/SellItemWin/Bottom/BatchBtn");
        host.Run(0.5f);
        host.Tap(host.Find("StarToSellWin(Clone)/ScrollView/ListContent").Children[0]);
    }

    /// <summary>
    /// C# evaluates the left side first, so Page has entered the player before Worn reads the
    /// equipment. Moving Worn ahead of it would break that order.
    /// </summary>
    [Sample("Equip/EquipSuccinctView")]
    static void Refining(ClientHost host) => Page<EquipSuccinctController>(host, "EquipSuccinctView").Data = Worn();

    [Sample("Equip/EquipSuccinctQuickPopup")]
    static void ManySteps(ClientHost host)
    {
        host.Enter();
        EquipSuccinctQuickPopup.Show(Worn(), null, null);
        // The popup needs a moment to be there before its button is tapped by path.
        host.Run(0.5f);
        host.Tap("EquipSuccinctQuickPopup(Clone)/Center/AddBtn");
    }

    [Sample("Equip/EquipSuccinctWin")]
    static void Washing(ClientHost host)
    {
        host.Enter();
        EquipSuccinctWin.Open(Worn(), null);
    }

    [Sample("Equip/EquipSuccinctWin", "washed")]
    static void Washed(ClientHost host)
    {
        Washing(host);
        host.Run(0.5f);
        // Goes on from the open washing window, and the two seconds after the tap leave time for
        // the result to come back and show.
        host.Tap("EquipSuccinctWin(Clone)/SuccinctGroup/SuccinctFiveBtn");
        host.Run(2);
    }

    [Sample("Equip/ForgeEquipView")]
    static void Forging(ClientHost host) => Page<ForgeEquipController>(host, "ForgeEquipView").Data = Worn();

    [Sample("ForgeEquip/ForgeEquipListPopup")]
    static void Choosing(ClientHost host)
    {
        host.Enter();
        // Offers the forge model's own list, so what can be chosen depends on the entered player.
        ForgeEquipListPopup.Show(ModelManager.GetModel<ForgeEquipModel>().EquipsListCollection, null, null);
    }

    [Sample("ForgeEquip/ForgeEquipLevelUpEffectPopup")]
    static void Forged(ClientHost host)
    {
        host.Enter();
        var piece = Worn();
        // The piece starts at 1 and the result says 2, so the effect shows a single step whatever
        // the worn piece really has.
        piece.evolve_lv = 1;
        ForgeEquipLevelUpEffectPopup.Show(piece, new() { item_evolve = new() { etid = piece.etid, item_id = piece.item_id, evolve_lv = 2 } }, null, null);
        host.Run(4);
    }

    [Sample("ForgeEquip/ForgeEquipLevelUpEffectPopup", "a better piece")]
    static void Turned(ClientHost host)
    {
        host.Enter();
        var piece = Worn();
        // Here the result has the next item id, so the piece turns into another one. Two awards
        // come with it: 125000 silver and 3 of item 12061.
        ForgeEquipLevelUpEffectPopup.Show(piece, new() { item_evolve = new() { item_id = piece.item_id + 1, award = [new() { type = 9, id = MajorType.Silver, num = 125000 }, new() { type = 6, id = 12061, num = 3 }] } }, null, null);
        host.Run(5);
    }

    /// <summary>
    /// Takes the first piece with an hpos above 0 and throws if none is worn, so the host must have
    /// entered. It is copied because Forged writes to it, and the player's own piece should keep
    /// its level.
    /// </summary>
    static EquipValue Worn() => ObjectHelper.Copy(ModelManager.GetModel<GlobalModel>().Equips.First(static piece => piece.hpos > 0));

    /// <summary>As it stands in its popup.</summary>
    static T Page<T>(ClientHost host, string name) where T : Component
    {
        host.Enter();
        var page = AssetManager.Instace.LoadAtModule(name, ModuleName.Equip)!.Make().Get<T>()!;
        // The view is added as a popup before it is returned, so callers set Data on a view that
        // is already in place.
        PopupManager.AddPopup(page.Object);
        return page;
    }

    static void Open(ClientHost host)
    {
        host.OpenModule(ModuleName.Equip);
        host.Run(1);
    }

    static void Sell(ClientHost host)
    {
        // The bag must be open already, as the button is found by its path inside the module.
        host.Tap("Modules/Equip/Menu/ButtonSell");
        host.Run(1);
    }
}
