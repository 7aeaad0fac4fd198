/*
 * Runs the whole start of the client, from initialising to the login screen, against small content
 * built on the spot. Each call of Start makes a new ClientHost on the same installation folder, so
 * what one start downloads is there for the next. While the host runs, Start notes the texts a
 * player would read and answers yes to the boxes; afterwards it takes the names of the downloaded
 * files from the host's log. Tests build, start, change or damage something, start again, and
 * compare read and fetched, which hold the latest start only.
 */
using Sixfold.ContentBuilder;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The road from the first picture to the login, on one installation that starts several times.</summary>
public sealed class StartTests : IDisposable
{
    /// <summary>
    /// Like the next text it ends in 重试, by which Answer tells a failure from an ordinary question.
    /// </summary>
    const string lost = "更新失败，请重试";
    const string unreachable = "加载超时，请检查网络连接后重试";

    static readonly string[] usual = ["正在初始化配置0/2...", "正在初始化配置1/2..."];
    static readonly string[] checking = [.. usual, "正在校验文件中..."];

    readonly SmallContent content = new();

    /// <summary>What the player reads, in its order.</summary>
    readonly List<string> read = [];
    readonly List<string> fetched = [];

    /// <summary>
    /// The project's scripts and channel files are copied in and replace those SmallContent wrote
    /// under the same names. The screens written here are cut down to a few nodes; Start finds
    /// labels and buttons by their paths, so renaming a node means changing Start too.
    /// </summary>
    public StartTests()
    {
        foreach (var kind in (string[])["scripts", "channel"])
            foreach (var file in Directory.EnumerateFiles(Path.Combine(Project.Content, kind), "*", SearchOption.AllDirectories))
                content.Write(Path.GetRelativePath(Project.Content, file), File.ReadAllText(file));
        content.Write("modules/Download/DownloadModule.xml", """
            <Panel name="DownloadModule">
              <DownloadController/>
              <Bar name="ProgressBar"><Sprite name="Background"/><Sprite name="Foreground"/><Label name="ProgressLabel"/></Bar>
              <Object name="Brocast" active="false"><Object name="StopTakingCanvas"><Label name="Label"/></Object></Object>
              <Panel name="Alert" depth="30" active="false">
                <Label name="Text"/>
                <Grid name="ButtonGrid">
                  <Button name="YES" size="100 50" click="@:OnClickYes"><TouchArea/></Button>
                  <Button name="NO" click="@:OnClickNo"/>
                </Grid>
              </Panel>
            </Panel>
            """);
        // This box calls its button Yes where the one of the download screen has YES, which is why
        // Answer is given the name.
        content.Write("modules/Common/Alert.xml", """
            <Panel name="Alert">
              <Alert yesButton="@ButtonGrid/Yes" noButton="@ButtonGrid/No" buttonGrid="@ButtonGrid" uiBackground="@Background"
                     uiTitle="@Title" uiText="@Text" uiYesLabel="@ButtonGrid/Yes/Label" uiNoLabel="@ButtonGrid/No/Label"/>
              <Sprite name="Background"/><Label name="Title"/><Label name="Text"/>
              <Grid name="ButtonGrid" cell="200 50">
                <Button name="No" click="@:OnClickNo"><Label name="Label"/></Button>
                <Button name="Yes" size="100 50" click="@:OnClickYes"><TouchArea/><Label name="Label"/></Button>
              </Grid>
            </Panel>
            """);
        content.Write("modules/Login/LoginModule.xml", "<Panel name='LoginModule'/>");
        content.Write("modules/Hall/HallModule.xml", "<Panel name='Hall'/>");
    }

    /// <summary>
    /// One installation for all starts of a test. Nothing empties it between them, so a test that
    /// needs a loss deletes or damages files here itself.
    /// </summary>
    string Player => Path.Combine(content.Folder, "player");

    public void Dispose() => content.Dispose();

    [Fact]
    public void EachStartFetchesOnlyWhatIsNew()
    {
        Start(content.Build());
        // A fresh installation compares its files once and finds nothing to fetch, hence 0/0.
        Assert.Equal([.. checking, "更新完成 (0/0)"], read);
        // The same content built again is no update, so even the comparison is left out.
        Start(content.Build());
        Assert.Equal(usual, read);
        Assert.Empty(fetched);

        var changed = Change();
        Start(changed);
        // Progress lines that begin with 游戏更新中 are filtered out; the question and the final count
        // remain. One changed screen gives 1/1.
        Assert.Equal([.. checking, "检测到有文件需要更新，大小约0.00M。\n\n点击确定继续更新", "更新完成 (1/1)"], read.Where(static text => !text.StartsWith("游戏更新中")));
        Assert.StartsWith("hall-", Assert.Single(fetched));
        Start(changed);
        Assert.Equal(usual, read);

        // The archive of the program is older than what lay here before.
        Directory.Delete(Path.Combine(Player, "data/assetbundle"), recursive: true);
        Start(changed);
        // With the downloaded files gone, equal checksums show that the installation came back to
        // the changed hall and did not stay with an older one.
        Assert.Equal(Util.md5file(changed.Outputs.PathOf("bundles/modules/hall.bundle")), Util.md5file(Path.Combine(Player, "data/assetbundle/modules/hall.bundle")));
    }

