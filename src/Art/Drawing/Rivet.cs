/*
 * Paints three discs over one another, gold body, outline and highlight, with offsets and widths
 * as shares of the radius.
 */
namespace Sixfold.Art.Drawing;

/// <summary>The gold heads of the pins that hold a jointed figure together.</summary>
static class Rivet
{
    public static void Draw(SKCanvas canvas, float x, float y, float radius = 6)
    {
        using (var gold = Paint.Glow(new(x - radius * .3f, y - radius * .35f), radius * 1.3f, Palette.PaleGold, Palette.Gold, Palette.OldGold))
            canvas.DrawCircle(x, y, radius, gold);
        using (var edge = Paint.Line(Palette.Outline, radius * .32f)) canvas.DrawCircle(x, y, radius, edge);
        // Lies up and to the left, like the centre of the gold.
        using (var shine = Paint.Fill(SKColors.White.WithAlpha(190))) canvas.DrawCircle(x - radius * .28f, y - radius * .3f, radius * .26f, shine);
    }
}
