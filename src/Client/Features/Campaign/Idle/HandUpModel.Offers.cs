/*
 * Keeps the offers that run for a limited time and counts down what remains of each. An answer
 * replaces the whole set and notes the server's time, a timer then takes off the time passed every
 * second, and UpdateVipLimitData numbers the offers and tells observers whenever the set changes.
 */
namespace Sixfold;

/// <summary>Offers that last a while, shown beside the road.</summary>
public sealed partial class HandUpModel
{
    /// <summary>When their time was counted last, by the server's clock.</summary>
    int mOffersSeen;

    public VipLimitConsGuideValue? VipLimitConsGuide { get; private set; }

    public void DoVipConsGuideLimit() => mSocketManager.Ask(25, 23);

    /// <summary>The one that ends first.</summary>
    public VipLimitChangerShopVO? GetVipLimitShortTimeData() => VipLimitConsGuide?.listvo.MinBy(static offer => offer.cimte);

    void VipConsGuideLimitCallback(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply, alert: true))
            return;
        VipLimitConsGuide = ObjectHelper.Get<VipLimitConsGuideValue>(reply);
        mOffersSeen = TimeHelper.ServerTime;
        UpdateVipLimitData();
    }

    void OnVipConsGuideLimitTimerHandler()
    {
        var offers = VipLimitConsGuide!.listvo;
        // Takes off the time really passed, so a late tick catches up: last seen at 100 and now
        // 103, an offer with 10 left drops to 7.
        var passed = TimeHelper.ServerTime - mOffersSeen;
        mOffersSeen += passed;
        foreach (var offer in offers)
            offer.cimte -= passed;
        if (offers.RemoveAll(static offer => offer.cimte <= 0) > 0)
            UpdateVipLimitData();
    }

    void UpdateVipLimitData()
    {
        var offers = VipLimitConsGuide!.listvo;
        for (var i = 0; i < offers.Count; i++)
            offers[i].order = i + 1;
        // Removed first, so that a second answer does not leave two timers running. With no offers
        // left it stays off.
        UpdateManager.GetInstance().RemoveTimerHandler(OnVipConsGuideLimitTimerHandler);
        if (offers.Count > 0)
            UpdateManager.GetInstance().AddTimerHandler(OnVipConsGuideLimitTimerHandler, 1, -1);
        else
            VipLimitConsGuide.status = 0;
        NotifyAnObserver(HandUpEventType.VIP_LIMIT_CONS_GUIDE_SUCCESS);
    }
}
