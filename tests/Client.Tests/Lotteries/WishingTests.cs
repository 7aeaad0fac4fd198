/*
 * Rolls the wishing machine once through a ClientHost and checks that its reels spell the gold
 * that came back, also when the page is opened again. Open leads the hub to the page, and Shown
 * joins the reels' pictures into one string.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class WishingTests : IDisposable
{
    const string page = "Modules/MoreActivity/Wishing";
    const int wealth = 9;

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public void Dispose() => host.Dispose();

    void Open()
    {
        // The hub needs both the module and the calendar id before it opens.
        var hub = ModelManager.GetModel<MoreActivityModel>();
        (hub.defaultModule, hub.defaultId) = (ModuleName.Wishing, wealth);
        host.OpenModule(ModuleName.MoreActivity);
        host.Run(1);
    }

    /// <summary>What stands in the windows: at rest the first of each strip, after a roll the last.</summary>
    string Shown() => string.Concat(host.Find($"{page}/Machine/Cells").GetBelow<UIWishingGoldCellItemRenderer>().Select(static reel =>
        reel.Object.Find("Strip")!.Children.MinBy(digit => MathF.Abs(digit.Y + digit.Parent!.Y))!.Get<Sprite>()!.Picture));

    [Fact]
    public void TheReelsRollOutWhatComesBackAndStillShowItAtTheNextVisit()
    {
        host.Enter();
        host.Do(static player => Calendar.Call(player.World, wealth));
        Open();
        Assert.Equal("---000", Shown());
        var gold = GlobalModel.GetUser().gold;
        host.Tap($"{page}/ButtonWish");
        // The popup comes later than the gold, so the label is checked in between.
        host.RunUntil(() => GlobalModel.GetUser().gold != gold);
        Assert.Equal($"{gold}", host.Find("Modules/MoreActivity/SubUserInfo/GoldValue").Get<Label>()!.Text);
        host.RunUntil(static () => PopupManager.Root!.Find("RewardPopup(Clone)") is not null);
        // The first offering was 50.
        var returned = $"{GlobalModel.GetUser().gold - gold + 50}";
        // If gold goes from 1000 to 1010, then 60 came back and the six reels read ---060.
        Assert.Equal("---0" + returned, Shown());
        RewardPopup.Hide();
        ModuleManager.Hide(ModuleManager.Current!, true);
        host.Run(1);
        Open();
        // Only the end is compared at the second visit.
        Assert.EndsWith(returned, Shown());
    }
}
