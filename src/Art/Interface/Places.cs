/*
 * Composes larger pictures around a thing that another method draws: round buttons, a board title
 * and a poster, and besides them the leader's seat. Place, BoardTitle and Poster each move and
 * scale the canvas, then call Hands.Draw with a fresh easel of 400 by 400 units whose Kind is the
 * row's "thing"; the other entries of the row travel along. NamedPlace builds on Place and adds a
 * plate with a caption. The canvas is shared by all easels made here, so each shift stands between
 * Save and Restore, and backgrounds come before things, edges and letters.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>Buttons that lead somewhere: a thing before a lamplit disc.</summary>
static class Places
{
    /// <summary>thing: the method that draws what stands on the disc; it reads the rest of the description.</summary>
    public static void Place(Easel e)
    {
        var radius = e.Width * .43f;
        // The disc sits 1.5 % of the height below the middle, and the thing is lifted by as much
        // further down, so that it rises a little out of the disc.
        var centre = new SKPoint(e.Centre.X, e.Centre.Y + e.Height * .015f);
        using (var shade = Paint.Soft(SKColors.Black.WithAlpha(160), 2.4f)) e.Canvas.DrawCircle(centre.X + 1, centre.Y + 3, radius, shade);
        using (var lamp = Paint.Glow(new(centre.X, centre.Y - radius * .1f), radius * 1.06f, new(0xff, 0xd8, 0x90), new(0xe0, 0x8a, 0x44), new(0x6c, 0x2c, 0x30), new(0x22, 0x1a, 0x34))) e.Canvas.DrawCircle(centre, radius, lamp);
        Buttons.Ring(e.Canvas, centre, radius + 1, e.Width * .05f, Palette.Gold.Lit(.1f));

        const float units = 400;
        var size = e.Width * .8f;
        e.Canvas.Save();
        // Shifts before it scales, so the shift counts in the button's own units. At a width of
        // 200 the thing is 160 wide, starts at 20 and is scaled by .4.
        e.Canvas.Translate((e.Width - size) / 2, (e.Height - size) / 2 - e.Height * .015f);
        e.Canvas.Scale(size / units);
        Hands.Draw(new Easel(e.Canvas, e.Row with { Kind = e.Row.Text("thing") }, units, units, 2.5f));
        e.Canvas.Restore();
    }

    /// <summary>The same with its name below.</summary>
    public static void NamedPlace(Easel e)
    {
        Place(e);
        e.Canvas.Save();
        // The plate covers .69 to .98 of the height; the caption's .84 is therefore about its
        // middle, and the two have to be moved together.
        e.Canvas.Translate(0, e.Height * .69f);
        Frames.CaptionPlate(e with { Height = e.Height * .29f });
        e.Canvas.Restore();
        var name = e.Row.Text("caption");
        // Takes each character to be about as wide as it is high. On a button of 100 by 100 five
        // characters get 90 / 5 = 18, while three would get 30 and are held at 23. An empty
        // caption divides by a float zero, which gives infinity, and Min then picks the height's
        // share.
        Marks.Letters(e, name, e.Width / 2, e.Height * .84f, Math.Min(e.Height * .23f, e.Width * .9f / name.Length), Palette.PaleGold, Palette.Outline, "plain");
    }

    /// <summary>A title on the bulletin board: its thing on a painted board.</summary>
    public static void BoardTitle(Easel e)
    {
        var tone = e.Tone("board", "#8a3428");
        Frames.Lacquer(e.Canvas, e.Area, 12, tone);
        using (var clouds = Cut.Join(Cut.Cloud(e.Width * .62f, e.Height * .3f, 40), Cut.Cloud(e.Width * .86f, e.Height * .72f, 34)))
        using (var light = Paint.Fill(tone.Lit(.8f).WithAlpha(60))) e.Canvas.DrawPath(clouds, light);
        Gilt.Edge(e.Canvas, e.Area, 12, 2.6f);
        e.Canvas.Save();
        e.Canvas.Translate(8, 6);
        // The thing fills a square at the left end with 6 units free above and below: a height of
        // 92 gives a scale of .2.
        e.Canvas.Scale((e.Height - 12) / 400);
        Hands.Draw(new Easel(e.Canvas, e.Row with { Kind = e.Row.Text("thing") }, 400, 400, 2.6f));
        e.Canvas.Restore();
        // Centred just left of the middle of what remains beside the square: on 300 by 92 that is
        // 92 + 208 * .48, about 192. The letter size stays 25 whatever the length of the title.
        Marks.Letters(e, e.Row.Text("title"), e.Height + (e.Width - e.Height) * .48f, e.Height / 2, 25, Palette.PaleGold, tone.Deep(.85f), "brush");
    }

    /// <summary>A poster: a thing in the lamplight, a line above and one below.</summary>
    public static void Poster(Easel e)
    {
        Paper.Lamplight(e.Canvas, e.Area, new(e.Width / 2, e.Height * .46f), e.Tone("paper", "#e8a055"));
        Paper.Mountains(e.Canvas, e.Area, e.Height * .74f, 150, 3 + e.Row.Text("title").Length, new SKColor(0x6a, 0x34, 0x34).WithAlpha(90));
        // The places are shares of the poster, but the sizes are plain units and do not grow with
        // it.
        foreach (var (x, y, size) in new[] { (.2f, .3f, 70f), (.82f, .36f, 84f), (.16f, .66f, 90f), (.84f, .7f, 74f) })
            using (var cloud = Cut.Cloud(e.Width * x, e.Height * y, size))
            using (var light = Paint.Fill(Palette.Light.WithAlpha(90))) e.Canvas.DrawPath(cloud, light);
        e.Canvas.Save();
        // Half of the wheel's 1.1 widths is taken off, which puts its middle at .46 of the height.
        // The lamplight above and the thing below have the same middle, so the three must move
        // together.
        e.Canvas.Translate(e.Width / 2 - e.Width * .55f, e.Height * .46f - e.Width * .55f);
        Lights.RayWheel(e with { Width = e.Width * 1.1f, Height = e.Width * 1.1f, Row = e.Row.With("tone", "#ffd27a") });
        e.Canvas.Restore();
        e.Canvas.Save();
        e.Canvas.Translate(e.Width * .18f, e.Height * .46f - e.Width * .32f);
        e.Canvas.Scale(e.Width * .64f / 400);
        Hands.Draw(new Easel(e.Canvas, e.Row with { Kind = e.Row.Text("thing") }, 400, 400, 1.2f));
        e.Canvas.Restore();
        // Comes after the wheel, which is wider than the poster, so that the edge lies over the
        // rays.
        Gilt.Edge(e.Canvas, e.Area, 18, 8);
        Gilt.Corners(e.Canvas, e.Area, 84);
        using (var title = Lettering.Shape(e.Row.Text("title"), e.Width / 2, e.Height * .13f, e.Width * .13f, "brush", 4)) Marks.CutLetters(e.Canvas, title, new(0xff, 0xc0, 0x50), .8f);
        e.Canvas.Save();
        // The strip runs from .82 to .92 of the height, with the line of text at its middle, .87.
        e.Canvas.Translate(e.Width * .08f, e.Height * .82f);
        Frames.Strip(e with { Width = e.Width * .84f, Height = e.Height * .1f, Row = e.Row.With("tone", "#0c0f1e") });
        e.Canvas.Restore();
        Marks.Letters(e, e.Row.Text("below"), e.Width / 2, e.Height * .87f, e.Width * .052f, Palette.PaleGold, Palette.Outline, "plain");
    }

    /// <summary>The seat of the server's leader: with a text it is still empty.</summary>
    public static void LeaderSeat(Easel e)
    {
        // The outline is drawn on a grid 120 units wide and scaled by the width only, while the
        // hollow and ring below also follow the height. They meet in the middle only if the
        // picture is about square: .475 * 120 is 57, and the outline runs from 4 to 112.
        var seat = (e with { Line = 1.1f }).At(0, 0, 0, e.Width / 120);
        seat.Glow(60, 60, 60, new(0xff, 0xc8, 0x50, 150));
        seat.Hide("M60 4 C68 14 78 10 86 6 C88 16 96 22 108 22 C106 32 108 40 116 48 C108 56 108 66 112 76 C102 80 98 88 98 98 C88 98 80 102 74 112 C66 106 54 106 46 112 C40 102 32 98 22 98 C22 88 18 80 8 76 C12 66 12 56 4 48 C12 40 14 32 12 22 C24 22 32 16 34 6 C42 10 52 14 60 4z", Palette.Gold, Cut.Row(24, 34, 24, 34, 1, 2.6f), Cut.Row(96, 34, 96, 34, 1, 2.6f), Cut.Row(30, 88, 30, 88, 1, 2.6f), Cut.Row(90, 88, 90, 88, 1, 2.6f));
        using (var hollow = Paint.Glow(new(e.Width / 2, e.Height * .46f), e.Width * .36f, new(0x8a, 0x30, 0x2a), new(0x3a, 0x14, 0x20))) e.Canvas.DrawCircle(e.Width / 2, e.Height * .475f, e.Width * .335f, hollow);
        // The ring is slightly wider than the hollow and painted after it, so it covers the
        // hollow's rim.
        Buttons.Ring(e.Canvas, new(e.Width / 2, e.Height * .475f), e.Width * .345f, e.Width * .03f, Palette.PaleGold);
        if (e.Row.Has("text")) Marks.Letters(e, e.Row.Text("text"), e.Width / 2, e.Height * .475f, e.Width * .25f, Palette.PaleGold, new(0x3a, 0x10, 0x10), "brush");
    }
}
