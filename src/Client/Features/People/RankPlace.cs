namespace Sixfold;

/// <summary>A place in a ranking. The rows of the first three look better than all others, and a medal stands for their number.</summary>
public sealed class RankPlace : Component
{
    const int best = 3;
    const int size = 34;
    const int noPlaceSize = 22;

    [Child] Label mLabel;
    [Child("Medal")] Sprite mMedal;

    /// <param name="place">Below 1 for none.</param>
    public void Show(int place)
    {
        var isBest = place is >= 1 and <= best;
        (mLabel.Text, mLabel.FontSize) = place < 1 ? ("未上榜", noPlaceSize) : ($"{place}", size);
        Object.Parent!.Get<Sprite>()!.Picture = "rank_item_bg" + (isBest ? $"{place}" : "");
        mMedal.Object.Active = isBest;
        if (isBest)
            (mLabel.Text, mMedal.Picture) = ("", $"rank_num_{place}");
    }
}
