using System.Reflection;

namespace Sixfold.LocalServer;

/// <summary>A method with <see cref="AtAttribute"/>.</summary>
sealed record TimedMethod(MethodInfo Method, WeekTimes Times)
{
    /// <summary>Under which the world keeps how far it has come.</summary>
    public string Name { get; } = $"{Method.DeclaringType!.Name}.{Method.Name}";
}
