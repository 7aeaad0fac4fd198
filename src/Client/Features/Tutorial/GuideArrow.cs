namespace Sixfold;

/// <summary>A hand that taps on a place. It comes from where there is room for it.</summary>
[ForScripts]
public sealed class GuideArrow : UIAutoCommitBehaviour
{
    /// <summary>Below that, measured from the middle of the picture, a hand from below would leave it.</summary>
    const float low = -400;
    const int upsideDown = 90;

    Vector2 mTarget;

    public void Show(Area place) => Show(Vector2.Zero, place.Centre);

    public void Show(Vector2 start, Vector2 target)
    {
        Object.Active = true;
        mTarget = target;
        InvalidNow();
    }

    public void Hide() => Object.Active = false;

    /// <summary>Degrees from the right, for a way.</summary>
    public static float CalulateAnagle(Vector2 direction) => MathF.Atan2(direction.Y, direction.X) * 180 / MathF.PI;

    protected override void CommitData()
    {
        Object.Position = mTarget;
        Object.IsMirrored = mTarget.X > 0;
        Object.Turn = mTarget.Y > low ? 0 : Object.IsMirrored ? -upsideDown : upsideDown;
    }
}
