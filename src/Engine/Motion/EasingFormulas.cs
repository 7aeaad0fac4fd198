namespace Sixfold.Engine;

public static class EasingFormulas
{
    /// <summary>The eased share for a share of the time.</summary>
    public static float At(this Easing easing, float share) => easing switch
    {
        Easing.In => 1 - MathF.Cos(share * MathF.PI / 2),
        Easing.Out => MathF.Sin(share * MathF.PI / 2),
        Easing.InOut => (1 - MathF.Cos(share * MathF.PI)) / 2,
        Easing.BounceIn => 1 - Bounce(1 - share),
        Easing.BounceOut => Bounce(share),
        _ => share,
    };

    /// <summary>A ball that lands at 1 and leaps three times, lower each time.</summary>
    static float Bounce(float share)
    {
        const float gravity = 7.5625f;
        const float unit = 1 / 2.75f;
        return share switch
        {
            < unit => gravity * share * share,
            < 2 * unit => gravity * (share -= 1.5f * unit) * share + 0.75f,
            < 2.5f * unit => gravity * (share -= 2.25f * unit) * share + 0.9375f,
            _ => gravity * (share -= 2.625f * unit) * share + 0.984375f,
        };
    }
}
