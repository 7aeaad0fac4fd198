/*
 * Starts the client for the first time with content addresses that can't be reached, and expects
 * an alert whose Yes button tries again and leads to the login.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public class FirstStartTests
{
    [Fact]
    public void WithoutANetworkItAsksAndThenGoesOn()
    {
        using var host = new ClientHost(new HostOptions { IsFirstStart = true });
        host.Expect("加载失败");
        var settings = BuildSettings.Current;
        BuildSettings.Current = settings with { ReleaseContent = "http://127.0.0.1:9", TestContent = "http://127.0.0.1:9" };
        host.RunUntil(() => host.Root.Find("Alert(Clone)") is not null);
        // Put back before Yes is tapped, so that the new try uses the real settings.
        BuildSettings.Current = settings;
        host.Run(0.5f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.RunUntil(static () => ModuleManager.Current.Live()?.Name == ModuleName.Login, 120);
    }
}
