namespace Sixfold;

/// <summary>Ticks with each step by which a motion turns its object or moves it up or down.</summary>
public sealed class Ticking : Component
{
    /// <summary>In degrees or units.</summary>
    public float step = 36;

    int mPassed;

    protected override void OnFrame(float elapsed)
    {
        var passed = (int)MathF.Round((Object.Turn + Object.Y) / step);
        if (passed == mPassed)
            return;
        mPassed = passed;
        if (Object.Get<Motion>() is { IsRunning: true })
            AudioManager.GetInstance().PlaySound("tick");
    }
}
