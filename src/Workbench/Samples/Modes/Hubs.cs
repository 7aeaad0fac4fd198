/*
 * Opens the activity and training modules with a long run to let their lists settle. AgainstOthers
 * starts from Alone and changes to the other tab.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>The lists that lead from the city to everything else.</summary>
static class Hubs
{
    [Sample("Activity/ActivityModule")]
    static void Alone(ClientHost host)
    {
        host.OpenModule(ModuleName.Activity);
        host.Run(2);
    }

    [Sample("Activity/ActivityModule", "others")]
    static void AgainstOthers(ClientHost host)
    {
        Alone(host);
        host.Tap("Modules/Activity/TopBg/TabBat");
        host.Run(2);
    }

    [Sample("Training/TrainingModule")]
    static void Training(ClientHost host)
    {
        host.OpenModule(ModuleName.Training);
        host.Run(2);
    }
}
