using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using Sixfold.Art.Things;

namespace Sixfold.Art.Scenes;

/// <summary>A chamber full of ingots under a row of lanterns. What is worth seeing lies in its upper quarter, above "floor": a list stands before the rest.</summary>
static class Treasury
{
    public static void TreasureChamber(Easel e)
    {
        var tone = e.Tone(otherwise: "#8c3428");
        var floor = e.Row.Number("floor", 206);
        using (var wall = Paint.Gradient(new(0, 0), new(0, e.Height), tone.Lit(.1f), tone, tone.Deep(.5f), tone.Deep(.75f))) e.Canvas.DrawRect(e.Area, wall);
        for (var i = 0; i < 12; i++) e.Hide(FormattableString.Invariant($"M{i * 58 - 28} 0 h50 v{e.Height} h-50z"), tone.Deep(.18f + i % 2 * .08f));
        e.Glow(320, 150, 330, new(0xff, 0xd8, 0x88, 150));
        Pile(e, 60, floor, 1);
        Pile(e, 590, floor, -1);
        Nature.Garland(e, new(-10, -6), new(330, -6), 5, .7f);
        Nature.Garland(e, new(310, -6), new(650, -6), 5, .7f);
        Air.Ground(e, floor - 6, tone.Deep(.55f), tone.Deep(.8f));
        for (var i = 0; i < 14; i++) e.Glow(26 + i * 197 % 600, 62 + i * 71 % 120, 5 + i % 3 * 2, new(0xff, 0xf4, 0xc8, 210));
    }

    /// <summary>Rows of ingots, the further ones higher and darker.</summary>
    static void Pile(Easel e, float middle, float floor, int towards)
    {
        for (var row = (int)floor / 60; row >= 0; row--)
            for (var i = 0; i < floor / 60 + 1 - row; i++)
            {
                var x = middle + towards * (i * 58 + row * 16 - 70);
                Money.Ingot(e.At(x, floor - 20 - row * 31, (i * 7 + row * 5) % 9 - 4, .25f), Palette.Gold.Deep(row * .07f));
            }
    }
}
