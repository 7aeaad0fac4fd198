/*
 * Draws the head of a riding beast chosen by quality, and a bundle of feed. Mount takes the beast
 * from a table and lets Pieces.Draw paint it, whole or as a torn fragment. Each beast method
 * stacks its layers from back to front: what lies behind the head, the head, then features and
 * harness, with colours from the Suit it is given. The heads are in fixed coordinates on a square
 * of 400 units, so a feature fits only the head it was drawn for. Small helpers for ears, mane,
 * mouth, bridle and eye are shared between beasts.
 */
using Sixfold.Art.Descriptions;
using Sixfold.Art.Drawing;

namespace Sixfold.Art.Things;

/// <summary>Beasts to ride: a head in profile, looking to the right, with the harness of its quality.</summary>
static class Mounts
{
    /// <summary>
    /// Shared by Donkey, Horse and WarHorse. Ears, Mane, Mouth, Blaze and Bridle are placed by its
    /// coordinates, so a change of this outline means checking them and all three beasts.
    /// </summary>
    const string HorseHead = "M44 384 C52 276 88 152 188 76 L214 64 C252 78 302 130 346 178 C364 198 364 226 344 238 C332 246 314 244 304 234 C282 228 264 224 250 214 C242 252 250 320 276 384z";

    /// <summary>
    /// The position is the quality less one: quality 1 gives Donkey, 8 gives DragonHorse. The order
    /// is therefore a rule, and a quality outside 1 to 8 throws when Mount looks it up.
    /// </summary>
    static readonly Action<Easel, Suit>[] Beasts = [Donkey, Ox, Horse, Stag, WarHorse, Tiger, Crane, DragonHorse];

    public static void Mount(Easel e)
    {
        // The glow stays outside Pieces.Draw, so a fragment keeps it whole, neither greyed nor
        // torn.
        if (e.Quality >= 8) e.Glow(200, 200, 195, Suit.Of(8).Gem.WithAlpha(130));
        // For a fragment the callback runs twice, once for the grey shade and once for the torn
        // quarter. A beast must therefore draw the same thing each time and use the easel it is
        // handed.
        Pieces.Draw(e, easel => Beasts[e.Quality - 1](easel, Suit.Of(e.Quality)));
    }

    /// <summary>A bundle of hay and herbs.</summary>
    public static void Feed(Easel e)
    {
        var suit = Suit.Of(e.Quality);
        for (var i = 0; i < 9; i++)
        {
            // The stalks fan out around one point in steps of 11 degrees: -44 for the first, 0 for
            // the fifth, 44 for the ninth. A change of their number needs a new starting angle to
            // keep the fan even.
            var stalk = e.At(200, 250, -44 + i * 11);
            // Stalks 1, 4 and 7 take the cloth colour, which puts the middle one among them and
            // keeps the pattern symmetrical.
            stalk.Hide("M-9 130 C-16 40 -12 -60 -18 -150 C-10 -196 10 -196 18 -150 C12 -60 16 40 9 130z", i % 3 == 1 ? suit.Cloth.Lit(.2f) : new SKColor(0xd0, 0xa8, 0x50).Mix(suit.Cloth, .15f), Cut.Row(0, -160, 0, -100, 4, 6));
        }

        // The band comes after the stalks to cover the place where they cross; the two loops and
        // the rivet then make its knot.
        e.Hide("M128 224 C170 240 230 240 272 224 L276 272 C230 290 170 290 124 272z", suit.Cloth, Cut.Row(146, 256, 254, 256, 6, 7));
        e.Hide("M196 250 C150 222 118 240 116 264 C120 290 160 284 196 262z", suit.Trim);
        e.Hide("M204 250 C250 222 282 240 284 264 C280 290 240 284 204 262z", suit.Trim);
        e.Rivet(200, 256, 18);
    }

