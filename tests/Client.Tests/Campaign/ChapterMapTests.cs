using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>A chapter's map and what opens over it.</summary>
public sealed class ChapterMapTests : IDisposable
{
    const string Map = "Modules/Dungeon/DungeonMap(Clone)";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public ChapterMapTests() => host.Enter();

    static DungeonModel Campaign => ModelManager.GetModel<DungeonModel>();

    static FubenDungeonListVO Chapter => Campaign.mCurDungeonVO!;

    public void Dispose() => host.Dispose();

    /// <summary>The latest chapter that the player can enter.</summary>
    void Open()
    {
        host.OpenModule(ModuleName.Dungeon);
        host.RunUntil(() => Campaign.mGeneralDungeonList.Count > 0);
        host.Run(1);
        host.Tap(host.Find("Modules/Dungeon/ScrollView/ListContent").Children.First(row => row.IsShown && row.Find("Condition") is { Active: false }));
        host.Run(1);
        host.SkipStory();
    }

    [Fact]
    public void NobodyIsLedOnWhereNothingComesNext()
    {
        Open();
        Assert.True(host.Find(Map + "/Map/Background/Leader").Active);
        foreach (var place in Chapter.npc_info)
            (place.is_beat, place.degree, place.show) = (1, 1, 1);
        Campaign.NotifyAnObserver(DungeonEventType.GENERAL_DUNGEON_FIGHT_SUCCESS);
        Assert.False(host.Find(Map + "/Map/Background/Leader").Active);
        host.Run(1);

        // The next chapter is open, but for a higher level.
        Campaign.GetDungeonData(Chapter.dungeon_id + 1)!.is_open = 1;
        host.Tap(Map + "/Reward/NextMap");
        host.Run(1);
        Assert.Equal(66010, Chapter.dungeon_id);
        Assert.True(host.Find(Map).IsShown);
    }

    /// <summary>Who has lost a fight grows first, and wants the same place then.</summary>
    [Fact]
    public void WhoComesBackFromGrowingIsOnTheSameMap()
    {
        Open();
        var chapter = Chapter.dungeon_id;
        ModuleManager.Show(ModuleName.Formation);
        host.Run(1);
        ModuleManager.Back(ModuleManager.Current!);
        host.Run(1);
        Assert.True(host.Find(Map).IsShown);
        Assert.Equal(chapter, Chapter.dungeon_id);

        host.Tap(Map + "/GoBack");
        ModuleManager.Show(ModuleName.Formation);
        host.Run(1);
        ModuleManager.Back(ModuleManager.Current!);
        host.Run(1);
        Assert.Null(host.Root.Find(Map));
    }

    [Fact]
    public void GiftsCountTheStagesOfTheRoadAndEndWithTheLast()
    {
        Open();
        host.Tap(Map + "/Reward/CollectStar");
        host.RunUntil(() => ModelManager.GetModel<HandUpModel>().HandUpBattleListValue is not null);
        const string Gifts = Map + "/DungeonCollectStar(Clone)";
        Assert.Equal("82/80", host.Find(Gifts + "/Background/DescBackground/NormalReward/StarProgress/ProgressLabel").Get<Label>()!.Text);
        var claim = host.Find(Gifts + "/Background/DescBackground/NormalReward/NormalGetButton").Get<Button>()!;
        Assert.False(claim.IsDim);
        host.Do(static player => player.Part<StarGifts.State>().Taken++);
        Campaign.DoDungeonCollectStar();
        host.WaitFor(() => claim.IsDim);

        host.Do(static player => player.Part<StarGifts.State>().Taken = 40);
        Campaign.DoDungeonCollectStar();
        host.WaitFor(() => host.Root.Find(Gifts) is null);
    }

    [Fact]
    public void ABoxThatWasEmptiedUnseenIsOfferedNoMore()
    {
        ClientHost.LogInAgain();
        Open();
        host.Tap(Map + "/Reward/PreviousMap");
        host.Run(1);
        host.Tap(Map + "/Reward/CopperBox");
        host.Run(0.5f);
        var claim = host.Find(Map + "/DungeonBoxReward(Clone)/GetReward");
        host.Server.Switches.CutNext = true;
        host.Tap(claim);
        host.WaitFor(() => !claim.Active);
    }

