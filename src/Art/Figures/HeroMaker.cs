using System.Xml.Linq;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>Every hero's full body, card and head icon.</summary>
sealed class HeroMaker : IMaker
{
    const int Full = Figure.Size;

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
                yield return new($"Sprite/Hero/body_{hero.Id}.png", inputs, () => Png.Draw(Full, Full, canvas => new Figure(canvas, hero).Draw()));
                yield return new($"Sprite/Body/body_{hero.Id}.png", inputs, () => HeroCard.Draw(hero));
                yield return new($"Atlases/Common/HeadIcon/head_{hero.Id}.png", inputs, () => HeadIcon.Draw(hero));
            }
        }
    }
}
