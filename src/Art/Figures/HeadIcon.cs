using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>The head alone, large enough to be known at a glance.</summary>
static class HeadIcon
{
    public const int Size = 100;

    public static byte[] Draw(Hero hero)
    {
        using var figure = new Recording(hero);
        return Png.Draw(Size, Size, canvas =>
        {
            canvas.Translate(Size * .47f, Size * .6f);
            canvas.Scale(Size / (figure.HeadHeight * 1.58f));
            canvas.Translate(-figure.Head.X, -figure.Head.Y);
            figure.Draw(canvas);
        });
    }
}
