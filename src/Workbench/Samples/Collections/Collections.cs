namespace Sixfold.Workbench.Samples;

/// <summary>The collections, as the local server fills them for the chosen player.</summary>
static class Collections
{
    [Sample("Hero/HeroModule", "collection")]
    static void Heroes(ClientHost host) => Open(host, ModuleName.Hero);

    [Sample("Equip/EquipModule", "collection")]
    static void Equips(ClientHost host) => Open(host, ModuleName.Equip);

    [Sample("Bag/BagModule", "collection")]
    static void Treasures(ClientHost host) => Open(host, ModuleName.Bag);

    [Sample("HeroBuff/HeroBuffAlert")]
    static void Asking(ClientHost host)
    {
        host.Enter();
        HeroBuffAlert.Show(CollectionEntry.Heroes().First(static entry => entry.IsOwned));
    }

    [Sample("EquipBuff/EquipBuffUp")]
    static void Raising(ClientHost host)
    {
        host.Enter();
        EquipBuffUpController.Show(CollectionEntry.Equips().First(static entry => entry.IsOwned));
    }

    [Sample("CollectActivity/CollectActivityModule")]
    static void All(ClientHost host) => host.OpenModule(ModuleName.CollectActivity);

    [Sample("CollectActivity/CollectActivitySumCanvas")]
    static void Sums(ClientHost host)
    {
        host.Enter();
        CollectActivitySumPopup.Show();
    }

    [Sample("CollectActivity/CollectHandbookCanvas")]
    static void Handbook(ClientHost host)
    {
        host.Enter();
        CollectHandbookCanvas.Show();
        host.Run(1);
    }

    static void Open(ClientHost host, string module)
    {
        host.OpenModule(module);
        host.Run(1);
        host.Tap($"Modules/{module}/Menu/Tab/ToggleTab3");
        host.Run(1);
    }
}
