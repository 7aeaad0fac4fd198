/*
 * Brings the formation screens into the states the workbench shows, by driving a client through
 * the ClientHost passed in. Open shows the formation module and lets it run, and the samples of
 * that module start there, either directly or through Bare or Partners. Later states are made by
 * calling an earlier sample and adding a tap or a model call, so a change to one step moves
 * whatever is built on it. Taps name objects by path, and the Run before a tap gives the client
 * time to build them.
 */
namespace Sixfold.Workbench.Samples;

static class Lineup
{
    [Sample("Formation/FormationModule", "heroes")]
    static void Heroes(ClientHost host) => Open(host);

    [Sample("Formation/FormationModule", "who comes next")]
    static void Choice(ClientHost host)
    {
        Open(host);
        // Position 6 must hold a hero here, since reading htid from an empty place would throw.
        // The head tapped below belongs to the same position.
        ModelManager.GetModel<FormationModel>().DoLineDownParner(6, ModelManager.GetModel<GlobalModel>().GetHeroByHPos(6)!.htid);
        host.Run(1);
        host.Tap("Modules/Formation/Lineup/HeadPanel/ScrollView/ListContent/FormationHead6");
        host.Run(0.5f);
    }

    [Sample("Formation/FormationModule", "a weapon to choose")]
    static void Weapons(ClientHost host) => Bare(host, 1);

    [Sample("Formation/FormationModule", "a treasure to choose")]
    static void Treasures(ClientHost host) => Bare(host, 5);

    static void Bare(ClientHost host, int type)
    {
        Open(host);
        var player = ModelManager.GetModel<GlobalModel>();
        // Types below 5 read the equipment at position 1 and the rest read its treasures, so
        // Weapons with 1 takes the first piece of gear and Treasures with 5 the first treasure.
        // First throws on an empty sequence, so the position must wear something of that kind.
        var worn = type < 5 ? player.GetEquipsByHPos(1).First().etid : player.GetTreasuresByHPos(1).First().etid;
        ModelManager.GetModel<FormationModel>().DoSetdownItem(1, worn, type);
        host.Run(1);
        host.Tap("Modules/Formation/Lineup/HeadPanel/TabPanel/Grid/Toggle3");
        host.Run(1);
        // The slot's name ends in the same number that was passed to DoSetdownItem: type 5 taps
        // Equip5.
        host.Tap($"Modules/Formation/Lineup/FormationOthersViewPopup/HeroEquip/Center/HeroEquip/Equip{type}");
        host.Run(1);
    }

    [Sample("Formation/FormationModule", "partners")]
    static void Partners(ClientHost host)
    {
        Open(host);
        host.Tap("Modules/Formation/Lineup/HeadPanel/Partner");
        host.Run(1);
    }

    [Sample("Formation/FormationModule", "what partners add")]
    static void Lent(ClientHost host)
    {
        Partners(host);
        host.Tap("Modules/Formation/Lineup/FormationPartner/Title/Buttons/ToAttribute");
        host.Run(0.5f);
    }

    [Sample("Formation/FormationDesignPopup")]
    static void Design(ClientHost host)
    {
        host.Enter();
        FormationDesignPopup.Show(null);
        host.Run(0.5f);
    }

    [Sample("Formation/FormationDesignPopup", "in the hand")]
    static void Dragged(ClientHost host)
    {
        Design(host);
        var input = host.Stage.Input;
        input.MoveTo(new Vector2(320, 800));
        input.Press();
        host.Tick();
        // The pointer goes in twelve small moves with a tick after each, so the client meets a
        // drag and not one jump. It ends at (512, 488), from 320 + 12 * 16 and 800 - 12 * 26, and
        // is not released, which keeps the piece in the hand.
        for (var step = 1; step <= 12; step++)
        {
            input.MoveTo(new Vector2(320 + (step * 16), 800 - (step * 26)));
            host.Tick();
        }
    }

    [Sample("Formation/FormationCombinePopup")]
    static void Teams(ClientHost host)
    {
        host.Enter();
        FormationCombinePopup.Show();
        host.Run(0.5f);
    }

    [Sample("CheckFormation/CheckFormationPopup", "somebody else")]
    static void Other(ClientHost host)
    {
        host.Enter();
        CheckFormationPopup.Show(900003, "", "", null);
        host.Run(1);
    }

    [Sample("CheckFormation/CheckFormationPopup", "his partners")]
    static void OtherPartners(ClientHost host)
    {
        Other(host);
        host.Tap("CheckFormationPopup(Clone)/Lineup/HeadPanel/Partner");
        host.Run(0.5f);
    }

    [Sample("CheckFormation/CheckFormationPopup", "his collections")]
    static void OtherCollections(ClientHost host)
    {
        Other(host);
        // The id repeats the one Other opened the popup with, so both requests concern the same
        // player.
        ModelManager.GetModel<CheckFormationModel>().DoCheckOthersCollection(900003);
        host.Run(0.5f);
    }

    [Sample("CheckFormation/CheckFormationPartner", "bonds")]
    static void PartnersForScripts(ClientHost host)
    {
        Other(host);
        // Other is run for the player data it loads. Its popup is then destroyed, so that the
        // partner view put up next stands alone.
        host.Root.Find("CheckFormationPopup(Clone)")!.Destroy();
        host.Put("CheckFormation/CheckFormationPartner");
        host.Run(1);
    }

    [Sample("CheckFormation/CheckFormationPartner", "what they add")]
    static void LentForScripts(ClientHost host)
    {
        PartnersForScripts(host);
        // The view placed by Put is found under its plain name, while the popup's path needs the
        // (Clone) ending.
        host.Tap("CheckFormationPartner/Buttons/ToAttribute");
        host.Run(0.5f);
    }

    static void Open(ClientHost host)
    {
        host.OpenModule(ModuleName.Formation);
        host.Run(1);
    }
}
