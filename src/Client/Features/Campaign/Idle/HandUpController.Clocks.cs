/*
 * Decides when the buttons of limited offers stand on the road screen and what their labels count.
 * AskForOffers sends the questions, and the observers set up in HearOfEntries call OnOfflineAward,
 * OnFair and ShowOfferTimes with what comes back. The world boss needs no answer, as ShowWorldBoss
 * works from the server's clock. Show has the last word on a button, because it also checks the
 * gate of a module registered for it.
 */
namespace Sixfold;

/// <summary>Buttons for what lasts only a while.</summary>
public sealed partial class HandUpController
{
    const string fair = "ShopSale";

    [Child("Foreground/Top/Right/Boss/Label")] Label mLblBossTimer;
    [Child("Foreground/Top/Right/Boss/Light")] SceneObject mBossLight;
    [Child("Foreground/Top/Right/VipLimit/Label")] Label mLblVipLimitTimer;
    [Child("Foreground/Top/Left/DayOfflineAward/Label")] Countdown mLblDayOfflineAwardTime;

    /// <summary>
    /// Null unless the guide has a positive status and at least one offer, so a value here also
    /// proves that VipLimitConsGuide is set.
    /// </summary>
    VipLimitChangerShopVO? FirstOffer => mHandUpModel.VipLimitConsGuide is { status: > 0, listvo: [var first, ..] } ? first : null;

    void AskForOffers()
    {
        mHandUpModel.DoVipConsGuideLimit();
        mHandUpModel.DoOpenDayOfflineAward();
        ModelManager.GetModel<ServiceGiftModel>().DoNewServerInfoRequest();
        if (!mBtnShopSale.Object.Active && ModuleGate.IsReached(fair))
            mNightFairModel.DoOpen();
    }

    /// <summary>It comes at noon and at nine, and is announced half an hour before.</summary>
    void ShowWorldBoss()
    {
        var now = TimeHelper.GetTime(TimeHelper.ServerTime);
        // Open from 12:00 to 12:04 and from 21:00 to 21:04; announced from 11:30 and from 20:30
        // until the hour.
        var isOpen = now is { Hour: 12 or 21, Minute: < 5 };
        Show(mBtnBoss, isOpen || now is { Hour: 11 or 20, Minute: >= 30 });
        // Asks the button and not the clock, since Show may have kept it hidden for its module's
        // gate.
        if (!mBtnBoss.Object.Active)
            return;
        RedDot.Show(mBtnBoss.Object, isOpen);
        mBossLight.Active = isOpen;
        // At 11:30 it says 30 minutes, at 11:58 it says 2, and at 11:59:20 it has changed to 40
        // seconds.
        mLblBossTimer.Text = isOpen ? "点击前往" : now.Minute < 59 ? $"{60 - now.Minute}分钟\n后开始" : $"{60 - now.Second}秒\n后开始";
    }

    /// <summary>The model counts the offers down and takes out what has ended.</summary>
    void ShowOfferTimes()
    {
        Show(mVipLimit, FirstOffer is not null);
        if (FirstOffer is not null)
        {
            Count(mVipLimit, mHandUpModel.VipLimitConsGuide!.listvo.Count);
            mLblVipLimitTimer.Text = TimeHelper.GetString(mHandUpModel.GetVipLimitShortTimeData()!.cimte);
        }
    }

    void OnOfflineAward(List<int> award)
    {
        Show(mBtnDayOfflineAward, award is [> 0, ..]);
        // The third number is the time to run, 0 for a shorter list; when it is over the model
        // asks again.
        mLblDayOfflineAwardTime.Begin(award.ElementAtOrDefault(2), over: mHandUpModel.DoOpenDayOfflineAward);
    }

    void OnFair(OpenGuaJiShopValue offer)
    {
        Show(mBtnShopSale, mNightFairModel.Time != 0);
        Count(mBtnShopSale, offer.fnum);
    }

    static void Count(Button button, int number)
    {
        RedDot.Show(button.Object, number > 0);
        button.Object.Find<Label>("Red/Label")?.Text = $"{number}";
    }
}
