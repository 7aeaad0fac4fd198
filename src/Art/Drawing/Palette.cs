/*
 * Holds the fixed colours that the drawing code shares, all of them opaque. Callers derive what
 * they need through Colours, by mixing, lighting, deepening or fading, and each step returns a new
 * colour, so these values stay as they are. A change here therefore also shifts the derived tones.
 */
namespace Sixfold.Art.Drawing;

/// <summary>The colours of the theatre: lamplight, ink, dyed hide and worn gold. The quality colours are the brightest of them.</summary>
static class Palette
{
    public static readonly SKColor Ink = new(0x12, 0x16, 0x28);
    /// <summary>
    /// Also the seam beside the borders that Hide.Trim sews on.
    /// </summary>
    public static readonly SKColor Outline = new(0x2a, 0x10, 0x0c);
    public static readonly SKColor Shadow = new(0x20, 0x08, 0x08);
    /// <summary>
    /// Fills pierced holes, and Colours.Lit mixes every dye towards it, so it also tints the lit
    /// sides of hide.
    /// </summary>
    public static readonly SKColor Light = new(0xff, 0xe9, 0xb8);
    public static readonly SKColor Lamp = new(0xe8, 0xa0, 0x55);
    public static readonly SKColor Ember = new(0x8a, 0x43, 0x2c);

    public static readonly SKColor Gold = new(0xd9, 0xa8, 0x52);
    public static readonly SKColor PaleGold = new(0xff, 0xe6, 0xb0);
    public static readonly SKColor OldGold = new(0x8a, 0x5c, 0x28);
    public static readonly SKColor Silver = new(0xc9, 0xd2, 0xd8);
    public static readonly SKColor Iron = new(0x6a, 0x74, 0x84);
    public static readonly SKColor Wood = new(0x7a, 0x45, 0x22);
    public static readonly SKColor Bamboo = new(0xa8, 0x9a, 0x4c);
    public static readonly SKColor Jade = new(0x6f, 0xb8, 0x94);
    public static readonly SKColor Bone = new(0xee, 0xdf, 0xc0);

    public static readonly SKColor Red = new(0xb8, 0x2e, 0x2a);
    public static readonly SKColor Green = new(0x2f, 0x7a, 0x5a);
    public static readonly SKColor Blue = new(0x2c, 0x4f, 0x86);
    public static readonly SKColor Purple = new(0x6a, 0x3f, 0x8c);
    public static readonly SKColor Dark = new(0x2a, 0x1a, 0x20);
    public static readonly SKColor Skin = new(0xf0, 0xc8, 0x8c);

    /// <summary>
    /// The order is the meaning: index 0 is quality 1. Numbers outside are clamped, so 0 gives the
    /// first colour and 9 the eighth.
    /// </summary>
    static readonly SKColor[] Qualities =
    [
        new(0xf4, 0xf0, 0xe6), new(0x3c, 0xfd, 0x00), new(0x3e, 0xac, 0xe6), new(0x9a, 0x6c, 0xf0),
        new(0xfb, 0x89, 0x3d), new(0xe6, 0x2a, 0x18), new(0xff, 0x21, 0x9d), new(0xff, 0xd5, 0x02),
    ];

    /// <summary>The colour of quality 1 to 8.</summary>
    public static SKColor Quality(int quality) => Qualities[Math.Clamp(quality, 1, Qualities.Length) - 1];
}
