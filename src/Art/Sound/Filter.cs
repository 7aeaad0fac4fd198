/*
 * Turns a frequency and a shape into the five coefficients of a biquad and runs sound through it
 * sample by sample. The factories get their terms from Angle, and Create divides them by a0. Next
 * remembers two inputs and two outputs, so samples must come in order and each stream needs its
 * own Filter.
 */
namespace Sixfold.Art.Sound;

/// <summary>A second-order filter.</summary>
struct Filter
{
    double b0, b1, b2, a1, a2, x1, x2, y1, y2;

    /// <summary>Raises or lowers the surroundings of a frequency.</summary>
    public static Filter Peak(double frequency, double decibels, double sharpness)
    {
        var (cos, alpha) = Angle(frequency, sharpness);
        // This is the root of the wanted factor, since the peak reaches its square: 12 decibels
        // give 1.995 here and 3.98 there.
        var gain = Math.Pow(10, decibels / 40);
        return Create(1 + alpha * gain, -2 * cos, 1 - alpha * gain, 1 + alpha / gain, -2 * cos, 1 - alpha / gain);
    }

    /// <summary>Lets only the surroundings of a frequency pass.</summary>
    public static Filter Band(double frequency, double sharpness)
    {
        var (cos, alpha) = Angle(frequency, sharpness);
        return Create(alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Filter Low(double frequency)
    {
        var (cos, alpha) = Angle(frequency, 0.707);
        return Create((1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Filter High(double frequency)
    {
        var (cos, alpha) = Angle(frequency, 0.707);
        return Create((1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public double Next(double x)
    {
        var y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
        (x2, x1, y2, y1) = (x1, x, y1, y);
        return y;
    }

    static (double Cos, double Alpha) Angle(double frequency, double sharpness)
    {
        // The cap stays below half the rate, where the sine and alpha would fall to zero.
        var (sin, cos) = Math.SinCos(2 * Math.PI * Math.Min(frequency, Recording.Rate * 0.45) / Recording.Rate);
        return (cos, sin / (2 * sharpness));
    }

    static Filter Create(double b0, double b1, double b2, double a0, double a1, double a2) =>
        new() { b0 = b0 / a0, b1 = b1 / a0, b2 = b2 / a0, a1 = a1 / a0, a2 = a2 / a0 };
}
