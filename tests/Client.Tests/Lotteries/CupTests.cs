using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The cups wait until the town is free, and give one prize a day.</summary>
public sealed class CupTests : IDisposable
{
    const string game = "CupPlayModule(Clone)";
    const string table = game + "/Background/Canvas/";

    readonly ClientHost host = new(new HostOptions { HasCupGame = true });

    public void Dispose() => host.Dispose();

    [Fact]
    public void OneCupADayIsPickedOnceNothingElseIsOpen()
    {
        host.Enter();
        ModuleManager.Show(ModuleName.City);
        RewardPopup.Show([new ResourceValue { bid = ResourceType.ResourceBid, id = MajorType.Gold, num = 1 }]);
        host.Run(5);
        Assert.Null(host.Root.Find(game));
        RewardPopup.Hide();
        host.Run(3);

        host.Tap(table + "BtnStart");
        host.Run(4);
        host.Tap(host.Find(table + "Cup").Children[3]);
        host.RunUntil(static () => RewardPopup.IsOpen);
        RewardPopup.Hide();
        host.Run(3);
        Assert.Null(host.Root.Find(game));
        Assert.Equal(0, GlobalModel.GetUser().GetMark(Marks.CupGame));
        Assert.Throws<InvalidOperationException>(() => host.Ask(24, 41, []));
        host.Tap("Alert(Clone)/ButtonGrid/Yes");

        // Nine days later a single cup is left, and after it all are there again.
        for (var day = 2; day <= 10; day++)
        {
            host.Clock.Advance(TimeSpan.FromDays(1));
            Assert.Equal(day - 1, Won());
            host.Ask(24, 41, []);
        }

        host.Clock.Advance(TimeSpan.FromDays(1));
        Assert.Equal(0, Won());
        // Who is in town at midnight needs no new entry, whether he has picked one the day before or not.
        host.RunUntil(() => host.Root.Find(game) is not null);
        host.Tap(game + "/Background/Close");
        host.Run(3);
        Assert.Null(host.Root.Find(game));
        host.WaitUntil("0:00");
        host.RunUntil(() => host.Root.Find(game) is not null);
        // Cups that lie there at midnight aren't offered again.
        host.WaitUntil("0:00");
        host.Run(3);
        host.Tap(game + "/Background/Close");
        host.Run(3);
        Assert.Null(host.Root.Find(game));
        // Nor to who comes back to town: he has closed them himself.
        ModuleManager.Show(ModuleName.Bag);
        ModuleManager.Hide();
        host.Run(3);
        Assert.Null(host.Root.Find(game));
    }

    [Fact]
    public void APrizeWhoseAnswerWasLostIsShownAndEndsTheGame()
    {
        host.Enter();
        ClientHost.LogInAgain();
        ModuleManager.Show(ModuleName.City);
        host.RunUntil(() => host.Root.Find(game) is not null);
        host.Run(1);
        host.Tap(table + "BtnStart");
        host.Run(4);
        host.Server.Switches.Lost.Add((24, 41));
        host.Tap(host.Find(table + "Cup").Children[3]);
        host.Run(0.2f);
        host.Server.DropConnections();
        host.Server.Switches.Lost.Clear();
        host.WaitFor(static () => RewardPopup.IsOpen);
        RewardPopup.Hide();
        host.Run(3);
        Assert.Null(host.Root.Find(game));
    }

    /// <summary>Nobody loses his first prize because he stays in the game.</summary>
    [Fact]
    public void WhoReachesItsLevelIsOfferedTheGameTheSameDay()
    {
        host.Enter();
        foreach (var (level, mark) in new[] { (11, 0), (12, 1) })
        {
            host.Do(player => player.User.level = level);
            host.RunUntil(() => GlobalModel.GetUser().GetMark(Marks.CupGame) == mark);
        }
    }

    int Won() => ((IEnumerable<object?>)host.Ask(24, 40, [])["reward"]!).Count(static prize => ((ASObject)prize!).Int("get") == 1);
}
