namespace Sixfold.Tests;

public enum Kind
{
    Plain = 1,
    Rare = 4,
}

[ForScripts]
public class Hero
{
    public enum Mood
    {
        Wild = 2,
    }

    public string name = "";
    public long id;
    public List<int> marks = [];

    public Hero()
    {
    }

    public Hero(string name) => this.name = name;

    public int Level { get; set; } = 1;

    public Hero? Friend { get; set; }

    [NotForScripts]
    public string Password => "secret";

    public virtual string Title => "hero";

    public virtual string Greet(string whom) => $"{name} greets {whom}";

    public static int Price(int level) => level * 10;
}

public sealed class Dragon : Hero
{
    public string Hoard => "gold";

    public override string Title => "dragon";

    public override string Greet(string whom) => $"{name} eats {whom}";
}

/// <summary>The client as the scripts of the tests see it.</summary>
[ForScripts]
public static class Playground
{
    public static ScriptFunction? hook;
    public static Func<int, string, string>? compose;
    public static object? kept;

    public static event Action<int>? Rang;

    public enum Direction
    {
        Left = 3,
    }

    public static string Size(int value) => "int";

    public static string Size(long value) => "long";

    public static int Count(System.Collections.IList list) => list.Count;

    public static bool TryHalve(int value, out int half)
    {
        half = value / 2;
        return value % 2 == 0;
    }

    public static T Same<T>(T value) => value;

    public static object? Any(object? value) => value;

    public static int Int(int value) => value;

    public static long Long(long value) => value;

    public static float Float(float value) => value;

    public static double Double(double value) => value;

    public static bool Bool(bool value) => value;

    public static string? Text(string? value) => value;

    public static byte[]? Bytes(byte[]? value) => value;

    public static Kind Kind(Kind value) => value;

    public static int? Perhaps(int? value) => value;

    public static Hero? Hero(Hero? value) => value;

    public static Vector2 Point(Vector2 value) => value;

    public static string Join(List<int> numbers) => string.Join(",", numbers);

    public static string Sum(Dictionary<string, int> map) => string.Join(",", map.OrderBy(pair => pair.Key).Select(pair => $"{pair.Key}={pair.Value}"));

    public static string Which() => "none";

    public static string Which(int number) => "int";

    public static string Which(double number) => "double";

    public static string Which(string text) => "text";

    public static string Which(Hero hero) => "hero";

    public static string Which(Action callback) => "callback";

    public static string Which(string text, bool flag = true, int times = 3) => $"{text} {flag} {times}";

    public static string Which(int first, params object[] rest) => $"{first} and {rest.Length}";

    public static void Fail(string why) => throw new InvalidOperationException(why);

    public static void Ring(int times) => Rang?.Invoke(times);

    public static object? CallBack(ScriptFunction function) => function.Call(1, "two");
}

public static class Hidden
{
    public static int Number => 1;
}
