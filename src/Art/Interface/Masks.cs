/*
 * Paints a round face whose eyes, mouth and extra mark are picked by words in the description,
 * either alone or on a wanted poster. Mask lays a grid of 100 units to the picture's width, with
 * its origin in the middle, paints the skin and hands the same easel to Eyes and Mouth, so their
 * paths share that grid. Eyes paints one eye at a time and calls Open for those that show a white
 * and a pupil. WantedPoster paints the sheet, calls Mask with a smaller picture and stamps over
 * it. Later paint covers earlier, so the order of the steps counts.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Interface;

/// <summary>Moods as painted masks of the theatre.</summary>
static class Masks
{
    static readonly SKColor Brush = new(0x34, 0x14, 0x18);

    public static void Mask(Easel picture)
    {
        // The width alone sets the scale: at width 200 one unit is 2, and the face from -44 to 43
        // takes 174 of the 200. The height only moves the centre, so the face needs a picture
        // about as high as it is wide.
        var e = (picture with { Line = .62f }).At(picture.Centre.X, picture.Centre.Y, 0, picture.Width / 100);
        var skin = picture.Tone(otherwise: "#ffc66a");
        e.Hide("M0 -44 C30 -46 44 -24 43 0 C42 26 26 44 0 46 C-26 44 -42 26 -43 0 C-44 -24 -30 -46 0 -44z", skin);
        e.Fill("M0 -41 C7 -34 6 -20 0 -12 C-6 -20 -7 -34 0 -41z", new(0xd0, 0x30, 0x24));
        Eyes(e, picture.Row.Text("eyes"));
        Mouth(e, picture.Row.Text("mouth"));
        // There is no default here nor in Eyes and Mouth: a word without a case adds nothing, so a
        // misspelt one shows only as a bare spot on the face.
        switch (picture.Row.Text("extra"))
        {
            case "blush":
                e.Fill("M-38 10 C-36 3 -24 3 -22 10 C-24 17 -36 17 -38 10z M22 10 C24 3 36 3 38 10 C36 17 24 17 22 10z", new(0xff, 0x50, 0x50, 150));
                break;
            case "tears":
                e.Fill("M-22 4 C-16 14 -16 26 -22 28 C-28 26 -28 14 -22 4z M22 4 C28 14 28 26 22 28 C16 26 16 14 22 4z", new(0x4a, 0xb8, 0xff));
                break;
            case "drop":
                e.Fill("M34 -40 C42 -28 43 -18 35 -16 C27 -18 28 -28 34 -40z", new(0x4a, 0xb8, 0xff));
                break;
            case "sleep":
                e.Ink("M20 -44 L36 -44 L22 -28 L38 -28", new(0x5a, 0x8c, 0xff), 5);
                break;
        }
    }

    /// <summary>Somebody who is wanted: his mask on a poster that has hung in the rain.</summary>
    public static void WantedPoster(Easel picture)
    {
        var e = picture with { Line = picture.Width / 130 };
        var sheet = e.At(e.Centre.X, e.Centre.Y, e.Row.Number("turn"), e.Width / 130);
        sheet.Hide("M-50 -58 C-30 -62 20 -56 51 -60 C48 -30 54 10 50 56 C24 62 -20 54 -52 60 C-48 20 -54 -20 -50 -58z", Palette.Bone);
        sheet.Fill("M-50 40 C-20 34 30 44 51 36 L50 56 C24 62 -20 54 -52 60z", new SKColor(0xb0, 0x8c, 0x58).WithAlpha(70));
        sheet.Ink("M-32 50 h22 M0 50 h34", Palette.Dark.WithAlpha(130), 4);
        sheet.Rivet(0, -54, 4);
        e.Canvas.Save();
        // Moves the origin for the smaller picture: .22 + .56 / 2 puts the mask's middle at half
        // the width, and .13 + .56 / 2 at .41 of the height. Without the Restore below, the
        // stamp's own shift would be added to this one.
        e.Canvas.Translate(e.Width * .22f, e.Height * .13f);
        Mask(e with { Width = e.Width * .56f, Height = e.Height * .56f });
        e.Canvas.Restore();
        e.Canvas.Save();
        e.Canvas.Translate(e.Width * .6f, e.Height * .58f);
        // Sets its own text and tone over those of the row, because the row's tone is the colour
        // of the mask's skin and would otherwise colour the stamp too.
        Marks.Stamp(new Easel(e.Canvas, e.Row.With("text", "缉").With("tone", "#c8281c"), e.Width * .26f, e.Height * .26f));
        e.Canvas.Restore();
    }

    static void Eyes(Easel e, string kind)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // The paths below are drawn for the right eye, with +x pointing away from the nose,
            // and are mirrored for the left. So the angry brow, low at -14 and high at 13, falls
            // towards the nose on both sides.
            var eye = e.At(side * 19, -5, 0, 1, side < 0);
            switch (kind)
            {
                case "happy":
                    eye.Ink("M-10 4 C-6 -8 6 -8 10 4", Brush, 6);
                    break;
                case "closed":
                    eye.Ink("M-10 -2 C-5 5 5 5 10 -2", Brush, 6);
                    break;
                case "hearts":
                    eye.Fill("M0 12 C-16 2 -14 -10 -6 -10 C-2 -10 0 -7 0 -5 C0 -7 2 -10 6 -10 C14 -10 16 2 0 12z", new(0xf0, 0x28, 0x48));
                    break;
                // Only the left eye meets this condition and shares the half-open eye below; the
                // right one goes on to the plain "wink" case and gets the chevron.
                case "wink" when side < 0:
                case "half":
                    Open(eye, 5);
                    break;
                case "wink":
                    eye.Ink("M-9 -6 L8 0 L-9 6", Brush, 5);
                    break;
                case "sad":
                    Open(eye, 7);
                    eye.Ink("M-12 -20 C-4 -16 6 -14 12 -10", Brush, 5);
                    break;
                case "angry":
                    Open(eye, 7);
                    eye.Ink("M-14 -8 C-4 -12 4 -18 13 -24", Brush, 7);
                    break;
                case "wide":
                    Open(eye, 12);
                    eye.Ink("M-10 -22 C-4 -27 6 -27 12 -22", Brush, 4);
                    break;
                case "spiral":
                    eye.Ink("M0 0 C4 -2 4 5 -1 5 C-8 4 -7 -6 1 -7 C11 -6 11 8 0 11", Brush, 4);
                    break;
                case "coins":
                    // The arc ends .1 beside its start because an SVG arc between two equal points
                    // draws nothing. The same trick makes the pupil in Open.
                    eye.Fill("M0 -12 A12 12 0 1 1 -0.1 -12z", new(0xff, 0xd8, 0x40));
                    eye.Ink("M0 -12 A12 12 0 1 1 -0.1 -12z M-4 -4 L4 -4 L4 4 L-4 4z", Brush, 4);
                    break;
                case "band":
                    // Reaches 22 units inwards while the eye stands only 19 from the middle, so
                    // the two halves overlap from -3 to 3 and look like one strap.
                    eye.Fill("M-22 -9 L17 -9 C17 5 10 11 0 11 C-10 11 -14 5 -15 -2 L-22 -2z", Brush);
                    eye.Ink("M-6 -4 L4 -4", SKColors.White.WithAlpha(170), 3);
                    break;
            }
        }
    }

    static void Open(Easel eye, float height)
    {
        // A curve like this rises to three quarters of its control points, so 1.3 makes the lid
        // reach nearly the height asked for: 7 gives 9.1 and a peak of about 6.8. The invariant
        // format keeps the decimal point, since a comma would split the number in two in a path.
        eye.Fill(FormattableString.Invariant($"M-12 0 C-8 {-height * 1.3f} 8 {-height * 1.3f} 12 0 C8 {height * 1.3f} -8 {height * 1.3f} -12 0z"), SKColors.White);
        eye.Ink(FormattableString.Invariant($"M-12 0 C-8 {-height * 1.3f} 8 {-height * 1.3f} 12 0"), Brush, 5);
        // The pupil keeps its size whatever the height and is painted last, so in an eye of height
        // 5 it covers part of the lid's line.
        eye.Fill("M0 -5 A5.5 5.5 0 1 1 -0.1 -5z", Brush);
    }

    static void Mouth(Easel e, string kind)
    {
        switch (kind)
        {
            case "smile":
                e.Ink("M-17 18 C-8 31 8 31 17 18", Brush, 6);
                break;
            case "laugh":
                // The dark opening comes first and the teeth go on top of it; in "tongue" the
                // mouth's line comes last, to cover the tongue's upper edge.
                e.Fill("M-21 15 C-10 19 10 19 21 15 C20 34 10 40 0 40 C-10 40 -20 34 -21 15z", Brush);
                e.Fill("M-17 17.5 C-8 20 8 20 17 17.5 L16 23 C8 25 -8 25 -16 23z", SKColors.White);
                break;
            case "smirk":
                e.Ink("M-12 25 C0 29 12 25 18 16", Brush, 6);
                break;
            case "small":
                e.Ink("M-6 24 C-2 28 2 28 6 24", Brush, 6);
                break;
            case "sad":
                e.Ink("M-15 32 C-7 21 7 21 15 32", Brush, 6);
                break;
            case "teeth":
                e.Fill("M-20 18 C-8 14 8 14 20 18 L18 34 C8 38 -8 38 -18 34z", Brush);
                e.Fill("M-15 20 L15 20 L14 31 L-14 31z", SKColors.White);
                e.Ink("M-15 25.5 L15 25.5 M-6 20 L-6 31 M6 20 L6 31", Brush, 2.6f);
                break;
            case "round":
                e.Fill("M0 16 C9 16 11 24 10 29 C8 37 -8 37 -10 29 C-11 24 -9 16 0 16z", Brush);
                break;
            case "wave":
                e.Ink("M-18 26 C-14 20 -9 20 -6 26 C-3 31 3 31 6 26 C9 20 14 20 18 26", Brush, 5);
                break;
            case "flat":
                e.Ink("M-12 26 L14 24", Brush, 6);
                break;
            case "tongue":
                e.Fill("M-2 24 L14 22 C17 36 2 42 -2 30z", new(0xf0, 0x50, 0x58));
                e.Ink("M-18 20 C-8 29 8 29 18 18", Brush, 6);
                break;
        }
    }
}
