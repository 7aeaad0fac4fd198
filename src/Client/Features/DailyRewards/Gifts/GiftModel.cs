namespace Sixfold;

/// <summary>Base of models whose gifts are claimed one by one. The server says only whether that went well; the screen tells here what they hold.</summary>
public abstract class GiftModel() : RemoteModel(24, ActionResult.Type.ALERT)
{
    /// <summary>The player has closed what he got, with the day or level of the gift.</summary>
    public const string SEEN = "GiftSeen";

    /// <summary>What lies in each row that is shown.</summary>
    public List<List<ResourceValue>> Rewards = [];

    /// <param name="number">The day or level of the gift.</param>
    protected void TellClaimed(string happened, int row, int number)
    {
        RewardPopup.Show(Rewards.ElementAtOrDefault(row), _ => NotifyAnObserver(SEEN, number));
        NotifyAnObserver(happened, number);
    }
}
