namespace Sixfold.Art.Drawing;

static class Colours
{
    /// <summary>Towards white (amount above 0) or black (below 0), -1 to 1.</summary>
    public static SKColor Shade(this SKColor colour, float amount) =>
        amount >= 0 ? colour.Mix(SKColors.White.WithAlpha(colour.Alpha), amount) : colour.Mix(SKColors.Black.WithAlpha(colour.Alpha), -amount);

    public static SKColor Mix(this SKColor colour, SKColor other, float share) => new(
        Between(colour.Red, other.Red, share), Between(colour.Green, other.Green, share),
        Between(colour.Blue, other.Blue, share), Between(colour.Alpha, other.Alpha, share));

    /// <summary>The same dye with the lamp behind it: lighter, warmer, more saturated.</summary>
    public static SKColor Lit(this SKColor colour, float amount)
    {
        colour.ToHsl(out var hue, out var saturation, out var lightness);
        return SKColor.FromHsl(hue, Math.Min(100, saturation * (1 + amount * .35f)), Math.Min(94, lightness + amount * 34)).Mix(Palette.Light, amount * .16f);
    }

    /// <summary>The same dye in thick or folded hide: darker, fuller, a little redder.</summary>
    public static SKColor Deep(this SKColor colour, float amount) =>
        colour.Mix(new((byte)(colour.Red * .44f + 10), (byte)(colour.Green * .24f + 4), (byte)(colour.Blue * .27f + 8), colour.Alpha), amount);

    public static SKColor Faded(this SKColor colour, float alpha) => colour.WithAlpha((byte)(colour.Alpha * alpha));

    static byte Between(byte a, byte b, float share) => (byte)Math.Clamp(a + (b - a) * share, 0, 255);
}
