/*
 * Reaches the campaign screens and their popups from a common trunk. Chapters opens the module and
 * waits for its list; Road goes on into a chapter, and most popups start there, while others start
 * from the elite or activity tab. Where a popup depends on an event of play, the sample writes the
 * needed state into DungeonModel and notifies its observers, or calls the model or controller
 * itself. Rows and Open are the shared ways to a chapter and to a place on its map.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>The campaign, as far as the chosen player has come.</summary>
static class Campaign
{
    const string Map = "Modules/Dungeon/DungeonMap(Clone)/";

    static DungeonModel Model => ModelManager.GetModel<DungeonModel>();

    [Sample("Dungeon/DungeonModule")]
    static void Chapters(ClientHost host)
    {
        host.OpenModule(ModuleName.Dungeon);
        // Waits for the chapters to be there, since the samples that follow pick a row with First,
        // which throws on an empty list.
        host.RunUntil(() => Model.mGeneralDungeonList.Count > 0);
        host.Run(1);
    }

    [Sample("Dungeon/DungeonModule", "elite")]
    static void Elite(ClientHost host)
    {
        Chapters(host);
        host.Tap("Modules/Dungeon/TabElite");
        // The elite chapters have a list of their own, which is waited for after the tab is
        // tapped.
        host.RunUntil(() => Model.mEliteDungeonList.Count > 0);
        host.Run(1);
    }

    [Sample("Dungeon/DungeonModule", "activities")]
    static void Activities(ClientHost host)
    {
        Chapters(host);
        host.Tap("Modules/Dungeon/TabActivity");
        host.Run(1);
    }

    [Sample("Dungeon/DungeonMap")]
    static void Road(ClientHost host)
    {
        Chapters(host);
        // A hidden Condition is what marks the row to enter; a row that has none at all is not
        // taken.
        host.Tap(Rows(host).First(row => row.Find("Condition") is { Active: false }));
        host.Run(1);
        // Who comes for the first time is told what it is about.
        if (host.Root.Find("GuideStoryPopup(Clone)/Skip") is { } skip)
            host.Tap(skip);
        // Runs whether or not a story was skipped, so the samples that start here find the map
        // after the same wait.
        host.Run(1);
    }

    [Sample("Dungeon/DungeonMap", "first stars")]
    static void FirstStars(ClientHost host)
    {
        Road(host);
        // The state is set before the notice, so that observers which read it on being notified
        // find the new value.
        Model.mCollectStarData.starGetRewardStateAndId = 1;
        Model.NotifyAnObserver(DungeonEventType.GET_COLLECT_STAR_SUCCESS);
    }

    [Sample("Dungeon/DungeonFightSelect")]
    static void Place(ClientHost host)
    {
        Road(host);
        // Works only after Road, which leaves a current chapter in the model; of its nodes the
        // first with degree 0 is opened.
        Open(host, Model.mCurDungeonVO!.npc_info.First(node => node.degree == 0));
    }

    [Sample("Dungeon/DungeonBoxReward")]
    static void Box(ClientHost host)
    {
        Road(host);
        host.Tap(Map + "Reward/GoldBox");
        host.Run(0.5f);
    }

    [Sample("Dungeon/RankController")]
    static void Ranking(ClientHost host)
    {
        Road(host);
        host.Tap(Map + "RankList");
        host.Run(1);
    }

    [Sample("Dungeon/DungeonCollectStar")]
    static void Gifts(ClientHost host)
    {
        Road(host);
        // Find gets the path without its last slash; the handler is called on the controller, so
        // no button has to be found.
        host.Find(Map.TrimEnd('/')).Get<DungeonMapController>()!.CollectStarHandler();
        host.Run(0.5f);
    }

    [Sample("Dungeon/DungeonCollectStar", "choice")]
    static void Choice(ClientHost host)
    {
        Gifts(host);
        // The button belongs to the popup that Gifts has opened, so the path exists only after it.
        host.Tap(Map + "DungeonCollectStar(Clone)/Background/DescBackground/NormalReward/NormalGetButton");
        host.Run(0.2f);
    }

    [Sample("Dungeon/DungeonEliteFight")]
    static void EliteStage(ClientHost host)
    {
        Elite(host);
        host.Tap(Rows(host).First(row => row.Find("Condition") is { Active: false }));
        host.Run(0.5f);
    }

    [Sample("Dungeon/DungeonNewFightSelect")]
    static void Difficulties(ClientHost host)
    {
        Activities(host);
        host.Tap(Rows(host).First(row => row.Find("Condition") is { Active: false }));
        host.Run(0.5f);
    }

    /// <summary>In a chapter that has been won, what was beaten is swept.</summary>
    [Sample("Dungeon/FightEndReward")]
    static void Sweep(ClientHost host)
    {
        Chapters(host);
        host.Tap(Rows(host).First(row => row.Find("Pass") is { Active: true }));
        host.Run(1);
        // Takes the last node, while Place takes the first of degree 0. The MopUp button tapped
        // next is looked for in the popup this opens.
        Open(host, Model.mCurDungeonVO!.npc_info[^1]);
        host.Tap(Map + "DungeonFightSelect(Clone)/NodeFightSelect/0/MopUp");
        // The reward arrives some time after the tap; the popup is given its moment only once the
        // model holds it.
        host.RunUntil(() => Model.mMopUpReward is not null);
        host.Run(0.5f);
    }

    [Sample("Dungeon/DungeonExtraReward")]
    static void Finds(ClientHost host)
    {
        Road(host);
        // Three goods are parsed and each is turned into an ItemValue. They are in the model
        // before the notice goes out, as the notice itself carries none.
        Model.mExtraReward = [.. ResourceValue.ParseAll("6,12071,5|8,81006,3|9,99902,20").Select(ItemValue.Of)];
        Model.NotifyAnObserver(DungeonEventType.DUNGEON_FIGHT_EXTRA_RESULT);
        host.Run(0.5f);
    }

    [Sample("Dungeon/DungeonNextAlert")]
    static void Next(ClientHost host)
    {
        Road(host);
        Model.NotifyAnObserver(DungeonEventType.DUNGEON_OPEN_NEXT_ALERT);
        host.Run(0.5f);
    }

    [Sample("Dungeon/DungeonGoldBuyFightNum")]
    static void Reset(ClientHost host)
    {
        Place(host);
        // Called on the model after Place has chosen a node, in place of a tap in the popup.
        Model.DoDungeonGetChallengeProc();
        host.Run(0.5f);
    }

    [Sample("Dungeon/DungeonFarmFight")]
    static void Fortune(ClientHost host)
    {
        Activities(host);
        // The farm is opened by its id, so this does not depend on which rows the activity tab
        // shows.
        host.Find("Modules/Dungeon").Get<DungeonController>()!.OpenActivityDungeonFarm(250001);
        host.Run(0.5f);
    }

    /// <summary>
    /// Hidden rows are left out, and ToList fixes the choice at the moment of the call.
    /// </summary>
    static IEnumerable<SceneObject> Rows(ClientHost host) => host.Find("Modules/Dungeon/ScrollView/ListContent").Children.Where(row => row.IsShown).ToList();

    static void Open(ClientHost host, DungeonNpcArmyInfoVO place)
    {
        // Compares the Data of each point with the node from the model, so place has to come from
        // the chapter whose map is open.
        var point = host.Find(Map + "Map/Background").Children.First(child => child.Get<CpointSprite>()?.Data == place);
        host.Tap(point.Find("HeadBorder")!);
        host.Run(0.5f);
    }
}
