/*
 * Paints beards and moustaches for Figure.Draw, each queued through Faces.In into the head layer,
 * where it lies over the face queued before it. The hair colour is fetched when the queued drawing
 * runs. Coordinates are those of the head box, with the mouth near (90, 87).
 */
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Figures.Heads;

static class Beards
{
    /// <summary>
    /// Gives Figure.Draw something to call for a hero without a beard.
    /// </summary>
    public static void None(Figure f) { }

    public static void Long(Figure f) => Faces.In(f, () =>
    {
        var hair = Hairs.Colour(f);
        f.Piece("M91 97 C84 103 72 105 60 99 C52 94 47 86 45 78 C40 108 48 146 62 172 C72 192 76 206 72 222 C92 204 106 160 101 122 C100 110 96 102 91 97z", hair);
        f.Stroke("M58 106 C58 136 68 164 76 190 M70 110 C72 140 80 164 82 184 M84 106 C90 130 92 150 88 170", hair.Deep(.5f).WithAlpha(130), 2);
        // Painted last so that the lighter moustache covers the roots of the beard and its
        // strands.
        Whiskers(f, hair);
    });

    public static void Full(Figure f) => Faces.In(f, () =>
    {
        var hair = Hairs.Colour(f);
        f.Piece("M92 97 C84 103 72 104 60 98 C52 93 47 86 45 76 C36 92 38 110 46 118 C44 128 54 138 62 136 C68 148 82 148 88 138 C100 138 106 122 100 112 C102 104 98 100 92 97z", hair);
        f.Stroke("M54 106 C54 116 60 124 66 126 M70 110 C70 122 76 130 80 132 M86 106 C92 112 94 120 90 126", hair.Lit(.6f).WithAlpha(130), 2);
        // Lies over the beard, a little lighter to stand apart from it.
        f.Piece("M96 83 C88 79 78 83 71 92 C67 97 61 97 57 93 C59 105 71 106 79 99 C85 93 92 91 97 90z", hair.Lit(.12f));
    });

    public static void Goatee(Figure f) => Faces.In(f, () =>
    {
        var hair = Hairs.Colour(f);
        f.Piece("M91 103 C88 110 78 114 71 112 C74 126 82 140 92 152 C98 138 98 114 91 103z", hair);
        f.Stroke("M92 85 C86 84 80 90 77 100", hair, 4);
    });

    public static void Moustache(Figure f) => Faces.In(f, () =>
    {
        var hair = Hairs.Colour(f);
        f.Piece("M96 84 C88 80 78 84 72 94 C68 100 62 100 58 96 C60 108 72 108 80 100 C86 94 92 92 97 91z", hair);
        // A separate tuft below the mouth, leaving the lips free.
        f.Piece("M90 106 C86 110 82 111 79 110 C82 116 86 120 90 122 C92 116 92 110 90 106z", hair);
    });

    public static void Wisp(Figure f) => Faces.In(f, () =>
    {
        var hair = Hairs.Colour(f);
        f.Stroke("M94 86 C86 88 82 100 84 116", hair, 3);
        f.Piece("M90 108 C86 112 80 113 76 112 C80 130 84 150 80 166 C94 150 98 126 90 108z", hair);
    });

    static void Whiskers(Figure f, SKColor hair) =>
        f.Piece("M97 85 C88 80 78 86 73 98 C70 110 72 120 78 130 C80 114 86 100 97 92z", hair.Lit(.12f));
}
