/*
 * Shows the wishing step, its reward pools, the price and the discount, and runs the light after a
 * wish. Data holds the shrine, and CommitData redraws from it. OnClickFind sends a wish; its
 * success starts a chain of delayed moves, and only at the end does the new shrine become Data and
 * the reward appear. Cards go through two popups that share Handler, and their success is written
 * into the current shrine. A change in owned things redraws just the counts and the price.
 */
namespace Sixfold;

/// <summary>Where wishes are made. Its data is an <see cref="OpenGodWisherValue"/>.</summary>
[ForScripts]
public sealed class GodWishingMainController : UIScriptBehaviour
{
    /// <summary>
    /// Written into dtime once a card is accepted, because that event brings only the request and
    /// no time.
    /// </summary>
    const int cardSeconds = 600;

    /// <summary>The light goes round three times.</summary>
    const int lastStep = 11;

    /// <summary>How far the bar reaches on each step, and where the lamp stands on it.</summary>
    static readonly float[] lengths = [122, 224, 328, 434];
    const float step = 102;
    const float firstStep = 9.7f;

    [Child("Price")] PriceTag mPrice;
    [Child("Discount/Timer")] Countdown mDiscountTimer;
    [Child("FreeItem")] UIAddSpriteAtLabel mLblFreeItem;
    [Child("Score")] UIAddSpriteAtLabel mLblGainScore;
    [Child("ExtraItem/Desc")] Label mLblExtraDesc;
    [Child("ExtraItem/Check")] Toggle mCheck;
    [Child("Overlay")] SceneObject mOverlay;
    [Children("Reward")] UIGodWishingRewardItemRenderer[] mItems = [];
    [Child("ProgressBar/Fill")] Sprite mProgressBar;
    [Child("ProgressBar/Sprite")] SceneObject mSprQuality;

