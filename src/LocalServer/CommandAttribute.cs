namespace Sixfold.LocalServer;

/// <summary>
/// A static method that can be typed into a running server: its first word is the command's name. It takes the server and the words
/// that follow, the fourth with all that comes after it, and returns what is said.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CommandAttribute(string usage, string help) : Attribute
{
    public string Name => usage.Split(' ')[0];

    public string Line => $"{usage,-32}{help}";
}
