/*
 * Checks how the luxury draw's page shows prizes and its gift. Open makes a fresh host for each
 * test, with the activity called up before its page is opened, and the test disposes of it.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class LuxuryDrawTests
{
    /// <summary>The ring may have changed since it was drawn.</summary>
    [Fact]
    public void APrizeThatIsNotInTheRingIsShownAllTheSame()
    {
        using var host = Open();
        ModelManager.GetModel<LuxuryDrawModel>().NotifyAnObserver(LuxuryDrawModel.AWARD_RESULT, ResourceValue.ParseAll("6,12139,1"));
        host.Run(0.5f);
        Assert.NotNull(PopupManager.Root!.Find("RewardPopup(Clone)"));
    }

    /// <summary>What wasn't claimed lies in the reward center by then.</summary>
    [Fact]
    public void TheGiftThatStandsOpenOverMidnightIsNoLongerOnOffer()
    {
        using var host = Open();
        // Enough draws for the gift to be claimable, written straight into the server's state.
        host.Do(static player => Calendar.Get(player, 22).Of<LuxuryDraws.State>(player).Made[2] = 20);
        var model = ModelManager.GetModel<LuxuryDrawModel>();
        // The client hasn't heard of that change, so it asks for the activity anew before the gift
        // window opens.
        model.DoLuxuryDrawOpenRequest(new ASObject { ["activity_id"] = 22 });
        host.Run(1);
        var page = host.Find("Modules/MoreActivity/LuxuryDraw").Get<LuxuryDrawController>()!;
        page.OnGift();
        host.Run(0.5f);
        var take = page.Object.Find("LuxuryDrawReward/Canvas/BtnReward")!.Get<Button>()!;
        Assert.Equal("领取奖励", take.Text);
        // The window stays open over midnight, and its button must change from claiming to not
        // reached without being opened again.
        host.WaitUntil("0:00");
        host.Run(2);
        Assert.Equal("未达到", take.Text);
    }

    static ClientHost Open()
    {
        var host = new ClientHost(new HostOptions { Player = "middle" });
        host.Enter();
        host.Do(static player => Calendar.Call(player.World, 22));
        ModelManager.GetModel<MoreActivityModel>().defaultModule = ModuleName.LuxuryDraw;
        host.OpenModule(ModuleName.MoreActivity);
        host.Run(1);
        return host;
    }
}
