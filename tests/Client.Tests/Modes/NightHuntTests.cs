/*
 * Plays a night's hunt: catching suspects, filling the set of wanted ones, claiming rewards and
 * starting anew. A night has twelve catches, and many tests begin close to that end by writing
 * catches, bounty or sets into the server's state through Arrange. This must come before Open,
 * which loads the lists the client then works with. After that, taps or requests act, and the
 * model, the player's marks or the server's state are read once the host has run. Midnight is
 * reached by moving the clock.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>A night's hunt, by taps.</summary>
public sealed class NightHuntTests : IDisposable
{
    const string Place = "Modules/Ghost/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    static GhostModel Model => ModelManager.GetModel<GhostModel>();

    public void Dispose() => host.Dispose();

    void Arrange(Action<NightHunt.State> arrange) => host.Do(player => arrange(player.Part<NightHunt.State>()));

    /// <summary>
    /// Waits for the reward rows and not just for the module, because tests read them by index.
    /// </summary>
    void Open()
    {
        host.OpenModule(ModuleName.Ghost);
        host.RunUntil(() => Model.ghostExchangeDataValue.Count > 0);
        host.Run(1);
    }

    /// <summary>
    /// Takes a place counted from 1. The catch is done when the count has risen and the effect has
    /// ended; going on earlier would tap into the running effect.
    /// </summary>
    void Catch(int place)
    {
        var before = Model.ghostListValue!.cur;
        host.Tap(host.Find(Place + "GhostChoose/Grid").Children[place - 1]);
        host.RunUntil(() => Model.ghostListValue!.cur > before && !Model.isShowingEffect);
        host.Run(0.2f);
    }

    [Fact]
    public void AWholeSetPaysMoreAndItsRewardsAreClaimedOnce()
    {
        host.Enter();
        // The first four suspects are exactly the wanted ones, so catching places 1 to 4 fills the
        // set without a miss.
        Arrange(state => (state.Wanted, state.Suspects) = ([1, 2, 3, 4], [1, 2, 3, 4, 5]));
        Open();
        for (var place = 1; place <= 4; place++)
            Catch(place);
        Assert.Equal((4, 47), (Model.ghostListValue!.cur, Model.ghostListValue.num));
        // A full set gives way to a fresh one, so no target is marked as caught.
        Assert.All(Model.ghostListValue.Targets, static target => Assert.Equal(0, target.status));

        host.Tap(Place + "GhostChoose/BottomInfo/Reward");
        host.Run(0.5f);
        host.Tap(Place + "RewardPanel/GetReward");
        host.RunUntil(() => RewardPopup.IsOpen && Model.ghostExchangeDataValue[1].status == 2);
        // A bounty of 47 reaches the first two rewards. One tap claims both, shown as 2, and the
        // other four stay at 0.
        Assert.Equal([2, 2, 0, 0, 0, 0], Model.ghostExchangeDataValue.Select(static row => row.status));
    }

    /// <summary>To whoever stays in the game.</summary>
    [Fact]
    public void AHuntThatIsOverCallsAgainAfterMidnight()
    {
        host.Enter();
        // One catch is left of the twelve, so the request below ends the night and the next one
        // claims its reward.
        Arrange(static state => (state.Catches, state.Bounty) = (11, 20));
        host.Ask(7, 2, new ASObject { ["pos"] = 1 });
        host.Ask(7, 5, []);
        // The mark goes out once there is nothing left to catch or to claim. Waiting for that
        // first makes its return after midnight mean something.
        host.RunUntil(static () => GlobalModel.GetUser().GetMark(Marks.Ghosts) == 0);
        host.WaitUntil("0:00");
        host.RunUntil(static () => GlobalModel.GetUser().GetMark(Marks.Ghosts) == 1);
    }

    [Fact]
    public void TheRestOfASetCanBeBoughtWhileThereAreCatchesForIt()
    {
        host.Enter();
        // Three of the set are missing and three of twelve catches are left, so buying the rest
        // just fits.
        Arrange(state => (state.Wanted, state.Caught, state.Catches) = ([1, 2, 3, 4], [1], 9));
        Open();
        var gold = GlobalModel.GetUser().gold;
        host.Tap(Place + "GhostChoose/Ghost/OneKeyCatch");
        host.RunUntil(() => Model.ghostListValue!.cur == 12 && !Model.isShowingEffect);
        // The three bought ghosts cost 30 gold together.
        Assert.Equal((46, gold - 30), (Model.ghostListValue!.num, GlobalModel.GetUser().gold));

        // A night begins anew only when nothing waits to be claimed.
        using var other = new TestClient(host.Server);
        other.Enter(host.Server, "守夜人");
        // The newcomer is the last player in the world. He has used all his catches but has 20 of
        // bounty unclaimed, so the first request for a new night is refused with 0 and the one
        // after claiming succeeds.
        host.Do(static player => (player.World.Players.Last().Part<NightHunt.State>().Catches, player.World.Players.Last().Part<NightHunt.State>().Bounty) = (12, 20));
        Assert.Equal(0, other.Ask(7, 8)["result"]);
        Assert.Equal(1, other.Ask(7, 5)["result"]);
        Assert.Equal(1, other.Ask(7, 8)["result"]);
        Assert.Equal(0, other.Ask(7, 1)["cur"]);
    }

    [Fact]
    public void WhatANightHasLeftUnclaimedWaitsInTheRewardCenter()
    {
        host.Enter();
        // Cleared so that old grants can't be taken for the one this night leaves.
        host.Do(static player => player.Part<RewardCenter.State>().Grants.Clear());
        Arrange(static state => (state.Bounty, state.Catches, state.Claimed) = (50, 7, [1]));
        host.Clock.Advance(TimeSpan.FromDays(1));
        host.Run(2);
        var grants = host.See(static player => player.Part<RewardCenter.State>().Grants);
        // Entries of a reward are parted by a bar. One of the rewards was claimed already, so a
        // single entry is left to hand over.
        Assert.Single(Assert.Single(grants, static grant => grant.Title == "夜猎").Reward.Split('|'));
        Assert.Equal((0, 0), host.See(static player => (player.Part<NightHunt.State>().Bounty, player.Part<NightHunt.State>().Catches)));
    }

    [Fact]
    public void NobodyIsOfferedANewNightThatMidnightHasBrought()
    {
        host.Enter();
        // With the twelve catches used up, the button offers a new night.
        Arrange(static state => state.Catches = 12);
        Open();
        host.Tap(Place + "GhostChoose/Ghost/ResetCatchTime");
        host.Run(0.5f);
        var offer = host.Find(Place + "GhostResetCatchPanel");
        Assert.True(offer.Active);
        host.Clock.Advance(TimeSpan.FromDays(1));
        // Midnight gives the new night for nothing, so the offer has to close by itself, without a
        // tap.
        host.RunUntil(() => !offer.Active);
    }

    [Fact]
    public void ScriptsAskForTheRewardsAloneUntilTheNextList()
    {
        host.Enter();
        var heard = new List<string>();
        // Both events go into one list, which shows which came and in what order.
        foreach (var type in new[] { GhostEventType.HAS_CAN_EXCHANGE, GhostEventType.OPEN_EXCHANGE_SUCCEED })
            Model.AddObserver(type, _ => heard.Add(type));
        using var scripts = new ScriptState();
        scripts.DoString("""
            local hunt = ModelManager.GetModel("GhostModel")
            hunt.isCheckHasCanExchange = false
            hunt:DoOpenExchange()
            """);
        host.RunUntil(() => heard.Count > 0);
        // Turning the flag off silences the event about claimable rewards for this request, though
        // the rewards themselves arrive.
        Assert.Equal([GhostEventType.OPEN_EXCHANGE_SUCCEED], heard);
        Model.DoGetGhostList();
        // The script never turns the flag on again; asking for the list has to bring the event
        // back.
        host.RunUntil(() => heard.Contains(GhostEventType.HAS_CAN_EXCHANGE));
    }
}
