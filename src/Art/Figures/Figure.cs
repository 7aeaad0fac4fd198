/*
 * Turns a Hero into a jointed figure and paints it on a canvas. The constructor settles pose, dyes
 * and proportions, then Place computes hips, neck, shoulders, hands and elbows from them. Draw
 * first calls the chosen parts, which queue actions with On, and then runs the queues from back to
 * front with the limbs between them. The joints are kept in unzoomed picture coordinates, y
 * growing downwards, and Draw zooms the whole around the ground. Queued actions paint through the
 * helpers here, such as Piece, Stroke and At.
 */
using Sixfold.Art.Drawing;
using Sixfold.Art.Figures.Extras;
using Sixfold.Art.Figures.Heads;
using Sixfold.Art.Figures.Weapons;
using Sixfold.Art.Figures.Wear;

namespace Sixfold.Art.Figures;

/// <summary>One jointed figure: puts its limbs where the pose wants them and draws the parts that the description names, layer by layer.</summary>
sealed class Figure
{
    public const int Size = 720;
    public const float Ground = 704;
    const float UpperArm = 80, ForeArm = 76;

    /// <summary>From the hips to the ground.</summary>
    public const float Leg = 238;

    /// <summary>
    /// Actions keep the order in which they were added, so later ones cover earlier ones. A key
    /// exists once something was queued, and Holds relies on that.
    /// </summary>
    readonly Dictionary<Layer, List<Action>> mLayers = [];
    SKPoint mHips, mNeck, mBackShoulder, mFrontShoulder;

    public Figure(SKCanvas canvas, Hero hero)
    {
        Canvas = canvas;
        Hero = hero;
        Pose = Pose.Named(hero.Pose);
        // An idle pose gets some variety in the back hand: a chance of .2 takes the first offset,
        // .4 the second, and from .55 on the named pose stays as it is.
        if (Pose.Idle && hero.Chance(5) is var chance)
            Pose = chance < .35f ? Pose with { BackX = -82, BackY = 158 } : chance < .55f ? Pose with { BackX = -24, BackY = 122 } : Pose;
        Main = Dyes.Named(hero.Colours[0]);
        Second = Dyes.Named(hero.Colours[1]);
        Accent = Dyes.Named(hero.Colours[2]);
        (Zoom, Girth, HeadZoom) = hero.Build switch
        {
            "small" when hero.Child => (.92f, 1, 1.62f),
            "small" => (.97f, 1.04f, 1.42f),
            "stout" => (1.04f, 1.46f, 1.36f),
            "sturdy" => (1.05f, 1.22f, 1.3f),
            "giant" => (1.1f, 1.42f, 1.2f),
            _ => (1.04f, hero.Female ? .98f : 1.07f, 1.32f),
        };
        // Comes last because it reads Pose and Girth.
        Place();
    }

    public SKCanvas Canvas { get; }

    public Hero Hero { get; }

    public Pose Pose { get; }

    public SKColor Main { get; }

    public SKColor Second { get; }

    public SKColor Accent { get; }

    /// <summary>The strongest of the three dyes, for things in hands: never a metal.</summary>
    public SKColor Third() => Dyes.Named(Hero.Colours.LastOrDefault(name => name is not ("gold" or "silver" or "iron" or "white" or "bone" or "black")) ?? Hero.Colours[0]);

    /// <summary>The metal among the three dyes; gold when there is none.</summary>
    public SKColor Metal => Dyes.Named(Hero.Colours.FirstOrDefault(name => name is "gold" or "silver" or "iron") ?? "gold");

    /// <summary>
    /// Replaced by the face part while Draw collects the parts, before the layers run, so hands,
    /// neck and face come out in one colour.
    /// </summary>
    public SKColor Skin { get; set; } = Palette.Skin;

    public float Zoom { get; }

    /// <summary>Width of the body against a slim man's.</summary>
    public float Girth { get; }

    public float HeadZoom { get; }

    public SleeveKind Sleeve { get; set; } = SleeveKind.Tight;

    /// <summary>Where the head sits on the picture, for icons.</summary>
    public SKPoint HeadCentre => OnPicture(new(mNeck.X + 8, mNeck.Y - 58 * HeadZoom));

    public float HeadHeight => 118 * HeadZoom * Zoom;

    /// <summary>Adds a drawing to a layer; it starts at the layer's origin.</summary>
    public void On(Layer layer, Action draw)
    {
        if (!mLayers.TryGetValue(layer, out var drawings)) mLayers[layer] = drawings = [];
        drawings.Add(draw);
    }

    /// <summary>Whether a hand closes around something.</summary>
    public bool Holds(bool front) => mLayers.ContainsKey(front ? Layer.FrontHand : Layer.BackHand);

