/*
 * Checks numbers that move or are typed: a label that counts to a value, the amount in the buying
 * window, and a bar that runs round.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class NumberTests : IDisposable
{
    readonly ClientHost host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The last value is 2^53 + 1, which a double can't hold, so the count must end on the given
    /// long and not on a computed one. -3 makes it count down.
    /// </summary>
    [Theory]
    [InlineData(88_600)]
    [InlineData(-3)]
    [InlineData(9_007_199_254_740_993)]
    public void ALabelCountsAndEndsAtTheVeryNumber(long to)
    {
        host.AddTemplate("Sample/Number", """<Label name="Number" look="text"/>""");
        var label = host.Put("Sample/Number").Get<Label>()!;
        var ended = 0;
        UITweenLongNumber.Begin(label, 1200, to, 0.5f, "战力 ", true, () => ended++);
        host.Run(0.25f);
        // The first three characters are the prefix 战力 and its space.
        Assert.InRange(long.Parse(label.Text[3..]), Math.Min(1200, to), Math.Max(1200, to));
        Assert.NotEqual($"战力 {to}", label.Text);
        host.Run(1);
        Assert.Equal(($"战力 {to}", 1), (label.Text, ended));
    }

    [Fact]
    public void ANumberMayBeTypedAnew()
    {
        var bought = 0;
        GlobalModel.GetUser().gold = 100;
        ShopBuyWin.Show(ResourceValue.Gold(1), 20, static count => ResourceValue.Gold(count), count => bought = count);
        host.Run(0.5f);
        host.Tap("ShopBuyWin(Clone)/InputMenu/Input");
        // The window opens with an amount already in the field; without removing it, 7 would be
        // added behind it.
        host.Stage.Input.Press(Key.Backspace);
        host.Type("7");
        host.Tap("ShopBuyWin(Clone)/YesBtn");
        Assert.Equal(7, bought);
    }

    [Fact]
    public void ABarTurnsAroundBeforeItStops()
    {
        host.AddTemplate("Sample/Bar", """<Bar name="Bar" look="bar" value="0.6"/>""");
        var bar = host.Put("Sample/Bar").Get<Bar>()!;
        UITweenBar.Begin(bar, 0.4f, 1, 2);
        var (turns, before) = (0, bar.Value);
        for (var i = 0; i < 90; i++)
        {
            host.Tick();
            // The value drops only when the full bar starts again from empty, so each drop is one
            // turn.
            turns += bar.Value < before ? 1 : 0;
            before = bar.Value;
        }

        Assert.Equal((2, 0.4f), (turns, bar.Value));
    }
}
