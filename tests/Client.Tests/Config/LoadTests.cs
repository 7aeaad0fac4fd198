/*
 * Checks that entering the game survives bad tables, lost answers and a silent server. Each test
 * begins at a first start, waits for the login module with OpenLogin and then tries to enter. A
 * failed try must end in an alert whose button leads back to the login, from where the next try
 * can succeed. The accounts differ from try to try.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class LoadTests : IDisposable
{
    /// <summary>Too many lists to go on without.</summary>
    static readonly (int, int)[] owned = [(2, 1), (2, 2), (3, 1), (3, 6)];

    readonly ClientHost host = new(new HostOptions { IsFirstStart = true, Player = "begin" });

    public void Dispose() => host.Dispose();

    void OpenLogin()
    {
        // The current module may be missing or already destroyed while the client loads, so it is
        // looked at only while it lives.
        host.RunUntil(static () => ModuleManager.Current.Live()?.Name == ModuleName.Login, 120);
        host.Run(1);
    }

    [Fact]
    public void TablesThatAreNotAsSignedKeepThePlayerOutOnlyOnce()
    {
        host.Expect("签名无效");
        OpenLogin();
        // As from a server whose files are just being replaced.
        var left = 4;
        // Answers a request for the signature with another file. Only such requests use up the
        // count: three go to the first entry and the fourth spoils just the first try of the
        // second. After that null leaves the request to the usual way.
        Services.Web = new OtherWeb(get: (web, address) =>
            address.Contains(".vt.sig") && left-- > 0 ? web.Get(address.Replace("xml/nwtest_64bit.vt.sig", "Channel/channel_ver.txt")) : null);
        Assert.Throws<TimeoutException>(() => host.Enter("头一回"));
        Assert.Contains("加载数据包失败！", host.Find("Alert(Clone)/Text").Get<Label>()!.Text);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");

        // This time only the first try goes wrong.
        OpenLogin();
        host.Enter("再来一次");

        // What is kept can be damaged, too.
        host.Expect("damaged");
        host.Expect("VT专用文件解析失败");
        var package = Path.Combine(host.Desktop.DataFolder, "assetbundle/zip64.ab");
        var bytes = File.ReadAllBytes(package);
        // A single flipped bit in the middle keeps the file's length, so only its content can give
        // the damage away.
        bytes[bytes.Length / 2] ^= 1;
        File.WriteAllBytes(package, bytes);
        GameManager.GetInstance().RetrunLogin();
        host.Tick();
        OpenLogin();
        Assert.Throws<TimeoutException>(() => host.Enter("第三回"));
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        OpenLogin();
        // Works only if the damaged package has been replaced by a good one in the meantime.
        host.Enter("第四回");
    }

    [Fact]
    public void WhatThePlayerOwnsIsNotAwaitedForEver()
    {
        OpenLogin();
        host.Server.Switches.Lost.UnionWith(owned);
        Assert.Throws<TimeoutException>(() => host.Enter("头一回"));
        host.RunUntil(() => host.Root.Find("Alert(Clone)") is not null);
        host.Run(1);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        // Must come before the next entry, which would otherwise wait for the same lists in vain.
        host.Server.Switches.Lost.Clear();
        OpenLogin();
        host.Enter("第二回");
    }

    [Fact]
    public void AServerThatFallsSilentIsSpokenOfOnce()
    {
        OpenLogin();
        host.Server.Switches.Lost.UnionWith(owned);
        // Begins to lose these answers only once the entry has succeeded, so that the silence sets
        // in while the lists are still awaited.
        ModelManager.GetModel<LoginModel>().AddOnceObserver("EnterSucceed", _ => host.Server.Switches.Lost.Add((99, 1)));
        Assert.Throws<TimeoutException>(() => host.Enter("头一回"));
        // Leaves time for a second alert, which must not come.
        host.Run(30);
        Assert.Single(host.Root.Children, child => child.Name == "Alert(Clone)");
    }
}
