/*
 * Sets up scenes of the orb module, the alert about a single orb and the page where orbs grow.
 * Open, Tell and Grow each enter and show one of these three views, and the scenes choose a page
 * or an orb and may add taps. The module takes its page from the model, whereas the growth view
 * gets it as an argument.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>Practice, and how orbs grow.</summary>
static class Orbs
{
    const string Hub = "Modules/Genuine/";

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    static GenuineModel Model => ModelManager.GetModel<GenuineModel>();

    [Sample("Genuine/GenuineModule")]
    static void Practice(ClientHost host) => Open(host, 0);

    [Sample("Genuine/GenuineModule", "a new orb")]
    static void Practised(ClientHost host)
    {
        Open(host, 0);
        host.Tap(Hub + "GenuineGet/GenuineCtrl/BtnGenuine");
        host.Run(0.6f);
    }

    [Sample("Genuine/GenuineModule", "exchange")]
    static void Exchange(ClientHost host) => Open(host, 1);

    [Sample("Genuine/GenuineModule", "store")]
    static void Store(ClientHost host) => Open(host, 2);

    /// <summary>
    /// The alert is shown for the first orb with an hpos above 0, with a third button text for
    /// taking it off.
    /// </summary>
    [Sample("Genuine/GenuineAlert", "worn")]
    static void Worn(ClientHost host) => Tell(host, static orb => orb.hpos > 0, true, "卸下");

    /// <summary>
    /// Picks an orb by item id instead of by place, and passes an empty text where the worn orb has
    /// its extra button.
    /// </summary>
    [Sample("Genuine/GenuineAlert", "food")]
    static void Food(ClientHost host) => Tell(host, static orb => orb.item_id == 71001, true, "");

    [Sample("Genuine/GenuineStreng", "food is chosen")]
    static void Fed(ClientHost host)
    {
        Grow(host, 1);
        // The list may hold children that are not orb cells, so they are filtered out before up to
        // four are taken. ToArray fixes the choice before the first tap can change the list.
        foreach (var cell in host.Find("GenuineStreng(Clone)/Page/GenuineList/Content").Children.Where(static cell => cell.Get<GenuineItemRenderer>() is not null).Take(4).ToArray())
            host.Tap(cell);
    }

    [Sample("Genuine/GenuineStreng", "a better orb")]
    static void Advanced(ClientHost host) => Grow(host, 2);

    [Sample("Genuine/GenuineStreng", "practice by itself")]
    static void Smart(ClientHost host)
    {
        Grow(host, 1);
        host.Tap("GenuineStreng(Clone)/Top/ToggleSmart");
        host.Run(0.5f);
    }

    static void Open(ClientHost host, int page)
    {
        host.Enter();
        // Page 0 is practice, 1 the exchange and 2 the store. It is set before opening, because
        // the module reads it when it starts.
        Model.OpenType = page;
        host.OpenModule(ModuleName.Genuine);
        // Waits for the model to raise this flag before the final run, as the time until then is
        // not fixed.
        host.RunUntil(static () => Model.Invalidate);
        host.Run(1.5f);
    }

    static void Tell(ClientHost host, Predicate<GenuineValue> which, bool canGrow, string more)
    {
        host.Enter();
        // The player must have an orb that fits the condition, since Find gives null otherwise.
        GenuineAlert.Show(Player.Genuines.Find(which)!, null, "升级", "更换", canGrow, more);
    }

    static void Grow(ClientHost host, int page)
    {
        host.Enter();
        // Page 1 is growth by food and page 2 the step to a better orb; both use the first worn
        // orb.
        GenuineStrengController.Show(Player.Genuines.Find(static orb => orb.hpos > 0), null, page);
        host.Run(0.5f);
    }
}
