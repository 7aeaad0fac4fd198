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
        var centre = new SKPoint(e.Centre.X, e.Centre.Y + e.Height * .015f);
        using (var shade = Paint.Soft(SKColors.Black.WithAlpha(160), 2.4f)) e.Canvas.DrawCircle(centre.X + 1, centre.Y + 3, radius, shade);
        using (var lamp = Paint.Glow(new(centre.X, centre.Y - radius * .1f), radius * 1.06f, new(0xff, 0xd8, 0x90), new(0xe0, 0x8a, 0x44), new(0x6c, 0x2c, 0x30), new(0x22, 0x1a, 0x34))) e.Canvas.DrawCircle(centre, radius, lamp);
        Buttons.Ring(e.Canvas, centre, radius + 1, e.Width * .05f, Palette.Gold.Lit(.1f));

        const float units = 400;
        var size = e.Width * .8f;
        e.Canvas.Save();
        e.Canvas.Translate((e.Width - size) / 2, (e.Height - size) / 2 - e.Height * .015f);
        e.Canvas.Scale(size / units);
        Hands.Draw(new Easel(e.Canvas, e.Row with { Kind = e.Row.Text("thing") }, units, units, 2.5f));
        e.Canvas.Restore();
    }

    /// <summary>The seat of the server's leader: with a text it is still empty.</summary>
    public static void LeaderSeat(Easel e)
    {
        var seat = (e with { Line = 1.1f }).At(0, 0, 0, e.Width / 120);
        seat.Glow(60, 60, 60, new(0xff, 0xc8, 0x50, 150));
        seat.Hide("M60 4 C68 14 78 10 86 6 C88 16 96 22 108 22 C106 32 108 40 116 48 C108 56 108 66 112 76 C102 80 98 88 98 98 C88 98 80 102 74 112 C66 106 54 106 46 112 C40 102 32 98 22 98 C22 88 18 80 8 76 C12 66 12 56 4 48 C12 40 14 32 12 22 C24 22 32 16 34 6 C42 10 52 14 60 4z", Palette.Gold, Cut.Row(24, 34, 24, 34, 1, 2.6f), Cut.Row(96, 34, 96, 34, 1, 2.6f), Cut.Row(30, 88, 30, 88, 1, 2.6f), Cut.Row(90, 88, 90, 88, 1, 2.6f));
        using (var hollow = Paint.Glow(new(e.Width / 2, e.Height * .46f), e.Width * .36f, new(0x8a, 0x30, 0x2a), new(0x3a, 0x14, 0x20))) e.Canvas.DrawCircle(e.Width / 2, e.Height * .475f, e.Width * .335f, hollow);
        Buttons.Ring(e.Canvas, new(e.Width / 2, e.Height * .475f), e.Width * .345f, e.Width * .03f, Palette.PaleGold);
        if (e.Row.Has("text")) Marks.Letters(e, e.Row.Text("text"), e.Width / 2, e.Height * .475f, e.Width * .25f, Palette.PaleGold, new(0x3a, 0x10, 0x10), "brush");
    }
}
