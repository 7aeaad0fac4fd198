/*
 * Walks through the campaign screens by tapping as a player would. Samples start from one another:
 * Chapters opens the module, Elite and Activities change the tab, Road enters a chapter, and the
 * popups are opened from there. Rows finds the chapters on show and Open taps a place on the map.
 * A step that is changed therefore changes the samples that begin with it.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>The campaign, as far as the chosen player has come.</summary>
static class Campaign
{
    /// <summary>
    /// Ends with a slash so that the name of a child can be put straight after it.
    /// </summary>
    const string Map = "Modules/Dungeon/DungeonMap(Clone)/";

    static DungeonModel Model => ModelManager.GetModel<DungeonModel>();

    [Sample("Dungeon/DungeonModule")]
    static void Chapters(ClientHost host)
    {
        host.OpenModule(ModuleName.Dungeon);
        // The list is empty until its data has come; a tap on a row has to wait for it, as First
        // throws when no row fits.
        host.RunUntil(() => Model.mGeneralDungeonList.Count > 0);
        host.Run(1);
    }

    [Sample("Dungeon/DungeonModule", "elite")]
    static void Elite(ClientHost host)
    {
        Chapters(host);
        host.Tap("Modules/Dungeon/TabElite");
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
        // Takes the first row whose Condition exists but is hidden. A row without a Condition does
        // not match the pattern and is passed over.
        host.Tap(Rows(host).First(row => row.Find("Condition") is { Active: false }));
        host.Run(1);
    }

    [Sample("Dungeon/DungeonFightSelect")]
    static void Place(ClientHost host)
    {
        Road(host);
        // mCurDungeonVO is read only after Road has entered a chapter; the place is the first of
        // its nodes with degree 0.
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
        // The slash at the end is taken off to get the path of the map itself, and its handler is
        // called without a tap.
        host.Find(Map.TrimEnd('/')).Get<DungeonMapController>()!.CollectStarHandler();
        host.Run(0.5f);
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
        // The last node of the chapter, which the choice by Pass above picks among those marked as
        // passed.
        Open(host, Model.mCurDungeonVO!.npc_info[^1]);
        host.Tap(Map + "DungeonFightSelect(Clone)/NodeFightSelect/0/MopUp");
        host.RunUntil(() => Model.mMopUpReward is not null);
        host.Run(0.5f);
    }

    static IEnumerable<SceneObject> Rows(ClientHost host) => host.Find("Modules/Dungeon/ScrollView/ListContent").Children.Where(row => row.IsShown).ToList();

    static void Open(ClientHost host, DungeonNpcArmyInfoVO place)
    {
        // Finds the point by the node it holds as Data. Children without a CpointSprite give null
        // and so do not match a node.
        var point = host.Find(Map + "Map/Background").Children.First(child => child.Get<CpointSprite>()?.Data == place);
        host.Tap(point.Find("HeadBorder")!);
        host.Run(0.5f);
    }
}
