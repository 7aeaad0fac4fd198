using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The dragon to tap, by taps.</summary>
public sealed class DragonTests : IDisposable
{
    const string Place = "Modules/DragonQuest/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public DragonTests() => host.Enter();

    public void Dispose() => host.Dispose();

    DragonHunt.State State
    {
        get
        {
            var state = host.See(static player => player.Part<DragonHunt.State>());
            return state;
        }
    }

    string Text(string path) => host.Find(Place + path).Get<Label>()!.Text;

    [Fact]
    public void TheLastTapBringsItsGiftAndTheNextDragonHoweverSlowTheServerIs()
    {
        host.Do(static player => player.Part<DragonHunt.State>().Wounds = 19);
        host.OpenModule(ModuleName.DragonQuest);
        host.Run(1);
        Assert.Equal("1/20", Text("Boss/HPProgress/Label"));
        // Two are under way before the first one is answered; the second already wounds the next dragon.
        host.Server.Switches.Delay = TimeSpan.FromSeconds(0.9);
        host.Tap(Place + "Boss/Body");
        ModelManager.GetModel<DragonQuestModel>().DoChallengeUserDragon(0);
        host.RunUntil(() => Text("Boss/HPProgress/Label").EndsWith("/40", StringComparison.Ordinal));
        host.Run(1);
        Assert.Equal((2, 38), (State.Dragon, State.Attempts));
        Assert.Equal($"{40 - State.Wounds}/40", Text("Boss/HPProgress/Label"));
        Assert.NotNull(host.Root.Find("RewardPopup(Clone)"));
    }

    [Fact]
    public void AttemptsComeBackWithTimeAndForGold()
    {
        host.Do(static player => player.Part<DragonHunt.State>().Attempts = 0);
        host.OpenModule(ModuleName.DragonQuest);
        host.Run(1);
        host.Tap(Place + "Boss/Body");
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.RunUntil(() => Text("Bottom/BtnCount/Label") == "次数：1/40");
        host.Clock.Advance(TimeSpan.FromSeconds(900));
        host.Ask(17, 9, []);
        host.Run(1);
        Assert.Equal("次数：2/40", Text("Bottom/BtnCount/Label"));
    }
}
