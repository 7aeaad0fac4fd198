/*
 * Checks the tasks of the day, achievements and suggestions on the BecomeStrong screen, which show
 * their rows in one shared list. The constructor opens the screen and waits for rows, so each test
 * starts with the daily tasks loaded. Rows reads what the list shows at that moment, and
 * ClaimFirst takes the first reward that is ready by taps. Progress and claims are set on the
 * server through Do or a pushed message, and the client has to hear of them before a row can be
 * checked.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What is done counts for the tasks of the day and for achievements, whose rewards are had once.</summary>
public sealed class TaskTests : IDisposable
{
    const string Screen = "Modules/BecomeStrong/Canvas/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public TaskTests()
    {
        host.Enter();
        host.OpenModule(ModuleName.BecomeStrong);
        host.RunUntil(() => Rows.Count > 0);
        host.Run(0.5f);
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Read afresh on each call, so a condition in RunUntil sees the list change; a list without
    /// data counts as empty.
    /// </summary>
    List<List_taskValue> Rows => host.Find(Screen + "ScrollView/ListContent").Get<UIListContent>()!.DataProvider?.Cast<List_taskValue>().ToList() ?? [];

    /// <summary>
    /// Gives null for an id that isn't in the list, so the right tab has to be open and loaded
    /// first.
    /// </summary>
    List_taskValue Row(int id) => Rows.Find(row => row.id == id)!;

    void ClaimFirst()
    {
        host.Run(0.5f);
        host.Tap(host.Find(Screen + "ScrollView/ListContent").GetBelow<TaskRow>().First(static row => ((List_taskValue)row.Data!).finish == List_taskValue.Ready).Object.Find("ReceiveBtn")!);
        host.RunUntil(static () => PopupManager.Root!.Find("RewardPopup(Clone)") is not null);
        host.Run(0.5f);
        host.Tap("RewardPopup(Clone)/Popup/Background/Confirm");
        // Leaves time for the answer and the new list; callers read the rows straight afterwards.
        host.Run(1);
    }

    [Fact]
    public void AGiftToFriendsFillsATaskAndItsPointsOpenAChest()
    {
        // Message 12 of module 13 is the gift to friends that counts for task 7.
        SocketManager.GetInstance().PushMessage(13, 12);
        host.RunUntil(static () => ModelManager.GetModel<BecomeStrongModel>().isHasCompletedDayTask);
        // The finished task alone doesn't refresh the rows, so the list is asked for again before
        // row 7 is read.
        ModelManager.GetModel<BecomeStrongModel>().DoGetTaskInfo();
        host.RunUntil(() => Row(7).finish == List_taskValue.Ready);
        // Tasks 3 and 8 count as claimed, so that the points of task 7 are enough for the first
        // chest.
        host.Do(static player => player.Part<Tasks.State>().Claimed = [3, 8]);
        ClaimFirst();
        Assert.Equal(List_taskValue.Claimed, Row(7).finish);

        var gold = GlobalModel.GetUser().gold;
        host.Tap(Screen + "ActivityGroup/Grid/Chest1");
        host.Run(0.5f);
        host.Tap("RewardPreviewPopup(Clone)/Popup/Confirm");
        host.RunUntil(() => GlobalModel.GetUser().gold == gold + 5);
        host.Run(0.5f);
        // The chest has been opened by taps, and a second request for it is refused by the server.
        Assert.Throws<InvalidOperationException>(() => host.Ask(32, 3, new ASObject { ["score_id"] = 1 }));
    }

    [Fact]
    public void AnAchievementGoesOnToItsNextStage()
    {
        host.Tap(Screen + "Top/Tab/Achievement");
        host.RunUntil(() => Rows.Exists(static row => row.task == "10"));
        var window = host.Find(Screen + "ScrollView");
        // Scrolls a little first, since a list that jumped back to its top would otherwise go
        // unnoticed.
        window.Get<ScrollView>()!.ScrollBy(new Vector2(0, 30));
        var place = window.Position;
        ClaimFirst();
        // The same achievement stays in the list and now asks for 20 instead of 10.
        host.RunUntil(() => Row(1).task == "20");
        Assert.Equal(place, window.Position);
    }

    [Fact]
    public void WhatGetsReadyMeanwhileLightsItsTab()
    {
        bool HasDot() => host.Find(Screen + "Top/Tab/Everyday").Find("Red")!.Active;
        Assert.False(HasDot());
        // Tells the client without any tap, so the dot has to appear while the screen stays open.
        host.Do(static player => player.Notify("task_everyday"));
        host.RunUntil(HasDot, 2);
    }

    /// <summary>With the chest that its points would have opened.</summary>
    [Fact]
    public void ATaskThatNobodyHasClaimedWaitsUntilMidnightAndThenInTheRewardCenter()
    {
        host.Do(static player =>
        {
            // Puts every achievement past its last stage, so that none of them can keep the
            // module's mark lit and only the task counts.
            foreach (var row in player.World.Tables.All<XmlAchievement>())
                player.Part<Achievements.State>().Stages[row.id] = int.MaxValue;
            player.Part<Tasks.State>().Claimed = [3, 8];
        });
        SocketManager.GetInstance().PushMessage(13, 12);
        host.RunUntil(static () => ModelManager.GetModel<BecomeStrongModel>().isHasCompletedDayTask);
        Assert.True(Waiting.At(ModuleName.BecomeStrong));
        host.Clock.Advance(TimeSpan.FromDays(1));
        host.RunUntil(static () => !Waiting.At(ModuleName.BecomeStrong));
        // A second day passes with nothing done, and the check below allows just one grant: the
        // first must not be repeated, nor an empty one added.
        host.Clock.Advance(TimeSpan.FromDays(1));
        host.Ask(32, 1, []);
        // One grant holds the rewards of the task and of the chest together, joined by bars.
        Assert.Equal(["9,99901,500|9,99902,5|6,12082,1"], host.See(static player => player.Part<RewardCenter.State>().Grants.Where(static grant => grant.Title == "每日任务").Select(static grant => grant.Reward).ToArray()));
    }

    [Fact]
    public void SuggestionsAreInTheTablesOrder()
    {
        var model = ModelManager.GetModel<BecomeStrongModel>();
        List<int> order = [];
        // Turns each suggestion into its sort number from the table, in the order in which the
        // list arrived.
        model.AddObserver(BecomeStrongEventType.GET_STRONG_SUCC, ways => order = [.. ((ListCollection)ways!).Cast<List_StrongValue>().Select(static way => XmlModel.Get<XmlBestrong>(way.id)!.sort)]);
        model.DoGetStrong();
        // Waiting for a number keeps the comparison from passing on an empty list.
        host.RunUntil(() => order.Count > 0);
        Assert.Equal(order.Order(), order);
    }

    [Fact]
    public void TasksCanBeReachedAgainAfterSuggestionsStoodThere()
    {
        // Suggestions fill the same list with rows of another kind; back on the daily tab, the
        // first row's button has to lead to its own task's place again.
        host.Tap("Modules/BecomeStrong/Canvas/Top/Tab/Strong");
        host.Run(1);
        host.Tap("Modules/BecomeStrong/Canvas/Top/Tab/Everyday");
        host.Run(1);
        host.Tap(host.Find(Screen + "ScrollView/ListContent").Children[0].Find("GoBtn")!);
        host.RunUntil(static () => ModuleManager.Current!.Name == ModuleName.Shop);
    }
}
