/*
 * Plays through purchases that pay back later (month cards, the advanced card, level funds and a
 * recharge event) with a running client and its local server. The constructor enters the game and
 * gives the player gold and a VIP level before a test begins, and Dispose ends the host. A test
 * typically opens an event page, taps a button, runs the client until the answer shows, and
 * compares the user's gold with what it was. Where the page is not enough, host.See and host.Do
 * reach the player on the server, and the host's clock is moved on.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What is paid once and comes back by and by.</summary>
public sealed class FundTests : IDisposable
{
    readonly ClientHost host = new();

    public FundTests()
    {
        host.Enter();
        host.See(static player =>
        {
            player.User.vip_lv = 10;
            player.Add(MajorType.Gold, 20000);
            return 0;
        });
        host.Run(1);
        // The server's player got this level above; the client reads its own user, which is set by
        // hand so that both sides agree.
        GlobalModel.GetUser().vip_lv = 10;
    }

    public void Dispose() => host.Dispose();

    static UserValue User => GlobalModel.GetUser();

    /// <summary>
    /// Waits for the reward window before it taps, because the answer to a claim comes some ticks
    /// later. The run after the tap gives the window time to close before the caller goes on.
    /// </summary>
    void CloseReward()
    {
        host.RunUntil(() => host.Root.Find("RewardPopup(Clone)") is not null);
        host.Run(1);
        host.Tap("RewardPopup(Clone)/Popup/Background/Confirm");
        host.Run(1);
    }

    [Fact]
    public void AMonthCardGivesBackATenthMoreWhenDaysAreForgotten()
    {
        var page = host.OpenEvent(18, ModuleName.MonthCard);
        var gold = User.gold;
        host.Tap(page.Find("Small/Buy")!);
        host.RunUntil(() => User.gold == gold - 3000);
        host.RunUntil(static () => Waiting.At(ModuleName.MonthCard));
        host.Run(1);
        // The same button buys first and claims afterwards: 3000 paid and 110 claimed leave 2890
        // less than at the start.
        host.Tap(page.Find("Small/Buy")!);
        CloseReward();
        Assert.Equal(gold - 3000 + 110, User.gold);
        Assert.False(page.Find<Button>("Small/Buy")!.Usable);

        host.Tap("Modules/MoreActivity/Head/Close");
        // The old waiting mark has to be gone before midnight, or the wait for the new day's mark
        // would succeed at once.
        host.RunUntil(static () => !Waiting.At(ModuleName.MonthCard));
        host.WaitUntil("0:00");
        ModelManager.GetModel<GlobalModel>().DoUpdatePower();
        host.RunUntil(static () => Waiting.At(ModuleName.MonthCard));

        host.Clock.Advance(TimeSpan.FromDays(39));
        // Claims on the server itself and measures the gold there, so neither page nor reward
        // window takes part.
        long Claim() => host.See(static player =>
        {
            var before = player.User.gold;
            MonthCards.Claim(player, 0);
            return player.User.gold - before;
        });
        // One day was claimed through the page, so 29 are left, 29 * 110 = 3190. Both claims
        // together make 3300, a tenth more than the 3000 paid, although more than 39 days have
        // gone by.
        Assert.Equal(29 * 110, Claim());
        // With nothing left the server refuses, rather than granting a claim of zero.
        Assert.Throws<Refusal>(() => Claim());
    }

    [Fact]
    public void TheLargeMonthCardIsForLife()
    {
        var page = host.OpenEvent(18, ModuleName.MonthCard);
        var model = ModelManager.GetModel<MonthCardModel>();
        host.Do(static player => Ledger.Recharge(player, 300));
        model.DoBuyMonthPay(1);
        // The label says "permanent" once the purchase has reached the page; claiming earlier
        // would race against it.
        host.RunUntil(() => page.Find<Label>("Large/Days")!.Text.Contains("永久", StringComparison.Ordinal));
        foreach (var days in (int[])[40, 1])
        {
            host.Clock.Advance(TimeSpan.FromDays(days));
            var gold = host.See(static player => player.User.gold);
            model.DoGetMonthPayReward(1);
            CloseReward();
            // The day of purchase counts as well, so 40 days later 41 * 120 = 4920 are due. That
            // claim settles them, and one day after it brings 120.
            Assert.Equal(gold + 120 * (days == 40 ? 41 : 1), User.gold);
        }
    }

    [Fact]
    public void TheAdvancedCardPaysForLevelsAndDays()
    {
        var page = host.OpenEvent(5101, ModuleName.SpecialMonthCard);
        var gold = User.gold;
        host.Tap(page.Find("Buy")!);
        host.RunUntil(() => User.gold == gold - 8888);
        host.RunUntil(() => Waiting.At(ModuleName.SpecialMonthCard));
        foreach (var tab in new[] { "Levels", "Days" })
        {
            host.Tap(page.Find(tab)!);
            host.Run(0.5f);
            var before = EventPages.Count(12071);
            host.Tap(page.Rows<SpecialMonthCardItemValue>()[0].Row.Find("Get")!);
            CloseReward();
            Assert.True(EventPages.Count(12071) > before);
        }

        // The loop ended on the days' tab. Its first row was claimed there, so the row with id 2
        // now stands on top.
        Assert.Equal(2, page.Rows<SpecialMonthCardItemValue>()[0].Data.id);
    }

    [Theory]
    [InlineData(3, 1000, 100)]
    [InlineData(79, 2000, 200)]
    [InlineData(80, 5000, 500)]
    public void AFundComesBackWithTheLevels(int id, int price, int first)
    {
        var page = host.OpenEvent(id, ModuleName.GrowthProject);
        var gold = User.gold;
        host.Tap(page.Find("Buy")!);
        host.RunUntil(() => User.gold == gold - price);
        // Less gold does not yet mean that the rows are up to date, so the first one's status is
        // awaited before its button is tapped.
        host.RunUntil(() => page.Rows<GrowthProjectItemValue>()[0].Data.status == 1);
        host.Run(1);
        host.Tap(page.Rows<GrowthProjectItemValue>()[0].Row.Find("Get")!);
        CloseReward();
        Assert.Equal(gold - price + first, User.gold);
        var total = ModelManager.GetModel<GrowthProjectModel>().GetRewardListConllection().OfType<GrowthProjectItemValue>().Sum(static row => row.gold);
        // The rows add up to a fifth more than the price: 1000 * 12 / 10 = 1200. Multiplying first
        // keeps the whole-number division exact.
        Assert.Equal(price * 12 / 10, total);
    }

    /// <summary>Some servers tell neither the VIP level that a purchase asks for nor the card's price.</summary>
    [Theory]
    [InlineData(79, ModuleName.GrowthProject, 7, "Condition", "VIP7玩家及以上可购买")]
    [InlineData(5101, ModuleName.SpecialMonthCard, 50, "Price/Label", "8888")]
    public void AnOfferIsCompleteWithoutTheServersHelp(int id, string module, byte command, string label, string text)
    {
        // The answer fed in below holds a bare result, without condition or price, so the label's
        // text cannot come from it.
        var page = host.OpenEvent(id, module);
        ((ISocketListener)SocketManager.GetInstance()).OnReceive(new SocketProtocol
        {
            Dest = 24, Cmd = command, Response = new ASObject { ["actionResult"] = new ASObject { ["result"] = 1 } },
        });
        host.Tick();
        Assert.Equal(text, page.Find<Label>(label)!.Text);
    }

    [Fact]
    public void ScriptsHearOnceThatNothingIsLeftToClaim()
    {
        host.Do(static player =>
        {
            player.User.level = 19;
            // The purchases are skipped: fund 3 and the card's first day are written straight into
            // the server's state.
            player.Part<GrowthFunds.State>().Paid[3] = [];
            player.Part<AdvancedCard.State>().Begin = player.World.Today;
        });
        var (card, fund, heard) = (ModelManager.GetModel<SpecialMonthCardModel>(), ModelManager.GetModel<GrowthProjectModel>(), new List<string>());
        card.AddObserver("OnGetSpecialMonthCardSucceed", data => heard.Add($"{((ASObject)data!).Int("id")}"));
        card.AddObserver("SpecialMonthCardRedDot", _ => heard.Add("card"));
        fund.AddObserver("GrowthProjectRedDot", data => heard.Add($"fund {data}"));
        using var scripts = new ScriptState();
        scripts.DoString("""
            cards, funds = ModelManager.GetModel("SpecialMonthCardModel"), ModelManager.GetModel("GrowthProjectModel")
            cards:DoOpenSpecialMonthCard()
            funds:DoGrowOpenTreasure(3)
            """);
        // Both answers have to arrive before the scripts check the counts and claim, since they
        // read what the models hold.
        host.RunUntil(() => fund.growthProjectValue.get == 1 && card.Info.day == 1);
        scripts.DoString("""
            assert(cards.counts == 1 and cards.counts1 == 0 and cards.Toggle2RedDot)
            cards:SetToggle2RedDot(false)
            assert(not cards.Toggle2RedDot)
            cards:DoGetSpecialMonthCard(2, 1)
            funds:DoGetGrowTreasure(2, 15, 100, 3)
            """);
        host.RunUntil(() => heard.Count == 3);
        scripts.DoString("cards:SetSpecailMonthCardRedDot() funds:SetRedDot()");
        // The claims bring the first three messages. Of the two calls made afterwards the fund's
        // is heard again, while the card's stays silent.
        Assert.Equal(["1", "card", "fund 1", "fund 1"], heard);
    }

    [Fact]
    public void ADaysRechargeBringsAGiftAndOpensTheOffer()
    {
        host.See(static player =>
        {
            Ledger.Recharge(player, 1600);
            return 0;
        });
        var page = host.OpenEvent(75, ModuleName.RechargeRelax);
        host.Tap(page.Find("DayRwardCanvas/ReceiveBtn")!);
        CloseReward();
        Assert.Equal(ButtonState.Claimed, page.Find<Button>("DayRwardCanvas/ReceiveBtn")!.Text);
        host.Tap(page.Find("Offers")!);
        host.Run(0.5f);
        var gold = User.gold;
        host.Tap(page.Find("DayDiscountCanvas/ReceiveBtn")!);
        CloseReward();
        // The price is taken from the offer's own data, so the check holds whichever offer the day
        // brings.
        Assert.Equal(gold - page.Find<DayDiscountCanvas>("DayDiscountCanvas")!.Data!.change.changegold, User.gold);

        // The chest comes when all days are over.
        int Grants() => host.See(static player => { Calendar.IsRunning(player.World, 75); return player.Part<RewardCenter.State>().Grants.Count; });
        // Grants asks the calendar before it counts and drops the answer: the question lets the
        // calendar notice that the event is over.
        var before = Grants();
        host.Clock.Advance(TimeSpan.FromDays(14));
        Assert.True(Grants() > before);
    }

    [Fact]
    public void APageStaysWhereOneHasClaimed()
    {
        host.Do(static player => player.Part<AdvancedCard.State>().Begin = player.World.Today);
        var page = host.OpenEvent(5101, ModuleName.SpecialMonthCard);
        var window = page.Find("ScrollView")!;
        window.Get<ScrollView>()!.ScrollBy(new Vector2(0, 50));
        // Taken after the scrolling, so a list that jumps back to its top after a claim would fail
        // the check.
        var place = window.Position;
        host.Tap(window.GetBelow<Button>().Find(static button => button.Usable)!.Object);
        CloseReward();
        Assert.Equal(place, window.Position);
    }

    /// <summary>It opens at today, from where one turns back to what was left, and stays there.</summary>
    [Fact]
    public void TheGiftOfAnEarlierDayCanStillBeClaimed()
    {
        host.Do(static player =>
        {
            // The event has to run before the recharge, or the 60 would not fall into it; it is
            // called only where it is not running already.
            if (!Calendar.IsRunning(player.World, 75))
                Calendar.Call(player.World, 75);
            Ledger.Recharge(player, 60);
        });
        host.Clock.Advance(TimeSpan.FromDays(2));
        var page = host.OpenEvent(75, ModuleName.RechargeRelax);
        string Shown() => Label.Strip(page.Find<Label>("DayRwardCanvas/Label")!.Text);
        host.RunUntil(() => Shown().Contains("第3天", StringComparison.Ordinal));
        // Two days after the recharge the page opens at day 3. Each step turns back by one, to day
        // 2 and then to day 1, on which the 60 were paid.
        for (var day = 2; day >= 1; day--)
        {
            host.Run(1);
            page.Find<CentreOnChild>("DayRwardCanvas/ScrollView/ListContent")!.Step(1);
            Assert.Contains($"第{day}日", Shown());
        }

        host.Tap(page.Find("DayRwardCanvas/ReceiveBtn")!);
        CloseReward();
        Assert.Contains("第1", Shown());
        Assert.Equal(ButtonState.Claimed, page.Find<Button>("DayRwardCanvas/ReceiveBtn")!.Text);
    }
}
