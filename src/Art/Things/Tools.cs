/*
 * Paints pictures of single objects, one per public method, onto the easel the caller hands in;
 * nothing is returned and the class holds no state of its own. Shapes are laid down from back to
 * front, so the order of the calls decides what covers what. Upright things are given straight in
 * the picture's coordinates, with the middle near (200, 200), while tilted ones go through a
 * second easel from At, whose origin is the object's own middle. What varies between pictures
 * comes from the easel: its tone, its quality and the texts of its row. Gems, tassels, balls, cogs
 * and coins are borrowed from the sibling classes.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Things;

/// <summary>Tokens, papers, chests and whatever else one uses once.</summary>
static class Tools
{
    /// <summary>A soul: a flame with an eye of light.</summary>
    public static void Flame(Easel e)
    {
        var colour = e.Tone();
        // The glow has to come before the body, or it would lie as a haze over the flame. The
        // three flame shapes that follow are nested, so each must come after the larger one that
        // surrounds it.
        e.Glow(200, 220, 180, colour.Shade(.3f).WithAlpha(150));
        e.Hide("M206 16 C216 80 290 110 320 190 C344 262 312 356 200 372 C88 356 52 270 86 200 C96 220 104 230 120 236 C116 170 140 130 168 104 C190 82 200 50 206 16z", colour, Cut.Row(112, 300, 288, 300, 2, 7));
        e.Hide("M204 130 C214 180 264 200 268 258 C272 320 236 346 200 350 C160 346 126 312 138 256 C146 262 154 266 164 266 C160 210 190 180 204 130z", colour.Shade(.45f));
        e.Fill("M202 214 C210 246 236 262 236 292 C236 322 220 336 200 338 C178 336 166 316 172 292 C180 268 196 250 202 214z", SKColors.White.WithAlpha(235));
    }

    /// <summary>An army's token, half of a tiger tally.</summary>
    public static void Tally(Easel e)
    {
        var colour = e.Tone();
        // The cord is a closed loop from y 20 down to 84. The body painted next begins at y 66 in
        // the middle, so the loop's foot vanishes behind it and the tally seems to hang.
        e.Stroke("M200 20 C160 40 160 70 200 84 C240 70 240 40 200 20", Palette.Gold, 11);
        e.Hide("M200 66 C230 44 262 60 268 88 C306 92 318 130 300 154 L300 300 C296 344 250 370 200 384 C150 370 104 344 100 300 L100 154 C82 130 94 92 132 88 C138 60 170 44 200 66z", Palette.Gold, Cut.Along(Cut.Svg("M118 168 L118 300 C124 332 160 350 200 362 C240 350 276 332 282 300 L282 168"), 27, 6));
        // This panel spans x 140 to 260 on a body that spans 100 to 300, and leaves a gold border
        // in which the row of cuts runs.
        e.Hide("M140 130 L260 130 L260 292 C250 318 224 330 200 338 C176 330 150 318 140 292z", colour);
        // The character comes from the row's "text", with the one given here as the fallback. The
        // path is used twice, first for its edge and then for its face, and is released when the
        // method ends.
        using var order = Lettering.Shape(e.Row.Text("text", "令"), 200, 224, 104, "brush");
        // A line is centred on its path, so of the 11 units about 5.5 lie outside the character.
        // The light fill must follow, as it covers the inner half and keeps the strokes crisp.
        using (var burnt = Paint.Line(colour.Deep(.75f), 11)) e.Canvas.DrawPath(order, burnt);
        using var light = Paint.Fill(Palette.Light);
        e.Canvas.DrawPath(order, light);
    }

    /// <summary>
    /// A five-pointed star with its glow behind it and a pale sheen on its upper point.
    /// </summary>
    public static void BigStar(Easel e)
    {
        e.Glow(200, 200, 195, e.Tone().Lit(.5f).WithAlpha(140));
        // With its centre at y 212 and a radius of 182 the upper tip stands at y 30. The sheen
        // below starts at y 46, inside that tip, so moving or resizing the star means moving the
        // sheen too.
        using var star = Interface.Marks.StarShape(200, 212, 182, 5, .5f);
        e.Hide(star, e.Tone().Lit(.25f), Cut.Blossom(200, 212, 60, 10));
        e.Fill("M200 46 L240 156 L200 130z M200 46 L160 156 L200 130z", SKColors.White.WithAlpha(90));
    }

    public static void Ticket(Easel e)
    {
        // A positive turn is clockwise, so -22 lifts the right end. All the shapes on t are
        // centred on (0, 0) and turn together.
        var t = e.At(200, 200, -22);
        // The bites in the short sides are curves pulled towards x 140 from the edge at 170. Half
        // way along, such a curve reaches 170 / 4 + 140 * 3 / 4 = 147.5, so a bite is 22.5 deep
        // and stays clear of the tear lines at 122.
        t.Hide("M-170 -86 L170 -86 L170 -26 C140 -20 140 20 170 26 L170 86 L-170 86 L-170 26 C-140 20 -140 -20 -170 -26z", e.Tone(), Cut.Row(-150, -66, 150, -66, 12, 5), Cut.Row(-150, 66, 150, 66, 12, 5));
        t.Hide("M-106 -50 L106 -50 L106 50 L-106 50z", Palette.Bone, Cut.Cloud(0, 4, 60));
        t.Ink("M-122 -60 L-122 60 M122 -60 L122 60", Palette.PaleGold, 5);
    }

    /// <summary>
    /// A strip of paper with brush signs, tilted 10 degrees clockwise.
    /// </summary>
    public static void Talisman(Easel e)
    {
        var t = e.At(200, 200, 10);
        t.Hide("M-78 -176 L78 -176 L78 176 L-78 176z", e.Tone(), Cut.Row(-58, -158, 58, -158, 5, 6));
        // Every M lifts the brush, so one call writes all the strokes in the same colour and
        // width. They keep within 50 units of the middle on a paper that reaches 78 to each side.
        t.Ink("M-40 -120 L40 -120 M0 -140 L0 -80 M-46 -84 L46 -84 M-40 -84 C-50 -40 -20 -50 -30 -10 M40 -84 C50 -40 20 -50 30 -10 M-44 20 C-10 -10 10 50 44 10 C20 50 -20 50 -44 84 C-10 60 10 100 44 70 M0 84 L0 140 M-20 124 L20 124", new(0xc0, 0x20, 0x1c), 13);
    }

    /// <summary>Two wheels that turn each other.</summary>
    public static void Gears(Easel e)
    {
        // The small cog goes first because the two overlap and the large one is to lie in front.
        // Each shape is released as soon as it is painted.
        using (var small = Signs.Shape("Cog", 284, 122, 190)) e.Hide(small, Palette.Gold);
        using (var large = Signs.Shape("Cog", 158, 236, 290)) e.Hide(large, e.Tone());
        Stones.Spark(e, 330, 300, 24);
    }

    public static void Hammer(Easel e)
    {
        var h = e.At(200, 200, 42);
        // The handle begins at y -60, while the head painted after it reaches down to about y -35
        // in the middle. That overlap hides the handle's upper end and makes it look driven into
        // the head.
        h.Hide("M-15 -60 L15 -60 L20 200 L-20 200z", Palette.Wood, Cut.Row(0, 120, 0, 180, 3, 5));
        h.Ink("M-17 70 L17 82 M-17 94 L17 106", Palette.Red, 9);
        h.Hide("M-130 -140 C-100 -156 100 -156 116 -140 L140 -112 L140 -74 L116 -46 C100 -32 -100 -32 -130 -46 L-142 -60 L-142 -126z", e.Tone(), Cut.Blossom(0, -93, 36, 8), Cut.Row(-118, -120, -118, -66, 3, 6));
        h.Hide("M-40 -152 L40 -152 L44 -34 L-44 -34z", Palette.Gold, Cut.Petals(0, -93, 26, 7));
        // The spark is placed on e, not on h, so its position is in the picture's coordinates and
        // does not turn with the hammer.
        Stones.Spark(e, 316, 92, 34);
    }

    public static void Silk(Easel e)
    {
        var colour = e.Tone();
        // Each roll reaches 46 above and below its y: the first from 230 to 322, the second from
        // 160 to 252. The lower and darker one must come first, so that the upper one rests on it
        // where they share 22 units.
        foreach (var (y, tone) in new[] { (276f, .2f), (206f, 0f) })
        {
            e.Hide(FormattableString.Invariant($"M96 {y - 46} L330 {y - 46} C356 {y - 46} 356 {y + 46} 330 {y + 46} L96 {y + 46}z"), colour.Deep(tone), Cut.Blossom(220, y, 30, 8), Cut.Row(150, y - 26, 300, y - 26, 6, 5), Cut.Row(150, y + 26, 300, y + 26, 6, 5));
            // The rolled end is an oval about the body's left edge at x 96, from roughly 69 to
            // 123. It has to follow the body to cover that straight edge, and the spiral goes on
            // top of it.
            e.Hide(FormattableString.Invariant($"M96 {y - 46} C60 {y - 46} 60 {y + 46} 96 {y + 46} C132 {y + 46} 132 {y - 46} 96 {y - 46}z"), colour.Lit(.35f).Deep(tone));
            e.Ink(FormattableString.Invariant($"M96 {y - 26} C76 {y - 22} 76 {y + 24} 96 {y + 24} C114 {y + 20} 112 {y - 10} 96 {y - 10} C88 {y - 6} 90 {y + 8} 98 {y + 8}"), colour.Deep(.5f), 7);
        }

        // The loose cloth ends at y 162, just past the upper roll's top at 160, so the two touch
        // without a gap.
        e.Hide("M150 40 C200 60 240 30 300 52 C330 90 320 130 334 162 L112 162 C120 120 110 70 150 40z", colour.Lit(.15f), Cut.Cloud(220, 108, 60));
    }

    public static void Thread(Easel e)
    {
        var colour = e.Tone();
        e.Hide("M96 64 L304 64 L286 112 L114 112z", Palette.Wood);
        e.Hide("M114 288 L286 288 L304 336 L96 336z", Palette.Wood);
        // The wound thread runs from y 108 to 292 and laps 4 units over each wooden disc, whose
        // inner edges are at 112 and 288. Keep that lap when changing any of the three, or the
        // background shows through.
        e.Hide("M112 108 C96 170 96 230 112 292 L288 292 C304 230 304 170 288 108z", colour);
        // y takes the values 124, 142 and so on up to 286, which makes ten strands. Each falls
        // from right to left by 12 units, from y - 4 to y + 8, as thread does on a spool.
        for (var y = 124; y < 290; y += 18) e.Ink(FormattableString.Invariant($"M108 {y + 8} C160 {y + 18} 240 {y} 292 {y - 4}"), colour.Deep(.45f), 6);
        e.Stroke("M290 270 C340 290 330 340 372 366", colour, 8);
        // The needle crosses the whole spool from upper left to lower right, so it is painted
        // last.
        e.Hide("M46 34 L62 24 L344 372 L340 378z", Palette.Silver);
    }

    /// <summary>
    /// A chest that grows richer with the easel's quality: the suit gives the colours, and the
    /// thresholds below add a glow and a gem.
    /// </summary>
    public static void Chest(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        // Only quality 1 shows bare brown wood; the others take the suit's cloth colour. The lid
        // is derived from this same colour, while the fittings always use the suit's metal.
        var wood = e.Quality == 1 ? new SKColor(0x96, 0x62, 0x38) : suit.Cloth.Deep(.08f);
        if (e.Quality >= 5) e.Glow(200, 190, 195, suit.Gem.WithAlpha(120));
        e.Hide("M46 190 L354 190 L344 350 C330 360 70 360 56 350z", wood, Cut.Blossom(112, 276, 26, 6), Cut.Blossom(288, 276, 26, 6));
        e.Hide("M40 196 C30 110 90 54 200 54 C310 54 370 110 360 196 C310 212 90 212 40 196z", wood.Lit(.15f), Cut.Along(Cut.Svg("M74 170 C80 110 130 84 200 84 C270 84 320 110 326 170"), 27, 6));
        // Each strap is 26 wide, with its cuts along the middle at x + 13. The lid curves, so the
        // top edges slant differently: the left strap rises from y 76 to 66 towards the middle,
        // the right one drops from 76 to 78 away from it.
        foreach (var x in new[] { 84f, 292 }) e.Hide(FormattableString.Invariant($"M{x} 76 L{x + 26} {(x < 200 ? 66 : 78)} L{x + 26} 356 L{x} 356z"), suit.Metal, Cut.Row(x + 13, 100, x + 13, 336, 9, 5));
        // The band comes after body, lid and straps because it hides the seam. In the middle the
        // lid ends at about y 208, and the band covers about 200 to 234 there.
        e.Hide("M34 182 C120 206 280 206 366 182 L366 216 C280 240 120 240 34 216z", suit.Metal.Lit(.1f), Cut.Along(Cut.Svg("M54 206 C130 226 270 226 346 206"), 25, 5.5f));
        e.Hide("M160 176 L240 176 L248 262 C234 290 166 290 152 262z", suit.Metal.Lit(.2f), Cut.Svg("M200 206 C218 206 218 230 208 236 L214 264 L186 264 L192 236 C182 230 182 206 200 206z"));
        // Qualities below 3 have no gem, 3 and 4 get one of radius 18, and from 5 on it has 24,
        // matching the glow behind the chest.
        if (e.Quality >= 3) Weapons.Gem(e, 200, 92, e.Quality >= 5 ? 24 : 18, suit.Gem);
    }

    public static void Key(Easel e)
    {
        var (k, suit) = (e.At(206, 194, 45), Suit.Of(e.Quality));
        k.Hide("M-15 -50 L15 -50 L15 190 L58 190 L58 164 L78 164 L78 128 L50 128 L50 110 L15 110 L15 100 L-15 100z M-15 100 L-15 206 L15 206z", suit.Metal, Cut.Row(0, -20, 0, 160, 6, 5));
        k.Hide("M0 -226 C34 -236 60 -214 62 -188 C96 -180 104 -142 86 -118 C92 -84 62 -56 30 -62 C14 -44 -14 -44 -30 -62 C-62 -56 -92 -84 -86 -118 C-104 -142 -96 -180 -62 -188 C-60 -214 -34 -236 0 -226z", suit.Metal.Lit(.12f), Cut.Row(-56, -170, 56, -170, 2, 9), Cut.Row(-56, -96, 56, -96, 2, 9));
        // The gem is given in the key's own coordinates and Gem maps it through k. Turned by 45
        // degrees, (0, -134) lands near (301, 99) in the picture. Quality 1 has pale wood in place
        // of the suit's stone.
        Weapons.Gem(k, 0, -134, 33, e.Quality == 1 ? Palette.Wood.Lit(.4f) : suit.Gem);
        // The collar reaches from y -56 to -30 and covers the joint, where the shaft's top at -50
        // meets the bow's lower edge at about -48.
        k.Hide("M-22 -56 L22 -56 L18 -30 L-18 -30z", suit.Trim);
    }

    public static void Flag(Easel e)
    {
        var colour = e.Tone();
        e.Hide("M62 24 L84 24 L84 384 L62 384z", Palette.Wood);
        e.Hide("M73 4 L94 36 L52 36z", Palette.Gold);
        e.Hide("M84 46 C150 20 220 80 352 46 C330 90 330 130 360 176 C330 186 330 210 352 244 C220 280 150 220 84 246z", colour, Cut.Along(Cut.Svg("M104 64 C170 46 230 92 324 68"), 24, 6), Cut.Along(Cut.Svg("M104 224 C170 206 230 250 324 228"), 24, 6));
        // More than one character means the smaller size of 76, so that a word still fits on the
        // cloth; a single one fills it at 112.
        using var word = Lettering.Shape(e.Row.Text("text"), 204, 150, e.Row.Text("text").Length > 1 ? 76 : 112, "brush");
        // The three channels add up to at most 765, and below 420 the cloth counts as dark. A red
        // of 184, 58 and 40 gives 282, so it gets light letters with a dark edge.
        var dark = colour.Red + colour.Green + colour.Blue < 420;
        // On dark cloth the edge shows about 6 units outside the letters. On pale cloth the
        // letters are dark themselves and the edge shrinks to next to nothing. It must precede the
        // ink, which covers its inner half.
        using (var edge = Paint.Line(colour.Deep(.75f), dark ? 12 : 0.1f)) e.Canvas.DrawPath(word, edge);
        using (var ink = Paint.Fill(dark ? Palette.Light : colour.Deep(.8f))) e.Canvas.DrawPath(word, ink);
        Weapons.Tassel(e, 73, 250, Palette.Gold, .8f);
    }

    public static void Paper(Easel e)
    {
        var p = e.At(200, 200, -7);
        // Both sheets measure 276 by 290. This darker one is shifted by 12 to the right and 12
        // down, so only a strip of it shows along two sides of the front sheet.
        p.Hide("M-138 -140 L138 -140 L138 150 L-138 150z", Palette.Bone.Deep(.12f));
        p.Hide("M-150 -152 L126 -152 L126 138 L-150 138z", Palette.Bone);
        p.Ink("M-120 -116 L40 -116 M-120 -80 L94 -80 M-120 -44 L70 -44", Palette.Dark.WithAlpha(140), 10);
        // The row's "sign" chooses the emblem. It is painted through p, so it tilts with the
        // sheets.
        using var sign = Signs.Shape(e.Row.Text("sign"), 44, 42, 170);
        p.Hide(sign, new(0xb8, 0x3a, 0x28));
    }

    public static void Map(Easel e)
    {
        var p = e.At(200, 200, -8);
        p.Hide("M-170 -126 C-110 -150 -60 -110 0 -130 C60 -150 110 -110 170 -132 C158 -50 176 30 164 126 C110 150 60 112 0 132 C-60 150 -110 114 -170 134 C-158 40 -176 -40 -170 -126z", new(0xe0, 0xbc, 0x7c));
        p.Fill("M-140 60 L-96 -20 L-72 20 L-40 -44 L4 60z", new(0x6c, 0x58, 0x50));
        // The snow caps start at the very peaks of the mountains above, (-40, -44) and (-96, -20).
        // Move a peak and its cap must follow.
        p.Fill("M-40 -44 L-56 -18 L-40 -24 L-24 -14z M-96 -20 L-106 2 L-94 -4 L-84 2z", Palette.Bone);
        p.Ink("M10 40 C30 20 50 50 70 30 C90 10 60 -20 90 -40", new(0x8a, 0x34, 0x20), 9);
        p.Ink("M86 -92 L126 -52 M126 -92 L86 -52", new(0xd0, 0x20, 0x1c), 18);
        p.Ink("M-130 94 C-100 80 -80 106 -50 92 C-20 80 10 106 40 92 M70 90 C90 80 110 96 130 88", new(0x3c, 0x70, 0x98), 8);
        // The folds come last, since creases run across everything drawn on the map. Their alpha
        // of 110 lets the drawing show through.
        p.Ink("M-60 -134 C-54 -40 -66 40 -58 132 M60 -132 C66 -40 54 40 62 128", Palette.Ember.WithAlpha(110), 6);
    }

    public static void Horn(Easel e)
    {
        e.Hide("M40 92 C60 220 130 350 258 340 C344 332 392 250 384 140 L278 140 C280 196 272 232 242 236 C180 242 112 170 86 74z", Palette.Bone, Cut.Along(Cut.Svg("M84 150 C120 250 190 300 262 290"), 34, 7));
        e.Hide("M268 136 C270 100 390 100 394 136 C390 172 272 172 268 136z", e.Tone().Lit(.1f));
        e.Fill("M284 136 C288 114 374 114 378 136 C374 156 288 156 284 136z", Palette.Dark);
        e.Hide("M34 64 C50 48 84 44 94 58 L98 96 C80 92 58 98 46 112z", e.Tone(), Cut.Row(52, 80, 84, 72, 3, 6));
        e.Hide("M146 276 C150 250 176 210 196 204 L232 228 C222 260 206 300 196 322z", e.Tone(), Cut.Row(174, 276, 206, 232, 3, 7));
        // The cord ends at (214, 216), exactly half way along the upper edge of the band painted
        // before it, which runs from (196, 204) to (232, 228).
        e.Stroke("M100 90 C150 60 190 120 214 216", Palette.Red, 10);
        Weapons.Tassel(e, 176, 312, Palette.Red, .8f);
    }

    public static void Drum(Easel e)
    {
        var colour = e.Tone();
        e.Hide("M64 140 C40 200 40 270 72 330 C130 370 270 370 328 330 C360 270 360 200 336 140z", colour, Cut.Blossom(200, 276, 44, 10), Cut.Row(92, 322, 308, 322, 9, 6));
        // Eleven rivets stand 26 apart from x 70 to 330 and follow an arc: y is 186 at both ends
        // and 220 at the sixth. The 10f matters, as whole-number division would give 0 for all but
        // the last.
        for (var i = 0; i < 11; i++) e.Rivet(70 + i * 26, 186 + MathF.Sin(i / 10f * MathF.PI) * 34, 8);
        e.Hide("M56 132 C56 80 130 64 200 64 C270 64 344 80 344 132 C344 180 270 200 200 200 C130 200 56 180 56 132z", Palette.Bone);
        e.Hide("M110 130 C110 108 154 100 200 100 C246 100 290 108 290 130 C290 152 246 162 200 162 C154 162 110 152 110 130z", new(0xd8, 0xb8, 0x80));
        e.Hide("M30 30 L44 20 L190 118 L182 132z", Palette.Wood);
        e.Hide("M372 40 L360 26 L226 104 L232 120z", Palette.Wood);
        // The balls sit on the tips of the two sticks and must come after them to cover the cut
        // ends.
        Stones.Ball(e, 188, 126, 20, Palette.Red);
        Stones.Ball(e, 228, 112, 20, Palette.Red);
    }

    public static void Fan(Easel e)
    {
        // Nine feathers turn about (200, 312) from -64 to 64 degrees in steps of 16, each lying
        // over the one before. Even ones are pale, odd ones toned, so both outer feathers are
        // pale. Their feet start 40 units from the pivot and are hidden by the plate that follows.
        for (var i = 0; i < 9; i++)
            e.At(200, 312, -64 + i * 16).Hide("M-6 -40 C-30 -110 -38 -210 0 -286 C38 -210 30 -110 6 -40z", i % 2 == 0 ? Palette.Bone.Lit(.3f) : e.Tone().Lit(.4f), Cut.Row(0, -230, 0, -110, 5, 6));
        e.Hide("M118 250 C150 200 250 200 282 250 C268 306 238 324 200 326 C162 324 132 306 118 250z", e.Tone(), Cut.Blossom(200, 262, 36, 10));
        e.Hide("M188 320 L212 320 L216 384 L184 384z", Palette.Wood);
        Weapons.Gem(e, 200, 262, 13, Palette.Gold.Lit(.3f));
    }

    public static void Compass(Easel e)
    {
        using var plate = Cut.Svg("M200 30 L320 80 L370 200 L320 320 L200 370 L80 320 L30 200 L80 80z");
        // A row whose two ends are equal, with a count of 1, gives a single mark. The four stand
        // 144 from the middle, clear of the dial's outer radius of 128.
        e.Hide(plate, e.Tone(), Cut.Row(200, 56, 200, 56, 1, 9), Cut.Row(344, 200, 344, 200, 1, 9), Cut.Row(200, 344, 200, 344, 1, 9), Cut.Row(56, 200, 56, 200, 1, 9));
        using (var dial = Weapons.Ring(200, 200, 128, 78)) e.Hide(dial, Palette.Gold);
        // The face has radius 80 and the dial's hole 78, so the face laps over the ring and no gap
        // opens. Its light is centred up and to the left of the middle.
        using (var face = Paint.Glow(new(180, 170), 110, SKColors.White, Palette.Bone, Palette.Bone.Deep(.3f))) e.Canvas.DrawCircle(200, 200, 80, face);
        var needle = e.At(200, 200, 32);
        // Each half of the needle runs 14 units past the pivot, so they overlap there; the rivet
        // painted last covers the crossing.
        needle.Hide("M0 -76 L18 0 L0 14 L-18 0z", new(0xd0, 0x28, 0x20));
        needle.Hide("M0 76 L18 0 L0 -14 L-18 0z", Palette.Iron);
        e.Rivet(200, 200, 13);
    }

    public static void Firework(Easel e)
    {
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            // The colours repeat every three rays. As 14 is not a multiple of 3, the last ray (13
            // % 3 = 1) differs from the first (0), so no two neighbours match even where the
            // circle closes.
            var colour = i % 3 == 0 ? new SKColor(0xff, 0xd0, 0x50) : i % 3 == 1 ? new SKColor(0xff, 0x60, 0x70) : new SKColor(0x70, 0xc8, 0xff);
            // Path data needs a decimal point whatever the user's culture, since a comma would
            // separate two numbers. The second ray, for instance, starts at about x 286.04 and y
            // 147.36.
            e.Ink(FormattableString.Invariant($"M{250 + cos * 40} {130 + sin * 40} L{250 + cos * 104} {130 + sin * 104}"), colour, 10);
            Stones.Ball(e, 250 + cos * 118, 130 + sin * 118, 9, colour);
        }

        e.Glow(250, 130, 90, Palette.Light);
        // The burst at (250, 130) lies about 35 degrees off upright as seen from here, so a turn
        // of 32 points the tube at it.
        var tube = e.At(140, 284, 32);
        tube.Hide("M-42 -96 L42 -96 L42 96 L-42 96z", e.Tone(), Cut.Blossom(0, 0, 32, 8), Cut.Row(-26, 70, 26, 70, 4, 5));
        tube.Hide("M-48 -104 L48 -104 L48 -72 L-48 -72z", Palette.Gold);
        tube.Hide("M-48 80 L48 80 L48 108 L-48 108z", Palette.Gold);
    }

    public static void Card(Easel e)
    {
        var c = e.At(200, 200, -11);
        var colour = e.Tone();
        c.Hide("M-172 -104 C-172 -116 -164 -122 -154 -122 L154 -122 C164 -122 172 -116 172 -104 L172 104 C172 116 164 122 154 122 L-154 122 C-164 122 -172 116 -172 104z", Palette.Gold);
        c.Hide("M-154 -106 L154 -106 L154 106 L-154 106z", colour, Cut.Fret(-136, 66, 272, 26));
        using var word = Lettering.Shape(e.Row.Text("text"), 20, -14, 92, "brush");
        // The word is shaped in the card's own coordinates but drawn straight on the canvas, which
        // knows nothing of the tilt. The path is therefore moved by the card's place first, and
        // only once.
        word.Transform(c.Place);
        using var gold = Paint.Fill(Palette.PaleGold);
        e.Canvas.DrawPath(word, gold);
        Weapons.Gem(c, -112, -16, 22, colour.Shade(.4f));
    }

    public static void Hourglass(Easel e)
    {
        e.Hide("M112 76 L288 76 C290 150 226 176 220 200 C226 224 290 250 288 324 L112 324 C110 250 174 224 180 200 C174 176 110 150 112 76z", new(0x9c, 0xc8, 0xe0));
        // One path makes the upper sand, the falling stream and the heap. Between y 200 and 250 it
        // narrows to 16 and then 12 units, which is the stream.
        e.Fill("M136 122 L264 122 C250 156 216 178 208 200 L206 250 C240 264 262 290 266 312 L134 312 C138 290 160 264 194 250 L192 200 C184 178 150 156 136 122z", new(0xf4, 0xb8, 0x50));
        e.Fill("M134 92 C136 120 146 140 160 154 C152 130 150 110 152 92z", SKColors.White.WithAlpha(190));
        // The plates cover y 28 to 76 and 324 to 372, and so meet the glass exactly at its ends,
        // 76 and 324. The posts after them lap 4 units over each plate.
        foreach (var y in new[] { 52f, 348 }) e.Hide(FormattableString.Invariant($"M84 {y - 24} L316 {y - 24} L316 {y + 24} L84 {y + 24}z"), e.Tone(), Cut.Row(108, y, 292, y, 8, 7));
        foreach (var x in new[] { 100f, 300 }) e.Hide(FormattableString.Invariant($"M{x - 9} 72 L{x + 9} 72 L{x + 9} 328 L{x - 9} 328z"), e.Tone().Deep(.15f));
    }

    /// <summary>A shop under its roof.</summary>
    public static void Stall(Easel e)
    {
        e.Hide("M78 150 L322 150 L322 360 L78 360z", Palette.Wood.Lit(.1f));
        e.Fill("M104 170 L296 170 L296 268 L104 268z", new(0xff, 0xc8, 0x6a));
        Stones.Ball(e, 152, 240, 24, new(0x4c, 0xc8, 0xa0));
        Stones.Ball(e, 202, 240, 24, new(0xf0, 0x8a, 0x40));
        Stones.Ball(e, 252, 240, 24, new(0xa8, 0x5c, 0xd8));
        // The counter must follow the wares: its top at y 262 cuts off the lowest 2 units of the
        // balls, so they seem to stand behind it.
        e.Hide("M58 262 L342 262 L342 302 L58 302z", Palette.Wood, Cut.Row(84, 282, 316, 282, 9, 6));
        e.Hide("M88 300 L312 300 L304 372 L96 372z", e.Tone(), Cut.Fret(116, 318, 168, 34));
        e.Hide("M200 30 C230 60 300 100 386 112 C380 130 366 150 350 168 C250 150 150 150 50 168 C34 150 20 130 14 112 C100 100 170 60 200 30z", e.Tone(), Cut.Along(Cut.Svg("M50 144 C150 126 250 126 350 144"), 27, 7), Cut.Row(130, 104, 270, 104, 5, 6));
        e.Rivet(200, 36, 16);
        // One lantern hangs on each side, 134 from the middle. Cord, glow and lantern are painted
        // in that order, with the glow's centre at the middle of the lantern's height.
        foreach (var x in new[] { 66f, 334 })
        {
            e.Ink(FormattableString.Invariant($"M{x} 156 L{x} 182"), Palette.Gold, 6);
            e.Glow(x, 208, 44, Palette.Light.WithAlpha(150));
            e.Hide(FormattableString.Invariant($"M{x} 180 C{x + 30} 184 {x + 30} 230 {x} 236 C{x - 30} 230 {x - 30} 184 {x} 180z"), new(0xe8, 0x40, 0x28));
        }
    }

    /// <summary>A sealed letter.</summary>
    public static void Letter(Easel e)
    {
        var l = e.At(200, 204, -8);
        l.Hide("M-164 -110 L164 -110 L164 120 L-164 120z", Palette.Bone);
        // The inner ends of these folds lie beneath the flap painted next, so they seem to run on
        // under it. The seal comes last and covers the flap's tip at (0, 40).
        l.Ink("M-160 116 L-40 6 M160 116 L40 6", Palette.Ember.WithAlpha(170), 7);
        l.Hide("M-164 -110 L164 -110 C120 -40 50 30 0 40 C-50 30 -120 -40 -164 -110z", Palette.Bone.Deep(.08f), Cut.Row(-110, -86, 110, -86, 9, 5));
        l.Hide("M0 -12 C20 -18 42 -4 44 16 C52 36 36 60 14 62 C-6 72 -34 60 -40 40 C-52 20 -38 -8 -18 -10 C-12 -14 -6 -14 0 -12z", new(0xc8, 0x24, 0x20), Cut.Petals(2, 24, 24, 6));
    }

    /// <summary>A bowl that never empties.</summary>
    public static void Basin(Easel e)
    {
        e.Glow(200, 150, 160, Palette.Light.WithAlpha(190));
        // Each coin gets a half-size easel of its own, copied with a row whose tone is gold. The
        // easel e keeps its row, so the bowl below still has its own tone. The coins come first,
        // so that the rim hides the lower ones.
        foreach (var (x, y, turn) in new[] { (130f, 150f, -20f), (272f, 150f, 24f), (200f, 108f, 4f), (168f, 178f, 12f), (238f, 182f, -10f) }) Money.Coin(e.At(x, y, turn, .5f) with { Row = e.Row.With("tone", "#f4ac30") });
        e.Hide("M36 196 C100 226 300 226 364 196 C372 300 300 360 250 364 L150 364 C100 360 28 300 36 196z", e.Tone(), Cut.Blossom(200, 286, 48, 10), Cut.Cloud(104, 272, 34), Cut.Cloud(296, 272, 34));
        e.Hide("M28 184 C100 214 300 214 372 184 L376 214 C300 246 100 246 24 214z", e.Tone().Lit(.25f), Cut.Along(Cut.Svg("M50 210 C130 232 270 232 350 210"), 26, 6));
        e.Hide("M136 356 L264 356 L280 384 L120 384z", e.Tone().Deep(.15f));
        Stones.Spark(e, 310, 92, 32);
        Stones.Spark(e, 86, 110, 22);
    }
}
