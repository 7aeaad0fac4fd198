/*
 * Checks the messages that come and go over the screens: toasts, floating lines and texts, the
 * waiting overlay and the log. Each test shows something, runs the host for set times and looks at
 * what stands under the root. The times add up within a test, so changing one Run moves every
 * later check.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class NoticeTests : IDisposable
{
    readonly ClientHost host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Counts direct children of the root only, where instances keep the (Clone) ending of their
    /// template.
    /// </summary>
    int CountOf(string name) => host.Root.Children.Count(child => child.Name == name);

    [Fact]
    public void AToastGoesByItselfAndBlocksNothing()
    {
        var taps = 0;
        host.AddTemplate("Sample/Bar", """<Panel name="Bar" depth="4"><Button name="Button" look="button"/></Panel>""");
        host.Put("Sample/Bar").Find("Button")!.Clicked.Add(_ => taps++);
        LabelAlert.Show("一");
        host.Run(0.5f);
        LabelAlert.Show("二");
        // Tapped while both toasts are up; the button must still get it.
        host.Tap("Bar/Button");
        Assert.Equal(1, taps);
        host.Run(0.4f);
        var toasts = host.Root.Children.Where(static child => child.Name == "LabelAlert(Clone)").ToArray();
        // The first toast is now about 0.9 seconds old and the second 0.4, and neither has begun
        // to fade.
        Assert.All(toasts, static toast => Assert.Equal(1, toast.Get<Panel>()!.Alpha));
        Assert.Equal((2, true), (toasts.Length, toasts[1].Position.Y - toasts[0].Position.Y >= 60));
        host.Run(0.7f);
        // At about 1.6 seconds the first is gone, while the second, 1.1 old, is still there.
        Assert.Equal(1, CountOf("LabelAlert(Clone)"));
        host.Run(0.5f);
        Assert.Equal(0, CountOf("LabelAlert(Clone)"));
    }

    [Fact]
    public void NothingToSayLeavesNothingBehind()
    {
        LabelPopup.Show("");
        Assert.Equal(0, CountOf("LabelPopup"));
    }

    /// <summary>In players' builds, when their channel asks for it.</summary>
    [Fact]
    public void TheLogIsSeenOnTheScreen()
    {
        EnvUtil.ChannelDefine = "STORE";
        Config.IsLog = true;
        Logger.Log("卡在这里");
        // IsLog is static and would stay on for other tests. The line has already been taken, so
        // it still appears with the next tick.
        Config.IsLog = false;
        host.Tick();
        Assert.EndsWith("卡在这里", host.Find("ScreenLog/Lines").Get<Label>()!.Text);
    }

    [Fact]
    public void FloatingLinesFollowEachOtherAndClearAway()
    {
        // The empty text is skipped and makes no line: three children are there after 0.7 seconds,
        // and by 1.9 the container itself has gone.
        LabelPopup.Show(["一", "", "二", "三"]);
        host.Run(0.1f);
        Assert.Equal(1, host.Find("LabelPopup").Children.Count());
        host.Run(0.6f);
        Assert.Equal(3, host.Find("LabelPopup").Children.Count());
        host.Run(1.2f);
        Assert.Null(host.Root.Find("LabelPopup"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AFloatingLineIsSeenOverAPopup(bool isItsOwn)
    {
        host.AddTemplate("Sample/High", """<Panel name="High" depth="92"/>""");
        var popup = host.Put("Sample/High");
        // With a popup as parent or without one, the line must come out above its depth of 92.
        LabelPopup.Show("一", isItsOwn ? popup : null);
        Assert.True(host.Root.GetBelow<LabelPopup>()[0].Object.Get<Panel>()!.Depth > 92);
    }

    /// <summary>Each state of the overlay: armed, waiting, closing, and opened again while it closes.</summary>
    [Fact]
    public void TheWaitingOverlayShowsItselfOnlyWhenItTakesLong()
    {
        WaitAlert.Show(60);
        host.Run(0.4f);
        var overlay = host.Find("WaitAlert(Clone)");
        var box = overlay.Find("Box")!;
        // The overlay is active at once but its box waits, so a quick answer shows the player
        // nothing.
        Assert.Equal((true, false), (overlay.Active, box.Active));
        host.Run(0.6f);
        Assert.True(box.Active);
        Assert.InRange(box.Find<Bar>("Progress")!.Value, 0.3f, 0.7f);
        // Shown again before the closing is over. The old closing must not switch off the new
        // overlay, which without a new Show would be gone within 0.2 seconds.
        WaitAlert.Hide();
        WaitAlert.Show(60);
        host.Run(0.3f);
        Assert.True(overlay.Active);
        WaitAlert.Hide();
        host.Run(0.2f);
        Assert.False(overlay.Active);
        WaitAlert.Show(60);
        // Nobody calls Hide this time; the overlay has to give up by itself after Config.Timeout.
        host.Run(Config.Timeout + 1);
        Assert.False(overlay.Active);
    }

    [Fact]
    public void FloatingTextsThatMayNotCrossBeginOneAfterTheOther()
    {
        for (var i = 0; i < 3; i++)
            FloatText.show($"{i}");
        host.Run(0.7f);
        // The third already exists but its label is empty until its turn comes.
        Assert.Equal(["[ffffff]0", "[ffffff]1", ""], host.Root.GetBelow<Label>().Select(static label => label.Text));
        host.Run(4);
        Assert.Equal(0, CountOf("FloatText(Clone)"));
    }

    /// <summary>What an awakening item gives was written in half its size.</summary>
    [Fact]
    public void AFloatingTextOfSeveralLinesIsAsLargeAsOneOfOne()
    {
        float HeightOf(string text)
        {
            // IsCorss lets the text begin without waiting for the one before it, so both heights
            // can be measured in turn. The newest is the last one found.
            FloatText.show(text, IsCorss: true);
            host.Run(0.1f);
            return host.Root.GetBelow<FloatText>()[^1].Object.Find<Label>("Label")!.PrintedSize.Y;
        }

        Assert.Equal(2 * HeightOf("攻击 +80"), HeightOf("攻击 +80\n攻击加成 +0.4%"), 1f);
    }

    [Fact]
    public void AFloatingTextThatGoesWithItsScreenHoldsUpNobody()
    {
        var screen = host.Put("Controls/FloatText");
        FloatText.show("gone", parent: screen);
        // The first text is destroyed with its parent before it could finish, and the next must
        // not wait for it.
        screen.Destroy();
        host.Run(0.1f);
        FloatText.show("now");
        host.Run(0.1f);
        Assert.Contains(host.Root.GetBelow<Label>(), static label => label.Text.EndsWith("now", StringComparison.Ordinal));
    }
}
