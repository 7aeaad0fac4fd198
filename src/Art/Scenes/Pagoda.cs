/*
 * Paints a tower storey that can be stacked on itself, and a winding stair that can be looped.
 * TowerFloor works from the night sky forwards: lit paper with a shadow picture, frame, floor,
 * railing, beams, roof and lamps, each covering the edges of what came before. The constants tie
 * these steps together, so a changed height moves paper, posts, boards and rafters at once.
 * WindingStairs is separate and takes its movement from the easel's Moment.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Scenes;

/// <summary>The tower where spirits are locked up: a lamplit pagoda, cut open like the stage of a shadow theatre.</summary>
static class Pagoda
{
    const float Eaves = 252;
    const float Floor = 800;
    /// <summary>
    /// Distance of each post from the middle at 320, which puts them at 74 and 566.
    /// </summary>
    const float Post = 246;

    static readonly SKColor Tiles = new(0x2e, 0x3a, 0x60);
    static readonly SKColor Lacquer = new(0x9c, 0x2a, 0x22);
    static readonly SKColor Beam = new(0x4e, 0x20, 0x20);

    /// <summary>
    /// One storey, 640 x 1138; its foot goes on with the roof of the next one below, so the picture can be repeated without end.
    /// number: 1 to 5, what is seen through the paper there; tone: the paper's dye.
    /// </summary>
    public static void TowerFloor(Easel picture)
    {
        var e = picture with { Line = .8f };
        Night(e);
        Screen(e);
        Frame(e);
        Boards(e);
        Railing(e);
        // The lower beam runs 60 past the bottom, and the next call starts above the top, so their
        // outer edges fall outside. The same plain beam then meets itself across the seam of two
        // storeys.
        Platform(e, 986, e.Height + 60);
        Platform(e, -90, 34);
        Town.Roof(e, 320, 236, 690, 206, Tiles);
        Rafters(e);
        foreach (var x in new[] { 34f, 606 }) Nature.Lantern(e, x, Eaves + 2, 1.16f);
        foreach (var x in new[] { 130f, 510 }) Nature.Lantern(e, x, Eaves + 24, .74f, new SKColor(0xf0, 0x98, 0x30));
    }

    // The same above and below, since storeys follow each other.
    static void Night(Easel e)
    {
        // The first and last colours are equal, so the sky joins at the seam.
        using (var sky = Paint.Gradient(new(0, 0), new(0, e.Height), new(0x16, 0x1a, 0x3c), new(0x2c, 0x2c, 0x5c), new(0x3c, 0x2e, 0x58), new(0x16, 0x1a, 0x3c))) e.Canvas.DrawRect(e.Area, sky);
        // Star middles stay between 20 and 1109 in height, so none is cut off at the seam of a
        // 1138 high storey.
        for (var i = 0; i < 60; i++) e.Glow(i * 173 % 637, 20 + i * 97 % 1090, 1.5f + i % 3 * .7f, SKColors.White.WithAlpha((byte)(90 + i % 4 * 40)));
        foreach (var (x, y, width) in new[] { (20f, 560f, 210f), (620f, 420f, 200f), (630f, 700f, 220f), (0f, 380f, 170f) }) Nature.Mist(e, x, y, width, new SKColor(0xc8, 0xc4, 0xf0).WithAlpha(44));
    }

    // The lamp stands behind the paper, and between both stands what the floor is called after.
    static void Screen(Easel e)
    {
        var area = SKRect.Create(320 - Post, Eaves - 30, Post * 2, Floor - Eaves + 34);
        var tone = e.Tone(otherwise: "#d08a48");
        e.Canvas.Save();
        // Shadows reach beyond the paper and are cut here. The Restore below has to come before
        // the glow and all later steps, or they would be cut as well.
        e.Canvas.ClipRect(area);
        Paper.Lamplight(e.Canvas, area, new(320, 520), tone);
        Air.Between(e, .62f, tone.Lit(.1f), () => Shadow(e, e.Row.Number("number", 1)));
        e.Canvas.Restore();
        e.Glow(320, 540, 330, new(0xff, 0xe0, 0xa0, 70));
    }

    static void Shadow(Easel e, int number)
    {
        switch (number)
        {
            case 1:
                // The bars run from 200 to 810 while the paper shows only 222 to 804, so their
                // ends stay out of sight.
                for (var i = 0; i < 6; i++) e.Stroke(FormattableString.Invariant($"M{112 + i * 84} 200 L{112 + i * 84} 810"), new(0x40, 0x38, 0x40), 13);
                e.Stroke("M70 380 L570 380 M70 650 L570 650", new(0x40, 0x38, 0x40), 13);
                break;
            case 2:
                foreach (var (x, height, lean) in new[] { (110f, 560f, 4f), (170f, 460f, -3f), (470f, 520f, 5f), (536f, 580f, -5f) }) Nature.Bamboo(e, x, Floor + 6, height, lean);
                break;
            case 3:
                Nature.Pine(e, 130, Floor + 6, 1.55f);
                Nature.Rock(e, 500, Floor + 6, 1.3f);
                break;
            case 4:
                Nature.Plum(e, 70, 420, 1.25f);
                Nature.Plum(e, 570, 560, 1.1f, true);
                break;
            // Takes 5 and also any number outside 1 to 4, without an error.
            default:
                e.Glow(440, 370, 170, new(0xff, 0xf8, 0xe0));
                foreach (var (x, y, size) in new[] { (180f, 420f, 130f), (470f, 470f, 150f), (300f, 640f, 190f), (120f, 720f, 170f), (520f, 700f, 160f) }) Nature.Mist(e, x, y, size * 1.5f, new(0x50, 0x40, 0x78));
                break;
        }
    }

    // Lattice along the edges of the paper, lacquered posts before them.
    static void Frame(Easel e)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var x = 320 + side * (Post - 34);
            // Six panels, 82 high and 90 apart, run from 258 to 790 and so end just above the
            // floor.
            for (var row = 0; row < 6; row++)
            {
                var y = Eaves + 6 + row * 90f;
                e.Ink(FormattableString.Invariant($"M{x - 26} {y} h52 v82 h-52z M{x - 26} {y + 41} h14 M{x + 12} {y + 41} h14 M{x} {y} v22 M{x} {y + 60} v22 M{x} {y + 20} l13 21 l-13 21 l-13 -21z"), Beam.WithAlpha(220), 4.4f);
            }

            // Posts come after the lattice, and their stone foot and gold ring after the posts,
            // since each overlaps the one before.
            var post = 320 + side * Post;
            e.Hide(FormattableString.Invariant($"M{post - 21} {Eaves - 40} h42 v{Floor - Eaves + 52} h-42z"), Lacquer, Cut.Cloud(post, 400, 15), Cut.Cloud(post, 500, 15), Cut.Cloud(post, 600, 15), Cut.Cloud(post, 700, 15));
            e.Hide(FormattableString.Invariant($"M{post - 29} {Floor - 18} h58 l7 32 h-72z"), new(0x70, 0x66, 0x6c), Cut.Row(post - 20, Floor, post + 20, Floor, 4, 3));
            e.Hide(FormattableString.Invariant($"M{post - 26} {Eaves + 18} h52 v20 h-52z"), Palette.Gold, Cut.Row(post - 17, Eaves + 28, post + 17, Eaves + 28, 4, 2.6f));
        }

        // Crosses both posts and overhangs their middles by 50 on each side.
        e.Hide(FormattableString.Invariant($"M{320 - Post - 50} {Eaves - 16} h{Post * 2 + 100} v34 h{-Post * 2 - 100}z"), Beam, Cut.Fret(320 - Post - 40, Eaves - 8, Post * 2 + 80, 18));
    }

    static void Boards(Easel e)
    {
        using (var boards = Paint.Gradient(new(0, Floor), new(0, 900), new(0x9a, 0x56, 0x38), new(0x5c, 0x2c, 0x28))) e.Canvas.DrawRect(20, Floor + 6, 600, 96, boards);
        // The joints are 52 apart at the back and 64 at the front, which gives the floor its
        // depth.
        for (var i = -5; i <= 5; i++) e.Ink(FormattableString.Invariant($"M{320 + i * 52} {Floor + 6} L{320 + i * 64} 902"), new SKColor(0x2a, 0x10, 0x14).WithAlpha(130), 2.4f);
        e.Glow(320, Floor + 40, 280, new(0xff, 0xc8, 0x78, 80));
    }

    static void Railing(Easel e)
    {
        for (var i = 0; i < 9; i++)
        {
            var x = 20 + i * 75f;
            e.Hide(FormattableString.Invariant($"M{x - 8} 884 h16 v104 h-16z"), Lacquer);
            e.Hide(FormattableString.Invariant($"M{x - 11} 868 C{x - 15} 880 {x - 11} 886 {x - 8} 888 h16 C{x + 11} 886 {x + 15} 880 {x + 11} 868 C{x + 6} 858 {x - 6} 858 {x - 11} 868z"), Palette.Gold);
            // A panel spans 14 to 61 from its post, and the next post begins at 67, so 6 stay free
            // on both sides. The ninth post ends the row and has no panel after it.
            if (i < 8) e.Ink(FormattableString.Invariant($"M{x + 14} 920 h47 v50 h-47z M{x + 14} 945 h12 M{x + 49} 945 h12 M{x + 37.5f} 920 v10 M{x + 37.5f} 960 v10 M{x + 26} 945 l11.5 -15 l11.5 15 l-11.5 15z"), Palette.OldGold, 3.4f);
        }

        // The rails follow the posts to run in front of them. Platform, called after Railing, then
        // covers the posts' feet from 986 down.
        e.Hide("M-10 898 h660 v14 h-660z", Lacquer);
        e.Hide("M-10 976 h660 v16 h-660z", Beam);
    }

    // What carries a storey: a carved beam on brackets.
    static void Platform(Easel e, float top, float bottom)
    {
        e.Hide(FormattableString.Invariant($"M-10 {top} h660 v{bottom - top} h-660z"), Beam.Deep(.25f));
        // The upper beam stops here: its carving and brackets already stand at the bottom of the
        // storey above.
        if (bottom < e.Height) return;
        e.Hide(FormattableString.Invariant($"M-10 {top + 10} h660 v36 h-660z"), Lacquer.Deep(.2f), Cut.Fret(6, top + 18, 628, 20));
        // Seven brackets from 32 to 608 lie evenly around the middle at 320.
        for (var i = 0; i < 7; i++)
            e.Hide(FormattableString.Invariant($"M{32 + i * 96 - 34} {top + 62} h68 l-10 18 h-10 l-6 20 h-16 l-6 -20 h-10z"), Palette.OldGold, Cut.Cloud(32 + i * 96, top + 73, 11));
    }

    static void Rafters(Easel e)
    {
        // Nineteen rafter ends from 72.5 to 567.5, about as wide as the posts stand.
        for (var i = -9; i <= 9; i++)
        {
            var x = 320 + i * 27.5f;
            e.Hide(FormattableString.Invariant($"M{x - 5} {Eaves + 2} h10 v9 h-10z"), Palette.Gold);
        }
    }

    /// <summary>Winding stairs that turn around their post; the last picture is the first again.</summary>
    public static void WindingStairs(Easel e)
    {
        // Eighteen steps run from above the picture to below it. When Moment goes from 0 to 1,
        // each step takes the place of the next, so the loop closes while spare steps enter and
        // leave outside. Sorting by cosine puts the furthest step first.
        var steps = Enumerable.Range(-2, 18).Select(i => i + e.Moment).OrderBy(step => MathF.Cos(step * .62f)).ToList();
        var isBefore = false;
        foreach (var step in steps)
        {
            var (sin, cos) = MathF.SinCos(step * .62f);
            // The post goes in once, between the steps behind it and the first one in front. A
            // turn takes about ten steps, so eighteen always include some in front.
            if (cos > 0 && !isBefore)
            {
                e.Hide(FormattableString.Invariant($"M{e.Width / 2 - 24} -20 h48 v{e.Height + 40} h-48z"), Lacquer, Cut.Row(e.Width / 2, 20, e.Width / 2, e.Height - 20, 24, 5));
                isBefore = true;
            }

            var y = step * e.Height * .07f;
            var end = e.Width / 2 + sin * e.Width * .38f;
            // Half thickness at the post and at the outer end: 27 and 26 for a step turned to the
            // viewer, 9 and 11 for one at the back.
            var (near, far) = (18 + 9 * cos, 11 + 15 * (1 + cos) / 2);
            var wood = new SKColor(0xa8, 0x68, 0x44).Deep(.45f - .4f * cos);
            e.Hide(FormattableString.Invariant($"M{e.Width / 2} {y - near} L{end} {y - far + cos * 20} L{end} {y + far + cos * 20} L{e.Width / 2} {y + near}z"), wood);
        }
    }
}
