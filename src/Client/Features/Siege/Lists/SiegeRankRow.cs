namespace Sixfold;

/// <summary>A place in the siege. The first three have names in colours of their own.</summary>
public abstract class SiegeRankRow<T> : Cell<T>
{
    [Child("Place")] RankPlace mPlace;
    [Child("Reached")] Label mReached;

    /// <param name="name">Is written already.</param>
    protected void ShowPlace(int place, int reached, Label name)
    {
        mPlace.Show(place);
        mReached.Text = $"{reached}";
        name.Text = RankLine.ColourOf(place) + name.Text;
    }
}
