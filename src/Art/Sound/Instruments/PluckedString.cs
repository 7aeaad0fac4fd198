using System.Numerics;

namespace Sixfold.Art.Sound;

/// <summary>
/// A plucked string: the shape it is pulled into runs back and forth in a delay line as long as one swing,
/// and loses its edges and its strength on the way.
/// </summary>
sealed class PluckedString : Instrument
{
    /// <summary>Seconds until a middle string has died away.</summary>
    public required double Ring { get; init; }

    /// <summary>Of the finger: 0 is a nail, 1 a soft pad.</summary>
    public required double Softness { get; init; }

    /// <summary>Where the string is pulled, as a part of its length.</summary>
    public required double PluckedAt { get; init; }

    /// <summary>Frequency, decibels and sharpness of what the wood adds and takes away.</summary>
    public required (double Frequency, double Decibels, double Sharpness)[] Body { get; init; }

    /// <summary>How loudly the finger is heard on the wood.</summary>
    public double Knock { get; init; } = 0.25;

    /// <summary>How loudly the strings that nobody touches ring along.</summary>
    public double Sympathy { get; init; }

    /// <summary>A string gives its first strength away quickly and keeps the rest for long.</summary>
    const float bloom = 1.3f;

    const double rollsPerSecond = 11;
    const float edge = 90;

    /// <summary>Samples during which the pitch may stand still.</summary>
    const int steady = 32;

    public override void Play(IReadOnlyList<Note> notes, float[] into)
    {
        var struckAgain = new Dictionary<double, double>();
        foreach (var note in notes.OrderByDescending(note => note.Start))
        {
            var until = struckAgain.GetValueOrDefault(note.Frequency, double.MaxValue);
            if (note.Touch == Touch.Roll)
                Roll(note, until, into);
            else
                Pluck(note, until, into);
            struckAgain[note.Frequency] = note.Start;
        }
        if (Sympathy > 0)
            Neighbours.Ring(notes.Select(note => note.Frequency), Sympathy, into);
        Blur.Add(into, 11, 29, 53);
        foreach (var (frequency, decibels, sharpness) in Body)
        {
            var filter = Filter.Peak(frequency, decibels, sharpness);
            for (var i = 0; i < into.Length; i++)
                into[i] = (float)filter.Next(into[i]);
        }
    }

    /// <summary>Five fingers in turn; every fifth stroke is the thumb's, a little stronger.</summary>
    void Roll(Note note, double until, float[] into)
    {
        var count = Math.Max(2, (int)Math.Round(note.Length * rollsPerSecond));
        var step = note.Length / count;
        for (var i = 0; i < count; i++)
        {
            var swell = 0.6 + 0.3 * Math.Sin(Math.PI * i / count);
            var stroke = note with { Start = note.Start + i * step, Length = step, Strength = note.Strength * swell * (i % 5 == 0 ? 1.15 : 1), Touch = Touch.Plain };
            Pluck(stroke, i + 1 < count ? stroke.End : until, into);
        }
    }

    /// <summary>A string sounds until it is struck again.</summary>
    void Pluck(Note note, double until, float[] into)
    {
        var period = Recording.Rate / note.Frequency;
        var line = new float[BitOperations.RoundUpToPowerOf2((uint)(period * 1.1) + 8)];
        Pull(line, period, note);

        var seconds = Ring * Math.Pow(220 / note.Frequency, 0.35) * (note.Touch == Touch.Short ? 0.12 : 1);
        var loss = Math.Pow(10, -3 / (note.Frequency * seconds));
        var dark = 0.45 * Math.Min(1, 260 / note.Frequency);
        var start = Recording.Samples(note.Start);
        var end = Math.Min(into.Length, Recording.Samples(Math.Min(note.Start + seconds * 0.9, until)));
        var strength = (float)(note.Strength * 0.3 * Math.Pow(note.Frequency / 220, 0.25));
        Tap(note, start, into);
        var (early, fading) = (bloom, (float)Math.Exp(-1 / (0.07 * seconds * Recording.Rate)));
        var (write, last, mask) = ((int)Math.Ceiling(period), 0f, line.Length - 1);
        var (bright, dull) = ((float)(loss * (1 - dark)), (float)(loss * dark));
        for (var i = start; i < end;)
        {
            var behind = Delay(period, note, (i - start) / (double)Recording.Rate) - dark;
            var read = (int)Math.Floor(write - behind);
            var (a, b, c, d) = Between((float)(write - behind - read));
            for (var stop = Math.Min(end, i + steady); i < stop; i++, read++, write++)
            {
                var heard = a * line[(read - 1) & mask] + b * line[read & mask] + c * line[(read + 1) & mask] + d * line[(read + 2) & mask];
                line[write & mask] = bright * heard + dull * last;
                last = heard;
                early *= fading;
                into[i] += heard * strength * (1 + early) * Math.Min(1, Math.Min(i - start, end - i) / edge);
            }
        }
    }

    /// <summary>The short dull sound of the finger, which the wood colours.</summary>
    void Tap(Note note, int start, float[] into)
    {
        var noise = new Noise((uint)(note.Start * 1000) + 5);
        var dull = Filter.Low(700);
        for (var (i, strength) = (start, note.Strength * Knock); i < into.Length && strength > 0.0005; i++, strength *= 0.9965)
            into[i] += (float)(dull.Next(noise.Next()) * strength);
    }

    static double Delay(double period, Note note, double seconds)
    {
        if (note.Touch != Touch.Sway)
            return period;
        var slide = -1.2 * Math.Exp(-seconds / 0.07);
        var sway = 0.16 * Math.Min(1, Math.Max(0, seconds - 0.25) / 0.3) * Math.Sin(2 * Math.PI * 5.2 * seconds);
        return period * Math.Pow(2, -(slide + sway) / 12);
    }

    /// <summary>The corner that the finger pulls, rounded by its softness, with a little scratch.</summary>
    void Pull(float[] line, double period, Note note)
    {
        var length = (int)Math.Ceiling(period);
        var noise = new Noise((uint)(note.Frequency * 16));
        var rounding = Math.Clamp(Softness + 0.35 * (0.75 - note.Strength), 0.1, 0.9);
        var (smooth, sum) = (0.0, 0.0);
        for (var round = 0; round < 2; round++)
            for (var i = 0; i < length; i++)
            {
                var place = i / period;
                var shape = place < PluckedAt ? 1 - PluckedAt : -PluckedAt;
                smooth += (1 - rounding) * (shape * 1.6 + noise.Next() * 0.12 * (1 - Softness) - smooth);
                line[i] = (float)smooth;
                sum += round * smooth;
            }
        for (var i = 0; i < length; i++)
            line[i] -= (float)(sum / length);
    }

    /// <summary>How much the four samples around a place between them count: a curve through them, which keeps high tones as loud as low ones.</summary>
    static (float Before, float Here, float Next, float After) Between(float x) => (
        x * (-0.5f + x * (1 - 0.5f * x)),
        1 + x * x * (-2.5f + 1.5f * x),
        x * (0.5f + x * (2 - 1.5f * x)),
        x * x * (-0.5f + 0.5f * x));
}
