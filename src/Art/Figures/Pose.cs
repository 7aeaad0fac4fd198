/*
 * Holds the named stances as fixed sets of measures: where both hands are, how body and head tilt,
 * where the feet stand and how the hem blows. Named looks a stance up in one shared table, and a
 * row there gives only what differs from the defaults. The values cannot be set after creation, so
 * a variation needs a copy made with "with".
 */
namespace Sixfold.Art.Figures;

/// <summary>How a figure stands. Points are measured from the neck, x towards where it looks, y downwards; angles turn clockwise from upright.</summary>
sealed record Pose(float FrontX, float FrontY, float BackX, float BackY)
{
    /// <summary>Turn of the things held.</summary>
    public float Grip { get; init; }

    /// <summary>
    /// The same turn for the thing in the far hand. Negative values tip it backwards, as in
    /// "brandish", where the near thing leans forwards by 52 and the far one backwards by 24.
    /// </summary>
    public float BackGrip { get; init; }

    /// <summary>To which side the elbows go: 1 or -1.</summary>
    public float FrontBend { get; init; } = 1;

    /// <summary>
    /// Opposite to the near elbow by default. Many stances with a raised far hand set it to 1, so
    /// check it whenever BackY changes much.
    /// </summary>
    public float BackBend { get; init; } = -1;

    /// <summary>
    /// Positive leans forwards, the way the figure looks: "lunge" has 12, while "drink" leans back
    /// with -13.
    /// </summary>
    public float Lean { get; init; }

    /// <summary>
    /// Turns the head as Lean turns the body: positive lowers the face, negative raises it.
    /// </summary>
    public float Nod { get; init; }

    /// <summary>How far the hips sink.</summary>
    public float Drop { get; init; }

    /// <summary>How far the feet hang over the ground.</summary>
    public float Lift { get; init; }

    /// <summary>
    /// Negative is behind the figure. With the default front foot the stance is 72 wide; "lunge"
    /// stretches it to 200.
    /// </summary>
    public float BackFoot { get; init; } = -34;

    /// <summary>
    /// Usually before the figure, but it may be negative too: in "float" both feet trail behind.
    /// </summary>
    public float FrontFoot { get; init; } = 38;

    /// <summary>
    /// Raises this foot alone, where Lift raises the whole figure.
    /// </summary>
    public float BackFootLift { get; init; }

    /// <summary>
    /// "dance" sets 62 here and no Lift, so the other foot stays on the ground.
    /// </summary>
    public float FrontFootLift { get; init; }

    /// <summary>How far the wind blows the hem backwards.</summary>
    public float Wind { get; init; } = 14;

    /// <summary>The far arm crosses before the chest.</summary>
    public bool Embrace { get; init; }

    /// <summary>
    /// Does not lower the hips by itself: "sit" also needs its Drop of 156.
    /// </summary>
    public bool Seated { get; init; }

    /// <summary>The thing in the near hand passes behind the body.</summary>
    public bool Behind { get; init; }

    /// <summary>The far arm hangs idle, so it may as well rest in another way.</summary>
    public bool Idle => !Embrace && BackX is > -93 and < -40 && BackY > 90;

    /// <summary>
    /// The name must match exactly, capitals included. An unknown one throws with the list of
    /// names, and so does "none", which Hero.Read gives for a missing pose.
    /// </summary>
    public static Pose Named(string name) => Table.TryGetValue(name, out var pose)
        ? pose
        : throw new InvalidDataException($"There is no pose \"{name}\". There are: {string.Join(", ", Table.Keys)}.");

