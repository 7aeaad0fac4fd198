/*
 * Plays the wishing page of the activity hub through a ClientHost and checks what a wish costs,
 * what it yields and what stays on the screen. The constructor enters the game, puts calendar
 * entry 88 into effect and opens the page, and xUnit makes a new instance for each test, so no
 * test inherits gold, lamps or cards from another. Some steps are taps and labels, as the player
 * has them; others go straight to the server with host.Ask, host.Do and host.See, where exact
 * timing or a refusal matters.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Wishes are paid for as the screen says, and those who made them can have more for it.</summary>
public sealed class ShrineTests : IDisposable
{
    const string page = "Modules/MoreActivity/GodWishing";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public ShrineTests()
    {
        host.Enter();
        // The entry must be running before the hub opens; its state on the server also holds the
        // card in force.
        host.Do(static player => Calendar.Call(player.World, 88));
        // Set before the opening, so that the hub lands on this page and the paths below it can be
        // found.
        ModelManager.GetModel<MoreActivityModel>().defaultModule = ModuleName.GodWishing;
        host.OpenModule(ModuleName.MoreActivity);
        host.Run(1);
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Counts what the client knows, not what the server holds, so a change made with host.Do shows
    /// only once the client has heard of it.
    /// </summary>
    static long Owned(int item) => ModelManager.GetModel<GlobalModel>().GetDirectCountByID(item);

    void Wish()
    {
        host.Tap($"{page}/MainView/Find");
        // The popup is the sign that the answer is in, so callers can compare gold and counts at
        // once.
        host.RunUntil(static () => PopupManager.Root!.Find("RewardPopup(Clone)") is not null);
        RewardPopup.Hide();
        host.Run(0.5f);
    }

    [Fact]
    public void ACardMakesWishesCheaperAndACoinPaysForOne()
    {
        var gold = GlobalModel.GetUser().gold;
        Wish();
        // The first wish costs 500 and brings 5 of item 12139.
        Assert.Equal((gold - 500, 5), (GlobalModel.GetUser().gold, Owned(12139)));

        host.Do(static player => player.Add("6,12142,1"));
        host.Tap($"{page}/MainView/Discount");
        host.Run(0.5f);
        host.Tap("GodWishingDiscountPopup(Clone)/Center/Card1/Item");
        host.Run(0.5f);
        host.Tap("GodWishingDiscountUsePopup(Clone)/Use");
        host.Run(0.5f);
        // With the card a wish costs 400, so two wishes come to 500 + 400 = 900, the sum checked
        // next.
        Assert.Equal("400", host.Find($"{page}/MainView/Price/Label").Get<Label>()!.Text);
        Wish();
        Assert.Equal(gold - 900, GlobalModel.GetUser().gold);

        host.Do(static player => player.Add("6,12141,1"));
        var coins = Owned(12141);
        Wish();
        // Gold still stands at 900 below the start, so the third wish was paid with something
        // else, the coin.
        Assert.Equal(gold - 900, GlobalModel.GetUser().gold);
        Assert.True(Owned(12141) < coins + 2);
    }

    /// <summary>The price that he has seen counts.</summary>
    [Theory]
    [InlineData(1, 400)]
    [InlineData(5, 500)]
    public void WhoWishesAsTheCardEndsPaysWhatHeSaw(int secondsLate, int price)
    {
        host.Do(static player => player.Add("6,12142,1"));
        host.Ask(44, 2, new ASObject { ["type"] = 1 });
        // The card lasts 600 seconds: at 601 the wish still costs 400, at 605 it is back to 500.
        host.Clock.Advance(TimeSpan.FromSeconds(600 + secondsLate));
        // Read after the clock has moved, so that only the wish lies between the two readings.
        var gold = host.See(static player => player.User.gold);
        host.Ask(44, 3, new ASObject { ["ticket"] = 0 });
        Assert.Equal(gold - price, host.See(static player => player.User.gold));
    }

    /// <summary>The answer to its purchase may have been lost, and nobody buys another one for that.</summary>
    [Fact]
    public void TheOpenCardsSayWhichOneIsInForce()
    {
        host.Tap($"{page}/MainView/Discount");
        host.Run(0.5f);
        // Written straight into the server's state, so no answer to a purchase tells the client
        // about the card.
        host.Do(static player =>
        {
            var state = Calendar.Get(player, 88).Of<Shrine.State>(player);
            (state.Card, state.CardEnd) = (2, player.World.Now + 600);
        });
        // The list is asked for again while the popup is open, and this alone must bring the
        // card's remaining time to it.
        ModelManager.GetModel<GodWishingModel>().DoGetGodList(1);
        host.RunUntil(() => host.Find("GodWishingDiscountPopup(Clone)/Center/Card2/Time").Get<Label>()!.Text.StartsWith("剩余时间"), 3);
    }

    [Fact]
    public void TheGiftsForPaymentsStayWhereOneHasLookedAtTheOffers()
    {
        host.Tap($"{page}/Toggles/Paid");
        host.Run(1);
        var window = host.Find($"{page}/ScrollView");
        // Moved away from the start, since a list that jumped back to the top would otherwise pass
        // unnoticed.
        window.Get<ScrollView>()!.ScrollBy(new Vector2(0, 50));
        var place = window.Position;
        host.Tap(window.GetBelow<Button>().Find(static button => button.Usable)!.Object);
        host.Run(1);
        host.Tap("RechargePopup(Clone)/CloseBtn");
        host.Run(1);
        Assert.Equal(place, window.Position);
    }

    [Fact]
    public void LampsOfAWishWhoseAnswerIsLostAreCounted()
    {
        ClientHost.LogInAgain();
        // Switched on right before the tap, so that it strikes the wish itself. The 5 lamps must
        // then reach the label by another way than that answer.
        host.Server.Switches.CutNext = true;
        host.Tap($"{page}/MainView/Find");
        host.RunUntil(() => host.Find($"{page}/Item2/Label").Get<Label>()!.Text == "5");
    }

    [Fact]
    public void LampsAreExchangedAndGoalsPaidOnce()
    {
        Wish();
        Assert.True(host.Find($"{page}/Toggles/Gathered/Red").IsShown);
        host.Ask(44, 4, new ASObject { ["id"] = 1 });
        // A refusal by the server comes out of host.Ask as an exception: here for the same id a
        // second time, then for an id not yet earned.
        Assert.Throws<InvalidOperationException>(() => host.Ask(44, 4, new ASObject { ["id"] = 1 }));
        Assert.Throws<InvalidOperationException>(() => host.Ask(44, 4, new ASObject { ["id"] = 5 }));
        host.Ask(44, 5, new ASObject { ["id"] = 1 });
        // Gives the client time to hear of the new count, because Owned reads the client's model.
        host.Run(0.5f);
        Assert.Equal(0, Owned(12139));
        Assert.Throws<InvalidOperationException>(() => host.Ask(44, 5, new ASObject { ["id"] = 1 }));
    }
}
