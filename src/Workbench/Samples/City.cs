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

    [Sample("City/CityGetPowerAlert", "gain")]
    static void Gain(ClientHost host) => CityGetPowerAlert.Show(12340);

    [Sample("City/CityGetPowerAlert", "loss")]
    static void Loss(ClientHost host) => CityGetPowerAlert.Show(-1520);
}
