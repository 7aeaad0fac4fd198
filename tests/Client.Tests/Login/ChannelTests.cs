using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>A build that logs in and pays through its channel.</summary>
public sealed class ChannelTests : IDisposable
{
    readonly ClientHost host = new();
    readonly LoginModel login;
    readonly List<object?> heard = [];

    public ChannelTests()
    {
        EnvUtil.ChannelDefine = LocalDefines.NW_TEST_QUICK;
        BuildSettings.Current = BuildSettings.Current with { TestContent = $"http://127.0.0.1:{host.Server.WebPort}" };
        login = ModelManager.GetModel<LoginModel>();
        login.SetChannel(new ChannelValue { name = "墨山", host = "127.0.0.1", serverid = "7" }, false);
    }

    public void Dispose()
    {
        EnvUtil.ChannelDefine = LocalDefines.NW_TEST;
        Config.Target = PlatformTarget.None;
        Config.Host = "";
        host.Dispose();
    }

    [Fact]
    public void ALoginReachesTheGameAndNoSecretTheLog()
    {
        login.AddObserver(LoginEventType.ResetLogin, _ => heard.Add("reset"));
        QuickMgr.GetIns().Handler = (_, fields) => heard.Add(fields);
        host.Expect("not ready");
        QuickMgr.GetIns().Login("");
        Assert.Equal(["reset"], heard);

        PlatformManager.GetInstance();
        host.RunUntil(() => QuickMgr.GetIns().InitSuccess);
        Assert.Equal(PlatformTarget.Quick, Config.Target);
        for (var round = 1; round <= 2; round++)
        {
            QuickMgr.GetIns().Login("");
            host.RunUntil(() => heard.Count > round);
        }

        var first = Assert.IsType<ASObject>(heard[1]);
        Assert.Equal(("127.0.0.1", "0"), (first["domin_name"], first["channel_id"]));
        Assert.Equal(first, Assert.IsType<ASObject>(heard[2]));
        Assert.DoesNotContain(host.Lines, line => line.Contains((string)first["token"]!));
    }

    [Fact]
    public void AnOrderNamesItsBuyerAndItsGoods()
    {
        host.LoadTables();
        PlatformManager.GetInstance();
        host.RunUntil(() => QuickMgr.GetIns().InitSuccess);
        var sold = XmlModel.GetAll<XmlCharge>()[0].id;
        var number = $"523_7_{TimeHelper.ServerTime}_{sold}_12_3";
        PlatformManager.GetInstance().Pay(6, 7, 523, "nothing,12");
        PlatformManager.GetInstance().Pay(6, 7, 523, $"{sold},12,3");
        host.Tick();
        Assert.Contains(number, Assert.Single(host.Lines, static line => line.Contains("QuickHandle paid")));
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
