namespace Sixfold;

/// <summary>The two cards that make wishes cheaper for a while.</summary>
[ForScripts]
[OnTemplate("GodWishing/GodWishingDiscountPopup")]
public sealed class GodWishingDiscountPopup : SinglePopup<GodWishingDiscountPopup>
{
    [Children("Center")] UIGodWishingDiscountItemRenderer[] mItems = [];

    GodWisherListOneValue? mData;
    TypeEventHandler? mHandler;

    /// <param name="handler">Hears "OnClickDiscountItem" with the kind of the card.</param>
    public static void Show(GodWisherListOneValue data, TypeEventHandler handler)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mData, popup.mHandler) = (data, handler);
        popup.InvalidNow();
    }

    protected override void CommitData()
    {
        foreach (var item in mItems)
            (item.eventHandler, item.Data) = (mHandler, mData);
    }
}
