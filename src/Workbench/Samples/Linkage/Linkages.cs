/*
 * Shows the linkage screen and its two setting popups. Samples of the screen go through Open and
 * then tap further, while the popups need just an entered client and are shown directly with fixed
 * arguments.
 */
namespace Sixfold.Workbench.Samples;

static class Linkages
{
    const string Screen = "Modules/Linkage/";

    [Sample("Linkage/LinkageModule", "places")]
    static void Places(ClientHost host) => Open(host);

    [Sample("Linkage/LinkageModule", "skills to choose")]
    static void Choices(ClientHost host)
    {
        Open(host);
        // The button is sought beneath the first child of the scroll view, so the list must hold
        // at least one row by the time Open returns.
        host.Tap(host.Find(Screen + "Setting/ScrollView").Children[0].Find("Replace")!);
        host.Run(0.5f);
    }

    [Sample("Linkage/LinkageModule", "growing")]
    static void Growing(ClientHost host)
    {
        Open(host);
        host.Tap(Screen + "Top/Style1/Tab/ToggleTab2");
        host.Run(1.5f);
    }

    [Sample("Linkage/LinkageModule", "the next level")]
    static void Level(ClientHost host)
    {
        Open(host);
        host.Tap(host.Find(Screen + "Setting/ScrollView").Children[0].Find("Strengthen")!);
        host.Run(0.5f);
    }

    [Sample("Linkage/LinkageSettingPopup")]
    static void InFight(ClientHost host)
    {
        host.Enter();
        LinkageSettingPopup.Show(null, 4, 2, 6);
    }

    [Sample("Linkage/LinkageHandUpSettingPopup")]
    static void ByTheRoad(ClientHost host)
    {
        host.Enter();
        // Set before Show, so the popup opens with the model already in battle.
        ModelManager.GetModel<HandUpModel>().IsInBattle = true;
        LinkageHandUpSettingPopup.Show(4, 2);
    }

    static void Open(ClientHost host)
    {
        host.OpenModule(ModuleName.Linkage);
        host.Run(1);
    }
}
