/*
 * Tests the notice that may open ahead of the login. The controller shows the window and the model
 * takes a reply, a row of fields between stars, which decides whether it opens, under which title
 * and with which buttons. Most tests hand the model a reply themselves instead of waiting for the
 * server's, after setting its type and letting the window appear for a tick.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class PreAnnouncementTests : IDisposable
{
    const string screen = "PreAnnouncement(Clone)";

    readonly ClientHost host = new();
    readonly PreAnnouncementModel model;

    public PreAnnouncementTests()
    {
        host.ChooseServer();
        model = ModelManager.GetModel<PreAnnouncementModel>();
    }

    public void Dispose() => host.Dispose();

    /// <summary>The local server has nothing to say, first to everybody and then to this version.</summary>
    [Fact]
    public void WithoutNewsNothingIsSeen()
    {
        PreAnnouncementController.Show();
        host.Tick();
        // While the window waits for its answers it may exist but not be active. The loop ends as
        // soon as it is gone, or after 30 ticks, and then the check below fails.
        for (var i = 0; i < 30 && host.Root.Find(screen) is { } waiting; i++, host.Tick())
            Assert.False(waiting.Active);
        Assert.Null(host.Root.Find(screen));
        Assert.Equal(1, model.type);
    }

    /// <summary>
    /// The second field tells a closure (0) from an update (1). With an update, a fourth field of 1
    /// takes the close button away, and an empty third field, the address, leaves no update button.
    /// Text that doesn't fit the pattern opens nothing.
    /// </summary>
    [Theory]
    [InlineData("1*0****停服*****0*1**1", "停服维护", "Confirm CloseBtn StopTakingCanvas")]
    [InlineData("1*0****停服", "停服维护", "Confirm CloseBtn StopTakingCanvas")]
    [InlineData("0*1*https://example.org*1*2.0*新*****0*1**1", "游戏版本更新", "UpdateCanvas UpdateBtn")]
    [InlineData("1*1*https://example.org*0*2.0*新*****0*0**1", "游戏版本更新", "CloseBtn StopTakingCanvas UpdateCanvas UpdateBtn OnlineBtn")]
    [InlineData("0*1**0*2.0*新", "游戏版本更新", "CloseBtn UpdateCanvas")]
    [InlineData("error", null, "")]
    [InlineData("<html>*proxy*", null, "")]
    public void EachAnswerOpensWhatItSays(string reply, string? title, string shown)
    {
        model.type = -1;
        PreAnnouncementController.Show();
        host.Tick();
        model.RequestCallback(reply);
        host.Run(0.5f);
        string[] parts = ["Confirm", "CloseBtn", "StopTakingCanvas", "UpdateCanvas", "UpdateCanvas/UpdateBtn", "UpdateCanvas/OnlineBtn"];
        // Nested parts are found by their path but compared by their last name, in the order of
        // the list above. No window gives an empty text.
        var seen = host.Root.Find(screen) is { } open ? parts.Where(part => open.Find(part)!.IsShown).Select(static part => Path.GetFileName(part)) : [];
        Assert.Equal(shown, string.Join(' ', seen));
        if (title is not null)
            Assert.Equal(title, host.Find(screen + "/Title/Label").Get<Label>()!.Text);
    }

    /// <summary>Whoever has gone on meanwhile could not close this one.</summary>
    [Fact]
    public void ALateAnswerOpensNothingBehindTheLogin()
    {
        model.type = -1;
        ModuleManager.Show(ModuleName.Login);
        host.RunUntil(() => host.Root.Find(ModuleName.PreAnnouncement) is not null);
        host.Tick();
        // Leaves the login while its notice is still waiting, so the reply comes too late.
        ModuleManager.Show(ModuleName.Create);
        model.RequestCallback("1*0****停服*****0*1**0");
        Assert.Null(host.Root.Find(ModuleName.PreAnnouncement));
    }

    /// <summary>
    /// What stands between the marks goes to the city and the notice ends before them, so 丙 is
    /// dropped. Marks in the wrong order are plain text.
    /// </summary>
    [Theory]
    [InlineData("甲[a]乙[/a]丙", "甲", "乙")]
    [InlineData("甲[/a]乙[a]丙", "甲[/a]乙[a]丙", "")]
    public void AnAdvertisementInTheNoticeIsForTheCity(string text, string notice, string advertisement)
    {
        // A leftover, so that the second case proves it is overwritten even when there is no
        // advertisement.
        GameConst.AdSpecialText = "old";
        model.type = -1;
        PreAnnouncementController.Show();
        host.Tick();
        model.FrontRequestCallback($"1*0****{text}");
        host.Run(0.5f);
        Assert.Equal($"[480A00]{notice}[-]", host.Find(screen + "/StopTakingCanvas/Label").Get<Label>()!.Text);
        Assert.Equal(advertisement, GameConst.AdSpecialText);
        host.Tap(screen + "/Confirm");
        host.RunUntil(() => host.Root.Find(screen) is null);
    }
}
