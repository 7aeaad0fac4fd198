/*
 * Shows the copper screen by opening its module directly once the player has entered. Place and
 * Search build on Open, while Own first fights for places and opens the module afterwards, and
 * Reports continues from Own. The player's state has to be set before the module opens.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>Places that make copper, which scripts open.</summary>
static class Copper
{
    const string Screen = "Modules/Copper/";

    [Sample("Copper/CopperModule")]
    static void Open(ClientHost host)
    {
        host.Enter();
        host.Do(static player => player.User.endurace = 30);
        host.OpenModule(ModuleName.Copper);
        host.Run(1);
    }

    [Sample("Copper/CopperModule", "a place")]
    static void Place(ClientHost host)
    {
        Open(host);
        // Index 1 takes the second renderer found, so at least two must be on the screen.
        host.Tap(host.Root.GetBelow<CopperItemRendererController>(false)[1].Object);
        host.Run(1);
    }

    [Sample("Copper/CopperModule", "looking for one")]
    static void Search(ClientHost host)
    {
        Open(host);
        host.Tap(Screen + "Border/Top/BtnSearch");
        host.Run(1);
    }

    [Sample("Copper/CopperModule", "own places")]
    static void Own(ClientHost host)
    {
        host.Enter();
        host.Do(static player =>
        {
            player.User.endurace = 30;
            player.Things.Heroes.ForEach(static hero => hero.hero_level = 160);
        });
        foreach (var region in new[] { 1, 3 })
        {
            // Started and finished through the model, once for region 1 and once for region 3,
            // always at page 1, position 1.
            ModelManager.GetModel<BattleModel>().StartBattle(new BattlePeentoValue { region_id = region, page_id = 1, page_pos = 1 });
            host.Run(3);
            ModelManager.GetModel<BattleModel>().FinishBattle();
            host.Run(1);
        }

        // Opened only after both battles, so that it loads with their outcome.
        host.OpenModule(ModuleName.Copper);
        host.Run(1);
    }

    [Sample("Copper/CopperModule", "reports")]
    static void Reports(ClientHost host)
    {
        Own(host);
        host.Tap(Screen + "Border/Top/BtnMail");
        host.Run(1);
    }
}
