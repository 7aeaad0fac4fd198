/*
 * Lets the object fall in fixed steps of about a thirtieth of a second, at most one for each call
 * that gets past CityPace. The random delay must run out before time for steps is gathered.
 * mPosition holds the straight fall alone; the sway is added on drawing, so it never builds up.
 */
namespace Sixfold;

/// <summary>A petal or leaf that drifts down over the town, again and again.</summary>
[ForScripts]
public class CityAnimation : Component
{
    public const int FPS = 30;

    /// <summary>A hair less than two ticks, whose sum is never quite exact.</summary>
    const float step = 0.999f / FPS;

    Vector2 mPosition;
    Vector2 mStep;
    float mAmplitude;
    float mCoordinate;
    float mCoordinateStep;
    float mDelay;
    float mDeltaTime;
    float waited;

    protected override void OnStart()
    {
        Reset();
        Object.Position = mPosition;
    }

    protected override void OnFrame(float elapsed)
    {
        if (!CityPace.IsDue(this, elapsed, ref waited))
            return;
        mDelay -= waited;
        if (mDelay <= 0)
            mDeltaTime += waited;
        waited = 0;
        if (mDeltaTime < step)
            return;
        // The remainder is kept, so time beyond a step counts towards the next.
        mDeltaTime -= step;
        mPosition += mStep;
        if (mPosition.Y < -Config.RealHeight / 2 - 20)
            Reset();
        mCoordinate += mCoordinateStep;
        Object.Position = mPosition + new Vector2(mAmplitude * MathF.Sin(mCoordinate), 0);
    }

    void Reset()
    {
        mPosition = new Vector2(Between(-450, 200), Config.RealHeight / 2 + Between(20, 300));
        mStep = new Vector2(Between(0, 5), -Between(5, 7));
        mAmplitude = Between(10, 30);
        mCoordinate = 0;
        // Between 0.05 and 0.15 radians a step: at 0.1 a full sway takes about 63 steps, some two
        // seconds.
        mCoordinateStep = Between(0, 0.1f) + 0.05f;
        mDelay = Between(0, 5);
    }

    static float Between(float low, float high) => low + Services.Random.NextSingle() * (high - low);
}
