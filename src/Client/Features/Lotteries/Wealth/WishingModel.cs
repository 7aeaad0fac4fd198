/*
 * Keeps the last state of the activity and the values behind the reels. Both requests bring a
 * whole new state, which replaces the old one before observers are told. The reel values are made
 * once in the constructor and changed in place by the controller, so they survive its closing.
 */
namespace Sixfold;

/// <summary>The god of wealth.</summary>
[ForScripts]
public sealed class WishingModel : RemoteModel
{
    const int Look = 15;
    const int Offer = 16;
    const int reels = 6;

    public WishingValue? wishingValue { get; private set; }

    /// <summary>What the reels show, from left to right, also while nobody looks.</summary>
    public ListCollection? wishingItemRendererValue { get; private set; }

    /// <summary>What was told of offerings.</summary>
    public ListCollection? wishingBoardcardValue { get; private set; }

    public WishingModel() : base(24)
    {
        Answer<WishingValue>(Look, state =>
        {
            // Stored before the event, because the controller reads the state from here and gets
            // none with the event.
            wishingValue = state;
            NotifyAnObserver(WishingEventType.GET_WISHING_DATA_SUCCESS);
        });
        // A refusal leaves the state as it was and is only announced, so that the controller can
        // end its waiting.
        Answer<WishingValue>(Offer, state =>
        {
            wishingValue = state;
            NotifyAnObserver(WishingEventType.GET_WISHING_AWARD_SUCCESS);
        }, refused: () => NotifyAnObserver(WishingEventType.GET_WISHING_AWARD_FAILURE));
        InitGoldCellValue();
    }

    internal IEnumerable<WishingItemRendererValue> Reels => wishingItemRendererValue?.OfType<WishingItemRendererValue>() ?? [];

    public void DoGetWishingData(ASObject args) => Ask(Look, args);

    public void DoGetWishingAward(ASObject args) => Send(Offer, args);

    /// <summary>
    /// Appends six blank values and removes none; the constructor's call gives the machine its set.
    /// </summary>
    public void InitGoldCellValue()
    {
        wishingItemRendererValue ??= new ListCollection();
        for (var i = 0; i < reels; i++)
            wishingItemRendererValue.Add(new WishingItemRendererValue());
    }

    /// <summary>With what the last answer tells added.</summary>
    public ListCollection GetBoardcardText()
    {
        // The list is kept between calls, and each call appends the notices of the present state.
        // Before any answer it is returned as it stands.
        wishingBoardcardValue ??= new ListCollection();
        foreach (var notice in wishingValue?.notice ?? [])
            wishingBoardcardValue.Add(new WishingBoardcastItemRendererValue { boardcast = notice });
        return wishingBoardcardValue;
    }
}
