/*
 * Draws helmet, armour, belt, boots, cloak and costume as layers of cut-out shapes on an easel.
 * What is drawn later covers what came before, so glows and feathers come first, gems and clasps
 * late, and many shapes run on beneath their neighbours to hide the seams. For all but the
 * costume, Quality picks the colours through Suit.Of and, by thresholds, the extra pieces; the
 * costume goes by the tone and cut of its row. Paired pieces are written once, in coordinates from
 * the middle outwards, and Half mirrors them for the right side.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Things;

/// <summary>What is worn with the weapons, one piece for each quality: the higher, the more plates, feathers and stones.</summary>
static class Armoury
{
    /// <summary>
    /// Draws from back to front: glow, feathers, wings, neck guard, crest, bowl, brow band, cheek
    /// pieces. The order matters, since the roots of feathers, wings and crest are plain edges that
    /// the bowl or the brow band must cover.
    /// </summary>
    public static void Helmet(Easel e)
    {
        var (q, suit) = (e.Quality, Suit.Of(e.Quality));
        if (q >= 8) e.Glow(200, 200, 195, suit.Gem.WithAlpha(130));
        if (q >= 7) foreach (var side in new[] { false, true }) Pheasant(e, side, suit);
        if (q >= 4) foreach (var side in new[] { false, true }) Wing(e, side, suit);

        // neck guard, behind everything else
        e.Hide("M92 236 C66 284 66 330 84 368 C120 352 160 346 200 346 C240 346 280 352 316 368 C334 330 334 284 308 236z", suit.Cloth.Deep(.12f),
            q >= 3 ? Cut.Scales(new(92, 280, 312, 352), 26) : Cut.Row(98, 348, 302, 348, 9, 6));
        // Qualities 2 to 4 carry a blunt metal peg, 5 and above a pointed leaf. Both reach down to
        // y 92, below the top of the bowl at 82, which hides their foot.
        if (q >= 2) e.Hide(q >= 5
            ? "M200 92 C176 66 186 36 200 8 C214 36 224 66 200 92z"
            : "M194 92 L194 40 C194 28 206 28 206 40 L206 92z", q >= 5 ? suit.Trim : suit.Metal, Cut.Row(200, 46, 200, 72, 2, 5));
        // Stands behind the bowl at qualities 3 to 6, red at 3 and in lightened cloth after that;
        // from 7 on the pheasant feathers take over the height.
        if (q is 3 or 4 or 5 or 6) e.Hide("M200 80 C170 76 140 52 134 16 C150 28 166 32 178 32 C184 22 192 12 200 6 C208 12 216 22 222 32 C234 32 250 28 266 16 C260 52 230 76 200 80z", q == 3 ? Palette.Red : suit.Cloth.Lit(.2f), Cut.Row(154, 40, 182, 58, 3, 5), Cut.Row(246, 40, 218, 58, 3, 5), Cut.Row(200, 30, 200, 50, 2, 5));
        // The lowest quality has neither peg nor leaf, just this bent plume.
        if (q == 1) e.Stroke("M200 90 C190 60 214 50 204 34", suit.Trim, 14);

        e.Hide("M88 240 C80 140 130 82 200 82 C270 82 320 140 312 240 C280 220 240 212 200 212 C160 212 120 220 88 240z", suit.Metal,
            Cut.Blossom(200, 136, q >= 5 ? 34 : 27, q >= 5 ? 10 : 6), Cut.Along(Cut.Svg("M106 206 C112 146 146 108 176 100"), 22, 5.5f), Cut.Along(Cut.Svg("M294 206 C288 146 254 108 224 100"), 22, 5.5f));
        // The ridge breaks off between y 100 and 172 to leave room for the blossom centred at 136.
        e.Ink("M200 84 L200 100 M200 172 L200 208", suit.Metal.Deep(.6f), 5);

        // brow band
        e.Hide("M78 246 C76 224 92 214 112 208 C168 192 232 192 288 208 C308 214 324 224 322 246 C324 256 316 262 306 258 C240 236 160 236 94 258 C84 262 76 256 78 246z", suit.Trim, Cut.Along(Cut.Svg("M100 236 C160 216 240 216 300 236"), 24, 6));
        if (q >= 3) Weapons.Gem(e, 200, 220, q >= 6 ? 21 : 16, suit.Gem);
        // Its lower tip at y 190 meets the upper rim of the brow band, so it seems to rise from
        // the band above the gem.
        if (q >= 6) e.Hide("M200 190 C190 172 168 176 162 158 C178 160 186 152 200 132 C214 152 222 160 238 158 C232 176 210 172 200 190z", suit.Trim.Lit(.2f), Cut.Row(200, 164, 200, 164, 1, 6));

        // cheek pieces
        foreach (var side in new[] { false, true })
        {
            // Negative x points outwards here: −122 lands at 78 on the left and at 322 on the
            // right.
            var half = Half(e, side);
            half.Hide("M-122 30 C-134 70 -126 124 -96 158 C-82 148 -76 120 -82 96 C-86 76 -80 56 -70 42z", suit.Metal.Deep(.08f), Cut.Row(-106, 64, -98, 124, 4, 6));
            half.Rivet(-108, 36, 11);
        }
    }

    /// <summary>
    /// Builds the coat from the skirt upwards, each layer covering the raw edge of the one before.
    /// Of the skirt plates the two slanted ones come first and the straight one at x 200 last, so
    /// that it overlaps both; that x also picks its colour and pattern.
    /// </summary>
    public static void Armour(Easel e)
    {
        var (q, suit) = (e.Quality, Suit.Of(e.Quality));
        if (q >= 8) e.Glow(200, 200, 195, suit.Gem.WithAlpha(120));

        // skirt plates
        foreach (var (x, turn) in new[] { (134f, 13f), (266f, -13f), (200f, 0f) })
            e.At(x, 286, turn).Hide("M-38 -20 L38 -20 L46 78 C30 92 -30 92 -46 78z", x == 200 ? suit.Trim : suit.Cloth, q >= 3 && x != 200 ? Cut.Scales(new(-32, 4, 34, 62), 17) : Cut.Petals(0, 26, 17, 7), Cut.Row(-32, 74, 32, 74, 6, 5));

        // sleeves and shoulders
        foreach (var side in new[] { false, true })
        {
            var half = Half(e, side);
            half.Hide("M-86 -96 C-140 -80 -156 -30 -160 24 C-138 40 -110 38 -92 24z", suit.Cloth, Cut.Row(-146, 16, -104, 18, 4, 5));
            // Qualities 5 and above get the large jagged shoulder, 2 to 4 the smaller round one,
            // and 1 keeps the bare sleeve.
            if (q >= 5) half.Hide("M-64 -132 C-120 -152 -176 -112 -176 -52 C-160 -66 -152 -54 -150 -38 C-134 -54 -120 -48 -112 -34 C-100 -52 -84 -56 -66 -52z", suit.Metal, Cut.Blossom(-112, -88, 24, 8), Cut.Row(-160, -72, -140, -54, 2, 5));
            else if (q >= 2) half.Hide("M-66 -128 C-116 -142 -160 -112 -164 -62 C-136 -44 -96 -44 -70 -56z", suit.Metal, Cut.Petals(-114, -88, 18, 6));
        }

        // Quality 1 is a cloth coat. Above it the mixing weight alternates, .35 for even and .1
        // for odd qualities, so that 3 and 4, say, differ in tone as well as in pieces. The body
        // also covers the inner edges of sleeves and shoulders.
        e.Hide("M126 66 C136 88 160 104 200 104 C240 104 264 88 274 66 C292 74 300 82 302 100 C290 150 292 210 304 268 C270 288 130 288 96 268 C108 210 110 150 98 100 C100 82 108 74 126 66z", q == 1 ? suit.Cloth : suit.Metal.Mix(suit.Cloth, q % 2 == 0 ? .35f : .1f),
            q >= 2 ? Cut.Scales(new(104, 196, 298, 262), 24) : Cut.Row(120, 250, 280, 250, 8, 6), Cut.Along(Cut.Svg("M120 88 C140 118 170 126 200 126 C230 126 260 118 280 88"), 23, 5.5f));
        // Shares its corners at 126 and 274 with the coat and dips to y 106, two units past the
        // neckline at 104, so that no gap shows between them.
        e.Hide("M126 66 C140 58 150 44 156 40 C180 56 220 56 244 40 C250 44 260 58 274 66 C262 92 236 106 200 106 C164 106 138 92 126 66z", suit.Trim, Cut.Along(Cut.Svg("M146 70 C176 92 224 92 254 70"), 21, 5));

        // the mirror over the heart
        if (q >= 2)
        {
            // Wider from quality 5, with its blossom kept 8 units smaller than the disc, which
            // leaves a plain rim. Quality 1 has three slanting seams in its place.
            e.Hide(Circle(200, 174, q >= 5 ? 50 : 42), suit.Trim.Lit(.1f), Cut.Blossom(200, 174, q >= 5 ? 42 : 34, q >= 6 ? 12 : 8));
            if (q >= 3) Weapons.Gem(e, 200, 174, 14, suit.Gem);
        }
        else e.Ink("M200 110 L200 260 M180 130 L220 146 M180 162 L220 178 M180 194 L220 210", suit.Trim, 7);

        // Lies across the lower edge of the coat and the upper edges of the skirt plates, which
        // begin near y 266, and so joins the two.
        e.Hide("M90 252 C150 276 250 276 310 252 L314 286 C250 312 150 312 86 286z", suit.Cloth.Deep(.15f), Cut.Along(Cut.Svg("M104 276 C160 296 240 296 296 276"), 25, 6));
        if (q >= 4) e.Hide("M170 262 C170 246 230 246 230 262 C240 286 222 312 200 316 C178 312 160 286 170 262z", suit.Metal.Lit(.1f), Cut.Petals(200, 282, 17, 6));
    }

    /// <summary>
    /// The belt is seen slightly from above, as a closed ring: first the dark inner side of the
    /// back, then the hanging ends, then the front band, which covers the tops of the ends, and
    /// last the fittings.
    /// </summary>
    public static void Belt(Easel e)
    {
        var (q, suit) = (e.Quality, Suit.Of(e.Quality));
        if (q >= 8) e.Glow(200, 200, 195, suit.Gem.WithAlpha(120));
        // The inside of the far half, darkened; the front band later covers its lower corners.
        e.Hide("M40 150 C34 96 120 66 200 66 C280 66 366 96 360 150 C356 112 290 100 200 100 C110 100 44 112 40 150z", suit.Cloth.Deep(.4f));

        // hanging ends
        if (q >= 3)
            foreach (var side in new[] { false, true })
                Half(e, side).Hide("M-66 44 L-30 50 C-34 96 -44 126 -40 168 C-54 160 -70 164 -86 170 C-80 126 -72 90 -66 44z", suit.Trim, Cut.Row(-52, 70, -62, 140, 4, 6));
        e.Hide("M36 142 C44 192 120 226 200 226 C280 226 356 192 364 142 L366 192 C354 246 284 282 200 282 C116 282 46 246 34 192z", suit.Cloth, Cut.Along(Cut.Svg("M52 182 C76 226 136 250 200 250 C264 250 324 226 348 182"), 27, 6.5f));
        e.Ink("M40 156 C50 202 122 236 200 236 C278 236 350 202 360 156 M40 186 C56 236 124 270 200 270 C276 270 344 236 360 186", suit.Metal, 5);
        foreach (var side in new[] { false, true })
        {
            var half = Half(e, side);
            // Placed within the mirrored half, so that position and slant are both mirrored on the
            // right.
            if (q >= 2) half.At(-116, 26, 30).Hide("M-20 -34 L20 -34 C28 -12 28 12 20 34 L-20 34 C-28 12 -28 -12 -20 -34z", suit.Metal, Cut.Petals(0, 0, 15, q >= 5 ? 8 : 5));
            if (q >= 6) Weapons.Gem(half, -156, -10, 11, suit.Gem);
        }

        // From quality 5 the buckle is a lobed flower, below that a plain rounded plate. Both are
        // centred near y 218, where blossom and gem or rivet follow.
        e.Hide(q >= 5
            ? "M200 164 C218 150 250 152 264 172 C286 176 292 204 278 222 C280 250 252 266 232 262 C222 282 178 282 168 262 C148 266 120 250 122 222 C108 204 114 176 136 172 C150 152 182 150 200 164z"
            : "M150 176 C150 164 250 164 250 176 L258 254 C244 282 156 282 142 254z", suit.Metal.Lit(.1f), Cut.Blossom(200, 218, q >= 5 ? 46 : 36, q >= 5 ? 10 : 6));
        if (q >= 3) Weapons.Gem(e, 200, 218, q >= 5 ? 22 : 16, suit.Gem);
        else e.Rivet(200, 218, 14);
        if (q >= 4)
        {
            // The cord runs to y 300, and the ring, whose upper edge is at 322 − 27 = 295, is
            // drawn over its end. The tassel hangs from 350, just below the ring.
            e.Stroke("M200 270 L200 300", suit.Trim, 6);
            e.Hide(Weapons.Ring(200, 322, 27, 10), Palette.Jade.Mix(suit.Gem, .3f));
            Weapons.Tassel(e, 200, 350, suit.Cloth, .6f);
        }
    }

    public static void Boots(Easel e)
    {
        if (e.Quality >= 8) e.Glow(200, 200, 195, Suit.Of(8).Gem.WithAlpha(120));
        // The far boot is drawn first, in darker leather; the near one, 80 to the right and 46
        // lower, overlaps it.
        Boot(e.At(-46, -26), true);
        Boot(e.At(34, 20), false);
    }

    /// <summary>
    /// Cloth first, then folds and hem, then the collar over the raw upper edge, and the clasp on
    /// top of the collar.
    /// </summary>
    public static void Cloak(Easel e)
    {
        var (q, suit) = (e.Quality, Suit.Of(e.Quality));
        if (q >= 8) e.Glow(200, 200, 195, suit.Gem.WithAlpha(120));
        e.Hide("M124 76 C84 160 60 260 30 350 C70 344 84 372 118 366 C146 348 170 380 204 368 C240 354 262 382 292 364 C320 350 344 362 372 342 C338 260 314 160 276 76z", suit.Cloth,
            Cut.Along(Cut.Svg("M56 328 C90 326 100 346 126 340 C152 324 176 352 206 340 C238 328 262 352 290 338 C314 326 328 334 348 322"), 23, 6),
            q >= 3 ? Cut.Join(Cut.Cloud(140, 270, 40), Cut.Cloud(262, 226, 44)) : Cut.Petals(200, 250, 26, 6));
        e.Ink("M152 130 C134 220 124 290 116 350 M200 132 L204 352 M250 130 C266 220 280 290 290 350", suit.Cloth.Deep(.55f), 6);
        // Follows the waves of the hem a little above the edge; a change to the outline of the
        // cloth must be repeated here and in the row of holes.
        if (q >= 5) e.Ink("M44 346 C80 342 92 364 120 358 C148 342 172 372 204 360 C240 346 262 374 290 356 C318 344 342 354 362 338", suit.Metal.Lit(.2f), 8);

        // collar: fur, cloth or plates
        if (q >= 4)
        {
            using var fur = new SKPathBuilder();
            for (var i = 0; i <= 12; i++)
            {
                // Thirteen tufts run along the lower half of an ellipse, from 0.98 π on the left
                // to 0.02 π on the right. The middle one, i = 6, sits at (200, 132) with radius
                // 30; the outermost shrink to 24.6.
                var angle = MathF.PI * (.98f - i / 12f * .96f);
                fur.AddCircle(200 + MathF.Cos(angle) * 96, 70 + MathF.Sin(angle) * 62, 30 - MathF.Abs(i - 6) * .9f);
            }

            // Simplify melts the overlapping circles into one outline; otherwise their inner arcs
            // would count as edges of the shape.
            using var collar = fur.Detach().Simplify();
            e.Hide(collar, q >= 6 ? Palette.Bone : suit.Trim, Cut.Along(Cut.Svg("M108 78 C130 140 270 140 292 78"), 26, 4));
        }
        else e.Hide("M118 60 C136 108 264 108 282 60 C300 76 304 98 296 116 C256 150 144 150 104 116 C96 98 100 76 118 60z", suit.Trim, Cut.Along(Cut.Svg("M122 106 C166 132 234 132 278 106"), 24, 5.5f));

        foreach (var x in new[] { 152f, 248 }) e.Rivet(x, 124, 16);
        // The cord runs from 156 to 244 and so begins and ends on the two rivets at 152 and 248,
        // which must be there first.
        e.Stroke("M156 128 C176 146 224 146 244 128", suit.Metal, 9);
        if (q >= 3) Weapons.Gem(e, 200, 142, q >= 6 ? 20 : 14, suit.Gem);
    }

    /// <summary>A costume on its stand. cut: scholar, general, lady or dancer.</summary>
    public static void Robe(Easel e)
    {
        // Just general, lady and dancer are asked for by name; any other cut, scholar included,
        // gets wide sleeves, a dark sash and a jade pendant. Quality plays no part.
        var (cloth, cut) = (e.Tone(), e.Row.Text("cut"));
        var trim = cloth.Lit(.8f).Mix(Palette.PaleGold, .45f);
        var sash = cut is "lady" or "dancer" ? cloth.Deep(.35f).Mix(Palette.Purple, .3f) : cloth.Deep(.5f);
        // The dancer's ribbon comes first, so that it floats behind the robe.
        if (cut == "dancer") e.Stroke("M40 196 C4 120 60 40 130 44 C180 46 220 20 270 40 C346 54 396 130 356 200 C336 250 380 300 352 350", cloth.Lit(.6f), 15);
        e.Hide("M156 178 C140 240 112 310 92 368 C150 386 250 386 308 368 C288 310 260 240 244 178z", cut == "general" ? cloth.Deep(.2f) : cloth, Cut.Along(Cut.Svg("M110 352 C160 366 240 366 290 352"), 22, 5.5f), Cut.Blossom(144, 306, 18, 6), Cut.Blossom(256, 306, 18, 6));
        e.Hide("M180 190 L220 190 L232 374 C216 380 184 380 168 374z", trim, Cut.Blossom(200, 290, 20, 8), Cut.Row(180, 358, 220, 358, 4, 5));
        foreach (var side in new[] { false, true })
        {
            var half = Half(e, side);
            // The general's sleeves are narrow and end at −134, picture x 66 on the left; the wide
            // ones reach −186, picture x 14. The holes change with the shape, since they must fall
            // inside it.
            half.Hide(cut == "general" ? "M-40 -150 C-86 -140 -120 -90 -134 -20 C-116 4 -84 10 -62 0 C-54 -50 -44 -80 -34 -104z" : "M-40 -150 C-90 -140 -150 -76 -186 10 C-166 56 -118 74 -84 62 C-70 0 -54 -60 -34 -104z", cloth, cut == "general" ? Cut.Row(-122, -18, -70, -8, 4, 5) : Cut.Along(Cut.Svg("M-170 12 C-150 44 -118 56 -92 50"), 20, 5.5f), Cut.Blossom(cut == "general" ? -88 : -112, cut == "general" ? -64 : -18, 17, 6));
            if (cut == "general") half.Hide("M-30 -158 C-72 -170 -116 -142 -124 -96 C-96 -78 -60 -82 -38 -92z", Palette.Gold, Cut.Petals(-80, -122, 17, 7));
        }

        e.Hide("M150 44 C170 56 230 56 250 44 C262 90 258 140 250 190 L150 190 C142 140 138 90 150 44z", cloth, Cut.Row(160, 150, 178, 150, 2, 5), Cut.Row(222, 150, 240, 150, 2, 5));
        // The crossed collar lies on the bodice and shares its upper corners; the sash comes next
        // and covers where bodice and skirt meet.
        e.Hide("M150 44 L200 150 L250 44 L232 36 L200 96 L168 36z", trim, Cut.Row(164, 54, 190, 108, 4, 4), Cut.Row(236, 54, 210, 108, 4, 4));
        e.Hide("M146 172 L254 172 L258 208 L142 208z", sash, Cut.Row(158, 190, 242, 190, 6, 5.5f));
        // The general wears a gold buckle on the sash; the other cuts have a cord and a jade ring
        // there, the ring drawn over the top of the cord.
        if (cut == "general") e.Hide("M200 164 C222 164 236 178 236 192 C236 208 220 220 200 220 C180 220 164 208 164 192 C164 178 178 164 200 164z", Palette.Gold, Cut.Petals(200, 192, 15, 6));
        else
        {
            e.Stroke("M200 206 C190 240 210 256 200 282", Palette.Jade.Lit(.2f), 9);
            e.Hide(Weapons.Ring(200, 214, 18, 7), Palette.Jade);
        }
    }

    /// <summary>
    /// Draws one boot, sole first, in the coordinates of the easel it is given, so that both boots
    /// share one shape and the caller's shift sets them apart. Quality adds a toe cap at 3, a shin
    /// plate at 4, a gem at 5 and a wing at 6; just the cloth heeds which boot is the far one.
    /// </summary>
    static void Boot(Easel e, bool far)
    {
        var (q, suit) = (e.Quality, Suit.Of(e.Quality));
        var leather = far ? suit.Cloth.Deep(.3f) : suit.Cloth;
        e.Hide("M118 330 C110 342 116 352 132 352 L300 352 C316 352 324 340 318 328z", suit.Trim.Deep(.3f));
        e.Hide("M124 92 C150 102 190 102 216 92 C222 150 212 196 214 226 C240 254 284 262 310 284 C328 300 326 326 312 332 L124 332 C112 330 112 300 118 270 C126 210 116 150 124 92z", leather,
            Cut.Blossom(168, 206, 21, 6), Cut.Along(Cut.Svg("M136 312 L286 312"), 25, 5.5f));
        e.Hide("M112 76 C148 92 194 92 228 76 L226 124 C194 138 146 138 114 124z", suit.Trim, Cut.Along(Cut.Svg("M128 108 C152 118 190 118 212 108"), 20, 5));
        if (q >= 4) e.Hide("M132 146 C156 156 186 156 210 146 C216 180 210 214 188 238 C160 226 138 190 132 146z", suit.Metal, Cut.Petals(172, 184, 17, 6));
        if (q >= 3) e.Hide("M270 268 C300 268 336 276 346 250 C356 290 340 326 312 332 L262 332 C252 310 256 284 270 268z", suit.Metal, Cut.Row(284, 296, 316, 300, 2, 6));
        if (q >= 6) e.Hide("M118 132 C84 118 70 90 40 84 C52 104 48 118 62 132 C56 140 60 152 74 156 C78 168 100 172 122 166z", suit.Gem.Mix(Palette.Gold, .4f), Cut.Row(72, 112, 106, 148, 3, 5));
        if (q >= 5) Weapons.Gem(e, 170, 108, 12, suit.Gem);
    }

    // Coordinates of one half of the picture, from its middle outwards: left as written, right mirrored.
    static Easel Half(Easel e, bool right) => e.At(200, 200, 0, 1, right);

    /// <summary>
    /// Detach hands the path over, so it outlives the builder that is disposed here.
    /// </summary>
    static SKPath Circle(float x, float y, float radius)
    {
        using var path = new SKPathBuilder();
        path.AddCircle(x, y, radius);
        return path.Detach();
    }

    /// <summary>
    /// The inner edge at −92, picture x 108 on the left, ends under the brow band, so the wing must
    /// be drawn before it.
    /// </summary>
    static void Wing(Easel e, bool right, Suit suit)
    {
        var half = Half(e, right);
        half.Hide("M-92 12 C-130 -8 -154 -44 -186 -60 C-186 -34 -176 -18 -162 -6 C-174 -4 -180 2 -186 10 C-160 30 -122 44 -92 44z", suit.Gem.Mix(suit.Metal, .5f), Cut.Row(-166, -34, -118, 10, 4, 5), Cut.Row(-160, 10, -120, 24, 3, 4));
    }

    /// <summary>
    /// The quill starts around (−24, −104), inside the outline of the bowl, which is drawn later
    /// and hides the root.
    /// </summary>
    static void Pheasant(Easel e, bool right, Suit suit)
    {
        var half = Half(e, right);
        half.Hide("M-24 -104 C-60 -190 -130 -200 -190 -168 C-150 -170 -120 -160 -96 -130 C-80 -110 -60 -92 -34 -82z", suit.Cloth.Lit(.2f), Cut.Along(Cut.Svg("M-160 -174 C-110 -178 -76 -150 -48 -110"), 22, 5));
    }
}
