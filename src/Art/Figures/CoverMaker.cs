using System.Globalization;
using System.Xml.Linq;
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>Pictures of a land with somebody large in front of it: wide ones of whom to beat there, tall ones of whom a story is about.</summary>
sealed class CoverMaker : IMaker
{
    const int UsualWidth = 600, UsualHeight = 200;

    public IEnumerable<MadeFile> List(string contentFolder)
    {
        var file = Path.Combine(contentFolder, "art", "covers.xml");
        if (!File.Exists(file)) yield break;
        foreach (var row in XElement.Load(file).Elements("cover"))
        {
            var look = HeroMaker.Find(contentFolder, (string)row.Attribute("hero")!);
            var scene = new Row((string)row.Attribute("scene")!, row.Attributes().ToDictionary(attribute => attribute.Name.LocalName, attribute => attribute.Value));
            yield return new((string)row.Attribute("picture")!, $"{row}{look}", () => Draw(scene, Hero.Read(look, 0)))
            {
                Code = CodeVersion.OfNamespace(typeof(CoverMaker).Namespace!) + Hands.VersionOf(scene),
            };
        }
    }

    static byte[] Draw(Row scene, Hero hero)
    {
        if (!scene.Has("size")) return Photo.Draw(UsualWidth, UsualHeight, Photo.Fine, canvas => DrawFoe(canvas, scene, hero));
        var size = scene.Numbers("size", 2);
        return Photo.Draw((int)size[0], (int)size[1], Photo.Fine, canvas => DrawTold(canvas, scene, hero, size[0], size[1]));
    }

    /// <summary>The land in twice its usual size, and him whole in its light.</summary>
    static void DrawTold(SKCanvas canvas, Row scene, Hero hero, float width, float height)
    {
        canvas.Save();
        canvas.Scale(2);
        Hands.Draw(new Easel(canvas, scene, width / 2, height / 2));
        canvas.Restore();
        var tone = SKColor.Parse(scene.Text("tone", "#e0a050"));
        using (var light = Paint.Glow(new(width / 2, height * .56f), width * .62f, tone.WithAlpha(200), tone.WithAlpha(80), tone.WithAlpha(0))) canvas.DrawRect(0, 0, width, height, light);
        using var figure = new Recording(hero);
        var tall = height * .8f;
        figure.DrawInside(canvas, SKRect.Create((width - tall) / 2, height * .16f, tall, tall));
        // Its foot is lost in the dark, on which the story is written.
        using var foot = Paint.Gradient(new(0, height * .74f), new(0, height), new SKColor(0x0c, 0x0a, 0x14, 0), new SKColor(0x0c, 0x0a, 0x14));
        canvas.DrawRect(0, height * .74f, width, height, foot);
    }

    static void DrawFoe(SKCanvas canvas, Row scene, Hero hero)
    {
        const float Width = UsualWidth, Height = UsualHeight;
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
