/*
 * Checks the resource bar that SubUserInfoController puts on a screen. The tests write to the
 * client's own user value and notify GlobalModel's observers, then read the bar's labels. The
 * controller is static and remembers its current bar, so Depth, Reset and Hide act on the one
 * shown last.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class ResourceBarTests : IDisposable
{
    readonly ClientHost host = new();
    readonly UserValue user = GlobalModel.GetUser();

    public void Dispose() => host.Dispose();

    string Text(string name) => host.Find("Modules/SubUserInfo/" + name).Get<Label>()!.Text;

    void Change(Action change)
    {
        change();
        ModelManager.GetModel<GlobalModel>().NotifyAnObserver(GlobalEventType.UPDATE_USER_AFTER);
        host.Tick();
    }

    [Fact]
    public void ItFollowsThePlayerAndTellsWhatHasChanged()
    {
        (user.battle_num, user.silver, user.gold, user.exp, user.max_exp) = (12_000, 9999, 123_456, 333, 1000);
        SubUserInfoController.Show(host.ModulePlace, 60, -32, SubUserInfoType.Normal, 0, 0, 0);
        host.Tick();
        // From 10,000 on, power is shown in 万: 12,000 gives 1.20万. Silver of 9999 stays below that
        // and gold is written out in full. 333 of 1000 is 33%.
        Assert.Equal(("1.20万", "9999", "123456", "33%"), (Text("PowerValue"), Text("SilverValue"), Text("GoldValue"), Text("Level/ExpProgress/Label")));
        Assert.Equal("", Text("PowerAdd"));

        Change(() => (user.battle_num, user.silver) = (12_500, 250_000_000));
        // 12,500 less the former 12,000 is a gain of 500, in green. 250,000,000 silver is counted
        // in 亿, hundreds of millions.
        Assert.Equal(("1.25万", "[3CFD00]500", "2.50亿"), (Text("PowerValue"), Text("PowerAdd"), Text("SilverValue")));
        // With max_exp at 0 there is no percentage to work out, so the top level has to show "Max"
        // instead.
        Change(() => (user.battle_num, user.level, user.max_exp) = (12_000, user.max_level, 0));
        Assert.Equal(("[ff6a52]500", "Max"), (Text("PowerAdd"), Text("Level/ExpProgress/Label")));

        host.ModulePlace.Destroy();
        host.Tick();
        // The bar is destroyed by now; a notice that still reached it could throw here.
        Change(() => user.silver = 1);
    }

    [Fact]
    public void AnotherCallForTheSameScreenTurnsTheBarToItsResource()
    {
        host.LoadTables();
        SubUserInfoController.Show2(host.ModulePlace, 4, -32, 1);
        SubUserInfoController.Show(host.ModulePlace, 60, -32, SubUserInfoType.Other, ResourceType.DirectBid, 12020, 0, 5);
        host.Tick();
        Assert.Equal("0", Text("Extra/Label"));
        ModelManager.GetModel<GlobalModel>().AddDirect(new DirectValue { etid = 1, item_id = 12020, num = 7 });
        ModelManager.GetModel<GlobalModel>().NotifyAnObserver(GlobalEventType.UPDATE_DIRECT);
        Assert.Equal("7", Text("Extra/Label"));

        var panel = host.Find("Modules/SubUserInfo").Get<Panel>()!;
        SubUserInfoController.Depth(90);
        // Depth moves the panel but leaves the order at 5, the last argument of Show. Reset goes
        // back to the 60 given there.
        Assert.Equal((90, 5), (panel.Depth, panel.Order));
        SubUserInfoController.Reset();
        Assert.Equal(60, panel.Depth);
        SubUserInfoController.Hide();
        Assert.False(panel.Object.Active);
    }
}
