/*
 * Shows what a hero wears: gear, orbs, and the masters and suits that go with them. Open sets the
 * tab in the lineup's model and opens the lineup on it, and most samples tap or call on from
 * there. The popups of orb masters and suits are shown without the lineup.
 */
namespace Sixfold.Workbench.Samples;

static class Gear
{
    [Sample("Formation/HeroEquip", "gear")]
    static void Worn(ClientHost host) => Open(host, FormationPromoteType.Equip);

    [Sample("Formation/HeroEquip", "orbs")]
    static void Orbs(ClientHost host)
    {
        Open(host, FormationPromoteType.Equip);
        // Calls the open popup's own Show for the orbs of the selected hero, which skips the tab's
        // button.
        host.Find("Modules/Formation/Lineup/FormationOthersViewPopup").Get<FormationOthersViewPopup>()!
            .Show(FormationPromoteType.Genuine, ModelManager.GetModel<FormationModel>().selectHero, null, null, false);
    }

    [Sample("Formation/FormationModule", "an orb to choose")]
    static void OtherOrbs(ClientHost host)
    {
        Open(host, FormationPromoteType.Genuine);
        host.Run(0.5f);
        host.Tap(host.Find("Modules/Formation").GetBelow<UIFormationGenuineItemRenderer>(hidden: false)[0].Object);
        host.Run(0.5f);
        // The first tap, on an orb's place, opens this alert; the button belongs to the first orb
        // in its grid.
        host.Tap(host.Find("GenuineAlert(Clone)/Grid").Children[0].Find("Button")!);
        host.Run(1);
    }

    [Sample("Formation/FormationIntensifyMasterPanel")]
    static void Masters(ClientHost host)
    {
        Open(host, FormationPromoteType.Equip);
        host.Tap("Modules/Formation/Lineup/HeroPanel/HeroAttribute/IntensifyMaster");
    }

    static void Open(ClientHost host, FormationPromoteType tab)
    {
        host.Enter();
        // Must come before the module opens, as it tells the lineup which tab to start on.
        ModelManager.GetModel<FormationModel>().FormationOpenType = (int)tab;
        host.OpenModule(ModuleName.Formation);
        host.Run(1);
    }

    [Sample("Formation/FormationGenuineMasterPopup")]
    static void OrbMasters(ClientHost host)
    {
        host.Enter();
        // Keeps orbs of quality 5 that belong to a suit. The first six are worn at level 12 by
        // position 1, and if there are fewer, fewer are shown.
        var suit = XmlModel.GetAll<XmlZhenqi>().FindAll(static orb => orb is { suit: > 0, quality: 5 });
        FormationGenuineMasterPopup.Show([.. suit.Take(6).Select(static orb => new GenuineValue { item_id = orb.id, level = 12, hpos = 1 })]);
    }

    [Sample("Genuine/GenuineSuitDetailPopup")]
    static void OrbSuits(ClientHost host)
    {
        // The suits come from the tables, so no player is needed.
        host.LoadTables();
        GenuineSuitDetailPopup.Show();
    }
}