    /// <summary>
    /// Each case names a served file by the start of its name or folder, what replaces its content
    /// (null deletes it), a log line to expect, and the text the player must read, which is the
    /// general update failure unless given.
    /// </summary>
    [Theory]
    [InlineData("hall-", "damaged", "arrived damaged")]
    [InlineData("hall-", null, "404")]
    [InlineData("files2.txt", null, "404")]
    [InlineData("files2.txt", "../../../stray.bundle|0|1", "leads out")]
    [InlineData("files2.txt.sig", "forged", "签名无效")]
    [InlineData("channel_map.txt", "<html>", "channel_map.txt", unreachable)]
    [InlineData("ConfigSelf.xml", "<html>", "Error:", unreachable)]
    [InlineData("Channel/nwtest.xml", "<html>", "Error:", unreachable)]
    [InlineData("Servers/nwtest.xml", "<html>", "Error:", unreachable)]
    [InlineData("Channel/nwtest.xml", null, "404", unreachable)]
    [InlineData("Servers/nwtest.xml", null, "404", unreachable)]
    public void WhatGoesWrongIsSaidAndTheNextTryWorks(string name, string? instead, string error, string said = lost)
    {
        Start(content.Build());
        var changed = Change();
        // The bytes of all served files are kept so that they can be put back in the middle of the
        // start.
        var served = Directory.GetFiles(changed.Outputs.PathOf("cdn"), "*", SearchOption.AllDirectories).ToDictionary(static file => file, File.ReadAllBytes);
        // Sorting makes the choice repeatable and puts files2.txt before files2.txt.sig in the
        // same folder, both of which contain the first name.
        var file = served.Keys.Order().First(file => file.Contains("/" + name));
        File.Delete(file);
        if (instead is not null)
            File.WriteAllText(file, instead);
        // The altered list gets a valid signature. Otherwise this case would end with 签名无效, as the
        // forged one does, before the path in the list mattered.
        if (name == "files2.txt" && instead is not null)
            File.WriteAllBytes(file + ".sig", changed.Keys.Sign(SignedFile.At(file, 2), File.ReadAllBytes(file)));
        // The repair runs when the failure is shown and before the retry is tapped, so the same
        // start must still reach the login.
        Start(changed, [error], () =>
        {
            foreach (var (path, data) in served)
                File.WriteAllBytes(path, data);
        });
        Assert.Contains(said, read);
        // Counted from player/data/assetbundle, ../../../ ends in the test's own folder, so a file
        // written there would be found by this search.
        Assert.Empty(Directory.EnumerateFiles(content.Folder, "stray*", SearchOption.AllDirectories));
        Start(changed);
        Assert.Equal(usual, read);
    }

    /// <summary>
    /// With 0 damaged bytes the file is simply missing; with 4 it keeps its length but its last
    /// four bytes become 0xff, so its size alone would not give it away.
    /// </summary>
    [Theory]
    [InlineData("abRecord.txt", 0, "Loading Assetbundle Record Failure!")]
    [InlineData("lua/lua64.varn3d", 0, "There is no script Main.lua", "zipMap [ Main ] is not found!")]
    [InlineData("modules/login.bundle", 0, "login.bundle")]
    [InlineData("modules/login.bundle", 4, "LoginModule")]
    public void WhatGotLostIsFetchedWhenThePlayerAgrees(string file, int damagedBytes, params string[] errors)
    {
        var build = content.Build();
        Start(build);
        var path = Path.Combine(Player, "data/assetbundle", file);
        var whole = File.ReadAllBytes(path);
        File.Delete(path);
        if (damagedBytes > 0)
            File.WriteAllBytes(path, [.. whole[..^damagedBytes], .. Enumerable.Repeat((byte)0xff, damagedBytes)]);
        Start(build, errors);
        // Served names begin with the file's name without its extension, as hall- does for
        // hall.bundle. Exactly one download shows that the intact files were left alone.
        Assert.StartsWith(Path.GetFileNameWithoutExtension(file), Assert.Single(fetched));
    }

    [Fact]
    public void WithoutAnyScreensTheFilesAreComparedStraightAway()
    {
        var build = content.Build();
        Start(build);
        var screens = Directory.GetFiles(Path.Combine(Player, "data/assetbundle/modules"));
        // With every screen gone, not even the download screen can be shown from the installation,
        // yet each file must be fetched once.
        Array.ForEach(screens, File.Delete);
        Start(build, [".bundle"]);
        Assert.Equal(screens.Length, fetched.Count);
    }

