namespace Sixfold;

/// <summary>One of the four pools that a wish may draw from.</summary>
[ForScripts]
public sealed class GodeWishingRewardItemValue
{
    /// <summary>Things with their weights before #.</summary>
    public string reward;
    public string head;
    public int quality;
}
