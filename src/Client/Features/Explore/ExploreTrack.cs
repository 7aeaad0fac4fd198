namespace Sixfold;

/// <summary>The land that passes while the player's lord walks through it.</summary>
public sealed class ExploreTrack : Component
{
    [Child("Land")] Move mLand;
    [Child("Owner/Hero")] Picture mHero;
    [Child("Owner/Hero")] Move mStep;

    bool mIsWalking;

    public bool IsWalking
    {
        set
        {
            mIsWalking = value;
            Walk();
        }
    }

    protected override void OnStart()
    {
        mHero.Image = HeroFigure.OfLord();
        Walk();
    }

    void Walk()
    {
        foreach (var motion in (Move[])[mLand, mStep])
            if (mIsWalking)
                motion.PlayForward();
            else
                motion.Stop();
    }
}
