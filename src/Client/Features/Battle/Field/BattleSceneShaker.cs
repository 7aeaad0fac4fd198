namespace Sixfold;

/// <summary>Shakes its object to and fro and puts it back.</summary>
[ForScripts]
public sealed class BattleSceneShaker : Component
{
    const float interval = 0.05f;

    Type mType;
    int mMin = 1;
    int mMax = 4;
    float mTime;

    /// <summary>The place of rest; taken only while it does rest.</summary>
    Vector2 mSave;

    public enum Type
    {
        Horizontal,
        Vertical,
    }

    public bool IsShaking { get; private set; }

    public void Shake(float duration, Type type)
    {
        StartShake(type, 1, 4);
        UIDelayCall.Begin(Object, duration, EndShake);
    }

    /// <summary>1 is up and down.</summary>
    public void Shake(float duration, int type) => Shake(duration, type == 1 ? Type.Vertical : Type.Horizontal);

    /// <summary>Until it is ended, with jolts between these two strengths.</summary>
    public void StartShake(Type type, int min, int max)
    {
        if (IsShaking)
            return;
        (mType, mMin, mMax) = (type, min, max);
        mTime = 0;
        mSave = Object.Position;
        IsShaking = true;
    }

    public void EndShake()
    {
        if (!IsShaking)
            return;
        IsShaking = false;
        Object.Position = mSave;
    }

    protected override void OnFrame(float elapsed)
    {
        if (!IsShaking || (mTime += elapsed) < interval)
            return;
        mTime -= interval;
        var way = Services.Random.Next(mMin, Math.Max(mMin, mMax) + 1) * Config.RealHeight * 0.002f;
        var place = Object.Position;
        Object.Position = mType == Type.Vertical
            ? place with { Y = mSave.Y + (place.Y > mSave.Y ? -way : way) }
            : place with { X = mSave.X + (place.X > mSave.X ? -way : way) };
    }
}
