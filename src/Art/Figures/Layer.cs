namespace Sixfold.Art.Figures;

/// <summary>The layers of a figure, farthest first. Each has its own origin, see <see cref="Figure.On"/>.</summary>
enum Layer
{
    /// <summary>Wings, tails, flags on the back. Origin: the neck.</summary>
    Behind,

    /// <summary>Loose hair and ribbons behind the shoulders. Origin: the head.</summary>
    HeadBack,

    /// <summary>Origin: the far hand, turned as it grips.</summary>
    BackHand,

    /// <summary>Legs and skirts. Origin: the hips, upright.</summary>
    Lower,

    /// <summary>Origin: the hips, leaning with the body. The neck is at (0, -172).</summary>
    Torso,

    /// <summary>Over the cloth of the chest, under the collar. Origin: the head.</summary>
    Neck,

    /// <summary>Collar, belt and what lies over the neck. Origin as the torso.</summary>
    Collar,

    /// <summary>Face, hair, beard, head-dress. Origin: the head.</summary>
    Head,

    /// <summary>Things before the chest. Origin as the torso.</summary>
    Chest,

    /// <summary>Over the near sleeve. Origin as the torso.</summary>
    Shoulder,

    /// <summary>Origin: the near hand, turned as it grips.</summary>
    FrontHand,

    /// <summary>Sparks, clouds and waves before everything. Origin: the hips, upright; the ground is at y = <see cref="Figure.Leg"/>.</summary>
    Top,
}
