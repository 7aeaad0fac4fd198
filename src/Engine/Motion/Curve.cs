/*
 * Holds keys sorted by time and interpolates between neighbours with a cubic Hermite curve, shaped
 * by the slopes at both ends. Parse builds one from text, and At samples it.
 */
using System.Globalization;

namespace Sixfold.Engine;

/// <summary>A smooth curve through keys. Written "time value in-slope out-slope; …"; slopes may be left out.</summary>
public sealed class Curve(params Curve.Key[] keys)
{
    public readonly record struct Key(float Time, float Value, float InSlope = 0, float OutSlope = 0);

    readonly Key[] keys = [.. keys.OrderBy(static key => key.Time)];

    public float End => keys.Length == 0 ? 0 : keys[^1].Time;

    /// <summary>The first or last value outside the keys.</summary>
    public float At(float time)
    {
        if (keys.Length == 0)
            return 0;
        var next = 0;
        // Ends at the first key later than the time. Of keys at the same time the last one counts,
        // so the two given to Between never lie zero apart.
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        if (next == 0 || next == keys.Length)
            return keys[next == 0 ? 0 : ^1].Value;
        return Between(keys[next - 1], keys[next], time);
    }

    static float Between(Key from, Key to, float time)
    {
        var length = to.Time - from.Time;
        var t = (time - from.Time) / length;
        var (square, cube) = (t * t, t * t * t);
        // Slopes are per unit of time, hence the factor length. From value 0 to 20 with flat
        // slopes, halfway gives 0.5 * 0 + 0.5 * 20 = 10.
        return (2 * cube - 3 * square + 1) * from.Value
            + (cube - 2 * square + t) * length * from.OutSlope
            + (3 * square - 2 * cube) * to.Value
            + (cube - square) * length * to.InSlope;
    }

    public static Curve Parse(string text) => new([.. text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(ParseKey)]);

    static Key ParseKey(string text)
    {
        var numbers = text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(number => float.Parse(number, CultureInfo.InvariantCulture)).ToArray();
        // Slopes left out become 0, which makes the curve flat at that key.
        return numbers.Length is < 2 or > 4
            ? throw new FormatException($"\"{text}\" is no key of a curve: time, value, in-slope, out-slope")
            : new Key(numbers[0], numbers[1], numbers.ElementAtOrDefault(2), numbers.ElementAtOrDefault(3));
    }
}
