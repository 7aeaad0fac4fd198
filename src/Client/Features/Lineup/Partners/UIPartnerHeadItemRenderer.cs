/*
 * Draws one partner slot as locked, marked, occupied or empty, in that order of precedence. For a
 * locked slot ShowLock works out from the XmlLittleFriend row and the user's level and VIP whether
 * it can be bought, and keeps the answer in mCanBuy, mIsCanForwardBuy and mBuyTips. OnClick reads
 * these fields later, so CommitData clears them before each drawing. A touch leaves through
 * eventHandler or ends in an alert.
 */
namespace Sixfold;

/// <summary>A place for a partner: who stands there, or what opens it.</summary>
[ForScripts]
[OnTemplate("Formation/PartnerHeadItemRenderer")]
public sealed class UIPartnerHeadItemRenderer : UIItemRenderer
{
    /// <summary>
    /// Taken from hpos to get the id of the XmlLittleFriend row: slot 7 reads row 1.
    /// </summary>
    const int beforeFirst = 6;

    /// <summary>Up to this row level or VIP are enough, from then on both are asked for.</summary>
    const int lastEasyRow = 9;

    /// <summary>Where the words of a closed place leave room for its price.</summary>
    const float middleLine = -2;
    const float lastLine = -27;

    [Child("Highlight")] SceneObject mHighlight;
    [Child("Head")] HeroHead mHead;
    [Child("Shine")] SceneObject mShine;
    [Child("Locker")] SceneObject mLocker;
    [Child("Locker/Open")] Label mOpen;
    [Child("Locker/OpenVip")] Label mOpenVip;
    [Child("Locker/Price")] PriceTag mPrice;
    [Child("Addition")] SceneObject mAddition;
    [Child("Partner")] SceneObject mPartner;
    [Child("Flag")] SceneObject mGoRedDot;

    bool mCanBuy;
    bool mIsCanForwardBuy;
    string mBuyTips = "";

    protected override void CommitData()
    {
        foreach (var part in (SceneObject[])[mHighlight, mShine, mLocker, mAddition, mPartner, mGoRedDot])
            part.Active = false;
        mHead.Show(0);
        (mCanBuy, mIsCanForwardBuy, mBuyTips) = (false, false, "");
        if (mData is not FormationItemValue slot)
            return;
        mHighlight.Active = slot.isSelected;
        if (slot.isLock)
            ShowLock(slot);
        else if (slot.isPartner)
            mPartner.Active = true;
        else if (slot.hero is { } hero)
            mHead.Show(hero.hero_id);
        else
            (mAddition.Active, mGoRedDot.Active) = (true, !slot.isCheckOthers);
    }

    /// <summary>It covers the whole place, so it must also tell why nothing can be bought.</summary>
    public void OnBuy() => OnClick();

    void ShowLock(FormationItemValue slot)
    {
        mLocker.Active = true;
        (mOpen.Text, mOpenVip.Text) = ("开放", $"{slot.lockLevel}级");
        mPrice.Object.Active = false;
        if (XmlModel.Get<XmlLittleFriend>(slot.hpos - beforeFirst) is not { } row)
            return;
        mIsCanForwardBuy = row.buyOrnot == 1;
        // A row without a VIP demand opens by level, and only buyOrnot decides whether it can be
        // bought earlier; mCanBuy stays false.
        if (row.vip < 1)
        {
            mBuyTips = $"{row.type}级开放或购买开放";
            mShine.Active = mIsCanForwardBuy;
            ShowPrice(row, lastLine);
            return;
        }

        var user = GlobalModel.GetUser();
        var (isVip, isGrown) = (user.vip_lv >= row.vip, user.level >= row.type);
        // With vip 3 and type 40, a user of VIP 3 and level 20 may buy row 9, where one of the two
        // is enough, but not row 10.
        mCanBuy = row.id <= lastEasyRow ? isVip || isGrown : isVip && isGrown;
        mShine.Active = mCanBuy;
        mOpenVip.Text = "";
        mOpen.Text = mCanBuy ? "购买\n\n开放" : "无法\n\n购买";
        mBuyTips = mCanBuy ? "" : $"需达到vip{row.vip}{(row.id <= lastEasyRow ? "或者达到" : "并且达到")}{row.type}级";
        ShowPrice(row, middleLine);
    }

    void ShowPrice(XmlLittleFriend row, float line)
    {
        // Reads both flags, so ShowPrice may only be called once they are set.
        mPrice.Object.Active = mCanBuy || mIsCanForwardBuy;
        mPrice.Object.Y = line;
        if (ResourceValue.Parse(row.spend) is { } price)
            mPrice.Show(price);
    }

    protected override void OnClick()
    {
        if (mData is not FormationItemValue slot)
            return;
        // Another player's slot reports a plain touch even when it is locked, so it leads neither
        // to a purchase nor to an alert. A locked slot of one's own whose row is missing has no
        // flags and no words, and the touch does nothing.
        if (slot.isCheckOthers || !slot.isLock)
            eventHandler?.Invoke(FormationEventType.CLICK_HEAD, slot);
        else if (mCanBuy || mIsCanForwardBuy)
            OnClickBuy();
        else if (mBuyTips.Length > 0)
            LabelAlert.Show(mBuyTips);
    }

    void OnClickBuy() => eventHandler?.Invoke(FormationEventType.BUY_PARTNER_POS, mData);
}
