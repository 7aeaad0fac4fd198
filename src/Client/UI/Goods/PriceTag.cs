namespace Sixfold;

/// <summary>
/// What something costs: picture and number together in the middle, which belongs above the button that buys it.
/// That button is grey while the player has less. It still answers, and leads to more.
/// </summary>
public sealed class PriceTag : Component
{
    const int gap = 6;

    [Child("Icon")] Sprite mIcon;
    [Child("Label")] Label mLabel;

    public Button? button;

    /// <summary>What costs nothing is no gift, for instance because it was paid for before.</summary>
    public bool showsZero;

    /// <summary>Something else than money stands in the way, of which the button tells.</summary>
    internal bool isClosed;

    ResourceValue? mCost;
    long? mOwned;

    /// <param name="owned">What the player has, for money that only its feature counts.</param>
    public void Show(ResourceValue cost, long? owned = null)
    {
        (mCost, mOwned) = (cost, owned);
        Draw(mIcon, cost);
        Write();
    }

    /// <summary>For what grows by levels.</summary>
    /// <param name="silver">None at the last level, which the button says.</param>
    internal void ShowStep(string caption, long? silver)
    {
        Object.Active = silver is not null;
        button!.OfferUntilTop(caption, silver is null);
        if (silver is { } price)
            Show(ResourceValue.Silver(price));
    }

    protected override void OnStart()
    {
        var player = ModelManager.GetModel<GlobalModel>();
        this.Observe(player, GlobalEventType.UPDATE_USER_AFTER, _ => Write());
        this.Observe(player, GlobalEventType.UPDATE_DIRECT, _ => Write());
    }

    /// <summary>Money has a sign of its own, all else shows what it looks like in the bag.</summary>
    internal static void Draw(Sprite icon, ResourceValue cost)
    {
        if (cost.bid == ResourceType.ResourceBid && XmlModel.Get<XmlResourceBaseCell>(cost.id)?.head_icon_2 is { Length: > 0 } sign)
            icon.Show($"Common/Controls:{sign}");
        else if (GoodsLook.Of(cost.ToValueByBID()) is { } look)
            (icon.Atlas, icon.Picture) = (look.Atlas, look.Icon);
    }

    void Write()
    {
        if (mCost is null)
            return;
        var canPay = mOwned is { } owned ? owned >= mCost.num : CostText.CanPay(mCost);
        mIcon.Object.Active = mCost.num > 0 || showsZero;
        mLabel.Text = mIcon.Object.Active ? (canPay ? "" : CostText.Red) + StringHelper.Short(mCost.num) : "免费";
        button?.IsDim = Object.Active && (!canPay || isClosed);
        (button?.Object ?? Object).GetAbove<TouchArea>()?.IsGuarded = mCost is { bid: ResourceType.ResourceBid, id: MajorType.Gold, num: > 0 };
        var left = mIcon.Object.Active ? mIcon.Width + gap : 0;
        var width = left + mLabel.PrintedSize.X;
        mIcon.Object.X = (mIcon.Width - width) / 2;
        mLabel.Object.X = left - width / 2;
    }
}