    [Fact]
    public void WhatIsOpenFollowsThePlayersLevelAndStrength()
    {
        Open();
        var (place, next) = (Chapter.npc_info[0], Campaign.GetDungeonData(Chapter.dungeon_id + 1)!);
        (place.is_beat, place.degree, next.is_open) = (1, 1, 1);
        host.Tap(host.Find(Map + "/Map/Background").Children.First(child => child.Get<CpointSprite>()?.Data == place).Find("HeadBorder")!);
        host.Run(0.5f);
        var sweep = host.Find(Map + "/DungeonFightSelect(Clone)/NodeFightSelect/0/MopUp").Get<Button>()!;
        var list = host.Find("Modules/Dungeon/ScrollView/ListContent");
        list.Get<UIListContent>()!.MoveTo(Campaign.mGeneralDungeonList.Cast<object>().ToList().IndexOf(next));
        host.Run(1);
        var row = list.Children.First(row => row.Get<UIDungeonsItemRenderer>()?.Data == next);
        Assert.Equal(("战10次", true), (sweep.Text, row.Find("Condition")!.Active));

        host.Do(static player =>
        {
            player.Add(ResourceType.ResourceBid, MajorType.Experience, 200_000);
            player.User.orders = 10;
        });
        host.WaitFor(() => GlobalModel.GetUser().level > 50);
        host.Run(0.1f);
        Assert.Equal(("战2次", false), (sweep.Text, row.Find("Condition")!.Active));
    }

    [Fact]
    public void APlaceStaysUnbeatenWhenItsSecondWaveIsRefused()
    {
        Open();
        var place = Chapter.npc_info.First(static place => place.is_beat == 0 && XmlModel.Get<XmlStronghold>(place.npc_id)!.army_ids_simple.Contains(','));
        host.Do(player =>
        {
            for (var former = Chapter.npc_info[0].npc_id; former < place.npc_id; former++)
                player.Part<Chapters.State>().Places[former] = new Chapters.Place { Degree = 1 };
        });
        var battle = ModelManager.GetModel<BattleModel>();
        Campaign.DoChallengeNpc(1, place.npc_id);
        host.RunUntil(() => battle.Result == BattleResult.Victory);
        host.Do(static player => player.Part<Chapters.State>().Run = null);
        host.RunUntil(() => host.Root.GetBelow<Alert>(false).Count > 0);
        host.Tap(host.Root.GetBelow<Alert>(false)[0].yesButton!);
        host.RunUntil(() => !battle.IsBattle);
        Assert.Equal(0, place.is_beat);
    }

    /// <summary>The list of the new day comes while the fight is still on.</summary>
    [Fact]
    public void AVictoryAfterMidnightIsNotForgotten()
    {
        Open();
        var former = Chapter;
        var place = former.npc_info.First(static place => place.is_beat == 0).npc_id;
        Campaign.DoChallengeNpc(1, place);
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        host.Clock.Advance(TimeSpan.FromDays(1));
        host.RunUntil(() => Campaign.GetDungeonData(former.dungeon_id) is { } chapter && chapter != former);
        host.RunUntil(() => host.Find("Battle").GetBelow<FinishScreen>().Count > 0, 60);
        host.Find("Battle").GetBelow<FinishScreen>()[0].OnConfirm();
        host.RunUntil(() => Campaign.GetDungeonData(former.dungeon_id)!.Find(place)!.degree == 1);
    }

    [Fact]
    public void ANewDayGivesBackItsFightsEvenOnAnOpenMap()
    {
        host.Do(static player =>
        {
            var (nights, chapters) = (player.Part<Nights.State>(), player.Part<Chapters.State>());
            (nights.Day, nights.Fights, chapters.Day) = (player.World.Today, 5, player.World.Today);
            chapters.Places[670001] = new Chapters.Place { Degree = 1, Fights = 10 };
        });
        Open();
        Campaign.DoInitializeEliteDungeon();
        host.RunUntil(() => Campaign.mEliteCount is [5, 5]);
        Assert.Equal(10, Chapter.npc_info[0].fight);
        host.Clock.Advance(TimeSpan.FromDays(1));
        host.RunUntil(() => (Campaign.EliteLeft, Chapter.npc_info[0].fight) == (5, 0));
    }
}
