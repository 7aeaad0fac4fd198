/*
 * Sets up scenes of the costume module and its popups: worn, not worn, listed, tried on and
 * strengthened. Open prepares the player on both client and server, gives two costumes and some
 * items, and then opens the module. Worn goes on to put a costume on, and the lineup,
 * strengthening and detail scenes start from there. Costumes supplies table rows for the scenes
 * that need a costume but not one the player owns.
 */
namespace Sixfold.Workbench.Samples;

static class Wardrobes
{
    const string Place = "Modules/Dress/";

    [Sample("Dress/DressModule")]
    static void Worn(ClientHost host)
    {
        Open(host);
        var model = ModelManager.GetModel<DressModel>();
        // Takes the first costume not in use; Open has to have granted one, or the index fails.
        model.DoSetup(((EquipDressValue)model.GetBackupDresses()[0]!).etid);
        // The costume is not on as soon as DoSetup returns, so the scene waits until the model
        // reports it.
        host.RunUntil(() => model.GetSetupDress() is not null);
        host.Run(3);
    }

    [Sample("Dress/DressModule", "nothing worn")]
    static void Plain(ClientHost host)
    {
        Open(host);
        var model = ModelManager.GetModel<DressModel>();
        // With no costume on there is nothing to take off, and the scene goes straight to the run.
        if (model.GetSetupDress() is { } worn)
            model.DoSetdown(worn.etid);
        host.Run(1);
    }

    [Sample("Formation/FormationModule", "in costume")]
    static void InLineup(ClientHost host)
    {
        Worn(host);
        // Leaves the costume form before the lineup is opened over it.
        host.Tap(Place + "DressForm/Back");
        host.OpenModule(ModuleName.Formation);
        host.Run(1);
    }

    [Sample("Dress/DressModule", "list")]
    static void Choice(ClientHost host)
    {
        Open(host);
        host.Tap(Place + "DressForm/List");
        host.Run(1);
    }

    [Sample("Dress/DressModule", "house")]
    static void House(ClientHost host)
    {
        Open(host);
        host.Tap(Place + "DressForm/House");
        host.Run(1);
    }

    [Sample("Dress/DressTry")]
    static void Trying(ClientHost host)
    {
        host.Enter();
        // ^1 is the last row for the player's gender, whereas Open grants the first two.
        DressTry.Show(Costumes()[^1]);
    }

    [Sample("Dress/DressOutput")]
    static void Source(ClientHost host)
    {
        host.Enter();
        DressOutput.Show(Costumes()[^1]);
    }

    [Sample("EquipBuff/EquipBuffUp", "costume")]
    static void Raising(ClientHost host)
    {
        Open(host);
        DressBuffUpController.Show(Costumes()[0].id);
    }

    [Sample("Dress/DressStrengthenPopup")]
    static void Growth(ClientHost host)
    {
        Worn(host);
        host.Tap(Place + "DressForm/Strengthen");
        host.Run(1);
    }

    /// <summary>What it has gained floats up.</summary>
    [Sample("Dress/DressStrengthenPopup", "gains")]
    static void Gains(ClientHost host)
    {
        Growth(host);
        host.Tap("DressStrengthenPopup(Clone)/Strengthen");
        host.Run(1.7f);
    }

    [Sample("Dress/DressStrengthenPopup", "highest")]
    static void Grown(ClientHost host)
    {
        Worn(host);
        var worn = ModelManager.GetModel<DressModel>().GetSetupDress()!;
        // Raises the client's own object one level at a time until the rules know no next level.
        // This happens before the popup is opened, so it is built at the highest level.
        while (DressRules.NextLevel(XmlModel.GetInstance(), worn) is not null)
            worn.level++;
        host.Tap(Place + "DressForm/Strengthen");
        host.Run(1);
    }

    [Sample("Controls/DressPopup")]
    static void About(ClientHost host)
    {
        Worn(host);
        host.Tap(Place + "DressForm/Center/DressItem");
        host.Run(1);
    }

    /// <summary>
    /// Needs an entered player, since it filters by the user's gender. It is empty if the table has
    /// no matching row, and the callers index into it without a check.
    /// </summary>
    static XmlDress[] Costumes() => [.. XmlModel.GetAll<XmlDress>().Where(static row => row.gender == GlobalModel.GetUser().sex)];

    static void Open(ClientHost host)
    {
        host.Enter();
        // The level is set on the client's user here and on the server's player below, so both
        // sides agree on 60.
        GlobalModel.GetUser().level = 60;
        host.Do(static player =>
        {
            player.User.level = 60;
            // Grants at most two costumes of the player's gender, fewer if the table has fewer.
            foreach (var costume in player.World.Tables.All<XmlDress>().Where(row => row.gender == player.User.sex).Take(2))
                player.Add(ResourceType.DressBid, costume.id, 1);
            player.Add(ResourceType.DirectBid, 12201, 100);
        });
        // Lets the granted costumes and items reach the client before the module reads them.
        host.Run(1);
        host.OpenModule(ModuleName.Dress);
        host.Run(1);
    }
}
