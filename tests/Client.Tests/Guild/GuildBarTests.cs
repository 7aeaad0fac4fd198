/*
 * Goes from the main view of the guild's screen into four of its activities and taps Return on the
 * bar each time. The test passes only if the bar can be tapped in all of them and leads back to
 * the main view.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The bar of the guild's screen leads on from wherever one is.</summary>
public class GuildBarTests
{
    [Fact]
    public void ActivitiesLeaveTheBarFree()
    {
        const string place = "Modules/ArmyGroup/";
        using var host = new ClientHost(new HostOptions { Player = "top" });
        host.Enter();
        host.OpenModule(ModuleName.ArmyGroup);
        host.RunUntil(() => host.Root.Find(place + "Main") is { IsShown: true });
        foreach (var way in (string[][])[["Main/GroupWar"], ["Main/ZhuanPan"], ["Main/200005/House", "Activities/Buttons/Activity2/ActivityIcon"], ["Main/200005/House", "Activities/Buttons/Activity3/ActivityIcon"]])
        {
            foreach (var button in way)
            {
                // Gives the view opened by the tap before time to appear. Each way starts at Main,
                // which the wait at the end of the loop ensures.
                host.Run(1);
                host.Tap(place + button);
            }

            host.Run(2);
            host.Tap(place + "Navigations/Buttons/Return");
            host.RunUntil(() => host.Root.Find(place + "Main") is { IsShown: true });
        }
    }
}