    GodWishingModel mModel;
    /// <summary>
    /// Counts the moves of the light in the current run; its remainder by the number of pools is
    /// the index of the lit one.
    /// </summary>
    int mEffectIndex;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<GodWishingModel>();
        this.Observe(mModel, GodWishingEventType.PROC_WISH_SUCCEED, wish => OnProcWishSucceed((ProcGodWisherListValue)wish!));
        this.Observe(mModel, GodWishingEventType.BUY_DISCOUNT_WISH_SUCCEED, request => OnBuyDiscountWishSucceed(((ASObject)request!).Int("type")));
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_DIRECT, _ => ShowOwned());
        base.OnStart();
    }

    protected override void OnDestroyed()
    {
        // Both popups call back into this view through Handler, so they must not outlive it.
        GodWishingDiscountPopup.Hide();
        GodWishingDiscountUsePopup.Hide();
    }

    protected override void CommitData()
    {
        // Without a table entry for the step nothing is redrawn, and the former picture stays.
        if (Data is not OpenGodWisherValue { list1: var wishes } || XmlModel.Get<XmlGodWish>(wishes.id) is not { } tier)
            return;
        // Zip stops at the shortest of cells, rewards and icons. The first pool gets quality 2,
        // the fourth 5, which chooses its ring picture.
        foreach (var (place, (cell, reward, head)) in mItems.Zip(tier.reward_, tier.icon_).Index())
            cell.Data = new GodeWishingRewardItemValue { reward = reward, head = head, quality = place + 2 };
        // Steps start at 1 and the array at 0: step 1 gives 122, step 4 gives 434, and the clamp
        // keeps a step outside 1 to 4 within the array.
        mProgressBar.Size = mProgressBar.Size with { X = lengths[Math.Clamp(wishes.id, 1, lengths.Length) - 1] };
        // Step 1 puts the lamp at 111.7 and step 4 at 417.7.
        mSprQuality.X = wishes.id * step + firstStep;
        mLblGainScore.Write($"获得{NameOf(GodWishingItems.Lamp)} {IconCode.OfItem(GodWishingItems.Lamp)} {tier.xuyuanling}");
        ShowDiscount(wishes);
        // An open popup still holds the list of the former shrine, so it is handed the new one.
        if (GodWishingDiscountPopup.IsOpen)
            GodWishingDiscountPopup.Show(wishes, Handler);
    }

    public void OnClickFind() => mModel.DoProcWish(mCheck.IsOn ? 1 : 0);

    public void OnClickDiscount()
    {
        if (Data is not OpenGodWisherValue { list1: var wishes })
            return;
        // The countdown does not write back to dtime, so the seconds left are fetched from it;
        // otherwise the popup would start from the full time again.
        wishes.dtime = mDiscountTimer.Left;
        GodWishingDiscountPopup.Show(wishes, Handler);
    }

    /// <summary>
    /// The first popup's choice opens the second with this same handler, and the second's event
    /// sends the request.
    /// </summary>
    void Handler(string type, object? card)
    {
        if (type == "OnClickDiscountItem")
            GodWishingDiscountUsePopup.Show((int)card!, Handler);
        else if (type == "OnClickUseDiscount")
            mModel.DoBuyDiscountWish((int)card!);
    }

    void ShowDiscount(GodWisherListOneValue wishes)
    {
        mDiscountTimer.Object.Active = wishes.dtime > 0;
        mDiscountTimer.Begin(wishes.dtime, GodWishingItems.NameOf(wishes.dtype) + "{0}", () =>
        {
            // Clearing the kind matters as much as the time, since the price goes by dtype alone:
            // it returns to 500 when ShowDiscount runs again.
            wishes.dtype = wishes.dtime = 0;
            ShowDiscount(wishes);
        });
        ShowOwned();
    }

    void ShowOwned()
    {
        if (Data is not OpenGodWisherValue { list1: var wishes })
            return;
        var player = ModelManager.GetModel<GlobalModel>();
        var (coins, tickets) = (player.GetDirectCountByID(GodWishingItems.Coin), player.GetDirectCountByID(GodWishingItems.Ticket));
        mLblFreeItem.Write($"拥有 {NameOf(GodWishingItems.Coin)} {IconCode.OfItem(GodWishingItems.Coin)} {coins}");
        mLblExtraDesc.Text = $"使用{NameOf(GodWishingItems.Ticket)} 拥有: {tickets}\n勾选后许愿变为橙色品质";
        // One coin pays for a wish before gold does. Without coins the price is 400 with card 1,
        // 450 with card 2 and 500 with none.
        mPrice.Show(coins > 0
            ? new ResourceValue { bid = ResourceType.DirectBid, id = GodWishingItems.Coin, num = 1 }
            : ResourceValue.Gold(GodWishingItems.PriceOf(wishes.dtype)));
    }

    static string NameOf(int item) => XmlModel.Get<XmlItemDirect>(item)?.name ?? "";

    /// <summary>A light runs round before the player sees what he has won.</summary>
    void OnProcWishSucceed(ProcGodWisherListValue wish)
    {
        // Stays up until the light has stopped.
        mOverlay.Active = true;
        mEffectIndex = 0;
        mItems[0].IsLit = true;
        UIDelayCall.Begin(Object, 0.2f, () => Move(wish));
    }

    void Move(ProcGodWisherListValue wish)
    {
        // The increment happens after the index is read, so this puts out the old pool and the
        // next line lights the following one.
        mItems[mEffectIndex++ % mItems.Length].IsLit = false;
        mItems[mEffectIndex % mItems.Length].IsLit = true;
        AudioManager.GetInstance().PlaySound("tick");
        UIDelayCall.Begin(Object, 0.1f, () =>
        {
            // With four pools the light starts on index 0 and moves on until mEffectIndex is 12,
            // three full rounds, so it stops on the first pool whatever was won. At 0.1 seconds a
            // move and 0.2 before the first, that takes about 1.4 seconds.
            if (mEffectIndex <= lastStep)
            {
                Move(wish);
                return;
            }

            mOverlay.Active = false;
            // Taken over only now, so that the bar and the next step do not give away the result
            // while the light is running.
            Data = wish.listvo;
            RewardPopup.Show(wish.rewardinfo, tittle: "恭喜你获得以下奖励");
        });
    }

    void OnBuyDiscountWishSucceed(int card)
    {
        if (Data is not OpenGodWisherValue { list1: var wishes })
            return;
        (wishes.dtype, wishes.dtime) = (card, cardSeconds);
        LabelAlert.Show("使用折扣牌成功");
        GodWishingDiscountPopup.Hide();
        // Changes the shrine already shown, so the timer and the lower price appear without asking
        // for the lists again.
        ShowDiscount(wishes);
    }
}
