namespace Sixfold.Workbench.Samples;

/// <summary>Travel cards, and the team on its way.</summary>
static class Travelling
{
    static ExploreModel Model => ModelManager.GetModel<ExploreModel>();

    [Sample("Explore/ExploreModule")]
    [Sample("Explore/ExploreNodeRender")]
    static void Cards(ClientHost host)
    {
        host.OpenModule(ModuleName.Explore);
        host.RunUntil(static () => Model.GetExploreSearchingVO is not null);
        host.Run(0.5f);
    }

    [Sample("Explore/ExploreModule", "away")]
    static void Away(ClientHost host)
    {
        Cards(host);
        host.Tap(host.Find("Modules/Explore/Content/ScrollView/Layout").Children[1]);
        host.RunUntil(static () => Model.GetExploreSearchingVO!.istick > 0);
        host.Run(1);
    }
}
