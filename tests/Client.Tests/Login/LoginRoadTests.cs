using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>From the first start into the game, as a player goes.</summary>
public class LoginRoadTests
{
    [Fact]
    public void ANewPlayerRegistersCreatesACharacterAndPlays()
    {
        using var host = new ClientHost(new HostOptions { IsFirstStart = true, Player = "begin" });
        host.Expect("类型错误:");
        host.RunUntil(() => ModuleManager.Current.Live()?.Name == "Login", 120);
        host.Run(1);
        host.Tap("Login/Bottom/EnterButton");
        host.Run(0.5f);
        const string form = "Login/AccountWindow(Clone)/NormalGame/Register";
        foreach (var (field, text) in (ReadOnlySpan<(string, string)>)[("Username", "lin2026"), ("Password1", "secret1"), ("Password2", "secret1")])
        {
            host.Tap($"{form}/Form/{field}/Input");
            host.Type(text);
        }

        host.Tap($"{form}/Register");
        host.RunUntil(() => host.Find("Login/Bottom/AccountButton/Label").Get<Label>()!.Text == "lin2026");
        host.Run(1);
        host.Tap("Login/Bottom/EnterButton");
        host.RunUntil(() => ModuleManager.Current.Live()?.Name == "Create");
        host.Run(0.5f);
        host.Tap("Create/AnchorBottom/NextStep");
        host.Run(0.2f);
        host.Find("Create/AnchorBottom/Nickname").Get<Input>()!.Text = "";
        host.Tap("Create/AnchorBottom/Nickname");
        host.Type("林间小鹿");
        host.Tap("Create/AnchorBottom/Create");
        host.RunUntil(() => ModuleManager.Current.Live()?.Name == "Load");
        Assert.Equal("林间小鹿", GlobalModel.GetUser().nickname);
        host.RunUntil(() => ModuleManager.Current.Live()?.Name != "Load", 60);
    }
}