    [Fact]
    public void ADamagedArchiveIsReadAgain()
    {
        var build = content.Build();
        var path = build.Outputs.PathOf("program/android.varn3d");
        var whole = File.ReadAllBytes(path);
        // The last 100 bytes are cut off before the first start, so reading the archive fails; the
        // whole one is put back when the player is asked to retry.
        File.WriteAllBytes(path, whole[..^100]);
        Start(build, ["UpdateExtract failed"], () => File.WriteAllBytes(path, whole));
        Assert.Contains("加载压缩包失败，请重试", read);
    }

    [Fact]
    public void AChannelFileThatDoesNotComeIsAskedForAgain()
    {
        // The unanswered request must be given up and repeated by the client itself: read holds
        // exactly the texts of an undisturbed first start, with no question among them.
        Start(content.Build(), slow: "nwtest.xml");
        Assert.Equal([.. checking, "更新完成 (0/0)"], read);
    }

    [Fact]
    public void AFileWhoseConnectionIsLostOnceIsAskedForAgain()
    {
        Start(content.Build());
        // One lost connection is logged as an error but repeated without asking, so the player
        // never reads the failure text.
        Start(Change(), ["[Completed] Error="], lostOnce: "hall-");
        Assert.DoesNotContain(lost, read);
        Assert.Contains("更新完成 (1/1)", read);
    }

    [Fact]
    public void AServerOnThisMachineNeedsNoNetwork()
    {
        Start(content.Build());
        Start(Change(), isOffline: true);
        Assert.Contains("更新完成 (1/1)", read);
    }

    /// <summary>
    /// Overwrites the hall's screen and the channel map and builds into the same output folder. Of
    /// the two, only the hall shows up in fetched.
    /// </summary>
    ContentBuild Change()
    {
        content.Write("modules/Hall/HallModule.xml", "<Panel name='GreatHall'/>");
        content.Write("channel/channel_map.txt", "NW_TEST|nwtest|new");
        return content.Build();
    }

    /// <summary>Says yes to every question, after what went wrong was mended. The first request for the slow file is never answered.</summary>
    void Start(ContentBuild build, string[]? errors = null, Action? mend = null, string? slow = null, string? lostOnce = null, bool isOffline = false)
    {
        // From here on read belongs to this start alone.
        read.Clear();
        using var host = new ClientHost(new HostOptions { IsFirstStart = true, Content = build, Installation = Player });
        host.Expect("There is no sound");
        host.Desktop.Reachability = isOffline ? Reachability.None : Reachability.Lan;
        foreach (var error in errors ?? [])
            host.Expect(error);
        // A hook that returns null leaves the request to the usual handling. Setting slow or
        // lostOnce to null after the first match makes the disturbance happen once, so the
        // repeated request gets through.
        Services.Web = new OtherWeb(get: (_, address) =>
        {
            if (slow is null || !address.Contains(slow))
                return null;
            slow = null;
            return new WebRequest();
        }, download: (web, address) =>
        {
            if (lostOnce is null || !address.Contains(lostOnce))
                return null;
            lostOnce = null;
            // The download is sent to a file that does not exist, which stands for the lost
            // connection.
            return web.Get("file:///lost");
        });
        // The condition does the work as well: each time it is checked it notes the progress text
        // and answers an open box. The run ends once the login is the live module.
        host.RunUntil(() =>
        {
            Read(host.Root.Find<Label>("Download/ProgressBar/ProgressLabel"));
            Answer("Download/Alert", "YES");
            Answer("Alert(Clone)", "Yes");
            return ModuleManager.Current.Live()?.Name == ModuleName.Login;
        });
        void Answer(string box, string yes)
        {
            // A box that is missing, hidden or still without text is left for a later check.
            if (host.Root.Find(box) is not { Active: true } || host.Root.Find<Label>(box + "/Text") is not { Text.Length: > 0 } text)
                return;
            // The text is noted before it is judged, since the next condition looks at the last
            // entry of read. The repair may be called more than once and must bear repetition.
            Read(text);
            if (read[^1].EndsWith("重试"))
                mend?.Invoke();
            host.Tap($"{box}/ButtonGrid/{yes}");
        }

        // Taken from this host's log after the run, cut to the last part of each address.
        fetched.Clear();
        fetched.AddRange(host.Lines.Where(static line => line.StartsWith("DownloadFileCoroutine:")).Select(static line => Path.GetFileName(line)));
    }

    /// <summary>
    /// Called again and again while the same text stands on the screen, so a text equal to the last
    /// one is not added. Empty texts and the counting lines that begin with 校验文件中 are skipped as
    /// well; 正在校验文件中... begins differently and is kept.
    /// </summary>
    void Read(Label? label)
    {
        var text = Label.Strip(label?.Text ?? "");
        if (text.Length > 0 && !text.StartsWith("校验文件中") && read.LastOrDefault() != text)
            read.Add(text);
    }
}
