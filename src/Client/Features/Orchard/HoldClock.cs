namespace Sixfold;

/// <summary>Tells its screen, every second, how long a tree has been held. What was hidden meanwhile shows the right time at once.</summary>
sealed class HoldClock : Component
{
    Action<long>? mTick;
    long mSince;
    int mShown;

    /// <param name="since">By the server's clock.</param>
    /// <param name="tick">Gets the seconds, now and from now on.</param>
    public void Begin(long since, Action<long> tick)
    {
        (mSince, mTick, Enabled) = (since, tick, true);
        Tell();
    }

    public void Stop() => (mTick, Enabled) = (null, false);

    protected override void OnStart() => Enabled = mTick is not null;

    protected override void OnFrame(float elapsed)
    {
        if (TimeHelper.ServerTime != mShown)
            Tell();
    }

    void Tell()
    {
        mShown = TimeHelper.ServerTime;
        mTick?.Invoke(Math.Max(0, mShown - mSince));
    }
}
