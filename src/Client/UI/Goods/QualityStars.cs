namespace Sixfold;

/// <summary>A row of stars, one for each step of quality.</summary>
[ForScripts]
public sealed class QualityStars : Component
{
    [Children] Sprite[] mStars = [];

    public void Show(int quality)
    {
        for (var i = 0; i < mStars.Length; i++)
            mStars[i].Object.Active = i < quality;
        Object.Get<Grid>()?.Place();
    }
}
