/*
 * Stages the tactics screen and its popups. Open only opens the module and lets it settle, while
 * the two popups enter the game first and need no module. Show moves the screen to a tactic by its
 * distance from the last composed one, and Count continues from Learning, which supplies the
 * fragments it works with.
 */
namespace Sixfold.Workbench.Samples;

static class Tactics
{
    const string Screen = "Modules/Tactics/";

    [Sample("Tactics/TacticsModule", "in use")]
    static void InUse(ClientHost host) => Open(host);

    [Sample("Tactics/TacticsModule", "the next one")]
    static void Next(ClientHost host) => Show(host, 1);

    [Sample("Tactics/TacticsModule", "a later one")]
    static void Later(ClientHost host) => Show(host, 2);

    [Sample("Tactics/TacticsModule", "all")]
    static void All(ClientHost host)
    {
        Open(host);
        host.Tap(Screen + "Check/Top/BtnCatalog/Button");
        host.Run(0.5f);
    }

    [Sample("Tactics/TacticsModule", "learning")]
    static void Learning(ClientHost host)
    {
        Open(host);
        // The fragments go into the client's model before the strengthening tab is tapped, so the
        // tab already finds them when it opens: 31 of one kind and 8 of another.
        ModelManager.GetModel<GlobalModel>().AddTacticsFragment(new TacticsFragmentValue { etid = 9001, item_id = 13001, num = 31 });
        ModelManager.GetModel<GlobalModel>().AddTacticsFragment(new TacticsFragmentValue { etid = 9002, item_id = 13002, num = 8 });
        host.Tap(Screen + "Menu/Tab/TabStrengthen");
        host.Run(1);
    }

    [Sample("Tactics/TacticsModule", "how many")]
    static void Count(ClientHost host)
    {
        Learning(host);
        host.Tap(Screen + "Strengthen/Bottom/Fragment/Confirm");
        host.Run(0.5f);
    }

    [Sample("Tactics/TacticsPopup")]
    static void One(ClientHost host)
    {
        host.Enter();
        // Takes the second tactic the player owns, so there must be at least two after entering.
        TacticsPopup.Show(ModelManager.GetModel<GlobalModel>().Tactics[1]);
    }

    [Sample("Tactics/TacticsCheckOthersPopup", "how they grow")]
    static void Growing(ClientHost host)
    {
        // Others shows the popup on its first tab; the short run lets it appear before its second
        // tab is tapped.
        Others(host);
        host.Run(0.5f);
        host.Tap("TacticsCheckOthersPopup(Clone)/Menu/TabStrengthen");
        host.Run(0.3f);
    }

    [Sample("Tactics/TacticsCheckOthersPopup")]
    static void Others(ClientHost host)
    {
        host.Enter();
        // The tactic is made up and handed to the popup, so it need not belong to anyone.
        TacticsCheckOthersPopup.Show(new TacticsValue { fid = 9, level = 84, combine = 1, is_on = 1 }, 0, null);
    }

    static void Open(ClientHost host)
    {
        host.OpenModule(ModuleName.Tactics);
        host.Run(1);
    }

    /// <summary>So many behind those that are composed.</summary>
    static void Show(ClientHost host, int after)
    {
        Open(host);
        var model = ModelManager.GetModel<TacticsModel>();
        // Relies on the composed tactics coming first in the full list. With 3 composed, their
        // last is at index 2, so 1 gives index 3, the first that is not composed, and 2 gives
        // index 4. The list must reach that far.
        model.NotifyAnObserver(TacticsEventType.MOVE_TO_BODY, model.GetAllTactics()[model.GetAllCombineTactics().Count - 1 + after]);
        host.Run(1);
    }
}
