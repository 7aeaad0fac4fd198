/*
 * Shows the arena's three pages, its popups and the effect of a victory. The pages go through
 * Open, which picks one by number, while the popups are fed with made-up values. The victory needs
 * the opened arena as well, because its effect is hosted by that screen.
 */
namespace Sixfold.Workbench.Samples;

static class Arenas
{
    const string Place = "Modules/Arena/";

    static ArenaModel Model => ModelManager.GetModel<ArenaModel>();

    static void Open(ClientHost host, int page = 0)
    {
        // Set before the module opens, so that it finds the chosen page in its model.
        Model.ShowType = page;
        host.OpenModule(ModuleName.Arena);
        // Waits until at least one row of the list is shown, since a fixed time could end with an
        // empty list. The second after that lets the rows come to rest.
        host.RunUntil(() => host.Find(Place + "ScrollView/ListContent").Children.Any(static row => row.IsShown));
        host.Run(1);
    }

    [Sample("Arena/ArenaModule")]
    static void Opponents(ClientHost host) => Open(host);

    [Sample("Arena/ArenaModule", "first")]
    static void First(ClientHost host) => Open(host, 1);

    [Sample("Arena/ArenaModule", "exchange")]
    static void Exchange(ClientHost host) => Open(host, 2);

    [Sample("Arena/ArenaOneKeyPopup")]
    static void Several(ClientHost host) => ArenaOneKeyPopup.Show(new ArenaDefianterInfoValue(), null);

    [Sample("Arena/ArenaChangeWindow")]
    static void Units(ClientHost host)
    {
        host.Enter();
        // The callback does nothing, so confirming the exchange has no consequence here.
        ArenaChangeWindowController.Show(new ArenaGoodsValue { exid = 6, num = 4, reputation = 230 }, static (_, _) => { });
    }

    [Sample("Arena/ArenaEffect")]
    static void Victory(ClientHost host)
    {
        Open(host);
        var screen = host.Find("Modules/Arena").Get<ArenaController>()!;
        var effect = screen.Host<AreanWinEffectController>("ArenaEffect", ModuleName.Arena)!;
        // The data has to be there before Show is called.
        effect.Data = new AreanEffectValue
        {
            enemyValue = new ArenaDefianterInfoValue { nickname = "老王修灯", hero = "11014", order_num = 12 },
            myValue = new ArenaDefianterInfoValue { nickname = "试玩者", hero = "15034" },
        };
        effect.Show();
    }
}
