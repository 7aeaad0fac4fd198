/*
 * Reads art/figures.xml in the content folder and yields one picture per figure row, its look
 * taken from the row or from a hero the row names; Draw runs when the picture is asked for.
 */
using System.Xml.Linq;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>Single pictures of figures that are no heroes, or of heroes in another size.</summary>
sealed class FigureMaker : IMaker
{
    public IEnumerable<MadeFile> List(string contentFolder)
    {
        var file = Path.Combine(contentFolder, "art", "figures.xml");
        if (!File.Exists(file)) yield break;
        foreach (var row in XElement.Load(file).Elements("figure"))
        {
            var look = (string?)row.Attribute("like") is { } id ? HeroMaker.Find(contentFolder, id) : row;
            // Row and look both go into the text, so a change in either shows there.
            yield return new((string)row.Attribute("picture")!, row.ToString() + look, () => Draw(row, Hero.Read(look, 0)));
        }
    }

    static byte[] Draw(XElement row, Hero hero)
    {
        var (width, height) = ((int?)row.Attribute("width") ?? 720, (int?)row.Attribute("height") ?? 720);
        var shade = (float?)row.Attribute("shade") ?? 0;
        using var figure = new Recording(hero);
        return Photo.Draw(width, height, Photo.Fine, canvas =>
        {
            figure.DrawInside(canvas, SKRect.Create(4, 4, width - 8, height - 6), (float?)row.Attribute("zoom") ?? 4);
            // SrcATop tints what the figure has painted and leaves empty background transparent.
            if (shade > 0) canvas.DrawColor(Palette.Ink.Mix(Palette.Ember, .2f).Faded(shade), SKBlendMode.SrcATop);
        });
    }
}
