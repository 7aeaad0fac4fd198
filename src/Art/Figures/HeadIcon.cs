using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>The head alone, large enough to be known at a glance.</summary>
static class HeadIcon
{
    const int Size = 100;

    public static byte[] Draw(Hero hero) => Png.Draw(Size, Size, canvas =>
    {
        var figure = new Figure(canvas, hero);
        var zoom = Size / (figure.HeadHeight * 1.62f);
        canvas.Translate(Size * .5f, Size * .56f);
        canvas.Scale(zoom);
        canvas.Translate(-figure.HeadCentre.X, -figure.HeadCentre.Y);
        figure.Draw();
    });
}
