namespace Sixfold.Engine;

/// <summary>A smooth curve through keys. Written "time value in-slope out-slope; …".</summary>
public sealed class Curve(params Curve.Key[] keys)
{
    public readonly record struct Key(float Time, float Value, float InSlope, float OutSlope);

    public IReadOnlyList<Key> Keys { get; } = keys;

    public float At(float time) => time;
}
