/*
 * Turns the hero rows of the XML descriptions into files to be made: body, card and head icon for
 * each row, and one blank icon at the end. Listing only reads the rows; each drawing waits in a
 * delegate that makes its own recording of the figure when called.
 */
using System.Xml.Linq;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures;

/// <summary>Every hero's full body, card and head icon.</summary>
sealed class HeroMaker : IMaker
{
    const int Size = 720;

    public IEnumerable<MadeFile> List(string contentFolder)
    {
        foreach (var row in Rows(contentFolder))
        {
            var hero = Hero.Read(row, (int)row.Parent!.Attribute("race")!);
            // The race stands on the parent element, so the row's text alone would not show that
            // it had changed.
            var inputs = row.ToString() + hero.Race;
            yield return new($"Sprite/Hero/body_{hero.Id}.png", inputs, () => FullBody(hero));
            yield return new($"Sprite/Body/body_{hero.Id}.png", inputs, () => HeroCard.Draw(hero));
            yield return new($"Atlases/Common/HeadIcon/head_{hero.Id}.png", inputs, () => HeadIcon.Draw(hero));
        }

        yield return new("Atlases/Common/HeadIcon/tx-null.png", "", () => Png.Draw(HeadIcon.Size, HeadIcon.Size, canvas => canvas.Clear()));
    }

    /// <summary>The description of one hero.</summary>
    public static XElement Find(string contentFolder, string id) => Rows(contentFolder).FirstOrDefault(row => (string?)row.Attribute("id") == id)
        ?? throw new InvalidDataException($"There is no hero {id}.");

    static IEnumerable<XElement> Rows(string contentFolder)
    {
        var folder = Path.Combine(contentFolder, "art", "heroes");
        if (!Directory.Exists(folder)) return [];
        // Ordinal order keeps the list the same on every machine, with the monsters last. Find
        // takes the first row with an id, so this order also decides between duplicates.
        return Directory.EnumerateFiles(folder, "*.xml").Order(StringComparer.Ordinal).Append(Path.Combine(contentFolder, "art", "monsters.xml"))
            .Where(File.Exists).SelectMany(file => XElement.Load(file).Elements("hero"));
    }

    static byte[] FullBody(Hero hero)
    {
        using var figure = new Recording(hero);
        return Photo.Draw(Size, Size, Photo.Fine, canvas => figure.DrawInside(canvas, SKRect.Create(6, 6, Size - 12, Size - 10)));
    }
}