    static void Donkey(Easel e, Suit suit)
    {
        var hide = new SKColor(0x8c, 0x7c, 0x70);
        // The far ear is drawn before the head, which hides its root, and is darker to look
        // further away. The near ear follows after the head.
        e.Hide("M222 92 C226 50 244 20 270 4 C282 36 274 76 252 104z", hide.Deep(.25f));
        e.Hide(HorseHead, hide, Cut.Blossom(130, 290, 26, 6));
        e.Hide("M196 84 C178 50 178 20 192 0 C220 24 236 60 230 92z", hide, Cut.Row(202, 36, 210, 66, 2, 5));
        e.Hide("M200 70 C130 100 74 190 52 290 L76 296 C96 210 140 130 212 90z", new(0x4a, 0x38, 0x34));
        // The pale muzzle covers the front of the shared head, so Mouth is not called here. A row
        // of one cut, with equal ends, makes the nostril.
        e.Hide("M296 228 C276 206 300 150 326 158 C350 182 368 200 360 224 C348 246 314 246 296 228z", Palette.Bone, Cut.Row(340, 196, 340, 196, 1, 5));
        Eye(e, 258, 128);
        e.Stroke("M276 122 C262 160 268 196 282 226 M276 170 L216 150", suit.Trim, 9);
    }

    static void Ox(Easel e, Suit suit)
    {
        var hide = new SKColor(0x5c, 0x40, 0x34);
        // The ox has a head of its own, broader than HorseHead, so its muzzle, horns and straps
        // fit nothing else.
        e.Hide("M36 384 C40 270 90 160 180 108 L232 92 C272 104 320 150 348 196 C372 232 360 272 326 278 C300 284 278 266 262 250 C256 290 268 340 288 384z", hide, Cut.Blossom(140, 300, 28, 8));
        e.Hide("M176 116 C140 116 112 132 106 160 C134 166 168 160 196 142z", hide.Lit(.1f));
        e.Hide("M196 108 C160 84 150 36 190 8 C180 44 204 66 244 74 C256 84 254 102 238 108z", Palette.Bone, Cut.Row(178, 48, 196, 74, 2, 6));
        e.Hide("M232 96 C246 60 290 60 312 24 C326 70 300 104 262 112z", Palette.Bone.Deep(.12f), Cut.Row(298, 62, 276, 84, 2, 6));
        e.Hide("M284 256 C274 224 300 186 336 190 C368 216 368 264 330 276 C310 282 294 272 284 256z", new(0xc4, 0x9c, 0x84), Cut.Row(338, 222, 338, 222, 1, 6));
        e.Stroke("M334 250 C366 252 366 292 338 290", suit.Metal.Lit(.3f), 11);
        Eye(e, 262, 150);
        e.Stroke("M254 104 C240 150 250 206 268 244", suit.Cloth, 14);
        e.Hide("M60 268 C120 300 190 306 262 286 L268 318 C190 338 110 332 50 300z", suit.Cloth, Cut.Row(76, 296, 246, 304, 7, 7));
        // The bell comes after the collar, because its top at 312 overlaps the collar's lower
        // edge.
        e.Hide("M150 312 C176 312 184 344 190 362 L118 362 C122 344 126 312 150 312z", suit.Metal.Lit(.2f), Cut.Row(154, 342, 154, 342, 1, 8));
    }

    static void Horse(Easel e, Suit suit)
    {
        var hide = new SKColor(0x9a, 0x5c, 0x34);
        // The mane has to come before the head, which covers its inner edge; the bridle comes
        // last, to lie over everything.
        Mane(e, new(0x3a, 0x22, 0x22));
        e.Hide(HorseHead, hide, Cut.Blossom(136, 296, 26, 8));
        Ears(e, hide);
        Blaze(e);
        Eye(e, 260, 130);
        Bridle(e, suit);
    }

