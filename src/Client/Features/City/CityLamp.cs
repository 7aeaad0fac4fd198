namespace Sixfold;

/// <summary>The light of a lamp that never burns quite evenly.</summary>
public sealed class CityLamp : Component
{
    const float brightest = 0.45f;

    /// <summary>Seconds from dark to bright.</summary>
    public float time = 1.5f;

    float waited;
    float phase;

    protected override void OnStart() => phase = Services.Random.NextSingle() * MathF.Tau;

    protected override void OnFrame(float elapsed)
    {
        if (!CityPace.IsDue(this, elapsed, ref waited))
            return;
        phase = (phase + waited * MathF.PI / time) % MathF.Tau;
        waited = 0;
        Object.Get<Widget>()!.Alpha = (1 - MathF.Cos(phase)) / 2 * brightest;
    }
}
