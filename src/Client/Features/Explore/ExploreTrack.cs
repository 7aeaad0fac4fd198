namespace Sixfold;

/// <summary>The land that passes while the player's lord walks through it.</summary>
public sealed class ExploreTrack : Component
{
    [Child("Land")] Move mLand;
    [Child("Owner")] UIExploreHeroRender mOwner;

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
        mOwner.Body.Image = HeroFigure.OfLord();
        Walk();
    }

    void Walk()
    {
        if (mIsWalking)
        {
            mLand.PlayForward();
            mOwner.Walk();
        }
        else
        {
            mLand.Stop();
            mOwner.Stand();
        }
    }
}
