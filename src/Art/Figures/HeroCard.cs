/*
 * Records the hero's figure first, then paints country, figure and gilded rim in that order inside
 * one rounded clip, so the rim lies over whatever the figure pushes past the edge.
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>The figure before its lamplit paper.</summary>
static class HeroCard
{
    const int Width = 360, Height = 480;

    public static byte[] Draw(Hero hero)
    {
        using var figure = new Recording(hero);
        return Photo.Draw(Width, Height, Photo.Fine, canvas =>
        {
            var area = SKRect.Create(0, 0, Width, Height);
            using var edge = new SKRoundRect(area, 18);
            canvas.ClipRoundRect(edge, antialias: true);
            Country.Draw(canvas, Width, Height, hero);
            // The frame is 24 wider than the card on both sides, so wide wings or weapons are
            // clipped before they would shrink the figure.
            figure.DrawInside(canvas, SKRect.Create(-24, 22, Width + 48, Height - 40), .7f);
            Rim(canvas, area);
        });
    }

    static void Rim(SKCanvas canvas, SKRect area)
    {
        area.Inflate(-3, -3);
        // Eight wide under a gold line of four, this shows 2 of dark inside the gold and 1
        // outside.
        using (var dark = Paint.Line(Palette.Outline, 8)) canvas.DrawRoundRect(area, 16, 16, dark);
        using var gold = Paint.Gradient(new(0, 0), new(Width, Height), Palette.PaleGold, Palette.Gold, Palette.OldGold, Palette.Gold);
        gold.Style = SKPaintStyle.Stroke;
        gold.StrokeWidth = 4;
        canvas.DrawRoundRect(area, 16, 16, gold);
    }
}
