/*
 * Reads casts.xml and yields one lazily drawn picture for each cast row, its heroes tinted to
 * near-silhouettes before a lamp. List looks the heroes up while it is enumerated, and the drawing
 * callback later reads them into Hero values for Draw. Draw paints from back to front: lit ground,
 * figures, then the dark foot over their feet.
 */
using System.Xml.Linq;
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>Heroes side by side as shadows on the lamplit sheet.</summary>
sealed class CastMaker : IMaker
{
    const int Width = 640, Height = 1138;

    public IEnumerable<MadeFile> List(string contentFolder)
    {
        var file = Path.Combine(contentFolder, "art", "casts.xml");
        if (!File.Exists(file)) yield break;
        foreach (var row in XElement.Load(file).Elements("cast"))
        {
            // ToArray runs the lookup once, so the text and the callback below share the same
            // looks.
            var looks = ((string)row.Attribute("heroes")!).Split(' ').Select(id => HeroMaker.Find(contentFolder, id)).ToArray();
            yield return new((string)row.Attribute("picture")!, $"{row}{string.Concat(looks.Select(static look => $"{look}"))}",
                () => Photo.DrawForSheet(Width, Height, canvas => Draw(canvas, [.. looks.Select(static look => Hero.Read(look, 0))])));
        }
    }

    static void Draw(SKCanvas canvas, Hero[] heroes)
    {
        var lamp = new SKPoint(Width / 2f, 500);
        Paper.Lamplight(canvas, SKRect.Create(Width, Height), lamp, Palette.Lamp);
        // Like the film of a puppet before a flame: hardly any colour comes through.
        using var shadow = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([.2f, .03f, .02f, 0, .07f, .03f, .09f, .02f, 0, .025f, .03f, .02f, .1f, 0, .05f, 0, 0, 0, .97f, 0]) };
        // The outer ones first: who stands in the middle stands in front.
        for (var i = heroes.Length - 1; i >= 0; i--)
        {
            var (step, isLeft) = (i / 2, i % 2 == 0);
            // Places alternate outwards from the middle: index 0 gives x 234, index 1 gives x 406,
            // both 440 tall; index 2 gives x 148 and 394 tall, standing 62 higher.
            var (x, tall) = (Width / 2f + (isLeft ? -1 : 1) * (86 + step * 86), 440 - step * 46f);
            using var figure = new Recording(heroes[i]);
            canvas.SaveLayer(shadow);
            // The flip is about the figure's own x, so it keeps its place; Restore ends both the
            // flip and the tinted layer.
            if (isLeft) canvas.Scale(-1, 1, x, 0);
            figure.DrawInside(canvas, SKRect.Create(x - tall / 2, 960 - step * 62 - tall, tall, tall));
            canvas.Restore();
        }

        using var foot = Paint.Gradient(new(0, 880), new(0, Height), new SKColor(0x10, 0x0a, 0x12, 0), new SKColor(0x10, 0x0a, 0x12));
        canvas.DrawRect(0, 880, Width, Height - 880, foot);
    }
}
