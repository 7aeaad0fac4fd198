/*
 * Sets up city scenes for the workbench: the module at rest, with its extra menu open or dragged
 * sideways, and the power alert for a gain and a loss. More and Dragged start from Town, so they
 * tap a module that has already had time to open.
 */
namespace Sixfold.Workbench.Samples;

static class City
{
    [Sample("City/CityModule")]
    static void Town(ClientHost host)
    {
        host.Enter();
        ModuleManager.Show(ModuleName.City);
        host.Run(1);
    }

    [Sample("City/CityModule", "more")]
    static void More(ClientHost host)
    {
        Town(host);
        host.Tap("City/AnchorBottom/SubNavigations/More/Other");
        host.Run(0.5f);
    }

    [Sample("City/CityModule", "dragged, a press on what opens later")]
    static void Dragged(ClientHost host)
    {
        Town(host);
        host.Drag("City/PocketCity", -200, 0);
        host.Run(1);
        // Nothing runs after this tap, so the scene ends with the press only just made.
        host.Tap("City/AnchorBottom/SubNavigations/Hero");
    }

    [Sample("City/CityGetPowerAlert", "gain")]
    static void Gain(ClientHost host) => CityGetPowerAlert.Show(12340);

    [Sample("City/CityGetPowerAlert", "loss")]
    static void Loss(ClientHost host) => CityGetPowerAlert.Show(-1520);
}
