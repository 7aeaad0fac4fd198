/*
 * Drives the scheduler by hand with chosen frame lengths and records in which pass each handler
 * ran. Pass counts up before each update, so handlers see numbers from 1. Timers, posted calls,
 * failures and disposal are checked this way, and finally the server clock that runs on the same
 * scheduler. Dispose drops the shared instance so that no handler reaches the next test.
 */
namespace Sixfold.Tests;

public sealed class UpdateManagerTests : IDisposable
{
    /// <summary>
    /// Stays the old instance even after DisposeInstance, which the test of disposal makes use of.
    /// </summary>
    readonly UpdateManager scheduler = UpdateManager.GetInstance();
    readonly List<string> heard = [];
    int pass;

    public void Dispose() => UpdateManager.DisposeInstance();

    void Pass(params float[] lengths)
    {
        foreach (var length in lengths)
        {
            pass++;
            scheduler.Update(length);
        }
    }

    /// <summary>
    /// In the second row a first pass of 2 seconds owes four calls at 0.5 each. They come one per
    /// pass, in 1 to 4, then pass 5 has nothing due and pass 6 earns a new one. A repeat count of 0
    /// still fires once, and -1 has no end.
    /// </summary>
    [Theory]
    [InlineData(1, 3, new[] { 0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0.5f }, "2 4 6")]
    [InlineData(0.5f, -1, new[] { 2f, 0f, 0f, 0f, 0f, 0.5f }, "1 2 3 4 6")]
    [InlineData(1, 0, new[] { 1f, 1f, 1f }, "1")]
    [InlineData(0, 2, new[] { 0.1f, 0.1f, 0.1f }, "1 2")]
    public void TimersFireOncePerPassAndCatchUp(float delay, int repeatCount, float[] lengths, string passes)
    {
        scheduler.AddTimerHandler(() => heard.Add($"{pass}"), delay, repeatCount);
        Pass(lengths);
        Assert.Equal(passes, string.Join(' ', heard));
    }

    /// <summary>The usual way to start a countdown anew, from inside and from outside.</summary>
    [Fact]
    public void ARestartedTimerIsThereOnce()
    {
        void Tick()
        {
            heard.Add($"{pass}");
            Restart();
        }

        void Restart()
        {
            scheduler.RemoveTimerHandler(Tick);
            scheduler.AddTimerHandler(Tick, 1, -1);
        }

        Restart();
        Restart();
        Pass(0.7f, 0.7f, 0.7f, 0.7f, 0.7f);
        // 0.7 + 0.7 passes 1 in pass 2. The restart drops the 0.4 left over; if it were kept, pass
        // 3 would fire already.
        Assert.Equal("2 4", string.Join(' ', heard));
        Assert.Equal(1, scheduler.Count);
    }

    [Fact]
    public void PostsAreHandedOutInTheNextPhaseThatBegins()
    {
        void Hear(object? what) => heard.Add($"{pass} {what}");
        scheduler.AddUpdateHandler(_ => scheduler.DelayCallNextFrame(Hear, "frame"));
        scheduler.AddTimerHandler(() => scheduler.DelayCallNextFrame(Hear, "timer"), 0, 1);
        scheduler.DelayCallNextFrame(_ => scheduler.DelayCallNextFrame(Hear, "call"), null);
        Pass(0.1f, 0.1f);
        // Posts go out after the update handlers and timers of a pass, in the order they were
        // made. What a posted call posts itself waits for the next pass, hence "call" in 2.
        Assert.Equal(["1 frame", "1 timer", "2 call", "2 frame"], heard);
    }

    [Fact]
    public void AHandlerThatFailsIsLoggedAndNeitherCalledAgainNorInTheWay()
    {
        using var log = new ClientLog();
        scheduler.AddTimerHandler(() => throw new InvalidOperationException("torn"), 0, -1);
        scheduler.DelayCall(_ => throw new InvalidOperationException("torn"), 0, null);
        scheduler.AddTimerHandler(() => heard.Add("next"), 0, -1);
        Pass(0.1f, 0.1f);
        Assert.Equal(["next", "next"], heard);
        // One line per failing handler over two passes: the endless timer was removed after its
        // first failure.
        Assert.Equal(2, log.Lines.Count(line => line.Contains("torn")));
    }

    /// <summary>The return to login begins in a handler, while others still wait and workers still post.</summary>
    [Fact]
    public void NothingOutlivesTheSchedulerThatItWasPostedTo()
    {
        scheduler.AddTimerHandler(UpdateManager.DisposeInstance, 0, 1);
        scheduler.AddTimerHandler(() => heard.Add("timer"), 0, -1);
        scheduler.DelayCallNextFrame(_ => heard.Add("call"), null);
        Pass(0.1f);
        // Posted to the disposed instance, as a late worker would; neither that one nor its
        // successor may run it.
        scheduler.DelayCallNextFrame(_ => heard.Add("late"), null);
        Pass(0.1f);
        UpdateManager.GetInstance().Update(0.1f);
        Assert.Empty(heard);
    }

    [Fact]
    public void TheServersClockGoesOnBetweenReplies()
    {
        TimeHelper.StartServerTimer(1000);
        Pass(0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0.5f);
        Assert.Equal(1003, TimeHelper.ServerTime);
    }
}