    static void Stag(Easel e, Suit suit)
    {
        var hide = new SKColor(0xc8, 0x8c, 0x50);
        // One antler shape serves twice: first the far one, 34 to the right and darker, then the
        // near one over it. Both come before the head, whose crown hides their roots.
        foreach (var (shift, tone) in new[] { (34f, .28f), (0f, 0f) })
            e.At(shift, 4).Hide("M196 96 C178 70 150 70 122 46 C104 30 104 12 110 2 C122 24 140 34 152 38 C148 24 152 10 160 2 C164 26 172 44 192 56 C194 38 202 20 218 6 C222 28 212 50 212 66 C218 80 222 90 222 100z", Palette.Bone.Deep(tone), Cut.Row(140, 46, 200, 76, 4, 5));
        // Three rows of cuts, 4, 5 and 4 of them, make the spots down the neck.
        e.Hide("M72 384 C78 290 110 180 190 96 L216 86 C252 96 300 140 338 184 C354 202 354 224 336 234 C324 242 306 240 296 230 C276 226 260 222 246 214 C234 252 236 320 254 384z", hide,
            Cut.Row(112, 250, 108, 350, 4, 9), Cut.Row(146, 210, 150, 340, 5, 9), Cut.Row(188, 250, 192, 350, 4, 9));
        e.Hide("M196 110 C160 98 132 104 110 124 C134 148 172 148 202 134z", hide.Deep(.1f), Cut.Row(136, 124, 166, 126, 2, 6));
        Eye(e, 254, 142);
        e.Fill("M326 184 C346 190 352 210 338 218 C328 210 324 196 326 184z", Palette.Dark);
        e.Hide("M84 300 C136 330 190 334 244 318 L246 346 C190 360 130 356 78 332z", suit.Cloth, Cut.Row(98, 326, 228, 334, 6, 6));
        Weapons.Gem(e, 166, 346, 18, suit.Gem);
        e.Stroke("M262 108 C250 150 256 190 272 222", suit.Cloth.Lit(.2f), 10);
        e.Rivet(264, 160, 10);
    }

    static void WarHorse(Easel e, Suit suit)
    {
        var hide = new SKColor(0x3c, 0x30, 0x3c);
        e.Hide("M206 60 C170 40 176 10 130 2 C140 20 130 30 110 34 C130 48 136 64 168 74 C150 84 156 92 196 96z", suit.Cloth.Lit(.2f), Cut.Row(138, 30, 186, 66, 4, 5));
        // The mane takes the cloth colour, so it changes with the suit, while the hide stays
        // fixed.
        Mane(e, suit.Cloth);
        e.Hide(HorseHead, hide);
        // The neck armour covers the lower part of the head shape; the rectangle bounds the field
        // of scales and has to follow the armour if that is moved.
        e.Hide("M52 360 C58 290 84 210 130 150 C160 186 200 210 250 216 C244 262 252 320 272 376 C200 396 120 392 48 376z", suit.Metal, Cut.Scales(new(60, 210, 260, 380), 28));
        Ears(e, hide);
        e.Hide("M206 72 C250 84 300 134 338 174 C330 190 316 196 304 192 C276 190 240 160 226 128 C216 110 206 90 206 72z", suit.Metal.Lit(.15f), Cut.Blossom(278, 156, 17, 6), Cut.Row(232, 92, 322, 176, 5, 5));
        // The eye lies within the face plate, so drawing it any earlier would hide it.
        Eye(e, 250, 136);
        e.Stroke("M230 130 C240 176 244 196 250 214 M300 196 L286 228", suit.Cloth.Lit(.1f), 11);
        Weapons.Gem(e, 226, 96, 12, suit.Gem);
        Mouth(e);
    }

    static void Tiger(Easel e, Suit suit)
    {
        var hide = new SKColor(0xe8, 0x8c, 0x30);
        // Near 296 208 the outline cuts back into the head, and this wedge is the open mouth.
        e.Hide("M28 384 C30 290 50 200 100 130 C120 90 160 62 210 62 C262 62 306 96 326 136 C352 142 374 160 372 184 C370 202 352 208 334 204 L296 208 L330 226 C338 252 316 272 288 268 C276 310 284 350 300 384z", hide);
        e.Fill("M286 268 C250 280 212 262 196 228 C222 240 250 238 262 216 C290 226 322 232 332 238 C332 258 312 272 286 268z", Palette.Bone);
        e.Hide("M152 96 C120 88 108 52 128 26 C166 26 190 48 196 74z", hide, Cut.Row(148, 58, 148, 58, 1, 9));
        e.Hide("M326 138 C352 142 374 160 372 184 C350 178 330 170 314 156z", Palette.Dark);
        // Two fangs hang into the wedge of the mouth from above and one stands up from the lower
        // jaw. They move with the wedge.
        e.Fill("M318 206 L326 232 L338 206z M300 208 L304 224 L314 208z M322 252 L316 232 L308 246z", SKColors.White);
        // The stripes follow the muzzle and the ear but precede the eye, so none of them can run
        // across it.
        foreach (var stripe in new[]
        {
            "M206 66 C212 90 222 100 238 106 C224 112 200 100 192 70z", "M240 70 C246 86 256 94 270 96 C258 104 236 94 228 70z", "M86 160 C120 164 146 178 158 202 C130 194 100 190 74 186z",
            "M58 226 C98 228 130 244 146 270 C112 260 80 256 50 256z", "M44 296 C90 296 124 312 142 338 C106 328 70 326 38 326z", "M216 296 C206 320 204 344 210 372 C190 350 186 320 196 290z", "M258 288 C250 312 252 340 262 366 C240 346 234 316 240 284z",
            "M166 186 C186 190 204 200 210 216 C190 214 172 206 160 200z",
        }) e.Fill(stripe, new(0x3a, 0x18, 0x14));
        Eye(e, 268, 142, new(0xff, 0xd8, 0x40));
        e.Ink("M214 118 C236 104 264 110 282 126", Palette.Dark, 8);
        e.Ink("M300 190 C260 196 236 190 220 176 M306 198 C272 214 246 212 230 204", Palette.Bone, 4);
        e.Hide("M36 318 C110 356 210 360 286 336 L296 366 C210 392 110 388 30 356z", suit.Cloth, Cut.Row(58, 346, 270, 358, 8, 7));
        Weapons.Gem(e, 170, 362, 17, suit.Gem);
    }

