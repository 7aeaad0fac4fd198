namespace Sixfold;

/// <summary>What a place in a dojo is worth: a medal, luck, or thanks for taking part.</summary>
public sealed class DojoPlace : Component
{
    const int medals = 3;

    [Child] Label mLabel;
    [Child("Medal")] Sprite mMedal;

    public void Show(int place)
    {
        mMedal.Object.Active = place <= medals;
        mMedal.Picture = $"rank_num_{Math.Min(place, medals)}";
        mLabel.Text = place <= medals ? "" : place == medals + 1 ? "幸运" : "参与";
    }
}
