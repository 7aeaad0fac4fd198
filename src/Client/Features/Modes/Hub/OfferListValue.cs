namespace Sixfold;

/// <summary>What the modes still have for the player, in words.</summary>
sealed class OfferListValue
{
    public List<OfferValue> listvo = [];
}
