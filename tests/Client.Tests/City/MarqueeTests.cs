/*
 * Checks the scrolling broadcast label inside a client run by ClientHost. Queued chat news must
 * pass once each, in order, before the label falls back to its line from XmlBroadcast. Pass does
 * the timing: it runs the stage until the label jumps back to the right, so one call uses up one
 * line.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class MarqueeTests : IDisposable
{
    readonly ClientHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void NewsPassOnceInTheirOrderAndThenItsOwnLines()
    {
        ModelManager.GetModel<XmlModel>().AddXml("XmlBroadcast", new() { ["1"] = new XmlBroadcast { id = 1, content = "own" } });
        var news = ModelManager.GetModel<ChatModel>().GetMessages(ChatChannelType.BROADCAST)!;
        news.Add(new ChatMessageValue { msg = "[3CFD00]first[-]\n[url=7]x[/url]" });
        news.Add(new ChatMessageValue { msg = """{"result":"second"}""" });
        var label = host.Put("City/Broadcast").Find<Label>("Panel/Label")!;

        Assert.Equal("first [url=7]x[/url]", Label.Strip(label.Text));
        Assert.Equal(0, Pass(label), 0.1f);
        Assert.Equal("second", label.Text);
        // Empty while "second" is still on show: a message leaves the queue when its line begins,
        // not when it ends.
        Assert.Empty(news);
        Assert.Equal(1, Pass(label), 0.1f);
        Assert.Equal("own", label.Text);
        Pass(label);
        Assert.Equal("own", label.Text);
    }

    [Fact]
    public void TheTownCrierIsHeard()
    {
        host.Enter();
        var news = ModelManager.GetModel<ChatModel>().GetMessages(ChatChannelType.BROADCAST)!;
        host.RunUntil(() => news.Count > 2, 600);
        Assert.All(news, static line => Assert.DoesNotContain('{', line.msg));
    }

    /// <summary>Until the next line begins. Returns for how long this one waited before it moved.</summary>
    float Pass(Label label)
    {
        // A line starts at its own width plus 320 and moves 60 units a second. A label 100 wide
        // starts at 420 and needs 7 seconds; what is left over is the wait.
        var (began, way, last) = (host.Stage.Time, label.Size.X + 320, label.Object.Position.X);
        Assert.Equal(way, last, 8f);
        host.RunUntil(() =>
        {
            // Lines move left, so X grows only when the next one is put at its start.
            var (before, now) = (last, label.Object.Position.X);
            last = now;
            return now > before;
        });
        return (float)(host.Stage.Time - began) - way / 60;
    }
}
