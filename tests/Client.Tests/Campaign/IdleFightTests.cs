/*
 * Runs the client against a local server through ClientHost and checks the fights that go on by
 * themselves on the home screen, and what the player earns while away. The first test drives the
 * real module: it hides and shows it, then compares HandUpModel with what the controls display.
 * The other two move the host's clock and look at the player's silver and letters on the server.
 * Each test builds its own host, so no clock or player state passes between them.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The fights that the home screen shows by itself.</summary>
public sealed class IdleFightTests
{
    [Fact]
    public void AFightWaitsWhileItIsHiddenAndItsGainsReachTheCounters()
    {
        using var host = new ClientHost(new HostOptions { Player = "middle" });
        var home = host.OpenModule(ModuleName.HandUp);
        var model = ModelManager.GetModel<HandUpModel>();
        HandUpBattleController? Fight() => home.GetBelow<HandUpBattleController>().FirstOrDefault();

        // Some actions must have been played first, so that hiding interrupts a fight that is
        // really under way.
        host.RunUntil(() => model.IsInBattle && model.ActionIndex > 3);
        home.Active = false;
        host.Run(1);
        // Read only after a short run in the hidden state; over the long run that follows, not a
        // single action may be added.
        var played = model.ActionIndex;
        host.Run(30);
        Assert.Equal(played, model.ActionIndex);
        home.Active = true;
        host.RunUntil(() => home.GetBelow<HandUpBattleFinish>().Count > 0, 90);
        // The equality holds both ways: a card at 0 must be marked dead, and one with anything
        // left must not.
        Assert.All(home.GetBelow<UIBattleHalfBodyRender>(), card => Assert.Equal(card.RemainHP == 0, card.Dead));

        host.RunUntil(() => Fight() is null);
        Assert.False(model.IsInBattle);
        host.Run(1);
        Assert.Equal($"{model.Gains.Silver}", home.Find<Label>("Foreground/Top/Silver/Label")!.Text);

        // Leaving in the middle of the next one doesn't keep those after it away.
        host.RunUntil(() => Fight() is not null, 90);
        // The module is hidden a little way into the fight, and a single tick must be enough for
        // the model to leave the battle.
        host.Run(3);
        ModuleManager.Hide();
        host.Tick();
        Assert.False(model.IsInBattle);
    }

    /// <summary>The connection may have outlived it.</summary>
    [Fact]
    public void ANightOfTheMachineIsPaidLikeAnAbsenceAndOnce()
    {
        using var host = new ClientHost(new HostOptions { Player = "middle" });
        host.Enter();
        host.Run(2);
        // Taken after entering and a short run, so the difference below measures what the eight
        // hours bring.
        var silver = host.See(static player => player.User.silver);
        host.Clock.Advance(TimeSpan.FromHours(8));
        host.WaitFor(() => host.See(static player => player.Part<Mailbox.State>().Letters.Exists(static letter => letter.Title == "离线挂机报告")));
        var paid = host.See(static player => player.User.silver);
        Assert.InRange(paid - silver, 20_000, 100_000);
        // The clock is set back, and right again.
        foreach (var days in (int[])[-1, 1])
        {
            // The two steps cancel out, so the clock ends where it began. The second is still a
            // jump of a whole day forward from the first, and must not be paid as another absence.
            host.Clock.Start += TimeSpan.FromDays(days);
            host.Server.World.RunEverySecond();
        }

        Assert.Equal(paid, host.See(static player => player.User.silver));
    }

    /// <summary>The game may ask for something before the server's next second.</summary>
    [Fact]
    public void ANightOfTheMachineIsToldByLetter()
    {
        using var host = new ClientHost(new HostOptions { Player = "middle" });
        host.Enter();
        host.Clock.Start += TimeSpan.FromDays(1);
        // Nothing runs between the jump and this request, and the check below doesn't wait: the
        // letter must exist by the time the answer is back.
        host.Ask(24, 12, []);
        Assert.True(host.See(static player => player.Part<Mailbox.State>().Letters.Exists(static letter => letter.Title == "离线挂机报告")));
    }
}
