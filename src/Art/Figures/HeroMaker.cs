using System.Xml.Linq;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>Every hero's full body, card and head icon.</summary>
sealed class HeroMaker : IMaker
{
    const int Size = 720;

    public IEnumerable<MadeFile> List(string contentFolder)
    {
        var folder = Path.Combine(contentFolder, "art", "heroes");
        if (!Directory.Exists(folder)) yield break;
        foreach (var file in Directory.EnumerateFiles(folder, "*.xml").Order(StringComparer.Ordinal))
        {
            var root = XElement.Load(file);
            foreach (var row in root.Elements("hero"))
            {
                var hero = Hero.Read(row, (int)root.Attribute("race")!);
                var inputs = row.ToString();
                yield return new($"Sprite/Hero/body_{hero.Id}.png", inputs, () => FullBody(hero));
                yield return new($"Sprite/Body/body_{hero.Id}.png", inputs, () => HeroCard.Draw(hero));
                yield return new($"Atlases/Common/HeadIcon/head_{hero.Id}.png", inputs, () => HeadIcon.Draw(hero));
            }
        }
    }

    static byte[] FullBody(Hero hero)
    {
        using var figure = new Recording(hero);
        return Png.Draw(Size, Size, canvas => figure.DrawInside(canvas, SKRect.Create(6, 6, Size - 12, Size - 10)));
    }
}
