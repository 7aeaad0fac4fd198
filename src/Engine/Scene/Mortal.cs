using System.Runtime.CompilerServices;

namespace Sixfold.Engine;

/// <summary>
/// What can be destroyed. A destroyed one equals null, so fields that still hold it read as none.
/// Only == and != see that: write x.Live()?.Hide() instead of x?.Hide().
/// </summary>
public abstract class Mortal
{
    public bool IsDestroyed { get; internal set; }

    public abstract void Destroy();

    public static bool operator ==(Mortal? left, Mortal? right)
    {
        var noLeft = left is null || left.IsDestroyed;
        var noRight = right is null || right.IsDestroyed;
        return noLeft || noRight ? noLeft == noRight : ReferenceEquals(left, right);
    }

    public static bool operator !=(Mortal? left, Mortal? right) => !(left == right);

    public sealed override bool Equals(object? other) => ReferenceEquals(this, other);

    public sealed override int GetHashCode() => RuntimeHelpers.GetHashCode(this);
}

public static class MortalExtensions
{
    /// <summary>The object itself, or null once it was destroyed.</summary>
    public static T? Live<T>(this T? mortal) where T : Mortal => mortal is { IsDestroyed: false } ? mortal : null;
}
