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

    [Sample("Explore/ExploreAreas")]
    [Sample("Explore/ExploreNode")]
    static void Areas(ClientHost host)
    {
        Cards(host);
        host.Tap("Modules/Explore/Journeys/Journey");
        host.Run(0.5f);
    }

    [Sample("Explore/ExploreTimeSelector")]
    static void Times(ClientHost host)
    {
        host.LoadTables();
        UIExploreTimeSelector.Show(1);
    }

    /// <summary>Some hours on the way.</summary>
    [Sample("Explore/ExploreArea")]
    static void Journey(ClientHost host)
    {
        Areas(host);
        Model.DoStartExplore(1, 14400);
        host.RunUntil(static () => Model.Area.area_id == 1);
        host.Clock.Advance(TimeSpan.FromHours(3));
        Model.DoInitialize();
        host.Run(1);
    }

    [Sample("Explore/ExploreMeetSelector")]
    static void Adventure(ClientHost host)
    {
        host.LoadTables();
        UIExploreMeetSelector.Show(new ExploreAdvValue { advid = 1 });
    }

    [Sample("Explore/ExploreReport")]
    [Sample("Explore/ExploreReportRender")]
    static void Reports(ClientHost host)
    {
        Journey(host);
        host.Clock.Advance(TimeSpan.FromHours(2));
        Model.DoFinish();
        host.RunUntil(static () => Model.Area.area_id == 0);
        host.Run(0.5f);
        RewardPopup.Hide();
        UIExploreReport.Show();
        host.Run(1);
    }
}
