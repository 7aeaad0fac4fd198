/*
 * Holds a colour in four bytes, reads and writes it as hex text, and multiplies or fades it for
 * drawing. Equality and hashing take the four bytes as one number, so the struct has to stay
 * exactly four bytes long.
 */
using System.Globalization;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>Red, green, blue and alpha, 0 to 255.</summary>
[ForScripts]
public readonly record struct Colour(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Colour White = new(255, 255, 255);
    public static readonly Colour Black = new(0, 0, 0);
    public static readonly Colour Clear = new(0, 0, 0, 0);

    /// <summary>From 0 to 1 each.</summary>
    public static Colour From(float red, float green, float blue, float alpha = 1) => new(Byte(red), Byte(green), Byte(blue), Byte(alpha));

    /// <summary>Reads rrggbb or rrggbbaa, with or without a leading #.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Colour colour)
    {
        colour = default;
        text = text.TrimStart('#');
        if (text.Length is not (6 or 8) || !uint.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var bits))
            return false;
        // Makes room for a full alpha: ff8000 becomes ff8000ff, and both lengths are taken apart
        // alike below.
        if (text.Length == 6)
            bits = (bits << 8) | 255;
        colour = new Colour((byte)(bits >> 24), (byte)(bits >> 16), (byte)(bits >> 8), (byte)bits);
        return true;
    }

    /// <summary>All four at once: each thing that is drawn is compared.</summary>
    public bool Equals(Colour other) => Unsafe.BitCast<Colour, uint>(this) == Unsafe.BitCast<Colour, uint>(other);

    public override int GetHashCode() => Unsafe.BitCast<Colour, int>(this);

    /// <summary>
    /// White changes nothing, so the other colour is returned as it is. Otherwise each channel is
    /// rounded down: 128 times 128 gives 64.
    /// </summary>
    public static Colour operator *(Colour left, Colour right) =>
        right == White ? left : left == White ? right :
        new((byte)(left.R * right.R / 255), (byte)(left.G * right.G / 255), (byte)(left.B * right.B / 255), (byte)(left.A * right.A / 255));

    /// <summary>As the canvas takes it.</summary>
    internal SKColor Faded(float alpha) => new(R, G, B, alpha >= 1 ? A : (byte)MathF.Round(MathF.Max(0, alpha) * A));

    /// <summary>
    /// Writes what TryParse can read back, with alpha only where it is not full.
    /// </summary>
    public override string ToString() => A == 255 ? $"{R:x2}{G:x2}{B:x2}" : $"{R:x2}{G:x2}{B:x2}{A:x2}";

    /// <summary>
    /// Shares outside 0 to 1 end at the limits: 1.2 would be 306 and gives 255.
    /// </summary>
    static byte Byte(float share) => (byte)Math.Clamp(MathF.Round(share * 255), 0, 255);
}