    /// <summary>
    /// Call it once per figure: the layers are filled here and not emptied.
    /// </summary>
    public void Draw()
    {
        // Parts that share a layer are painted in this call order; a beard thus lies over the
        // face. The weapon must be queued before the hands are painted, as Hand.Draw asks Holds.
        Part.Find(typeof(Behinds), Hero.Extra)(this);
        Part.Find(typeof(Wardrobe), Hero.Wear)(this);
        Part.Find(typeof(Faces), Hero.Face)(this);
        Part.Find(typeof(Marks), Hero.Mark)(this);
        if (Hero.Face == "human") Part.Find(typeof(Hairs), Hero.Hair)(this);
        Part.Find(typeof(Beards), Hero.Beard)(this);
        Part.Find(typeof(HeadDresses), Hero.Head)(this);
        Part.Find(typeof(Arms), Hero.Weapon)(this);

        Canvas.Save();
        // Reads from the bottom up: the middle of the ground moves to the origin, is scaled there
        // and moves back. OnPicture does the same sum.
        Canvas.Translate(Size / 2f, Ground);
        Canvas.Scale(Zoom);
        Canvas.Translate(-Size / 2f, -Ground);
        Run(Layer.Behind, mNeck, Pose.Lean);
        Run(Layer.HeadBack, HeadOrigin, HeadTurn, HeadZoom);
        if (Pose.Behind) DrawFrontHeld();
        if (!Pose.Embrace) DrawBackArm();
        Run(Layer.Lower, mHips);
        Run(Layer.Torso, mHips, Pose.Lean);
        Run(Layer.Neck, HeadOrigin, HeadTurn, HeadZoom);
        Run(Layer.Collar, mHips, Pose.Lean);
        Run(Layer.Head, HeadOrigin, HeadTurn, HeadZoom);
        // In an embrace the back arm comes in front: its sleeve after the head, its hand after the
        // chest.
        if (Pose.Embrace) Limb.Sleeve(this, mBackShoulder, BackElbow, BackHand, false);
        Run(Layer.Chest, mHips, Pose.Lean);
        if (Pose.Embrace)
        {
            Run(Layer.BackHand, BackHand, Pose.BackGrip);
            Hand.Draw(this, BackElbow, BackHand, false);
        }

        Limb.Sleeve(this, mFrontShoulder, FrontElbow, FrontHand, true);
        Run(Layer.Shoulder, mHips, Pose.Lean);
        if (!Pose.Behind) DrawFrontHeld();
        Hand.Draw(this, FrontElbow, FrontHand, true);
        Run(Layer.Top, mHips);
        Canvas.Restore();
    }

    public SKPoint FrontHand { get; private set; }

    public SKPoint BackHand { get; private set; }

    public SKPoint FrontElbow { get; private set; }

    public SKPoint BackElbow { get; private set; }

    public SKPoint Hips => mHips;

    public SKPoint Neck => mNeck;

    public SKPoint Mouth => FromHead(44, -28);

    /// <summary>How far a thing may stand out of the near or far hand, upwards or downwards, before it leaves the picture or meets the ground.</summary>
    public float Room(bool front, bool up, float most)
    {
        var hand = front ? FrontHand : BackHand;
        var (sin, cos) = MathF.SinCos((front ? Pose.Grip : Pose.BackGrip) * MathF.PI / 180);
        // Unit vector of the direction: upwards, a grip of 0 gives (0, -1) and a grip of 90 gives
        // (1, 0), to the right.
        var (x, y) = up ? (sin, -cos) : (-sin, cos);
        // Margins are divided by the zoom because the joints are unzoomed. At zoom 1.04 the room
        // reaches about 335 to each side of the middle and up to y 37.
        var half = (Size / 2f - 12) / Zoom;
        var top = Ground - (Ground - 10) / Zoom;
        var sideways = MathF.Abs(x) < .01f ? most : (x > 0 ? Size / 2f + half - hand.X : hand.X - Size / 2f + half) / MathF.Abs(x);
        var upwards = MathF.Abs(y) < .01f ? most : (y > 0 ? Ground - hand.Y : hand.Y - top) / MathF.Abs(y);
        // The result is at least 20, even when most or the free room is smaller.
        return Math.Max(20, MathF.Min(most, MathF.Min(sideways, upwards)));
    }

    /// <summary>Draws one piece of hide in the layer's own coordinates.</summary>
    public void Piece(SKPath shape, SKColor colour, SKPath? cuts = null)
    {
        Hide.Draw(Canvas, shape, colour, cuts, thickness: colour == Skin ? 1 : .85f);
        // Takes over cuts and disposes of it; shape remains the caller's to dispose of.
        cuts?.Dispose();
    }

    public void Piece(string shape, SKColor colour, SKPath? cuts = null)
    {
        using var path = Cut.Svg(shape);
        Piece(path, colour, cuts);
    }

    /// <summary>A thin painted line.</summary>
    public void Stroke(string line, SKColor colour, float width)
    {
        using var path = Cut.Svg(line);
        using var paint = Paint.Line(colour, width);
        Canvas.DrawPath(path, paint);
    }

    public void Fill(string shape, SKColor colour)
    {
        using var path = Cut.Svg(shape);
        using var paint = Paint.Fill(colour);
        Canvas.DrawPath(path, paint);
    }

    public void Dot(float x, float y, float radius, SKColor colour)
    {
        using var paint = Paint.Fill(colour);
        Canvas.DrawCircle(x, y, radius, paint);
    }

