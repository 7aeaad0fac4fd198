namespace Sixfold;

/// <summary>The god of wealth.</summary>
[ForScripts]
public sealed class WishingModel : RemoteModel
{
    const int Look = 15;
    const int Offer = 16;

    public WishingValue? wishingValue { get; private set; }

    public WishingModel() : base(24)
    {
        Answer<WishingValue>(Look, state =>
        {
            wishingValue = state;
            NotifyAnObserver(WishingEventType.GET_WISHING_DATA_SUCCESS);
        });
        Answer<WishingValue>(Offer, state =>
        {
            wishingValue = state;
            NotifyAnObserver(WishingEventType.GET_WISHING_AWARD_SUCCESS);
        }, refused: () => NotifyAnObserver(WishingEventType.GET_WISHING_AWARD_FAILURE));
    }

    public void DoGetWishingData(ASObject args) => Ask(Look, args);

    public void DoGetWishingAward(ASObject args) => Send(Offer, args);
}
