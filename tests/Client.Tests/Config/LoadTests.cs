using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class LoadTests : IDisposable
{
    /// <summary>Hands out something else for the first signatures of the package, as a server does whose files are just being replaced.</summary>
    sealed class Replaced(IWeb web, int times) : IWeb, IDisposable
    {
        int left = times;

        public WebRequest Get(string address, float timeout = 0) =>
            web.Get(address.Contains(".vt.sig") && left-- > 0 ? address.Replace("xml/nwtest_64bit.vt.sig", "Channel/channel_ver.txt") : address, timeout);

        public WebRequest Download(string address, string path, float timeout = 0) => web.Download(address, path, timeout);

        public WebRequest Head(string address, float timeout = 0) => web.Head(address, timeout);

        public WebRequest Post(string address, IEnumerable<KeyValuePair<string, string>> form, float timeout = 0) => web.Post(address, form, timeout);

        public void Dispose() => (web as IDisposable)?.Dispose();
    }

    readonly ClientHost host = new(new HostOptions { IsFirstStart = true, Player = "begin" });

    public void Dispose() => host.Dispose();

    void OpenLogin()
    {
        host.RunUntil(static () => ModuleManager.Current.Live()?.Name == ModuleName.Login, 120);
        host.Run(1);
    }

    [Fact]
    public void TablesThatAreNotAsSignedKeepThePlayerOutOnlyOnce()
    {
        host.Expect("签名无效");
        OpenLogin();
        Services.Web = new Replaced(Services.Web, 4);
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
        bytes[bytes.Length / 2] ^= 1;
        File.WriteAllBytes(package, bytes);
        GameManager.GetInstance().RetrunLogin();
        host.Tick();
        OpenLogin();
        Assert.Throws<TimeoutException>(() => host.Enter("第三回"));
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        OpenLogin();
        host.Enter("第四回");
    }
}