    static void Crane(Easel e, Suit suit)
    {
        // Body, dark wing and neck are stacked in this order, so that the neck rises in front of
        // the feathers.
        e.Hide("M20 384 C10 320 40 262 96 244 C76 268 82 286 92 298 C108 260 150 240 196 252 C236 262 262 310 268 384z", Palette.Bone.Lit(.3f), Cut.Scales(new(40, 300, 250, 380), 30));
        e.Hide("M16 384 C4 330 20 290 50 270 C46 300 60 310 70 330 C84 320 100 330 104 384z", Palette.Dark, Cut.Row(44, 330, 60, 372, 3, 6));
        e.Hide("M136 262 C96 200 110 96 186 70 C222 58 254 74 262 100 C262 120 242 130 222 124 C186 118 166 170 214 270 C196 290 156 286 136 262z", Palette.Bone.Lit(.4f));
        e.Fill("M150 210 C140 160 156 120 196 112 C176 140 174 190 200 246 C182 256 160 246 150 210z", new SKColor(0x40, 0x34, 0x44).WithAlpha(220));
        e.Hide("M256 88 C300 92 348 106 388 128 C344 128 296 126 254 118z", new(0xc8, 0xa0, 0x58));
        e.Ink("M262 104 L366 122", Palette.Outline, 4);
        e.Hide("M184 72 C190 50 220 40 246 60 C256 70 260 80 260 88 C234 78 206 76 184 72z", new(0xe0, 0x28, 0x28), Cut.Row(212, 64, 238, 72, 2, 5));
        Eye(e, 232, 96);
        e.Stroke("M140 190 C110 200 80 170 60 190 C40 214 20 196 14 180 M142 206 C120 232 90 214 74 232", suit.Cloth.Lit(.15f), 14);
        // The collar comes after the ribbons, because both of them start beneath it and would
        // otherwise show their ends.
        e.Hide("M128 172 C148 188 172 188 190 176 L192 206 C172 220 146 220 126 204z", suit.Cloth, Cut.Row(142, 198, 178, 198, 3, 5));
        Weapons.Gem(e, 186, 196, 14, suit.Gem);
    }

