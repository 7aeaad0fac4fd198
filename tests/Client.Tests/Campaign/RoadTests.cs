/*
 * Plays a new player's first campaign fight through the real interface: a row of the dungeon list,
 * a point on the map, the fight button and the level-up popup are tapped in that order. The models
 * are read in between to know when the next tap can work and what the victory has changed. At the
 * end a fight with a leader of the road is started straight from the model, to see that nothing of
 * the first one sticks to it.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>A new player's first steps on the road, by taps.</summary>
public sealed class RoadTests
{
    [Fact]
    public void APlaceIsBeatenALevelCelebratedAndTheNextPlaceFound()
    {
        using var host = new ClientHost();
        host.Enter();
        Config.Target = PlatformTarget.Publisher13;
        // Somebody else may wait for the end of the fight, too.
        ModelManager.GetModel<BattleModel>().AddOnceObserver(BattleEventType.BATTLE_FINISH, static _ => { });
        // One point short of the level, so that the experience of a single victory is enough to
        // bring up the popup tapped below.
        host.Do(static player => player.User.exp = GlobalModel.GetUser().max_exp - 1);
        host.OpenModule(ModuleName.Dungeon);
        host.RunUntil(() => ModelManager.GetModel<DungeonModel>().mGeneralDungeonList.Count > 0);
        host.Run(1);
        // A row without a Condition node doesn't match either; it must have one, and it must be
        // inactive.
        host.Tap(host.Find("Modules/Dungeon/ScrollView/ListContent").Children.First(row => row.IsShown && row.Find("Condition") is { Active: false }));
        host.Run(1);
        host.SkipStory();
        var chapter = ModelManager.GetModel<DungeonModel>().mCurDungeonVO!;
        // This object is kept for the whole test: it finds the point on the map, its degree is
        // watched going from 0 to 1 after the fight, and its index leads to the next place.
        var place = chapter.npc_info.First(node => node.degree == 0);
        var point = host.Find("Modules/Dungeon/DungeonMap(Clone)/Map/Background").Children.First(child => child.Get<CpointSprite>()?.Data == place);
        host.Tap(point.Find("HeadBorder")!);
        host.Run(1);
        host.Tap("Modules/Dungeon/DungeonMap(Clone)/DungeonFightSelect(Clone)/NodeFightSelect/0/Fight");
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        host.RunUntil(() => Finish(host) is not null, 300);
        host.Run(2);
        host.Picture("campaign/won");
        host.Tap("LevelupPopup(Clone)/Center/Confirm");
        // What the level has opened is shown at once.
        Assert.Null(Finish(host));
        // The test raises the event itself, and only then waits for the place to change its
        // degree.
        ModelManager.GetModel<GuideModel>().NotifyAnObserver(GuideEventType.DESTROY_GUIDE);
        host.RunUntil(() => place.degree == 1);
        host.Run(2);
        host.Picture("campaign/next");
        Assert.Contains("ExtraFunction:3001|66010_670001,幽灯夜市_纸灯笼街,Main_easy,1,1", host.Lines);
        // The next place is the following entry of npc_info, so the place fought for must not be
        // the last of its chapter.
        Assert.Equal((1, 1), (chapter.cur_star, chapter.npc_info[Array.IndexOf(chapter.npc_info, place) + 1].show));

        // Leaders of the road have no stars, not even those of the fight before.
        ModelManager.GetModel<HandUpModel>().DoHandUpBossBattle();
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        Assert.Equal(0, ModelManager.GetModel<BattleModel>().RewardValue!.difficulty);
    }

    /// <summary>
    /// Null both while there is no battle and while the battle has no finish screen yet, so it can
    /// be polled from before the end and also shows that the screen is gone.
    /// </summary>
    static BattleNormalFinishController? Finish(ClientHost host) => host.Root.Find("Battle")?.GetBelow<BattleNormalFinishController>().FirstOrDefault();
}
