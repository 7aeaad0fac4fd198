using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>The figure before its lamplit paper.</summary>
static class HeroCard
{
    const int Width = 360, Height = 480;

    /// <summary>The evening light of each race's country.</summary>
    static readonly SKColor[] Lights = [Palette.Lamp, new(0xe4, 0x92, 0x54), new(0x6c, 0xa8, 0xb4), new(0x9c, 0xb0, 0x60), new(0xa8, 0x78, 0xb8)];

    public static byte[] Draw(Hero hero)
    {
        using var figure = new Recording(hero);
        return Photo.Draw(Width, Height, Photo.Fine, canvas =>
        {
            var area = SKRect.Create(0, 0, Width, Height);
            using var edge = new SKRoundRect(area, 18);
            canvas.ClipRoundRect(edge, antialias: true);
            var light = Lights[Math.Clamp(hero.Race, 0, Lights.Length - 1)];
            Paper.Lamplight(canvas, area, new(Width * .5f, Height * .4f), light);
            Moon(canvas, Palette.Quality(hero.Quality));
            Paper.Landscape(canvas, area, Height * .7f, hero.Id % 97, new SKColor(0x2a, 0x22, 0x33).Mix(light, .12f));
            figure.DrawInside(canvas, SKRect.Create(-24, 22, Width + 48, Height - 40), .7f);
            Rim(canvas, area);
        });
    }

    static void Rim(SKCanvas canvas, SKRect area)
    {
        area.Inflate(-3, -3);
        using (var dark = Paint.Line(Palette.Outline, 8)) canvas.DrawRoundRect(area, 16, 16, dark);
        using var gold = Paint.Gradient(new(0, 0), new(Width, Height), Palette.PaleGold, Palette.Gold, Palette.OldGold, Palette.Gold);
        gold.Style = SKPaintStyle.Stroke;
        gold.StrokeWidth = 4;
        canvas.DrawRoundRect(area, 16, 16, gold);
    }

    /// <summary>A paper moon in the colour of the hero's quality.</summary>
    static void Moon(SKCanvas canvas, SKColor colour)
    {
        var centre = new SKPoint(Width * .5f, Height * .38f);
        const float radius = 128;
        using (var glow = Paint.Glow(centre, radius * 1.5f, colour.WithAlpha(150), colour.WithAlpha(90), colour.WithAlpha(0))) canvas.DrawCircle(centre, radius * 1.5f, glow);
        using (var disc = Paint.Glow(centre, radius, Palette.Light, Palette.Light.Mix(colour, .1f), Palette.Light.Mix(colour, .32f), colour.Mix(Palette.Light, .25f), colour)) canvas.DrawCircle(centre, radius, disc);
        using (var rim = Paint.Line(Palette.Outline.WithAlpha(150), 2)) canvas.DrawCircle(centre, radius, rim);
        using var ring = Paint.Line(Palette.PaleGold.WithAlpha(200), 2);
        canvas.DrawCircle(centre, radius - 7, ring);
    }
}
