/*
 * Shows a costume's values now and at the next level, with the price of that step, and asks
 * DressModel to strengthen it. The success notification starts the hammer, and only when that has
 * struck is the popup drawn again. Changes of the player's riches redraw the costs alone, through
 * ShowCosts, which also decides whether the button can be used.
 */
namespace Sixfold;

/// <summary>Makes a costume better, level by level.</summary>
[ForScripts]
[OnTemplate("Dress/DressStrengthenPopup")]
public sealed class DressStrengthenPopup : SinglePopup<DressStrengthenPopup>
{
    [Child("DressInfo/Card")] UIDressBodyRender mCard;
    [Child("DressInfo/Name")] Label mName;
    [Child("DressInfo/Level")] Label mLevel;
    [Child("DressInfo/Attribute/Label1")] Label mNow;
    [Child("DressInfo/Attribute/Label2")] Label mNext;
    [Child("Expend/None")] SceneObject mNone;
    [Child("Expend/RemainStone")] Label mRemain;
    [Child("Expend/Silver")] PriceTag mSilver;
    [Child("Expend/Stone")] PriceTag mStone;
    [Child("Strengthen")] Button mStrengthen;
    [Child("DressInfo/Hammer")] HammerShow mHammer;

    readonly DressModel mModel = ModelManager.GetModel<DressModel>();
    EquipDressValue? mData;

    public static void Show(EquipDressValue dress)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mData = dress;
        popup.InvalidNow();
    }

    /// <summary>
    /// Needs the costume that Show has set.
    /// </summary>
    public void OnStrengthen() => mModel.DoStrengthen(mData!.etid);

    protected override void OnStart()
    {
        // The costume sent along is not used; the popup goes on with the one it was opened for.
        this.Observe(mModel, DressEventType.STRENGTHEN_SUCCEED, _ => PlayEffect());
        this.Observe(mModel, DressModel.ARRIVED, _ => InvalidNow());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => ShowCosts());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_DIRECT, _ => ShowCosts());
        base.OnStart();
    }

    /// <summary>A hammer strikes the costume; then it shows what it has become.</summary>
    public void PlayEffect()
    {
        // Stays off until the hammer is done, so no second request can be sent from this button
        // while it strikes.
        mStrengthen.Enabled = false;
        mHammer.Play(() =>
        {
            mStrengthen.Enabled = true;
            EffectManager.ShowName("strengthen_succ", Object, DepthConfig.Alert);
            // Without a template the growth text is left out, but the popup is still drawn anew.
            if (XmlModel.Get<XmlDress>(mData?.item_id ?? 0) is { } row)
                LabelPopup.Show(DressText.Growth(row), '\n');
            InvalidNow();
        });
    }

    protected override void CommitData()
    {
        if (mData is not { } dress || XmlModel.Get<XmlDress>(dress.item_id) is not { } row)
            return;
        mCard.Data = dress;
        DressText.WriteTitle(mName, mLevel, row, dress.level);
        mNow.Text = DressText.Lines(row, dress.level);
        // Six lines, to stand beside the six values on the left. DressText.Lines is used
        // unfiltered here, so both columns keep the same order and a value of zero keeps its line.
        mNext.Text = DressRules.NextLevel(XmlModel.GetInstance(), dress) is null ? "Max\nMax\nMax\nMax\nMax\nMax" : DressText.Lines(row, dress.level + 1);
        ShowCosts();
    }

    /// <summary>Again whenever the player's riches change.</summary>
    void ShowCosts()
    {
        // The observers can call this before Show has set a costume.
        if (mData is not { } dress)
            return;
        // Costs are indexed by the level already reached: at level 3 this is LV[3], the price of
        // level 4. With ten entries, level 10 has none.
        var cost = DressRules.NextLevel(XmlModel.GetInstance(), dress);
        mNone.Active = cost is null;
        mSilver.Object.Active = mStone.Object.Active = cost is not null;
        mRemain.Text = $"拥有{XmlModel.Get<XmlItemDirect>(DressRules.Brocade)?.name} {ColorConfig.GreenString}{ModelManager.GetModel<GlobalModel>().GetDirectCountByID(DressRules.Brocade)}";
        if (cost is null)
        {
            mStrengthen.Refuse(ButtonState.TopReached);
            return;
        }

        mStrengthen.Offer("强化");
        // The order in the table counts: the first price goes to the silver tag, the second to the
        // stone tag, so a cost needs at least two.
        var prices = ResourceValue.ParseAll(cost);
        mSilver.Show(prices[0]);
        mStone.Show(prices[1]);
        // One price that cannot be paid is enough to dim the button.
        mStrengthen.IsDim = prices.Exists(static price => !CostText.CanPay(price));
    }
}
