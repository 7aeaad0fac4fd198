using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>The figure before its lamplit paper.</summary>
static class HeroCard
{
    const int Width = 360, Height = 480;

    public static byte[] Draw(Hero hero) => Png.Draw(Width, Height, canvas =>
    {
        var area = SKRect.Create(0, 0, Width, Height);
        var tint = Palette.Lamp;
        Paper.Lamplight(canvas, area, new(Width * .52f, Height * .4f), tint);
        Paper.Landscape(canvas, area, Height * .66f, hero.Id % 97, new(0x2a, 0x22, 0x33));
        canvas.Translate(Width / 2f, Height - 12);
        canvas.Scale(.64f);
        canvas.Translate(-Figure.Size / 2f, -Figure.Size + 12);
        new Figure(canvas, hero).Draw();
    });
}
