/*
 * Runs the client against a local server to check events whose steps are reached by paying,
 * spending or growing stronger, and then claimed. The constructor enters the game; a test changes
 * the player on the server through host.Do or host.See, opens the event's page with Open, and
 * waits until the renderers or item counts show the result. A step whose flag is 1 can be claimed.
 * The script and strength tests skip the pages and talk to the model or the server directly.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class LadderTests : IDisposable
{
    readonly ClientHost host = new();

    public LadderTests() => host.Enter();

    public void Dispose() => host.Dispose();

    List<AccPayGiftItemRenderer> Open(int id, string module)
    {
        host.OpenEvent(id, module);
        // The page exists before its rows are filled, so this waits for data in the first
        // renderer; steps read earlier would have a null Data.
        host.RunUntil(() => Steps(module) is [{ Data: not null }, ..]);
        return Steps(module);
    }

    /// <summary>
    /// Gives an empty list while the page isn't built, which lets RunUntil poll it from the first
    /// frame.
    /// </summary>
    List<AccPayGiftItemRenderer> Steps(string module) => host.Root.Find($"Modules/MoreActivity/{module}/ScrollView/ListContent")?.GetBelow<AccPayGiftItemRenderer>() ?? [];

    /// <summary>This player has paid before.</summary>
    [Fact]
    public void APaymentIsSeenOnTheOpenPage()
    {
        var steps = Open(4, ModuleName.AccPay);
        RechargePopup.Buy(XmlModel.GetAll<XmlCharge>().Find(static goods => goods.price == 6)!);
        // The renderer fetched before the purchase is watched, so the open page itself must take
        // in the payment; reopening it would prove nothing.
        host.RunUntil(() => steps[0].Data is ASObject row && row.Int("flag") == 1);
    }

    [Fact]
    public void APaymentWhoseGiftsAreAllClaimedIsNotCalledMissing()
    {
        host.Do(static player => Ledger.Recharge(player, 6480));
        host.Tap(Open(5801, ModuleName.AccDayPerpay)[0].Object.Find("Get")!);
        host.RunUntil(() => Steps(ModuleName.AccDayPerpay).Exists(static step => step.Object.Find<Button>("Get")!.Text == ButtonState.Claimed));
    }

    [Fact]
    public void ScriptsListTheStepsAndClaimOne()
    {
        host.See(static player =>
        {
            Ledger.Recharge(player, 60);
            return Calendar.Call(player.World, 32);
        });
        // The count is taken before the claim, because the player may already own some of item
        // 12082.
        var (model, before, told) = (ModelManager.GetModel<AccPayGiftModel>(), EventPages.Count(12082), "");
        model.AddObserver("GetAccPayListResult", answer => told = Json.Write(answer));
        using var scripts = new ScriptState();
        scripts.DoString("""
            gifts = ModelManager.GetModel("AccPayGiftModel")
            gifts:DoGetAccPayGiftListRequest({ activity_id = 32 })
            """);
        // The claim has to wait for the list: Rewards is read below, and the 60 shows that the
        // payment was counted.
        host.RunUntil(() => told.Contains("\"pgold\":60", StringComparison.Ordinal));
        scripts.DoString("""
            gifts.Index = 0
            gifts:DoGetAccPayRewardGiftRequest({ gold = 60, activity_id = 32 })
            """);
        host.RunUntil(() => EventPages.Count(12082) == before + model.Rewards[0][0].num);
    }

    /// <summary>Each step is claimed once; what nobody claimed waits in the reward center after the event.</summary>
    [Theory]
    [InlineData(4, ModuleName.AccPay, 12082, 3, 2)]
    [InlineData(32, ModuleName.AccPayGift, 12082, 2, 2)]
    [InlineData(5, ModuleName.AccConsume, 12031, 2, 2)]
    [InlineData(5801, ModuleName.AccDayPerpay, 12082, 2, 2)]
    public void WhatIsReachedCanBeClaimedOnce(int id, string module, int item, int count, int ready)
    {
        host.See(static player =>
        {
            Ledger.Recharge(player, 60);
            Ledger.Recharge(player, 300);
            // 60 + 300 are paid in and the same 360 spent, so one setup serves the paying ladders
            // as well as the spending one.
            player.Pay(MajorType.Gold, 360);
            return 0;
        });
        bool IsReady(AccPayGiftItemRenderer step) => step.Data is ASObject row && row.Int("flag") == 1;
        var steps = Open(id, module);
        Assert.Equal(ready, steps.Count(IsReady));
        var before = EventPages.Count(item);
        host.Tap(steps.First(IsReady).Object.Find("Get")!);
        host.RunUntil(() => EventPages.Count(item) == before + count);
        // Claiming must use up one ready step and leave the others, so 2 becomes 1.
        host.RunUntil(() => Steps(module).Count(IsReady) == ready - 1);

        // While the event runs, unclaimed steps stay on its page and nothing is granted yet.
        Assert.Equal(0, host.See(static player => player.Part<RewardCenter.State>().Grants.Count));
        host.Clock.Advance(TimeSpan.FromDays(14));
        // The result of IsRunning is dropped: it is called for its effect on the calendar, before
        // the grants are counted in the same visit.
        Assert.NotEqual(0, host.See(player => { Calendar.IsRunning(player.World, id); return player.Part<RewardCenter.State>().Grants.Count; }));
    }

    /// <summary>Beginners who stand there for a while take nothing away.</summary>
    [Fact]
    public void StrengthThatWasReachedCanBeClaimedWithAWeakerLineUp()
    {
        host.See(static player => Calendar.Call(player.World, 5701));
        int CountReady() => ((object?[])host.Ask(24, 52, [])["listInfo"]!).Cast<ASObject>().Count(static step => step.Int("has") == 1);
        Assert.Equal(0, CountReady());
        host.Do(static player =>
        {
            // Strength is measured at level 160 and again at 1. The five steps must survive the
            // second measurement, so the best value counts and not the latest.
            foreach (var level in (int[])[160, 1])
            {
                player.Things.Heroes.ForEach(hero => hero.hero_level = level);
                Power.Measure(player);
            }
        });
        Assert.Equal(5, CountReady());
    }
}