    /// <summary>A round piece of hide.</summary>
    public void Ball(float x, float y, float radius, SKColor colour) =>
        Piece($"M{x - radius} {y} a{radius} {radius} 0 1 0 {radius * 2} 0 a{radius} {radius} 0 1 0 {-radius * 2} 0z", colour);

    public void Pin(float x, float y, float radius = 5) => Rivet.Draw(Canvas, x, y, radius);

    /// <summary>Draws turned and zoomed around a point.</summary>
    public void At(float x, float y, float turn, float zoom, Action draw)
    {
        Canvas.Save();
        Canvas.Translate(x, y);
        Canvas.RotateDegrees(turn);
        Canvas.Scale(zoom);
        draw();
        Canvas.Restore();
    }

    SKPoint FromHead(float x, float y)
    {
        var (sin, cos) = MathF.SinCos(HeadTurn * MathF.PI / 180);
        return new(mNeck.X + (x * cos - y * sin) * HeadZoom, mNeck.Y + (x * sin + y * cos) * HeadZoom);
    }

    SKPoint HeadOrigin => new(mNeck.X, mNeck.Y);

    float HeadTurn => Pose.Lean * .4f + Pose.Nod;

    void DrawBackArm()
    {
        Run(Layer.BackHand, BackHand, Pose.BackGrip);
        Limb.Sleeve(this, mBackShoulder, BackElbow, BackHand, false);
        Hand.Draw(this, BackElbow, BackHand, false);
    }

    void DrawFrontHeld() => Run(Layer.FrontHand, FrontHand, Pose.Grip);

    void Run(Layer layer, SKPoint origin, float turn = 0, float zoom = 1)
    {
        if (!mLayers.TryGetValue(layer, out var drawings)) return;
        // A drawing must not queue more into the layer being run: the list would change during its
        // own loop, which throws.
        foreach (var draw in drawings) At(origin.X, origin.Y, turn, zoom, draw);
    }

    void Place()
    {
        mHips = new(Size / 2f - 8, Ground - Leg + Pose.Drop - Pose.Lift);
        mNeck = Leaning(0, -172);
        mBackShoulder = Leaning(-43 * Girth, -140);
        mFrontShoulder = Leaning(43 * Girth, -141);
        // Hand targets count from the neck. Extra girth pushes them outwards, by 18.4 for a stout
        // figure of 1.46; in an embrace the back hand moves forwards instead. Elbows come after,
        // since they need the hands as Reach has limited them.
        FrontHand = Reach(mFrontShoulder, mNeck + new SKPoint(Pose.FrontX + (Girth - 1) * 40, Pose.FrontY));
        BackHand = Reach(mBackShoulder, mNeck + new SKPoint(Pose.BackX - (Pose.Embrace ? -1 : 1) * (Girth - 1) * 40, Pose.BackY));
        FrontElbow = Joint(mFrontShoulder, FrontHand, UpperArm, ForeArm, Pose.FrontBend);
        BackElbow = Joint(mBackShoulder, BackHand, UpperArm, ForeArm, -Pose.BackBend);
    }

    SKPoint Leaning(float x, float y)
    {
        // Turns an offset from the hips by the lean: at 10 degrees the neck's (0, -172) becomes
        // about (30, -169).
        var (sin, cos) = MathF.SinCos(Pose.Lean * MathF.PI / 180);
        return new(mHips.X + x * cos - y * sin, mHips.Y + x * sin + y * cos);
    }

    static SKPoint Reach(SKPoint shoulder, SKPoint hand)
    {
        var way = hand - shoulder;
        // Four short of the full 156, so the arm keeps a slight bend. A hand 200 away is pulled
        // back along the same line to 152.
        const float longest = UpperArm + ForeArm - 4;
        return way.Length <= longest ? hand : new(shoulder.X + way.X * longest / way.Length, shoulder.Y + way.Y * longest / way.Length);
    }

    /// <summary>The elbow or knee between two ends.</summary>
    public static SKPoint Joint(SKPoint from, SKPoint to, float first, float second, float side)
    {
        var way = to - from;
        // Keeps the triangle possible; for the arm the length stays within 5 and 155.
        var length = Math.Clamp(way.Length, MathF.Abs(first - second) + 1, first + second - 1);
        // Law of cosines: along is the joint's distance on the line between the ends, across its
        // offset from that line. For 80, 76 and a length of 120 they are 62.6 and about 49.8, and
        // the sign of side picks the side.
        var along = (first * first - second * second + length * length) / (2 * length);
        var across = MathF.Sqrt(Math.Max(0, first * first - along * along)) * side;
        // Ends that coincide give a zero direction instead of a division by zero, and the joint
        // then falls on from.
        var (x, y) = (way.X / Math.Max(1, way.Length), way.Y / Math.Max(1, way.Length));
        return new(from.X + x * along - y * across, from.Y + y * along + x * across);
    }

    SKPoint OnPicture(SKPoint point) => new(Size / 2f + (point.X - Size / 2f) * Zoom, Ground + (point.Y - Ground) * Zoom);
}
