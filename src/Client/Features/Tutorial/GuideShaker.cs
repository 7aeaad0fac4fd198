namespace Sixfold;

/// <summary>Shakes its widget from side to side for a while.</summary>
[ForScripts]
public sealed class GuideShaker : Component
{
    const float interval = 0.05f;

    Vector2 rest;
    float wait;
    float left;
    float since;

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
        var way = Services.Random.Next(9, 16) * Config.RealHeight * 0.002f;
        Object.X = rest.X + (Object.X > rest.X ? -way : way);
    }
}
