/*
 * Moves a land made of two parts with the same picture behind the lord's figure. IsWalking stores
 * the wish, and Walk applies it to land and figure together, so that both move or both rest.
 */
namespace Sixfold;

/// <summary>The land that passes while the player's lord walks through it.</summary>
public sealed class ExploreTrack : Component
{
    [Child("Land")] Move mLand;
    [Child("Land/Part1")] Sprite mPart;
    [Child("Land/Part2")] Sprite mNextPart;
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

    /// <summary>A picture of "Explore/Landscape".</summary>
    public string Land
    {
        set => mPart.Picture = mNextPart.Picture = value;
    }

    protected override void OnStart()
    {
        mOwner.Body.Image = HeroFigure.OfLord();
        // Applies what IsWalking was set to before the start; if it was not set, the lord stands.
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
