namespace Sixfold;

/// <summary>A place in the siege. The first three lie on a ground of their own.</summary>
public abstract class SiegeRankRow<T> : Cell<T>
{
    const int best = 3;

    [Child] Sprite mBackground;
    [Child("Place")] Label mPlace;
    [Child("Reached")] Label mReached;

    protected void ShowPlace(int place, int points)
    {
        mBackground.Picture = "rank_item_bg" + (place is >= 1 and <= best ? $"{place}" : "");
        (mPlace.Text, mReached.Text) = ($"{place}", $"{points}分");
    }
}
