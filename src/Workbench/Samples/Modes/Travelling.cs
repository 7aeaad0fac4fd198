/*
 * Shows the travel cards, a journey under way and the windows around it. Cards opens the module
 * and waits for its data, Areas goes on to the map, and Journey starts a trip that Fight, Find and
 * Reports continue. Some states are made on the server through Do, others by changing the client's
 * Model and notifying its observers, which must come after the server's reply so that the reply
 * doesn't undo them. Times and the two adventure samples show their windows with just the tables
 * loaded.
 */
using Sixfold.LocalServer.Features;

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
        // Samples that follow read GetExploreSearchingVO without checking it, so it must be there
        // before Cards returns.
        host.RunUntil(static () => Model.GetExploreSearchingVO is not null);
        host.Run(0.5f);
    }

    [Sample("Explore/ExploreModule", "away")]
    static void Away(ClientHost host)
    {
        Cards(host);
        host.Tap(host.Find("Modules/Explore/Content/ScrollView/Layout").Children[1]);
        // The tap sends a request, and istick rises above 0 once the answer has come, so the team
        // is seen already away.
        host.RunUntil(static () => Model.GetExploreSearchingVO!.istick > 0);
        host.Run(1);
    }

    [Sample("Explore/ExploreModule", "a gift waits")]
    static void Waiting(ClientHost host)
    {
        Cards(host);
        // Index 1 is the second entry, so the list needs at least two. This is the client's copy,
        // and the event below makes the screen read it again.
        Model.GetExploreSearchingVO!.listvo[1].cang = 0;
        Model.NotifyAnObserver(ExploreEventType.OPEN_SEARCHING_SUCCEED);
        host.Run(0.5f);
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
        UIExploreTimeSelector.Show(null);
    }

    /// <summary>Some hours on the way.</summary>
    [Sample("Explore/ExploreArea")]
    static void Journey(ClientHost host)
    {
        Areas(host);
        Model.DoStartExplore(1, 14400);
        // The area becomes 1 when the server has accepted the trip. Moving the clock earlier would
        // let the hours pass before the journey begins.
        host.RunUntil(static () => Model.Area.area_id == 1);
        host.Clock.Advance(TimeSpan.FromHours(3));
        // Asks for the state afresh, because the client doesn't yet know what the three hours have
        // brought.
        Model.DoInitialize();
        host.Run(1);
    }

    /// <summary>A monster comes while the player looks on.</summary>
    [Sample("Explore/ExploreArea", "fight")]
    static void Fight(ClientHost host)
    {
        Journey(host);
        Happen(host, new ExploreEventValue { etype_id = 2, event_id = 13, win = 1, reward = "银两180", idx = 90 });
    }

    [Sample("Explore/ExploreArea", "find")]
    static void Find(ClientHost host)
    {
        Journey(host);
        Happen(host, new ExploreEventValue { etype_id = 1, event_id = 11, win = 1, reward = "黄符纸1", idx = 90 });
    }

    /// <summary>
    /// Adds an event to the client's area and announces the area as if it had just been loaded. A
    /// single tick follows, so the sample stops at the start of what the event sets off. Fight and
    /// Find differ in etype_id, event_id and reward.
    /// </summary>
    static void Happen(ClientHost host, ExploreEventValue happened)
    {
        Model.Area.eventlist.Add(happened);
        Model.Area.nexttime = 12;
        Model.NotifyAnObserver(ExploreEventType.INIT_SUCCEED, Model.Area);
        host.Tick();
    }

    [Sample("Explore/ExploreMeeting")]
    [Sample("Explore/ExploreMeetRender")]
    static void Adventures(ClientHost host)
    {
        host.LoadTables();
        // Makes three adventures whose idx and advid are both 1, 2 and 3. No server is asked, so
        // the list holds what is added here.
        Model.Area.adventurelist.AddRange(Enumerable.Range(1, 3).Select(static id => new ExploreAdvValue { idx = id, advid = id }));
        UIExploreMeeting.Show(null);
    }

    [Sample("Explore/ExploreMeetSelector")]
    static void Adventure(ClientHost host)
    {
        host.LoadTables();
        // Show returns the window, and setting Data afterwards is what fills it.
        UIExploreMeetSelector.Show(null)!.Data = new ExploreAdvValue { advid = 1 };
    }

    [Sample("Explore/ExploreReport")]
    [Sample("Explore/ExploreReportRender")]
    static void Reports(ClientHost host)
    {
        Journey(host);
        // With the three hours from Journey this makes five on the way before the trip is ended.
        host.Clock.Advance(TimeSpan.FromHours(2));
        Model.DoFinish();
        // Area 0 means that no trip is under way, so the finish has been answered before reports
        // are added.
        host.RunUntil(static () => Model.Area.area_id == 0);
        // The reports go into the server's state before the window is shown, so they are there
        // when it asks. The first is the older, 5000 before now against 900, and is won; the
        // second leaves win at its default of 0.
        host.Do(static player => player.Part<Journeys.State>().Reports.AddRange(
        [
            new() { etype = 3, ak_hero_id = player.User.hero_id, ak_name = player.User.nickname, df_hero_id = 19006, df_name = "泥甲", btime = player.World.Now - 5000, win = 1 },
            new() { etype = 4, ak_hero_id = player.User.hero_id, ak_name = player.User.nickname, df_hero_id = 11001, df_name = "断桥不断雪", btime = player.World.Now - 900 },
        ]));
        host.Run(0.5f);
        UIExploreReport.Show(null);
        host.Run(1);
    }

    [Sample("Explore/ExploreReport", "nothing to tell")]
    static void NoReports(ClientHost host)
    {
        Cards(host);
        UIExploreReport.Show(null);
        host.Run(1);
    }

    [Sample("Explore/ExploreTotal")]
    [Sample("Explore/ExploreRewardRender")]
    static void Total(ClientHost host)
    {
        Reports(host);
        // The report window left open by Reports would otherwise stay up together with the total.
        UIExploreReport.Hide();
        UIExploreTotal.Show(null);
        host.Run(1);
        // Added after the run, when the total has had time to arrive, so that the reward isn't
        // replaced by the answer. The event below makes the window draw it.
        Model.Total.bosslist.reward.Add(new ResourceValue { bid = ResourceType.DirectBid, id = 12094, num = 2 });
        Model.NotifyAnObserver(ExploreEventType.INIT_TOTAL_SUCCEED);
        host.Run(0.5f);
    }
}
