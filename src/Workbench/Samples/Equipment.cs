/*
 * Sets up scenes of the equipment bag: pieces, fragments, selling, and the choice of stars to
 * sell. Open and Sell are the shared steps, and each waits a second so that the next tap finds its
 * target.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>The equipment bag, as the local server fills it for the chosen player.</summary>
static class Equipment
{
    const string List = "Modules/Equip/ScrollView/EquipListContent";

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
        // Ticks up to three rows. ToList fixes them before the first tap, so a list that changes
        // meanwhile does not disturb the loop.
        foreach (var row in host.Find("Modules/Equip/SellItemWin/ScrollView/ListContent").Children.Take(3).ToList())
            host.Tap(row.Find("CheckToggle")!);
    }

    [Sample("Equip/EquipModule", "selling fragments")]
    static void SellingFragments(ClientHost host)
    {
        Fragments(host);
        // Fragments ends right at its tap, so the tab needs time before selling starts.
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
        // Ticks the first row of the star list, which must not be empty.
        host.Tap(host.Find("StarToSellWin(Clone)/ScrollView/ListContent").Children[0]);
    }

    static void Open(ClientHost host)
    {
        host.OpenModule(ModuleName.Equip);
        host.Run(1);
    }

    static void Sell(ClientHost host)
    {
        host.Tap("Modules/Equip/Menu/SellBtn");
        host.Run(1);
    }
}
