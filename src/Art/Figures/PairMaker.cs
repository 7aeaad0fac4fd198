/*
 * Lists one picture for each pair in pairs.xml, or nothing when that file is missing. Both heroes
 * are looked up while listing, so an unknown id fails there; their looks and the tone are only
 * parsed when the picture is drawn. Draw then builds it from back to front: glow, lit disc, scene,
 * ring and the two figures.
 */
using System.Xml.Linq;
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;
using Sixfold.Art.Interface;

namespace Sixfold.Art.Figures;

/// <summary>Two heroes back to back, in what they conjure up together: the large pictures of linked skills.</summary>
sealed class PairMaker : IMaker
{
    const int Size = 440;

    public IEnumerable<MadeFile> List(string contentFolder)
    {
        var file = Path.Combine(contentFolder, "art", "pairs.xml");
        if (!File.Exists(file)) yield break;
        foreach (var row in XElement.Load(file).Elements("pair"))
        {
            var (left, right) = (HeroMaker.Find(contentFolder, (string)row.Attribute("left")!), HeroMaker.Find(contentFolder, (string)row.Attribute("right")!));
            var scene = new Row((string)row.Attribute("scene")!, new Dictionary<string, string>());
            yield return new((string)row.Attribute("picture")!, $"{row}{left}{right}",
                () => Photo.Draw(Size, Size, Photo.Fine, canvas => Draw(canvas, scene, SKColor.Parse((string)row.Attribute("tone")!), Hero.Read(left, 0), Hero.Read(right, 0))))
            {
                // The picture depends on the scene's drawing as well as on this namespace, so both
                // versions count.
                Code = CodeVersion.OfNamespace(typeof(PairMaker).Namespace!) + Hands.VersionOf(scene),
            };
        }
    }

    static void Draw(SKCanvas canvas, Row scene, SKColor tone, Hero left, Hero right)
    {
        var (centre, radius) = (new SKPoint(Size / 2f, Size / 2f), Size * .42f);
        using (var shade = Paint.Soft(tone.WithAlpha(200), 14)) canvas.DrawCircle(centre, radius, shade);
        // This outer state holds the round clip and the inner one the scale. Both are restored
        // before the ring, so ring and heroes may reach past the disc.
        canvas.Save();
        using (var disc = new SKPathBuilder())
        {
            disc.AddCircle(centre.X, centre.Y, radius);
            using var path = disc.Detach();
            canvas.ClipPath(path, antialias: true);
        }

        Paper.Lamplight(canvas, SKRect.Create(Size, Size), new(centre.X, centre.Y * .9f), tone.Mix(Palette.Lamp, .4f));
        // The same drawing that is seen in the fight, at its height.
        canvas.Save();
        canvas.Translate(0, Size * .2f);
        // The scene's 640 units fill the width at .6875, and its 500 units reach from 88 down to
        // about 432.
        canvas.Scale(Size / 640f);
        Hands.Draw(new Easel(canvas, scene, 640, 500, 1, .5f));
        canvas.Restore();
        canvas.Restore();
        Buttons.Ring(canvas, centre, radius + 4, 9, Palette.Gold.Mix(tone, .2f));
        foreach (var (hero, x, mirrored) in new[] { (left, Size * .3f, true), (right, Size * .7f, false) })
        {
            using var figure = new Recording(hero);
            canvas.Save();
            // Figures look towards growing x, so turning the left one puts them back to back. Its
            // frame is centred on x and stays in place.
            if (mirrored) canvas.Scale(-1, 1, x, 0);
            // The frames are 264 wide and overlap by 88 in the middle, where the right hero covers
            // the left.
            figure.DrawInside(canvas, SKRect.Create(x - Size * .3f, Size * .16f, Size * .6f, Size * .8f));
            canvas.Restore();
        }
    }
}
