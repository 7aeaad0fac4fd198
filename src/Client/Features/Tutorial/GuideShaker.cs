namespace Sixfold;

/// <summary>Shakes its widget from side to side for a while.</summary>
[ForScripts]
public class GuideShaker : Component
{
    const float interval = 0.05f;

    Vector2 rest;
    float wait;
    float left;
    float since;

    /// <summary>How far it jumps each time: from the first to the last.</summary>
    protected virtual (int Least, int Most) Reach => (9, 15);

    public void Shake(float delayTime, float durationTime)
    {
        if (left <= 0)
            rest = Object.Position;
        (wait, left, since) = (delayTime, durationTime, 0);
    }

    protected override void OnFrame(float elapsed)
    {
        if (left <= 0 || (wait -= elapsed) > 0)
            return;
        left -= elapsed;
        if (left <= 0)
        {
            Object.Position = rest;
            return;
        }

        if ((since += elapsed) < interval)
            return;
        since -= interval;
        var way = Services.Random.Next(Reach.Least, Reach.Most + 1) * Config.RealHeight * 0.002f;
        Object.X = rest.X + (Object.X > rest.X ? -way : way);
    }
}
