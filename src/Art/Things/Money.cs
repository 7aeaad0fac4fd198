/*
 * Draws money and its wrappings: ingots, holed coins, a purse, a tied bag and gift packets.
 * Methods that take only an Easel lay out a picture on a square of 400 units, pick the colours and
 * place the parts with At; the overloads with a colour, and Sack, draw one shape. Nothing is kept
 * between calls. The order of drawing is the depth, because later shapes cover earlier ones.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Things;

/// <summary>What is paid with, and what it is carried in.</summary>
static class Money
{
    public static void Ingot(Easel e)
    {
        var metal = e.Tone().Lit(.15f);
        e.Glow(200, 210, 180, metal.Lit(.5f).WithAlpha(100));
        // The smaller ingot stands behind, so it goes first. Its foot is at 122 + 100 * .72 = 194,
        // and the front one, whose hump starts near 180, covers it.
        Ingot(e.At(200, 122, 0, .72f), metal.Deep(.1f));
        Ingot(e.At(200, 258), metal);
        Stones.Spark(e, 300, 196, 34);
    }

    /// <summary>Round coins with a square hole, on a red cord.</summary>
    public static void Coins(Easel e)
    {
        var metal = e.Tone();
        e.Stroke("M70 120 C30 60 120 20 150 80 M300 330 C350 380 390 330 352 290", Palette.Red, 11);
        foreach (var (x, y, size) in new[] { (262f, 118f, .82f), (126f, 142f, .86f), (288f, 256f, .86f), (164f, 266f, 1.06f) }) Coin(e.At(x, y, 0, size), metal);
    }

    public static void Coin(Easel e)
    {
        // An identity Place means that no caller has moved the easel: the coin is the whole
        // picture and is centred here, with a radius of 104 * 1.62, about 168. A moved easel
        // already tells place and size.
        if (e.Place.IsIdentity)
        {
            Coin(e.At(200, 200, 0, 1.62f), e.Tone());
            return;
        }

        Coin(e, e.Tone());
    }

    public static void Purse(Easel e)
    {
        var metal = e.Tone();
        foreach (var (x, y, size) in new[] { (70f, 322f, .46f), (330f, 316f, .5f), (296f, 346f, .44f) }) Coin(e.At(x, y, 0, size), metal);
        Sack(e, e.Tone("cloth", "#a84a24"));
        Coin(e.At(200, 262, 0, .6f), metal);
    }

    /// <summary>A brocade bag tied with a cord: a gift inside.</summary>
    public static void Bag(Easel e)
    {
        var cloth = e.Tone();
        Sack(e, cloth, Cut.Blossom(200, 256, 70, 8));
    }

    public static void RedPacket(Easel e)
    {
        var p = e.At(200, 200, -8);
        p.Hide("M-108 -158 L108 -158 L108 166 L-108 166z", new(0xc8, 0x24, 0x20), Cut.Fret(-94, 132, 188, 22));
        p.Hide("M-108 -158 L108 -158 L108 -66 C60 -16 -60 -16 -108 -66z", new(0xe0, 0x38, 0x28), Cut.Row(-84, -140, 84, -140, 8, 5.5f));
        Coin(p.At(0, -34, 0, .56f), Palette.Gold);
        using var luck = Lettering.Shape("福", 0, 64, 96, "brush");
        // DrawPath works on the bare canvas, so the tilt and the shift of p must be put into the
        // sign by hand.
        luck.Transform(p.Place);
        using var gold = Paint.Fill(Palette.Gold.Lit(.4f));
        e.Canvas.DrawPath(luck, gold);
    }

    /// <summary>The same with something in it.</summary>
    public static void GoldPacket(Easel e)
    {
        // The ingot goes first, so that the packet, 26 lower than usual, hides its foot and only
        // the top looks out.
        Ingot(e.At(206, 74, 5, .66f), Palette.Gold);
        RedPacket(e.At(0, 26));
    }

    static void Sack(Easel e, SKColor cloth, SKPath? flower = null)
    {
        e.Hide("M150 108 C120 70 128 40 116 22 C150 34 160 24 184 30 C200 14 214 18 226 30 C250 22 266 34 290 24 C276 46 282 74 252 108z", cloth.Lit(.1f), Cut.Row(150, 54, 254, 54, 5, 6));
        // Without a flower an empty path is passed, which adds no cut.
        e.Hide("M152 112 L250 112 C300 150 346 214 334 286 C326 352 264 374 200 374 C136 374 74 352 66 286 C54 214 102 150 152 112z", cloth, Cut.Along(Cut.Svg("M92 316 C140 360 260 360 308 316"), 26, 6), flower ?? new SKPath());
        e.Ink("M166 130 C150 170 120 200 104 240 M234 130 C252 170 280 200 296 240", cloth.Deep(.55f), 7);
        e.Stroke("M142 108 C172 126 230 126 260 108", Palette.Gold, 15);
        e.Stroke("M246 114 C290 120 300 150 288 178 M250 114 C276 128 270 160 256 184", Palette.Gold, 9);
    }

    public static void Ingot(Easel e, SKColor metal)
    {
        e.Hide("M-166 -52 C-140 -30 -96 -22 -70 -22 C-56 -96 56 -96 70 -22 C96 -22 140 -30 166 -52 C186 30 134 96 96 100 L-96 100 C-134 96 -186 30 -166 -52z", metal, Cut.Row(-96, 74, 96, 74, 9, 6));
        e.Hide("M-84 -20 C-76 -78 76 -78 84 -20 C50 4 -50 4 -84 -20z", metal.Lit(.4f));
        e.Fill("M-132 -10 C-122 30 -102 52 -80 64 C-112 56 -140 30 -146 -14z", SKColors.White.WithAlpha(120));
    }

    static void Coin(Easel e, SKColor metal)
    {
        // With even-odd filling, the square inside the circle counts as outside and becomes the
        // hole.
        using var disc = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        disc.AddCircle(0, 0, 104);
        disc.AddRect(new(-26, -26, 26, 26));
        using var coin = disc.Detach();
        e.Hide(coin, metal);
        e.Ink("M-32 -32 L32 -32 L32 32 L-32 32z", metal.Deep(.55f), 7);
        using (var rim = new SKPathBuilder())
        {
            rim.AddCircle(0, 0, 86);
            using var line = rim.Detach();
            line.Transform(e.Place);
            // The rim is drawn on the canvas directly, so its width has to be scaled like its
            // path: at half size 8 becomes 4.
            using var ink = Paint.Line(metal.Deep(.45f), 8 * e.Place.MapRadius(1));
            e.Canvas.DrawPath(line, ink);
        }

        e.Ink("M-10 -70 L10 -70 M0 -76 L0 -48 M-14 -54 L14 -54 M-12 56 L12 56 M0 48 L0 78 M-70 -12 L-50 -12 M-66 10 L-48 10 M50 -12 L70 -12 M58 -18 L58 16", metal.Deep(.55f), 8);
    }
}
