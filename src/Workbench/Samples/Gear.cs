/*
 * Shows the gear and the orbs of a hero, with the panels for their masters and suits. Show opens
 * the formation module and then calls a popup inside it by hand, for the hero in the given slot.
 * The other samples put up their panel or popup without that module, and OrbSuits loads only the
 * tables because it asks for nothing of the player's.
 */
namespace Sixfold.Workbench.Samples;

static class Gear
{
    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    [Sample("Formation/HeroEquip", "gear")]
    static void Worn(ClientHost host) => Show(host, FormationPromoteType.Equip, 1);

    [Sample("Formation/HeroEquip", "orbs")]
    static void Orbs(ClientHost host) => Show(host, FormationPromoteType.Genuine, 2);

    static void Show(ClientHost host, FormationPromoteType type, int slot)
    {
        host.Enter();
        var module = host.OpenModule(ModuleName.Formation);
        host.Run(0.5f);
        // The popup lies inside the module, so it can be found only after the module has been
        // opened.
        var page = module.Find("Lineup/FormationOthersViewPopup")!.Get<FormationOthersViewPopup>()!;
        page.Show(type, new FormationItemValue { hpos = slot, hero = Player.GetHeroByHPos(slot) }, null, null, false);
        host.Run(0.5f);
    }

    [Sample("Formation/FormationIntensifyMasterPanel")]
    static void Masters(ClientHost host)
    {
        host.Enter();
        var panel = host.Put("Formation/FormationIntensifyMasterPanel");
        panel.Y = 569;
        panel.Get<UIFormationIntensifyMasterPanel>()!.Data = 1;
    }

    [Sample("Formation/FormationGenuineMasterPopup")]
    static void OrbMasters(ClientHost host)
    {
        host.Enter();
        FormationGenuineMasterPopup.Show(Player.GetGenuinesByHPos(1));
    }

    [Sample("Genuine/GenuineSuitDetailPopup")]
    static void OrbSuits(ClientHost host)
    {
        host.LoadTables();
        GenuineSuitDetailPopup.Show();
    }
}
