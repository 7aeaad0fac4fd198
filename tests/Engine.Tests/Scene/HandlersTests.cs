namespace Sixfold.Tests;

public class HandlersTests
{
    [Fact]
    public void OneShotHandlersRunOnceAndMayAddThemselvesAgain()
    {
        var heard = "";
        var handlers = new Handlers<int>();
        void Once() => heard += "once ";
        handlers.Add(round =>
        {
            heard += $"{round} ";
            if (round > 1)
                return;
            handlers.Invoke(round + 1);
            handlers.AddOnce(Once);
        });
        handlers.AddOnce(Once);
        handlers.AddOnce(Once);

        handlers.Invoke(1);
        Assert.Equal("1 2 once ", heard);
        handlers.Invoke(3);
        Assert.Equal("1 2 once 3 once ", heard);
    }
}
