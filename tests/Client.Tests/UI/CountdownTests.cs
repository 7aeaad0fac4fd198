/*
 * Checks that a Countdown writes its remaining time into the label beside it, goes on losing time
 * while inactive, and calls back once at zero.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public class CountdownTests
{
    [Fact]
    public void NothingIsLostWhileItIsHidden()
    {
        using var host = new ClientHost();
        TimeHelper.StartServerTimer(1_700_000_000);
        host.AddTemplate("Sample/Clock", """<Label name="Clock" look="text"><Countdown/></Label>""");
        var clock = host.Put("Sample/Clock");
        var ends = 0;
        clock.Get<Countdown>()!.Begin(90_010, "还剩 {0}", () => ends++);
        // 90010 seconds are 86400 for the day plus 3610, hence 1天01:00:10.
        Assert.Equal("还剩 1天01:00:10", clock.Get<Label>()!.Text);

        // Replaces the long countdown, whose callback never adds to ends.
        clock.Get<Countdown>()!.Begin(10, "还剩 {0}", () => ends++);
        clock.Active = false;
        host.Run(7);
        clock.Active = true;
        host.Tick();
        Assert.Equal(("还剩 00:00:03", 0), (clock.Get<Label>()!.Text, ends));
        host.Run(6);
        Assert.Equal(("还剩 00:00:00", 1), (clock.Get<Label>()!.Text, ends));
    }
}
