namespace Sixfold.Tests;

public class LogTests
{
    [Fact]
    public void ListenersHearErrorsWithTheirException()
    {
        var heard = new List<string>();
        void Hear(LogLevel level, string text) => heard.Add($"{level} {text}");
        Log.Written += Hear;
        Log.Error("loading", new InvalidDataException("cut short"));
        Log.Written -= Hear;
        Assert.Contains(heard, line => line.StartsWith("Error loading") && line.Contains("cut short"));
    }
}
