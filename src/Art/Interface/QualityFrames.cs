/*
 * Draws the grounds, frames and marks that show a quality, with more ornament at higher steps.
 * Field goes behind a thing and Border or HeroBorder over it, while CardFrame makes ground and
 * frame in one. They share the helpers at the end: Edge for the band, Flower and Crest for
 * ornaments, Rays and Corners for the ground. Colour gives the strong tone for frames, and Calm,
 * built on it, the quieter one for areas. Socket, Rim, ForgeMark, SmallCrystal and Aptitude are
 * small marks that take their colours from the quality or from numbers in the row.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>
/// What tells the worth of a thing at a glance: the colour, and the higher it is the richer the frame. Quality 0 is an empty place.
/// </summary>
static class QualityFrames
{
    /// <summary>The lit field behind a thing.</summary>
    public static void Field(Easel e)
    {
        var colour = Calm(e.Quality);
        e.Canvas.Save();
        // Keeps the square ground, the rays and the clouds inside the rounded corners; it holds
        // until the Restore at the end.
        using (var shape = new SKRoundRect(e.Area, 12)) e.Canvas.ClipRoundRect(shape, antialias: true);
        using (var ground = Paint.Glow(new(e.Width * .5f, e.Height * .46f), e.Width * .74f, colour.Deep(.3f), colour.Deep(.52f), colour.Deep(.74f).Mix(Palette.Ink, .5f), Palette.Ink))
            e.Canvas.DrawRect(e.Area, ground);
        if (e.Quality >= 5) Rays(e, colour);
        if (e.Quality >= 2) Corners(e, colour);
        // A blurred stroke along the very edge, drawn while the clip still holds: its outer half
        // is cut away and the inner one darkens the rim. It comes last so that it dims rays and
        // clouds too.
        using (var shade = new SKPaint { Color = Palette.Ink.WithAlpha(190), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 9, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4) })
            e.Canvas.DrawRoundRect(e.Area, 12, 12, shade);
        e.Canvas.Restore();
    }

    /// <summary>What is tinted and laid over a thing that nobody has yet: as round as its frame.</summary>
    public static void Cover(Easel e)
    {
        // The radius fits the outer corner of Edge: 13 plus half the band plus 1.2, which for
        // Border's band on a thing 100 wide is about 17.
        using var fill = Paint.Fill(e.Tone());
        e.Canvas.DrawRoundRect(e.Area, 17, 17, fill);
    }

    /// <summary>The frame over a thing.</summary>
    public static void Border(Easel e)
    {
        var colour = Colour(e.Quality);
        // Quality 0 gets a thinner band. Ornaments then come in steps: none below 3, small rivets
        // at 3, larger ones at 4, flowers from 5, crests from 6, and eight petals instead of five
        // from 7.
        Edge(e, colour, e.Width * (e.Quality == 0 ? .035f : .062f));
        if (e.Quality < 3) return;
        var inset = e.Width * .072f;
        foreach (var (x, y) in new[] { (inset, inset), (e.Width - inset, inset), (inset, e.Height - inset), (e.Width - inset, e.Height - inset) })
        {
            if (e.Quality >= 5) Flower(e, x, y, e.Width * (e.Quality >= 7 ? .098f : .082f), colour, e.Quality >= 7 ? 8 : 5);
            else e.Rivet(x, y, e.Width * (e.Quality == 4 ? .046f : .036f));
        }

        // The second crest is turned by 180 degrees so that both point outwards. They sit nearer
        // the rim than the corner flowers, at .72 of the inset.
        if (e.Quality >= 6)
            foreach (var (x, y, turn) in new[] { (e.Width / 2, inset * .72f, 0f), (e.Width / 2, e.Height - inset * .72f, 180) }) Crest(e, x, y, turn, colour);
    }

    /// <summary>The frame over a hero's head: as for things, but notched like a seal.</summary>
    public static void HeroBorder(Easel e)
    {
        var colour = Colour(e.Quality);
        Edge(e, colour, e.Width * .075f);
        var inset = e.Width * .075f;
        // Unlike Border, this puts flowers in the corners at every quality, 0 included; from 5
        // they grow and turn gold.
        foreach (var (x, y) in new[] { (inset, inset), (e.Width - inset, inset), (inset, e.Height - inset), (e.Width - inset, e.Height - inset) })
            Flower(e, x, y, e.Width * (e.Quality >= 5 ? .1f : .075f), e.Quality >= 5 ? Palette.Gold : colour, e.Quality >= 7 ? 8 : 5);
        // Crests begin at 4 here, not at 6 as in Border.
        if (e.Quality >= 4)
            foreach (var (x, y, turn) in new[] { (e.Width / 2, inset * .6f, 0f), (e.Width / 2, e.Height - inset * .6f, 180) }) Crest(e, x, y, turn, colour);
    }

    /// <summary>A whole card to stand a large picture on: field, frame and a plate for the stars.</summary>
    public static void CardFrame(Easel e)
    {
        // The calm colour serves the ground and crests, the strong one the edge.
        var (colour, edge) = (Calm(e.Quality), Colour(e.Quality));
        var area = e.Area;
        // SKRect is a struct, so this shrinks only the local copy and e.Area stays whole for the
        // edge below. The 3 units left free are covered by that edge, which is 9 wide.
        area.Inflate(-3, -3);
        using (var ground = Paint.Glow(new(e.Width / 2, e.Height * .42f), e.Height * .62f, colour.Mix(Palette.Light, .4f), colour.Mix(Palette.Lamp, .25f).Deep(.25f), colour.Deep(.62f), Palette.Ink)) e.Canvas.DrawRoundRect(area, 18, 18, ground);
        e.Canvas.Save();
        using (var shape = new SKRoundRect(area, 18)) e.Canvas.ClipRoundRect(shape, antialias: true);
        if (e.Quality >= 5) Rays(e, colour);
        using (var clouds = Cut.Join(Cut.Cloud(70, 84, 46), Cut.Cloud(e.Width - 66, 140, 52), Cut.Cloud(84, e.Height - 120, 58), Cut.Cloud(e.Width - 80, e.Height - 76, 46)))
        using (var light = Paint.Fill(colour.Shade(.5f).WithAlpha(60))) e.Canvas.DrawPath(clouds, light);
        // Darkens the lowest 96 units, from clear to nearly opaque, so that what stands there is
        // set off from the ground.
        using (var foot = Paint.Gradient(new(0, e.Height - 96), new(0, e.Height), Palette.Ink.WithAlpha(0), Palette.Ink.WithAlpha(215))) e.Canvas.DrawRect(0, e.Height - 96, e.Width, 96, foot);
        e.Canvas.Restore();
        Gilt.Edge(e.Canvas, e.Area, 18, 9, edge.Mix(Palette.Gold, .2f));
        var inner = e.Area;
        inner.Inflate(-13, -13);
        using (var line = Paint.Line(Palette.PaleGold.WithAlpha(130), 1.4f)) e.Canvas.DrawRoundRect(inner, 10, 10, line);
        Gilt.Corners(e.Canvas, e.Area, e.Quality >= 4 ? 66 : 46);
        if (e.Quality < 6) return;
        // Crest takes its scale from the easel's width, so a fixed 260 keeps it at 260 / 118,
        // about 2.2, on any card. The place across is still reckoned from the card's real width.
        foreach (var (y, turn) in new[] { (8f, 0f), (e.Height - 8, 180) }) Crest(e with { Width = 260 }, e.Width / 2, y, turn, colour);
    }

    /// <summary>A card that nobody has turned yet: a lantern flower on dark red hide.</summary>
    public static void CardBack(Easel e)
    {
        Frames.Lacquer(e.Canvas, e.Area, 14, new(0x7c, 0x20, 0x24));
        // The blossom, .3 of the width in radius, stays within the ring of .35 drawn next. No
        // quality is read here, so the back gives nothing away.
        using (var clouds = Cut.Join(Cut.Cloud(e.Width * .3f, e.Height * .16f, e.Width * .17f), Cut.Cloud(e.Width * .7f, e.Height * .85f, e.Width * .17f), Cut.Blossom(e.Centre.X, e.Centre.Y, e.Width * .3f, 12)))
        using (var light = Paint.Fill(Palette.Light.Mix(Palette.Lamp, .4f))) e.Canvas.DrawPath(clouds, light);
        using (var ring = Paint.Line(Palette.Gold, 2)) e.Canvas.DrawCircle(e.Centre, e.Width * .35f, ring);
        Gilt.Edge(e.Canvas, e.Area, 14, 5);
        Gilt.Corners(e.Canvas, e.Area, e.Width * .22f);
    }

    /// <summary>A thing's aptitude as a number.</summary>
    public static void Aptitude(Easel e)
    {
        // The number less 8, held between 1 and 8, picks the colour: 9 or less gives 1, 12 gives
        // 4, and 16 or more gives 8. The colour goes to the badge as text, because it travels in
        // the row.
        var number = e.Row.Number("number");
        Marks.Badge(e with { Row = e.Row.With("text", $"资{number}").With("letter", "15").With("tone", Calm(Math.Clamp(number - 8, 1, 8)).Deep(.3f).ToString()) });
    }

    /// <summary>A round socket, for crystals and empty places.</summary>
    public static void Socket(Easel e)
    {
        var radius = Math.Min(e.Width, e.Height) / 2 - 1;
        // Stops 2 units short of the radius, so that the rim drawn next hides its edge.
        using (var hollow = Paint.Glow(e.Centre, radius, new(0x2c, 0x34, 0x58), Palette.Ink, Palette.Ink)) e.Canvas.DrawCircle(e.Centre, radius - 2, hollow);
        Rim(e);
    }

    /// <summary>The rim of a socket alone, to lie over what is in it.</summary>
    public static void Rim(Easel e)
    {
        var radius = Math.Min(e.Width, e.Height) / 2 - 1;
        // Thickness is 13 % of the radius but at least 2.4, which takes hold below a radius of
        // about 18.5. Quality 0 gets gold here instead of the grey that Colour would give.
        Buttons.Ring(e.Canvas, e.Centre, radius, Math.Max(2.4f, radius * .13f), e.Quality == 0 ? Palette.Gold.Deep(.15f) : Colour(e.Quality));
    }

    /// <summary>How often a piece has been forged, or the name of what it has reached, on an anvil's shield.</summary>
    public static void ForgeMark(Easel e)
    {
        var number = e.Row.Number("number");
        // A "text" in the row replaces the plus and number, but the colour and the usual letter
        // size still follow the number.
        var text = e.Row.Text("text", $"+{number}");
        // Whole division lifts the colour one step for every two forgings: 0 and 1 give 2, 5 gives
        // 4, and from 12 on it stays at 8.
        var colour = Calm(Math.Min(8, number / 2 + 2)).Deep(.12f);
        (e with { Line = .6f }).At(0, 0, 0, e.Width / 40).Hide("M20 2 C26 6 32 7 37 7 C38 22 32 32 20 38 C8 32 2 22 3 7 C8 7 14 6 20 2z", colour);
        // The letter size is meant for a shield 40 wide and scaled to the real width. Above 9 it
        // drops from 18 to 15 to make room for the third character, as in "+10"; a "letter" in the
        // row overrides both.
        Marks.Letters(e, text, e.Centre.X, e.Centre.Y - 1, e.Row.Number("letter", number > 9 ? 15 : 18) * e.Width / 40, Palette.Light, colour.Deep(.8f), "plain");
    }

    /// <summary>A crystal in its socket, as small as it is shown on a treasure.</summary>
    public static void SmallCrystal(Easel e)
    {
        // Any family other than 1 and 2 comes out blue, a missing or unknown one included.
        var colour = e.Row.Number("family") switch { 1 => new SKColor(0xf0, 0x3c, 0x34), 2 => new SKColor(0x3c, 0xc8, 0x50), _ => new SKColor(0x38, 0x8c, 0xf0) };
        var small = (e with { Line = .5f }).At(0, 0, 0, e.Width / 26);
        small.Hide("M13 2 L23 10 L20 21 L13 25 L6 21 L3 10z", colour);
        small.Fill("M13 3 L8 11 L4 10z M13 3 L18 11 L8 11z", SKColors.White.WithAlpha(150));
        small.Fill("M8 11 L18 11 L13 24z", colour.Shade(.25f).WithAlpha(160));
    }

    /// <summary>The light around it.</summary>
    public static void CrystalShine(Easel e) => e.Glow(e.Centre.X, e.Centre.Y, e.Width / 2, Palette.Quality(e.Quality + 1).Shade(.2f).WithAlpha(230));

    /// <summary>
    /// Apart from 0 and 2, each number goes on to Palette.Quality as it is. Calm falls back on this
    /// method for all but 1, 2 and 8, so a change here alters fields as well as frames.
    /// </summary>
    public static SKColor Colour(int quality) => quality switch
    {
        0 => new(0x78, 0x74, 0x80),
        // The pure green would outshine all that is worth more.
        2 => new(0x56, 0xc6, 0x48),
        _ => Palette.Quality(quality),
    };

    /// <summary>The same colours for whole areas: the pure ones would outshine what lies on them.</summary>
    public static SKColor Calm(int quality) => quality switch { 1 => new(0xac, 0xa2, 0x9a), 2 => new(0x34, 0xa8, 0x34), 8 => new(0xe0, 0xa4, 0x14), _ => Colour(quality).Deep(.06f) };

    static void Edge(Easel e, SKColor colour, float width)
    {
        var middle = e.Area;
        // Moves the middle of the stroke inwards by half of the dark line, which is 2.4 wider than
        // the band. The outer edge thus ends exactly on the area, and 1.2 of dark shows on either
        // side of the band.
        middle.Inflate(-width / 2 - 1.2f, -width / 2 - 1.2f);
        var radius = 13f;
        using (var dark = Paint.Line(Palette.Outline, width + 2.4f)) e.Canvas.DrawRoundRect(middle, radius, radius, dark);
        using (var body = Paint.Line(colour, width))
        {
            // The shader takes the place of the paint's plain colour: bright at the upper left,
            // the true colour at .62 and darker at the lower right.
            body.Shader = SKShader.CreateLinearGradient(new(0, 0), new(e.Width, e.Height), [colour.Shade(.55f), colour.Shade(.12f), colour, colour.Shade(-.28f)], [0, .28f, .62f, 1], SKShaderTileMode.Clamp);
            e.Canvas.DrawRoundRect(middle, radius, radius, body);
        }

        // Shifts the rectangle up and left, so the thin white line lies on the lit side of the
        // band. The body must be drawn before this, as it uses the same rectangle.
        middle.Offset(-width * .14f, -width * .16f);
        using var shine = Paint.Line(SKColors.White.WithAlpha(125), Math.Max(1, width * .2f));
        e.Canvas.DrawRoundRect(middle, radius, radius, shine);
    }

    static void Flower(Easel e, float x, float y, float radius, SKColor colour, int petals)
    {
        using var shape = new SKPathBuilder();
        for (var i = 0; i < petals; i++)
        {
            // Spreads the petals evenly around the middle, turned by .3 radians. Five petals reach
            // .55 + .46, about the full radius; with more than six each is smaller, so that they
            // still stand apart.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / petals + .3f);
            shape.AddCircle(x + cos * radius * .55f, y + sin * radius * .55f, radius * (petals > 6 ? .36f : .46f));
        }

        shape.AddCircle(x, y, radius * .6f);
        // Merges the overlapping circles into one outline, so that no petal's edge runs through
        // the flower.
        using var flower = shape.Detach().Simplify();
        Hide.Draw(e.Canvas, flower, colour.Mix(Palette.Gold, .5f), null, .5f * e.Line);
        e.Rivet(x, y, radius * .36f);
    }

    static void Crest(Easel e, float x, float y, float turn, SKColor colour)
    {
        var crest = (e with { Line = .5f }).At(x, y, turn, e.Width / 118);
        crest.Hide("M0 -6 C4 -3 8 -4 12 -3 C18 -2 22 0 27 -1 C21 4 12 4 7 4 C4 5 2 7 0 9 C-2 7 -4 5 -7 4 C-12 4 -21 4 -27 -1 C-22 0 -18 -2 -12 -3 C-8 -4 -4 -3 0 -6z", Palette.Gold);
        // Finds the crest's origin on the canvas and draws the gem there without the crest's turn.
        // Its highlight therefore stays at the upper left even on the lower crest, which is upside
        // down.
        var gem = crest.Place.MapPoint(0, 0);
        var radius = e.Width * .028f;
        using var light = Paint.Glow(new(gem.X - radius * .3f, gem.Y - radius * .4f), radius * 1.4f, colour.Shade(.7f), colour, colour.Shade(-.2f));
        using var edge = Paint.Line(Palette.Outline, 1);
        e.Canvas.DrawCircle(gem, radius, light);
        e.Canvas.DrawCircle(gem, radius, edge);
    }

    static void Rays(Easel e, SKColor colour)
    {
        using var rays = Paint.Glow(e.Centre, e.Width * .66f, colour.Shade(.35f).WithAlpha(90), colour.Shade(.2f).WithAlpha(50), colour.WithAlpha(0));
        using var path = new SKPathBuilder();
        // Two rays for each step of quality: 10 at 5 and 16 at 8. The half step in the angle keeps
        // a ray from pointing straight along +x.
        var count = e.Quality * 2;
        // The leaves are .75 of the width long, but the paint has faded out at .66, so their tips
        // are not seen.
        for (var i = 0; i < count; i++) Cut.Leaf(path, e.Centre.X, e.Centre.Y, (i + .5f) * MathF.Tau / count, 0, e.Width * .75f, e.Width * .05f);
        using var star = path.Detach();
        e.Canvas.DrawPath(star, rays);
    }

    // Curled clouds, pierced into two corners of the field.
    static void Corners(Easel e, SKColor colour)
    {
        using var clouds = Cut.Join(Cut.Cloud(e.Width * .24f, e.Height * .2f, e.Width * .14f), Cut.Cloud(e.Width * .76f, e.Height * .82f, e.Width * .14f));
        using var light = Paint.Fill(colour.Shade(.35f).WithAlpha(70));
        e.Canvas.DrawPath(clouds, light);
    }
}
