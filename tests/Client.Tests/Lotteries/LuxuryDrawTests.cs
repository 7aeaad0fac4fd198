using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class LuxuryDrawTests
{
    /// <summary>The ring may have changed since it was drawn.</summary>
    [Fact]
    public void APrizeThatIsNotInTheRingIsShownAllTheSame()
    {
        using var host = new ClientHost(new HostOptions { Player = "middle" });
        host.Enter();
        host.Do(static player => Calendar.Call(player.World, 22));
        ModelManager.GetModel<MoreActivityModel>().defaultModule = ModuleName.LuxuryDraw;
        host.OpenModule(ModuleName.MoreActivity);
        host.Run(1);
        ModelManager.GetModel<LuxuryDrawModel>().NotifyAnObserver(LuxuryDrawModel.AWARD_RESULT, ResourceValue.ParseAll("6,12139,1"));
        host.Run(0.5f);
        Assert.NotNull(PopupManager.Root!.Find("RewardPopup(Clone)"));
    }
}
