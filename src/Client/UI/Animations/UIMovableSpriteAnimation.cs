/*
 * Adds a straight flight to the picture animation: Move works out time, velocity and turn once,
 * and OnFrame spends them until the target is reached.
 */
namespace Sixfold;

/// <summary>An animation that flies to a point, turned the way it flies.</summary>
[ForScripts]
public class UIMovableSpriteAnimation : UIAnimation
{
    public Action? onMoveFinished;

    bool mMove;
    float mMoveTime;
    Vector2 mMoveSpeed;
    Vector2 mMoveTarget;

    /// <summary>To a position beside its own, so many units a second.</summary>
    public void Move(float speed, Vector2 target)
    {
        var way = target - Object.Position;
        mMoveTarget = target;
        mMoveTime = way.Length() / speed;
        mMoveSpeed = way == Vector2.Zero ? way : Vector2.Normalize(way) * speed;
        // A way of (30, 30) gives a turn of -45; a straight rise or fall leaves the turn as it
        // was.
        if (mMoveSpeed.X != 0)
            Object.Turn = MathF.Atan(mMoveSpeed.X / mMoveSpeed.Y) * -180 / MathF.PI;
        mMove = true;
    }

    public void Invert(bool vertical) => Object.Scale *= vertical ? new Vector2(1, -1) : new Vector2(-1, 1);

    protected override void OnFrame(float elapsed)
    {
        base.OnFrame(elapsed);
        // The base step may have destroyed the object, when its pictures ran out with
        // destroyOnFinish set.
        if (!mMove || IsDestroyed)
            return;
        mMoveTime -= elapsed;
        if (mMoveTime > 0)
        {
            Object.Position += mMoveSpeed * elapsed;
            return;
        }

        mMove = false;
        // Steps rarely add up to the exact way, so the end is set outright.
        Object.Position = mMoveTarget;
        onMoveFinished?.Invoke();
        if (destroyOnFinish)
            Object.Destroy();
    }
}
