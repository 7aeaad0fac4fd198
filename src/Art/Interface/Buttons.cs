/*
 * Paints controls from back to front: soft shadow, body, metal rim, then the sign or the cuts.
 * State turns the word in the row into a tone, a metal and whether the thing is pushed in, for
 * Button, RoundButton and Sign; tabs, boxes, switches and page dots look for "on" instead. Plate,
 * Ring and CutSign are the shared steps, and CutSign disposes the path it is given.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>Everything that can be pressed. state: none, hover, pressed or disabled.</summary>
static class Buttons
{
    /// <summary>A dyed plate in a gold rim with the lamp behind it.</summary>
    public static void Button(Easel e)
    {
        var (tone, metal, pressed) = State(e);
        // Pressing moves the plate down by 2 without changing its size: at a height of 60 it lies
        // from 1 to 57, pressed from 3 to 59.
        var area = new SKRect(1, pressed ? 3 : 1, e.Width - 1, e.Height - (pressed ? 1 : 3));
        // The corners stop growing at 15, which is reached when the plate is 50 high.
        var radius = Math.Min(15, area.Height * .3f);
        using (var shade = Paint.Soft(SKColors.Black.WithAlpha(150), 1.6f)) e.Canvas.DrawRoundRect(SKRect.Create(area.Left + 1, area.Top + 2, area.Width - 2, area.Height), radius, radius, shade);
        Plate(e, area, radius, tone, pressed);
        Gilt.Edge(e.Canvas, area, radius, Math.Clamp(area.Height * .055f, 2, 3.4f), metal);
        // Low buttons go without the cuts at their ends.
        if (e.Height > 44) PierceEnds(e, area, tone);
    }

    /// <summary>A round button with a sign cut through it.</summary>
    public static void RoundButton(Easel e)
    {
        var (tone, metal, pressed) = State(e);
        // Up by 1 at rest and down by 1 when pressed; the 3 taken off the radius below leave room
        // for this and for part of the shadow.
        var centre = new SKPoint(e.Width / 2, e.Height / 2 + (pressed ? 1 : -1));
        var radius = Math.Min(e.Width, e.Height) / 2 - 3;
        using (var shade = Paint.Soft(SKColors.Black.WithAlpha(150), 1.8f)) e.Canvas.DrawCircle(centre.X + 1, centre.Y + 2.5f, radius, shade);
        // The centre of the light sits above the middle, which makes the button bulge; pressed, it
        // is much weaker.
        using (var fill = Paint.Glow(new(centre.X, centre.Y - radius * .35f), radius * 1.5f, tone.Lit(pressed ? .1f : .5f), tone, tone.Deep(.45f))) e.Canvas.DrawCircle(centre, radius, fill);
        Ring(e.Canvas, centre, radius, radius * .13f, metal);
        if (e.Row.Has("sign"))
            CutSign(e, Signs.Shape(e.Row.Text("sign"), centre.X, centre.Y, radius * 1.3f), tone);
    }

    /// <summary>A sign cut from gilded hide, alone: arrows, marks.</summary>
    public static void Sign(Easel e)
    {
        // Only the tone is used, so a pressed sign becomes darker but does not move.
        var (tone, _, _) = State(e);
        using var sign = Signs.Shape(e.Row.Text("sign"), e.Centre.X, e.Centre.Y, Math.Min(e.Width, e.Height) * .94f);
        // The line weight follows the height, held between .45 at 27 and 1 at 60, so small signs
        // are not drowned by their outline.
        Hide.Draw(e.Canvas, sign, tone, null, Math.Clamp(e.Height / 60, .45f, 1));
    }

    /// <summary>A tab that stands on what it opens. on="true": lit.</summary>
    public static void Tab(Easel e)
    {
        var on = e.Row.Has("on");
        // "on" is asked first, so a tab that is both lit and locked looks lit.
        var tone = on ? new SKColor(0xd0, 0x6a, 0x2c) : e.Row.Has("locked") ? new SKColor(0x4a, 0x4a, 0x52) : new SKColor(0x38, 0x41, 0x6c);
        // Reaches 16 below the picture, more than the corner radius of 13. The clip cuts that off,
        // so the tab has straight sides and no rim at its foot. An unlit tab begins 4 lower.
        var area = new SKRect(1, on ? 1 : 5, e.Width - 1, e.Height + 16);
        e.Canvas.Save();
        e.Canvas.ClipRect(e.Area);
        Plate(e, area, 13, tone, false);
        Gilt.Edge(e.Canvas, area, 13, on ? 3 : 2, on ? Palette.Gold.Lit(.2f) : Palette.Gold.Deep(.25f));
        e.Canvas.Restore();
        // Darkens the foot where the tab meets what it opens, only slightly when lit. It comes
        // after Restore, as it needs no clip.
        using var foot = Paint.Gradient(new(0, e.Height - 10), new(0, e.Height), SKColors.Black.WithAlpha(0), SKColors.Black.WithAlpha((byte)(on ? 30 : 110)));
        e.Canvas.DrawRect(4, e.Height - 10, e.Width - 8, 10, foot);
    }

    /// <summary>The box of a check mark, or with on="true" the box with its mark.</summary>
    public static void CheckBox(Easel e)
    {
        Frames.Lacquer(e.Canvas, e.Area, 8, new(0x14, 0x18, 0x2c));
        Gilt.Edge(e.Canvas, e.Area, 8, 2.4f);
        // The mark is painted by the same method that makes it alone, so both pictures match at
        // equal size.
        if (e.Row.Has("on")) Tick(e);
    }

    /// <summary>The check mark alone.</summary>
    public static void Tick(Easel e)
    {
        // The mark is drawn on a grid of 40 and scaled from the upper left corner, so in a picture
        // that is not square it stays at that corner.
        var s = Math.Min(e.Width, e.Height) / 40;
        using var mark = Cut.Svg("M7 20 C10 18 13 21 16 26 C21 16 28 8 37 4 C30 14 24 24 18 35 C15 29 12 24 7 20z");
        mark.Transform(SKMatrix.CreateScale(s, s));
        Hide.Draw(e.Canvas, mark, new(0x5c, 0xd8, 0x4a), null, .5f);
    }

    /// <summary>A sliding switch.</summary>
    public static void Switch(Easel e)
    {
        var on = e.Row.Has("on");
        var radius = e.Height / 2;
        var tone = on ? new SKColor(0x3f, 0x9a, 0x52) : new SKColor(0x2a, 0x2c, 0x3e);
        // Dark above and lighter below, the reverse of a raised plate, so the track looks hollow.
        using (var fill = Paint.Gradient(new(0, 0), new(0, e.Height), tone.Deep(.5f), tone.Lit(.1f))) e.Canvas.DrawRoundRect(new SKRect(2, 2, e.Width - 2, e.Height - 2), radius, radius, fill);
        Gilt.Edge(e.Canvas, e.Area, radius, 2.4f);
        // The knob rests in the centre of the rounded end: in a switch of 80 x 40 it is at 60 when
        // on and at 20 when off, with a radius of 15.
        var x = on ? e.Width - radius : radius;
        using (var shade = Paint.Soft(SKColors.Black.WithAlpha(150), 2)) e.Canvas.DrawCircle(x + 1, radius + 2, radius - 5, shade);
        var knob = on ? Palette.Gold.Lit(.2f) : Palette.Iron;
        using (var fill = Paint.Glow(new(x - 4, radius - 6), radius * 1.3f, knob.Lit(.7f), knob, knob.Deep(.4f))) e.Canvas.DrawCircle(x, radius, radius - 5, fill);
        using var edge = Paint.Line(Palette.Outline, 1.6f);
        e.Canvas.DrawCircle(x, radius, radius - 5, edge);
    }

    /// <summary>A gold arrow at the edge of something that can be turned over.</summary>
    public static void Chevron(Easel e)
    {
        // The arrow is drawn pointing left for a height of 72; "right" mirrors it.
        var arrow = (e with { Line = .8f }).At(e.Centre.X, e.Centre.Y, 0, e.Height / 72, e.Row.Has("right"));
        arrow.Hide("M-20 0 C-8 -10 4 -22 12 -33 C18 -30 20 -26 18 -20 C12 -12 8 -6 6 0 C8 6 12 12 18 20 C20 26 18 30 12 33 C4 22 -8 10 -20 0z", Palette.Gold.Lit(.15f), Cut.Row(-7, 0, -7, 0, 1, 2.6f));
    }

    /// <summary>One of the dots that count pages.</summary>
    public static void PageDot(Easel e)
    {
        var on = e.Row.Has("on");
        using (var fill = Paint.Fill(on ? new(0xff, 0xc8, 0x5a) : Palette.Ink)) e.Canvas.DrawCircle(e.Centre, e.Width * .34f, fill);
        Ring(e.Canvas, e.Centre, e.Width * .44f, 2, on ? Palette.PaleGold : Palette.Gold.Deep(.25f));
    }

    /// <summary>
    /// The radius is the outer edge of the metal. As a stroke lies on both sides of its path, the
    /// path is half a width further in: radius 20 and width 4 give metal from 16 to 20, and the
    /// dark line beneath, 2 wider, shows 1 on either side.
    /// </summary>
    public static void Ring(SKCanvas canvas, SKPoint centre, float radius, float width, SKColor metal)
    {
        var area = new SKRect(centre.X - radius, centre.Y - radius, centre.X + radius, centre.Y + radius);
        using (var dark = Paint.Line(Palette.Outline, width + 2)) canvas.DrawCircle(centre, radius - width / 2, dark);
        using (var gold = Gilt.Metal(area, metal, width)) canvas.DrawCircle(centre, radius - width / 2, gold);
        using var shine = Paint.Line(metal.Lit(.9f).WithAlpha(130), width * .25f);
        // Shifted a little up and to the left, so the gleam looks lit from there.
        canvas.DrawCircle(centre.X - width * .1f, centre.Y - width * .12f, radius - width / 2, shine);
    }

    /// <summary>A sign cut through a plate: the lamp shines out of it.</summary>
    public static void CutSign(Easel e, SKPath sign, SKColor tone)
    {
        var disabled = e.Row.Text("state") == "disabled";
        // Drawn before the light, which covers its inner half; 1.5 of burnt edge remains around
        // the sign.
        using (var edge = Paint.Line(tone.Deep(.75f), 3)) e.Canvas.DrawPath(sign, edge);
        using (var light = Paint.Gradient(new(0, sign.Bounds.Top), new(0, sign.Bounds.Bottom), disabled ? Palette.Silver : SKColors.White, disabled ? Palette.Iron : Palette.Light.Mix(Palette.Lamp, .25f)))
            e.Canvas.DrawPath(sign, light);
        // The path belongs to this method from the call on: hand over a fresh one, and do not use
        // or dispose it afterwards.
        sign.Dispose();
    }

    // Dyed hide with the lamp low behind it: brightest in the middle, a burnt rim, a thin edge of light on top.
    static void Plate(Easel e, SKRect area, float radius, SKColor tone, bool pressed)
    {
        // A pressed plate is darkest at the top, as if in the shadow of its rim; a raised one
        // darkens towards the bottom.
        using (var fill = Paint.Gradient(new(0, area.Top), new(0, area.Bottom), pressed ? [tone.Deep(.4f), tone.Deep(.22f), tone] : [tone.Lit(.24f), tone.Lit(.1f), tone.Deep(.12f), tone.Deep(.4f)]))
            e.Canvas.DrawRoundRect(area, radius, radius, fill);
        // The burnt rim and the shine belong to a raised plate only.
        if (pressed) return;
        e.Canvas.Save();
        // Keeps the rim stroke, 13 wide, inside the plate, so only its inner 6.5 is seen, and
        // trims the shine at the round corners.
        using (var shape = new SKRoundRect(area, radius)) e.Canvas.ClipRoundRect(shape, antialias: true);
        using (var rim = Paint.Line(tone.Deep(.65f).WithAlpha(70), 13)) e.Canvas.DrawRoundRect(area, radius, radius, rim);
        using (var shine = Paint.Gradient(new(0, area.Top + 4), new(0, area.Top + 10), SKColors.White.WithAlpha(95), SKColors.White.WithAlpha(0))) e.Canvas.DrawRect(area.Left, area.Top + 4, area.Width, 6, shine);
        e.Canvas.Restore();
    }

    // The pattern that is cut into both ends of a button.
    static void PierceEnds(Easel e, SKRect area, SKColor tone)
    {
        using var cuts = new SKPathBuilder();
        var half = area.Height * .17f;
        // Side is 1 on the left and -1 on the right, so both patterns face inwards, 13.5 from the
        // edge.
        foreach (var (x, side) in new[] { (area.Left + 13.5f, 1), (area.Right - 13.5f, -1) })
        {
            cuts.AddCircle(x + side * half * .55f, area.MidY, half * .2f);
            // The angles mirror each other: pi - 2.2 is about .94. The pair of leaves therefore
            // opens outwards at both ends.
            Cut.Leaf(cuts, x - side * half * .1f, area.MidY, side > 0 ? -2.2f : -.94f, 0, half, half * .32f);
            Cut.Leaf(cuts, x - side * half * .1f, area.MidY, side > 0 ? 2.2f : .94f, 0, half, half * .32f);
        }

        using var shape = cuts.Detach();
        // Both ends are one path, burnt around first and then filled with light, so the fill
        // leaves only the outer half of the line.
        using (var burnt = Paint.Line(tone.Deep(.6f).WithAlpha(190), 1.4f)) e.Canvas.DrawPath(shape, burnt);
        using var light = Paint.Fill(Palette.Light.Mix(tone, .12f));
        e.Canvas.DrawPath(shape, light);
    }

    static (SKColor Tone, SKColor Metal, bool Pressed) State(Easel e)
    {
        // A disabled control ignores this tone and gets fixed greys; a word not listed below
        // counts as the state at rest.
        var tone = e.Tone();
        return e.Row.Text("state") switch
        {
            "hover" => (tone.Lit(.28f), Palette.Gold.Lit(.35f), false),
            "pressed" => (tone.Deep(.12f), Palette.Gold.Deep(.1f), true),
            "disabled" => (new(0x55, 0x54, 0x5c), new(0x94, 0x8c, 0x7c), false),
            _ => (tone, Palette.Gold.Lit(.08f), false),
        };
    }
}