    /// <summary>
    /// The four plain numbers are near hand x and y, then far hand x and y; a negative y is above
    /// the neck. Rows whose far hand passes the neck, with a positive third number, also set
    /// Embrace; keep the two together. The numbers decide Idle as well: "raise" with (-92, 118) is
    /// idle, "point" with (-92, 76) is not, because its hand is too high. A name entered twice
    /// would not fail: the later row replaces the earlier.
    /// </summary>
    static readonly Dictionary<string, Pose> Table = new()
    {
        ["walk"] = new(64, 122, -74, 112) { Lean = 4, Drop = 6, BackFoot = -62, FrontFoot = 58, BackFootLift = 8, Wind = 30 },
        ["guard"] = new(118, 104, -66, 128) { Grip = 4 },
        ["raise"] = new(120, -44, -92, 118) { Grip = 22, FrontBend = 1, Lean = -3, BackFoot = -46, FrontFoot = 46 },
        ["brandish"] = new(132, 72, -128, -40) { Grip = 52, BackGrip = -24, BackBend = 1, Lean = 4, Drop = 12, BackFoot = -62, FrontFoot = 62, Wind = 34 },
        ["lunge"] = new(136, 86, -76, 96) { Grip = 68, Lean = 12, Drop = 44, BackFoot = -116, FrontFoot = 84, Wind = 56 },
        ["fence"] = new(138, 58, -118, 6) { Grip = 58, BackBend = 1, Lean = 5, Drop = 14, BackFoot = -64, FrontFoot = 60, Wind = 30 },
        ["shield"] = new(100, 86, -118, -30) { BackGrip = -28, BackBend = 1, Lean = 5, Drop = 18, BackFoot = -62, FrontFoot = 58 },
        ["aim"] = new(146, 20, 6, 22) { Grip = 0, BackBend = -1, Embrace = true, Lean = -4, Drop = 10, BackFoot = -60, FrontFoot = 62, Wind = 26 },
        ["shoulder"] = new(78, 74, -74, 128) { Grip = -58, Behind = true, Lean = -2, BackFoot = -40, FrontFoot = 46 },
        ["hold"] = new(106, 62, -74, 126) { Grip = 6 },
        ["show"] = new(116, 66, -80, 122) { Lean = -3 },
        ["drum"] = new(104, 44, -86, 30) { Grip = -38, BackGrip = 40, BackBend = 1, BackFoot = -44, FrontFoot = 44 },
        ["blow"] = new(98, -22, -70, 128) { Grip = 60, Lean = -7, Nod = -10 },
        ["swing"] = new(112, -26, -104, 84) { Grip = 30, Lean = -5, Drop = 14, BackFoot = -66, FrontFoot = 58, Wind = 38 },
        ["sweep"] = new(130, 92, -104, 62) { Grip = 118, Lean = 7, Drop = 10, BackFoot = -58, FrontFoot = 52, Wind = 40 },
        ["strum"] = new(92, 14, 18, 84) { Embrace = true, Nod = 5 },
        ["flute"] = new(88, 48, 66, 14) { Embrace = true, Nod = 4, Wind = 34 },
        ["fan"] = new(104, 30, -66, 126) { Grip = 18, Nod = -3, Wind = 24 },
        ["umbrella"] = new(76, 58, -74, 124) { Grip = -7, Behind = true, Wind = 22 },
        ["lean"] = new(108, 78, -52, 122) { Grip = 3, Lean = 7, Nod = 5, Drop = 6 },
        ["salute"] = new(96, 50, 74, 58) { Embrace = true, Lean = 4, Nod = 5 },
        ["sit"] = new(84, 116, 10, 120) { Embrace = true, Drop = 156, Seated = true, Nod = 6, Wind = 0 },
        ["read"] = new(94, 50, 58, 76) { Embrace = true, Nod = 7 },
        ["pour"] = new(122, -34, 88, 112) { Grip = 0, Embrace = true, Lean = -4 },
        ["float"] = new(112, 34, -100, 84) { Grip = 6, Lift = 44, Lean = 5, BackFoot = -42, FrontFoot = -6, BackFootLift = 12, Wind = 74 },
        ["place"] = new(122, 40, -62, 112) { Lean = 4, Nod = 4 },
        ["dance"] = new(122, -22, -126, 34) { Grip = 18, BackGrip = -50, BackBend = 1, Lean = -6, BackFoot = -8, FrontFoot = 66, FrontFootLift = 62, Wind = 48 },
        ["crouch"] = new(132, 92, -112, 24) { Grip = 76, BackGrip = -60, BackBend = 1, Lean = 16, Nod = -10, Drop = 72, BackFoot = -96, FrontFoot = 64, Wind = 44 },
        ["point"] = new(140, -8, -92, 76) { Grip = 0, BackGrip = -4, BackFoot = -40, FrontFoot = 46, Wind = 26 },
        ["drink"] = new(90, -42, -88, 116) { Grip = 0, Lean = -13, Nod = -14, BackFoot = -30, FrontFoot = 70 },
        ["fists"] = new(116, 42, -104, 84) { BackBend = -1, Lean = 3, Drop = 20, BackFoot = -66, FrontFoot = 64 },
        ["leap"] = new(138, 10, -122, 30) { Grip = 58, BackGrip = -46, BackBend = 1, Lean = 14, Nod = -8, Lift = 52, Drop = 0, BackFoot = -104, BackFootLift = 44, FrontFoot = 66, FrontFootLift = 74, Wind = 66 },
        ["sneak"] = new(122, 82, -64, 8) { Grip = 64, Lean = 20, Nod = -14, Drop = 58, BackFoot = -72, FrontFoot = 66, Wind = 20 },
        ["sage"] = new(108, 92, -46, 112) { Grip = 4, Nod = -4 },
        ["puppeteer"] = new(126, 4, -122, -8) { BackBend = 1, Nod = 6, Wind = 24 },
        ["spin"] = new(124, -24, -110, 40) { BackBend = 1, Lean = -3, Wind = 26 },
    };
}
