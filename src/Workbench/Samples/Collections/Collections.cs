/*
 * Sets up scenes of the hero, equipment and treasure collections, the activity that sums them up,
 * and its handbook. The tabs inside the hero, equipment and bag modules go through Open, while the
 * activity and handbook scenes start from Fill, which enters items on the local server and then
 * has the client load them. Later scenes extend earlier ones by a tap, so the waits in the earlier
 * ones also serve the later ones.
 */
using Sixfold.LocalServer.Features;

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
        // First throws if the player owns no hero of the collection, so this needs a player with
        // at least one.
        HeroBuffAlert.Show(CollectionEntry.Heroes().First(static entry => entry.IsOwned));
    }

    [Sample("EquipBuff/EquipBuffUp")]
    static void Raising(ClientHost host)
    {
        host.Enter();
        // Needs at least one owned piece of equipment, for the same reason as the hero scene.
        EquipBuffUpController.Show(CollectionEntry.Equips().First(static entry => entry.IsOwned));
    }

    [Sample("CollectActivity/CollectActivityModule")]
    static void All(ClientHost host)
    {
        // Fill comes before the module is opened, so the page is built from the filled
        // collections.
        Fill(host);
        host.OpenModule(ModuleName.CollectActivity);
        host.Run(1);
    }

    [Sample("CollectActivity/CollectActivityModule", "treasures")]
    static void AllTreasures(ClientHost host)
    {
        All(host);
        host.Tap("Modules/CollectActivity/Tab/Treasures");
        host.Run(1);
    }

    [Sample("CollectActivity/CollectActivitySumCanvas")]
    static void Sums(ClientHost host)
    {
        All(host);
        host.Tap("Modules/CollectActivity/Sum");
        host.Run(1);
    }

    [Sample("CollectActivity/CollectHandbookCanvas")]
    static void Chapters(ClientHost host)
    {
        Fill(host);
        CollectHandbookCanvas.Show();
        host.Run(1);
    }

    [Sample("CollectActivity/CollectHandbookCanvas", "chapter")]
    static void Chapter(ClientHost host)
    {
        Chapters(host);
        host.Tap("CollectHandbookCanvas(Clone)/ItemCanvas/Chapter");
        host.Run(1);
    }

    [Sample("CollectActivity/CollectHandbookCanvas", "equipment")]
    static void Suits(ClientHost host)
    {
        Fill(host);
        // Groups of the first three chapters.
        foreach (var group in new[] { 102, 501, 502, 201, 202 })
            host.Do(player => player.Part<Handbook.State>().Groups.Add(group));
        CollectHandbookCanvas.Show();
        host.Run(1);
        // Index 3 picks the fourth renderer below the item canvas, so the order of the items
        // matters here.
        host.Tap(host.Find("CollectHandbookCanvas(Clone)/ItemCanvas").GetBelow<UICollectHandbookItemRenderer>()[3].Object);
        host.Run(1);
    }

    /// <summary>To be seen with --strip.</summary>
    [Sample("CollectActivity/CollectHandbookCanvas", "lights")]
    static void Lights(ClientHost host)
    {
        // The chapter is opened first and group 102 activated afterwards, with no run following,
        // so the change plays out in front of the viewer.
        Chapter(host);
        ModelManager.GetModel<CollectActivityModel>().DoHandbookActivating(new ASObject { ["handbook_cell_id"] = 102 });
    }

    [Sample("CheckFormation/CollectionDetailItemRenderer")]
    static void NotYet(ClientHost host)
    {
        // Only the tables are loaded. No player is entered, because the cell gets its numbers by
        // hand: 3 treasures of 28, at user level 20.
        host.LoadTables();
        var cell = AssetManager.Instace.LoadAtModule("CollectionDetailItemRenderer", "CheckFormation")!.Make(host.Root).Get<UICollectionDetailItemRenderer>()!;
        cell.type = 3;
        cell.Data = new CheckFormationCollectionValue { treasure_max = 28, treasure_cur = 3, userLevel = 20 };
    }

    /// <summary>Some of each kind are entered, and a first group is active.</summary>
    static void Fill(ClientHost host)
    {
        host.Enter();
        // This changes the player on the local server; the client's models learn of it only
        // through the load below.
        host.Do(static player =>
        {
            var things = player.Things;
            // Enumerable.Range takes a start and a count, so these are ids 21001 to 21004, and the
            // treasures below are 31001 to 31005.
            things.EquipCollect.AddRange(Enumerable.Range(21001, 4).Select(static id => new CollectInfoVO { id = id, level = 2, activate = 2 }));
            things.TreasuresCollect.AddRange(Enumerable.Range(31001, 5).Select(static id => new CollectInfoVO { id = id, level = 1, activate = 2 }));
            // Takes up to nine heroes with ids below 15000 and skips those already entered, so no
            // hero is listed twice.
            foreach (var hero in things.Heroes.Where(static hero => hero.hero_id < 15000).Take(9))
                if (!things.DaohengHeroes.Exists(entered => entered.hero_id == hero.hero_id))
                    things.DaohengHeroes.Add(new DaoHengHeroValue { hero_id = hero.hero_id, activate = 1 });
        });
        // Loads the client's data again and lets it run, so that the activation below works on a
        // client that knows the new entries.
        ModelManager.GetModel<GlobalModel>().DoInitializeData();
        host.Run(1);
        ModelManager.GetModel<CollectActivityModel>().DoHandbookActivating(new ASObject { ["handbook_cell_id"] = 101 });
        // The longer wait lets the activation finish before a scene opens its own page.
        host.Run(3);
    }

    static void Open(ClientHost host, string module)
    {
        // The module's name is also part of the path to its tab, so a module opened here must have
        // an object of the same name under Modules, with a ToggleTab3 in its menu.
        host.OpenModule(module);
        host.Run(1);
        host.Tap($"Modules/{module}/Menu/Tab/ToggleTab3");
        host.Run(1);
    }
}
