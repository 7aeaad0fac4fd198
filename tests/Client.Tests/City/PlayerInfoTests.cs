/*
 * Checks the player panel in the city and the popup that a tap on it opens. The constructor enters
 * the game, fills the shared UserValue, puts up the panel and taps it, so every test starts with
 * the popup open. The tests then change that value or the server's player and read the labels
 * through Text, which strips markup.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class PlayerInfoTests : IDisposable
{
    readonly ClientHost host = new();
    readonly UserValue user;

    public PlayerInfoTests()
    {
        host.Enter();
        user = GlobalModel.GetUser();
        (user.nickname, user.family_name, user.vip_lv, user.orders, user.orders_max) = ("[ff0000]甲", "00ff00", 16, 200, 200);
        host.Put("City/User");
        host.Tap("User");
        host.Run(1);
    }

    public void Dispose() => host.Dispose();

    string Text(string path) => Label.Strip(host.Find(path).Get<Label>()!.Text);

    [Fact]
    public void PanelAndPopupSayWhoThePlayerIsLetterByLetter()
    {
        // Text strips colour marks, so "[ff0000]" is left only if the label treats a player's name
        // as plain letters. Level 16 has to read as GM 1, not as 16.
        Assert.Equal(("[ff0000]甲", "【00ff00】", "GM 1", "200/200"), (Text("User/NickName"), Text("User/FamilyName"), Text("User/Vip"), Text("User/VitValue")));
        const string form = "UserPopup(Clone)/Form1/";
        Assert.Equal(("[ff0000]甲", "00ff00", "GM1"), (Text(form + "Nickname"), Text(form + "Limeng/Number"), Text(form + "Vip")));
    }

    [Fact]
    public void TheTimesRunAndWhatChangesShowsAtOnce()
    {
        (user.order_left_time, user.order_full_time) = (3725, 90);
        host.Run(1);
        // One second has run: 3725 becomes 3724 seconds, which is 01:02:04, and 90 becomes 89,
        // which is 00:01:29.
        Assert.Equal("体力恢复时间：01:02:04\n体力全部回满：00:01:29", Text("UserPopup(Clone)/Form3/OrderTime"));
        host.Tap("UserPopup(Clone)/Form1/Change");
        host.Run(1);
        Assert.NotNull(host.Find("ChangeNamePopup(Clone)"));
        (user.nickname, user.orders) = ("乙", 150);
        // Setting the fields tells nobody. The popup follows this notice, and no frame runs before
        // the check, so it must redraw within the call.
        ModelManager.GetModel<GlobalModel>().NotifyAnObserver(GlobalEventType.UPDATE_USER_AFTER);
        Assert.Equal(("乙", "体力：    150/200"), (Text("UserPopup(Clone)/Form1/Nickname"), Text("UserPopup(Clone)/Form3/Order")));
    }

    [Fact]
    public void ANewNameWhoseAnswerIsLostIsNotAskedForAgain()
    {
        ClientHost.LogInAgain();
        host.Do(static player => player.Add("6,12092,2"));
        host.Tap("UserPopup(Clone)/Form1/Change");
        host.Run(1);
        host.Find("ChangeNamePopup(Clone)/Input").Get<Input>()!.Text = "乙";
        // Set just before the tap, so that the answer to the renaming is what gets lost.
        host.Server.Switches.Lost.Add((1, 10));
        host.Tap("ChangeNamePopup(Clone)/Confirm");
        host.RunUntil(() => host.Root.Find("Alert(Clone)") is not null, 60);
        // The window is gone and the new name shows although the answer never came.
        Assert.Null(host.Root.Find("ChangeNamePopup(Clone)"));
        Assert.Equal("乙", Text("UserPopup(Clone)/Form1/Nickname"));
    }

    [Fact]
    public void WhoHasNoRenameCardIsToldSo()
    {
        // Sums over all stacks of item 12092, so no card is left whatever number the player began
        // with.
        host.Do(static player => player.Pay(ResourceType.DirectBid, 12092, player.Things.Directs.Where(static thing => thing.item_id == 12092).Sum(static thing => thing.num)));
        host.Run(1);
        host.Tap("UserPopup(Clone)/Form1/Change");
        host.Run(1);
        // Fills in a name, so that the missing card is what Confirm stumbles over.
        host.Tap("ChangeNamePopup(Clone)/Random");
        host.Tap("ChangeNamePopup(Clone)/Confirm");
        host.RunUntil(() => host.Root.Find("LabelAlert(Clone)/Text") is not null);
        Assert.Equal("更名卡不足", Text("LabelAlert(Clone)/Text"));
    }
}
