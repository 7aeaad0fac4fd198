using System.Globalization;
using System.Xml.Linq;
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>Wide pictures of a land with somebody large in front of it: whom to beat there.</summary>
sealed class CoverMaker : IMaker
{
    const int Width = 600, Height = 200;

    public IEnumerable<MadeFile> List(string contentFolder)
    {
        var file = Path.Combine(contentFolder, "art", "covers.xml");
        if (!File.Exists(file)) yield break;
        foreach (var row in XElement.Load(file).Elements("cover"))
        {
            var look = HeroMaker.Find(contentFolder, (string)row.Attribute("hero")!);
            var scene = new Row((string)row.Attribute("scene")!, row.Attributes().ToDictionary(attribute => attribute.Name.LocalName, attribute => attribute.Value));
            yield return new((string)row.Attribute("picture")!, $"{row}{look}", () => Photo.Draw(Width, Height, Photo.Fine, canvas => Draw(canvas, scene, Hero.Read(look, 0))))
            {
                Code = CodeVersion.OfNamespace(typeof(CoverMaker).Namespace!) + Hands.VersionOf(scene),
            };
        }
    }

    static void Draw(SKCanvas canvas, Row scene, Hero hero)
    {
        Hands.Draw(new Easel(canvas, scene, Width, Height));
        var tone = SKColor.Parse(scene.Text("tone", "#d8402a"));
        using (var light = Paint.Glow(new(Width * .76f, Height * .5f), Height, tone.WithAlpha(190), tone.WithAlpha(70), tone.WithAlpha(0))) canvas.DrawRect(0, 0, Width, Height, light);
        using var figure = new Recording(hero);
        // Down to the waist, a little over the middle of the right half.
        var zoom = float.Parse(scene.Text("zoom", "1.9"), CultureInfo.InvariantCulture);
        // He looks at his name, which is written at the left.
        canvas.Save();
        canvas.Scale(-1, 1, Width * .76f, 0);
        figure.DrawInside(canvas, SKRect.Create(Width * .76f - Height * zoom / 2, 8, Height * zoom, Height * zoom), 4);
        canvas.Restore();
        using var foot = Paint.Gradient(new(0, Height * .7f), new(0, Height), Palette.Ink.WithAlpha(0), Palette.Ink.WithAlpha(170));
        canvas.DrawRect(0, 0, Width, Height, foot);
    }
}
