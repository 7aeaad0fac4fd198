using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>The head alone, large enough to be known at a glance.</summary>
static class HeadIcon
{
    public const int Size = 100;

    /// <summary>Poses that bring what is held up to the face. In all others only a sliver of it would be seen.</summary>
    static readonly string[] Close = ["shoulder", "blow", "flute", "strum", "fan", "umbrella", "read", "drink", "sit", "float", "fists"];

    public static byte[] Draw(Hero hero)
    {
        using var figure = new Recording(Close.Contains(hero.Pose) ? hero : hero with { Pose = "guard", Weapon = "none", Extra = hero.Extra is "sparks" or "leaves" ? "none" : hero.Extra });
        return Png.Draw(Size, Size, canvas =>
        {
            canvas.Translate(Size * .47f, Size * .6f);
            canvas.Scale(Size / (figure.HeadHeight * 1.58f));
            canvas.Translate(-figure.Head.X, -figure.Head.Y);
            figure.Draw(canvas);
        });
    }
}
