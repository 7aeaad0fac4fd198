/*
 * Drives the workshop module from an open room to an attempt that ends as asked. Room equips the
 * player on the server, waits until the client knows of it and opens the module; Choice, Store and
 * Evolve go on from there. Evolve repeats whole attempts until the result fits and then runs for a
 * chosen time, so that a sample catches either the blow or what follows. Targets needs no room and
 * shows its popup directly.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>The workshop in which treasures evolve.</summary>
static class Workshop
{
    const string Screen = "Modules/TreasureEvoluation/";

    static ITreasureEvoluationModel Model => ModelManager.GetModel<TreasureEvoluationModel>();

    [Sample("TreasureEvoluation/TreasureEvoluationModule")]
    static void Room(ClientHost host)
    {
        host.Enter();
        host.Do(static player =>
        {
            // Max lifts a lower level to 70 and leaves a higher one alone, so no player loses
            // levels.
            player.User.level = Math.Max(player.User.level, 70);
            player.Add("3,31004,2|3,32004,2|6,12118,60|6,12119,70");
        });
        // What the server gives reaches the client later. Item 12119 is the last in the list
        // above, so its arrival is the sign to go on.
        host.WaitFor(static () => ModelManager.GetModel<GlobalModel>().GetDirectByID(12119) is not null);
        host.OpenModule(ModuleName.TreasureEvoluation);
        host.RunUntil(static () => Model.PeiTaiLevel > 0);
        host.Run(0.5f);
    }

    [Sample("TreasureEvoluation/TreasureEvoluationModule", "a treasure to choose")]
    static void Choice(ClientHost host)
    {
        Room(host);
        Places(host)[2].OnClickItem();
        host.Run(0.5f);
    }

    [Sample("TreasureEvoluation/TreasureEvoluationModule", "it fails")]
    static void Failed(ClientHost host) => Evolve(host, false, 2.5f);

    [Sample("TreasureEvoluation/TreasureEvoluationModule", "it works")]
    static void Evolved(ClientHost host) => Evolve(host, true, 2.5f);

    [Sample("TreasureEvoluation/TreasureEvoluationModule", "the hammer falls")]
    static void Struck(ClientHost host) => Evolve(host, true, 0.2f);

    [Sample("TreasureEvoluation/TreasureEvoluationStore")]
    static void Store(ClientHost host)
    {
        Room(host);
        host.Tap(Screen + "Top/Shop");
        host.Run(1);
    }

    [Sample("TreasureEvoluation/TreasureEvoluationSelectPopup")]
    static void Targets(ClientHost host)
    {
        host.Enter();
        TreasureEvoluationSelectPopup.Show(Model.EvoluationTargetListCollection, null, null);
    }

    static UIGoodsItemRenderer[] Places(ClientHost host) => [.. host.Find(Screen + "Bottom/ScrollView/Content").GetBelow<UIGoodsItemRenderer>(hidden: false)];

    /// <summary>As often as it takes.</summary>
    static void Evolve(ClientHost host, bool isLucky, float seconds)
    {
        Room(host);
        // The condition at the end reads as (suc == 1) != isLucky. With isLucky true, a suc of 0
        // gives false != true and another round, while a suc of 1 ends the loop. There is no limit
        // on the rounds.
        do
        {
            // Every round brings new materials, so that earlier attempts cannot use up what the
            // next one needs.
            host.Do(static player => player.Add("3,31004,2|6,12118,20|9,99902,500"));
            host.Run(2);
            foreach (var told in (string[])["TreasureEvoluationPopup(Clone)", "RewardPopup(Clone)"])
                PopupManager.RemovePopup(host.Root.Find(told));
            // The last result is set to -1 so that the wait below ends only with a new answer,
            // when suc is 0 or more. Before the first answer there is no result, and the -1 goes
            // to an object that is thrown away.
            var free = Model.TreasureEvoluationListCollection;
            (Model.EvolutionRewardValue ?? new()).suc = -1;
            Model.UpdateMaterial(3, (TreasureValue)free[0]!);
            Model.UpdateMaterial(4, (TreasureValue)free[1]!);
            host.Tap(Screen + "Bottom/SupperEvolution");
            host.RunUntil(static () => Model.EvolutionRewardValue is { suc: >= 0 });
        }
        while (Model.EvolutionRewardValue!.suc == 1 != isLucky);

        host.Run(seconds);
    }
}
