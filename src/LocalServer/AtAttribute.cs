namespace Sixfold.LocalServer;

/// <summary>
/// A static method that takes the world and runs at times of the week: "20:00", "Sat 20:00", "Mon Tue 12:00 18:00". While no server ran, time
/// went on: what was missed is made up for, in its order, and the world's clock shows that very moment meanwhile.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AtAttribute(string times) : Attribute
{
    public string Times => times;
}
