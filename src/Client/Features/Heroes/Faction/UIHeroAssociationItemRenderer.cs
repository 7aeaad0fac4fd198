/*
 * Draws one side for a hero in one of three states: it belongs here, to the other side, or to
 * none. The state decides the tint, the texts, the button's name and the costs. A tap on the
 * button first checks the silver that the last drawing found necessary, then hands this cell to
 * eventHandler, whose owner decides what happens.
 */
namespace Sixfold;

/// <summary>One side: what it does, and what joining it, rising in it or leaving for it costs.</summary>
[ForScripts]
public sealed class UIHeroAssociationItemRenderer : Cell<HeroValue>
{
    public const string CHOOSE = "OnClickChoose";
    const int resetPrice = 10000;

    /// <summary>1 or 2.</summary>
    public int type;

    [Child] Sprite mGround;
    [Child("Background/Bg1")] Sprite mBg1;
    [Child("Background/Bg2")] Sprite mBg2;
    [Child("Background/Icon")] Sprite mIcon;
    [Child("Confirm")] Button mConfirm;
    [Child("Cost1")] Label mCost1;
    [Child("Cost1/Item")] UIGoodsItemRenderer mItem1;
    [Child("Cost2")] Label mCost2;
    [Child("Cost2/Item")] UIGoodsItemRenderer mItem2;
    [Child("Desc")] Label mDesc;
    [Child("Desc/Title")] Label mTitle;

    /// <summary>
    /// Set by each drawing from the second cost, and read when the button is tapped.
    /// </summary>
    long mNeedSilver;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    protected override void OnStart()
    {
        foreach (var item in (ReadOnlySpan<UIGoodsItemRenderer>)[mItem1, mItem2])
        {
            item.eventHandler = UIGoodsItemRenderer.ShowTapped;
            item.HasNumber = item.GoodName.Object.Active = false;
        }

        mConfirm.Clicked.Add(OnClickConfirm);
        // Owned amounts decide the colours and the dimming, so a change to the user draws the cell
        // again.
        this.Observe(Player, GlobalEventType.UPDATE_USER_AFTER, _ => InvalidNow());
        base.OnStart();
    }

    protected override void Show(HeroValue hero)
    {
        if (FactionSide.Of(type, hero.race_level) is not { } side)
            return;
        // With race_type 0 both are false: the hero is free to join.
        var (isOwn, isOther) = (hero.race_type == type, hero.race_type != 0 && hero.race_type != type);
        var tint = isOther ? ColorConfig.Gray : ColorConfig.White;
        mGround.Tint = mBg1.Tint = mBg2.Tint = mIcon.Tint = tint;
        mTitle.Text = side.Name + "加成";
        mDesc.Text = isOwn
            ? $"{side.Name}值: {ColorConfig.GreenString}{Math.Min(hero.race_level, FactionSide.LastLevel)}级[-]\n{side.Describe()}"
            : $"未激活\n{side.Gain}\n{side.Loss}\n[00ff00]属性加成[-]";
        mConfirm.Text = isOther ? "重置" : !isOwn ? side.Name : hero.race_level < FactionSide.LastLevel ? "升级" : "已满级";
        // Costs come from the row of the hero's present level. At the last level the list is
        // empty, which hides both costs.
        var costs = isOther ? [ResourceValue.Gold(resetPrice)]
            : hero.race_level < FactionSide.LastLevel ? ResourceValue.ParseAll(side.Costs) : [];
        mNeedSilver = isOther ? 0 : costs.ElementAtOrDefault(1)?.num ?? 0;
        Show(mCost1, mItem1, costs.ElementAtOrDefault(0));
        Show(mCost2, mItem2, costs.ElementAtOrDefault(1));
        // TrueForAll holds for an empty list, so the count is checked apart; otherwise the button
        // would look usable at full level.
        mConfirm.IsDim = costs.Count == 0 || !costs.TrueForAll(CostText.CanPay);
    }

    static void Show(Label label, UIGoodsItemRenderer item, ResourceValue? cost)
    {
        label.Object.Active = cost is not null;
        if (cost is null)
            return;
        var owned = Player.Owned(cost) ?? 0;
        item.Data = cost.ToValueByBID(owned);
        label.Text = cost.bid == ResourceType.DirectBid ? CostText.Of(owned, cost.num) : CostText.Price(cost);
    }

    void OnClickConfirm()
    {
        // A reset needs 0 silver here, so its tap goes on to the handler, which asks first.
        if (Player.User.silver < mNeedSilver)
            ItemAlert.Show(ItemAlert.SILVER, 0);
        else
            eventHandler?.Invoke(CHOOSE, this);
    }
}
