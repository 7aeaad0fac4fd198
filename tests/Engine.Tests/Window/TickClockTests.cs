/*
 * Checks that the clock gives sixty ticks a second at any display rate, evenly spread.
 */
namespace Sixfold.Tests;

public class TickClockTests
{
    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void ASecondHasSixtyTicksWhateverTheDisplay(int pictures)
    {
        var clock = new TickClock();
        var most = 0;
        var ticks = 0;
        for (var i = 0; i < pictures * 10; i++)
        {
            var due = clock.Advance(1.0 / pictures);
            ticks += due;
            most = Math.Max(most, due);
        }

        Assert.InRange(ticks, 599, 601);
        Assert.Equal(pictures == 30 ? 2 : 1, most);
        // Three seconds would be 180 ticks; five are given and the rest dropped, not owed later.
        Assert.Equal(5, clock.Advance(3));
        Assert.Equal(1, clock.Advance(1.0 / 60));
    }
}
