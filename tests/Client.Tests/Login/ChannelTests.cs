/*
 * Turns the host into a build with the Quick channel and takes it through login and payment. The
 * constructor sets the define and drops the old PlatformManager; the channel starts with the next
 * GetInstance and is ready when InitSuccess is set, which the tests wait for. Observers write the
 * login events into heard, in order. A last theory checks role numbers: server 207 counts as 7,
 * since 207 - 200 = 7, and role 523 becomes 7000523, while server 0 or none leaves 523.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>A build that logs in and pays through its channel.</summary>
public sealed class ChannelTests : IDisposable
{
    readonly ClientHost host = new();
    readonly LoginModel login;
    readonly List<string> heard = [];

    public ChannelTests()
    {
        host.ChooseServer();
        EnvUtil.ChannelDefine = LocalDefines.NW_TEST_QUICK;
        BuildSettings.Current = BuildSettings.Current with { NoPassword = "123456" };
        // The channel starts when the define is known, so begin with it.
        PlatformManager.mInstance = null;
        login = ModelManager.GetModel<LoginModel>();
        login.ChannelValue.serverid = "7";
    }

    public void Dispose()
    {
        // Config is static and would carry the host over into the next test.
        Config.Host = "";
        host.Dispose();
    }

    [Fact]
    public void ALoginReachesTheServerAndNoSecretTheLog()
    {
        foreach (var name in new[] { LoginEventType.ResetLogin, LoginEventType.LoginFailed, LoginEventType.CreateCharacter })
            login.AddObserver(name, _ => heard.Add(name));
        host.Expect("not ready");
        // The channel has not started yet, so the login is refused and ends in ResetLogin.
        login.DoPlatformLogin("");
        Assert.Equal([LoginEventType.ResetLogin], heard);

        PlatformManager.GetInstance();
        host.RunUntil(() => QuickMgr.GetIns().InitSuccess);
        Assert.Equal(PlatformTarget.Quick, Config.Target);
        // heard already holds the ResetLogin at index 0, so round 1 waits for a second entry and
        // reads index 1. The second round shows that one can log in again.
        for (var round = 1; round <= 2; round++)
        {
            login.DoPlatformLogin("");
            host.RunUntil(() => heard.Count > round);
            Assert.Equal(LoginEventType.CreateCharacter, heard[round]);
        }

        // The stored account is text with a colon; what follows the first one must not appear in a
        // log line.
        var secret = Services.Credentials.Read("channelAccount")!.Split(':')[1];
        Assert.DoesNotContain(host.Lines, line => line.Contains(secret));
    }

    [Fact]
    public void AnOrderNamesItsBuyerAndItsGoods()
    {
        host.LoadTables();
        PlatformManager.GetInstance();
        host.RunUntil(() => QuickMgr.GetIns().InitSuccess);
        var sold = XmlModel.GetAll<XmlCharge>()[0].id;
        // Role, server, time, goods and the two further parts of the order, joined by underscores.
        // No time is run before Pay, so the order should carry the same ServerTime.
        var number = $"523_7_{TimeHelper.ServerTime}_{sold}_12_3";
        // Goods of an unknown number must make no order, which is why just one line is found at
        // the end.
        PlatformManager.GetInstance().Pay(6, 7, 523, "nothing,12");
        PlatformManager.GetInstance().Pay(6, 7, 523, $"{sold},12,3");
        // Nobody has that number here.
        host.RunUntil(() => host.Lines.Any(static line => line.Contains("QuickHandle not paid")));
        Assert.Contains(number, Assert.Single(host.Lines, static line => line.Contains("QuickHandle not paid")));
    }

    /// <summary>Servers share the channel's numbers in rounds of 200.</summary>
    [Theory]
    [InlineData("0", "523")]
    [InlineData("7", "7000523")]
    [InlineData("207", "7000523")]
    [InlineData("", "523")]
    public void ACharacterHasOneNumberAtTheChannel(string server, string number) =>
        Assert.Equal(number, QuickMgr.GetIns().WrapQuickRoleId(server, 523));
}
