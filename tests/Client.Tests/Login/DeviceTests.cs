/*
 * Stands in for the device on the other side of the platform bridges. Send delivers a callback as
 * the device would, with a leading 1 for success or 0 for failure, and bridge.activity.Calls
 * records what the game asked of the device. The bridge's Handler collects the events for the game
 * in heard. Tick comes after the bridge is made and before the device is used, and the call to
 * DvcSDKInit is then the first one recorded.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Bridges to a device, which these tests play.</summary>
public sealed class DeviceTests : IDisposable
{
    /// <summary>
    /// Read by position: udid7 and 29 come back in the login event as udid and channel_id, so the
    /// order matters.
    /// </summary>
    const string init = "ok|push7,udid7,app,1.0,type,model,9,mac,29,platform,source";

    readonly ClientHost host = new();
    readonly List<(string Type, object? Data)> heard = [];

    /// <summary>
    /// Initialisation and login write to static settings, which would otherwise reach the next
    /// test.
    /// </summary>
    public void Dispose()
    {
        (Config.Channel, Config.GameName, Config.Target) = ("0", "", PlatformTarget.None);
        host.Dispose();
    }

    [Fact]
    public void ADeviceLogsInAndSells()
    {
        var bridge = QuickAndroidPlatform.Create();
        bridge.Handler = (type, data) => heard.Add((type, data));
        host.Tick();
        // Before the device has answered, a payment must not be passed on: of the two Pay calls
        // just one is recorded.
        bridge.DvcSDKPay(6, 7, 523, "3904");
        Send("Dvc_initCallBack", "1," + init);
        Send("Dvc_loginCallBack", "1,ok,u1,墨白,secret7");
        host.Expect("Dvc_loginCallBack failed");
        // A failed login is logged but raises no event, so heard still has a single entry.
        Send("Dvc_loginCallBack", "0,no");
        bridge.DvcSDKPay(6, 7, 523, "3904");

        var (type, data) = Assert.Single(heard);
        var login = Assert.IsType<ASObject>(data);
        Assert.Equal((PlatformEventType.SDK_LOGIN, "墨白", "29", "udid7"), (type, login["userName"], login["channel_id"], login["udid"]));
        Assert.Equal("DvcSDKInit()", bridge.activity.Calls[0]);
        Assert.StartsWith("DvcSDKPay(6|7|523|523_7_", Assert.Single(bridge.activity.Calls, static call => call.Contains("Pay")));
        // Charge 3904 goes by the number 61942 at channel 29, which came with the initialisation.
        Assert.EndsWith(",61942)", bridge.activity.Calls[1]);
        Assert.DoesNotContain(host.Lines, static line => line.Contains("secret7") || line.Contains("push7"));
    }

    /// <summary>
    /// The same charge can have another number at each channel: 3904 is 3910 at channel 5 and 61942
    /// at 29. One without an entry, such as 4001 at 43, keeps its own number.
    /// </summary>
    [Theory]
    [InlineData("3904", 5, "3910")]
    [InlineData("3904", 29, "61942")]
    [InlineData("3906", 43, "6")]
    [InlineData("3914", 147, "C0002959")]
    [InlineData("4001", 43, "4001")]
    public void ChannelsNameTheirGoods(string charge, int channel, string product) => Assert.Equal(product, QuickAndroidPlatform.ProductOf(charge, channel));

    [Fact]
    public void AnAccountChangedWithinTheGameLogsInNext()
    {
        var bridge = SolvaneQuickAndroidPlatform.Create();
        bridge.Handler = (type, data) => heard.Add((type, data));
        host.Tick();
        // A login that arrives while the player is in the game logs him out first, and the new
        // account is kept for later.
        Config.IsLogined = true;
        Send("Dvc_loginCallBack", "1,ok,u2,青衣,secret8");
        Config.IsLogined = false;
        // The first call uses up the kept account without asking the device; the second finds none
        // and does ask. So Calls holds a single DvcSDKLogin.
        bridge.DvcSDKLogin("");
        bridge.DvcSDKLogin("");
        Assert.Equal([PlatformEventType.SDK_LOGOUT, PlatformEventType.SDK_LOGIN], heard.Select(static pair => pair.Type));
        Assert.Equal("青衣", ((ASObject)heard[1].Data!)["userName"]);
        Assert.Equal(["DvcSDKInit()", "DvcSDKLogin()"], bridge.activity.Calls);
    }

    /// <summary>Also when the device never answers.</summary>
    [Fact]
    public void AnAccountUsedElsewhereLogsOutOnTheDeviceAndLeavesTheGame()
    {
        var bridge = QuickAndroidPlatform.Create();
        PlatformManager.mInstance = new PlatformManager(bridge);
        Config.Target = PlatformTarget.Quick;
        // Kept to compare by reference: leaving the game replaces the models, so a new instance
        // shows that it happened.
        var before = ModelManager.GetModel<GlobalModel>();
        ((ISocketListener)SocketManager.GetInstance()).OnReceive(new SocketProtocol { Dest = 99999, Cmd = 99999, Response = new ASObject() });
        host.Run(0.5f);
        // The device gets the logout but no callback is sent here, and the game must be left all
        // the same.
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.Tick();
        Assert.Contains("DvcSDKLogout()", bridge.activity.Calls);
        Assert.NotSame(before, ModelManager.GetModel<GlobalModel>());
    }

    static void Send(string message, string text) => DeviceActivity.Send(DevicePlatform.NAME, message, text);
}
