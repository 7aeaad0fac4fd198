namespace Sixfold.Tests;

public class LogTests
{
    [Fact]
    public void ListenersHearErrorsAlsoWhenTheDiskIsFull()
    {
        var heard = new List<string>();
        void Hear(LogLevel level, string text) => heard.Add($"{level} {text}");
        Log.Written += Hear;
        var before = Console.Error;
        Console.SetError(new StreamWriter("/dev/full") { AutoFlush = true });
        Log.Error("loading", new InvalidDataException("cut short"));
        Console.SetError(before);
        Log.Written -= Hear;
        Assert.Contains(heard, line => line.StartsWith("Error loading") && line.Contains("cut short"));
    }
}