    static void DragonHorse(Easel e, Suit suit)
    {
        e.Hide("M206 60 C150 20 130 50 96 34 C104 58 96 70 64 76 C84 96 80 116 44 136 C70 148 66 176 30 204 C56 210 56 240 20 274 C46 280 44 310 14 350 L70 384 C90 270 130 160 214 96z", suit.Trim, Cut.Along(Cut.Svg("M180 64 C120 100 70 200 50 330"), 34, 7));
        e.Hide("M216 76 C206 44 176 40 168 8 C200 24 214 10 236 8 C226 28 240 48 250 78z", Palette.Bone, Cut.Row(208, 34, 228, 60, 2, 5));
        // The hide takes the suit's metal colour, unlike the other beasts with their fixed hides.
        // As with the tiger, the step back to 290 208 opens the mouth for the fangs that follow.
        e.Hide("M60 384 C66 290 96 170 186 92 L216 74 C256 84 300 122 336 150 C368 152 384 172 376 196 C366 214 340 210 326 212 L290 208 L322 232 C318 252 294 252 270 238 C256 232 250 226 246 220 C240 260 248 324 272 384z", suit.Metal, Cut.Scales(new(70, 200, 250, 380), 28));
        e.Fill("M318 208 L324 226 L332 208z M298 206 L302 218 L308 206z", SKColors.White);
        e.Fill("M344 160 C360 158 368 168 364 178 C352 178 344 172 344 160z", Palette.Outline);
        Eye(e, 270, 126, suit.Trim.Lit(.4f));
        e.Ink("M230 106 C250 92 282 96 300 116", suit.Trim, 9);
        e.Stroke("M352 196 C372 230 340 262 372 296 M338 206 C344 244 308 264 326 300", suit.Trim.Lit(.3f), 7);
        e.Hide("M196 110 C160 100 136 110 118 134 C146 152 178 150 206 134z", suit.Metal.Deep(.15f), Cut.Row(146, 130, 174, 130, 2, 6));
        e.Hide("M252 226 C240 250 254 262 244 290 C270 280 282 258 276 240z", suit.Trim);
        // The stone uses the trim colour here, to match mane, brows and beard, where other beasts
        // use the suit's gem.
        Weapons.Gem(e, 222, 190, 15, suit.Trim);
    }

    static void Ears(Easel e, SKColor hide)
    {
        // The far ear comes first, so that the near one overlaps it. Callers draw the head before
        // both.
        e.Hide("M214 82 C214 54 224 32 242 18 C256 40 254 68 238 92z", hide.Deep(.25f));
        e.Hide("M186 88 C174 58 180 32 198 14 C218 36 224 62 216 86z", hide, Cut.Row(200, 46, 202, 64, 2, 5));
    }

    /// <summary>
    /// Reaches well behind the neck and a little under it, so it must be drawn before the head.
    /// </summary>
    static void Mane(Easel e, SKColor hair) =>
        e.Hide("M220 56 C170 36 130 60 110 84 C96 90 84 104 80 124 C62 136 54 154 54 176 C36 192 32 214 34 236 C18 256 16 280 22 304 C8 326 8 356 16 384 L96 384 C92 280 130 170 226 100z", hair, Cut.Along(Cut.Svg("M178 66 C110 110 60 220 42 350"), 34, 7));

    static void Blaze(Easel e)
    {
        e.Fill("M232 92 C262 108 300 146 326 174 C310 172 270 142 232 92z", Palette.Bone);
        // Blaze also brings nostril and mouth, so a caller must not draw Mouth again. WarHorse,
        // whose plate lies where the blaze would be, calls Mouth alone.
        Mouth(e);
    }

    static void Mouth(Easel e)
    {
        e.Fill("M332 190 C344 192 348 204 340 210 C332 206 328 198 332 190z", Palette.Outline);
        e.Ink("M350 226 C334 224 320 220 308 212", Palette.Outline, 5);
    }

    static void Bridle(Easel e, Suit suit)
    {
        e.Stroke("M222 76 C222 130 236 180 256 212 M312 152 C300 180 294 206 300 230 M306 180 L240 172", suit.Cloth.Lit(.2f), 11);
        // The rivets sit where the cross strap meets the two upright ones, and must move with the
        // straps.
        e.Rivet(240, 172, 12);
        e.Rivet(300, 184, 12);
        e.Stroke("M302 228 C280 290 190 330 120 350", suit.Cloth, 10);
    }

    static void Eye(Easel e, float x, float y, SKColor? iris = null)
    {
        // The eye is drawn around its own origin and tilted by 24 degrees, so x and y are its
        // middle. Dark lid, iris and glint lie over each other in that order; without a given iris
        // it is brown.
        var eye = e.At(x, y, 24);
        eye.Fill("M-17 2 C-8 -13 10 -13 19 2 C8 10 -8 10 -17 2z", Palette.Outline);
        eye.Fill("M-10 1 C-4 -8 6 -8 12 1 C6 6 -4 6 -10 1z", iris ?? new(0x5a, 0x38, 0x20));
        eye.Fill("M-3 -5 h6 v5 h-6z", SKColors.White.WithAlpha(230));
    }
}
