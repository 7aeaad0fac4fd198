using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>The figure before its lamplit paper.</summary>
static class HeroCard
{
    const int Width = 360, Height = 480;

    public static byte[] Draw(Hero hero)
    {
        using var figure = new Recording(hero);
        return Png.Draw(Width, Height, canvas =>
        {
            var area = SKRect.Create(0, 0, Width, Height);
            Paper.Lamplight(canvas, area, new(Width * .52f, Height * .4f), Palette.Lamp);
            Paper.Landscape(canvas, area, Height * .66f, hero.Id % 97, new(0x2a, 0x22, 0x33));
            figure.DrawInside(canvas, SKRect.Create(-30, 24, Width + 60, Height - 40));
        });
    }
}
