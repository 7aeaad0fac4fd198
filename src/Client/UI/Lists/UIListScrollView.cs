namespace Sixfold;

/// <summary>A scroll view whose list tells how far it reaches, since only some of its cells exist.</summary>
[ForScripts]
public class UIListScrollView : ScrollView
{
    Area? mCustomBounds;
    Vector2 mBoundsMax;
    Vector2 mBoundsMin;

    /// <summary>The whole content, in the panel's space.</summary>
    public Area CustomBounds
    {
        set => mCustomBounds = value;
    }

    /// <summary>Replaces the upper corner of the measured bounds.</summary>
    public Vector2 BoundsMax
    {
        set => mBoundsMax = value;
    }

    /// <summary>Replaces the lower corner of the measured bounds.</summary>
    public Vector2 BoundsMin
    {
        set => mBoundsMin = value;
    }

    public override Area Bounds => mCustomBounds is { } custom && custom.Size != Vector2.Zero ? custom : Measured();

    Area Measured()
    {
        var bounds = base.Bounds;
        return Area.Between(mBoundsMin != Vector2.Zero ? mBoundsMin : bounds.Low, mBoundsMax != Vector2.Zero ? mBoundsMax : bounds.High);
    }
}
