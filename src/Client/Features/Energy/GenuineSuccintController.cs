namespace Sixfold;

/// <summary>The page on which an orb becomes a better one: what it is, what it will be, and what that costs.</summary>
[ForScripts]
[OnTemplate("Genuine/GenuineSuccinctView")]
public sealed class GenuineSuccintController : DataView<GenuineValue>
{
    const int stone = 12133;

    /// <summary>From here on the condition is green, whatever it asks.</summary>
    const int highLevel = 40;

    [Child("Top/NowGenuine")] UIGenuineSuccintItemRenderer mNowItem;
    [Child("Top/NewGenuine")] UIGenuineSuccintItemRenderer mNewItem;
    [Child("Center/Item")] UIHeroReliveMaterialItemRenderer mItemMaterial;
    [Child("Bottom/Price")] PriceTag mPrice;
    [Child("Center/Condition")] Label mLblCondition;

    readonly GenuineModel mModel = ModelManager.GetModel<GenuineModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    long mNeedSilver;

    /// <summary>Hears "OnClickCancel", or "OnClickView" once the player has seen the new orb.</summary>
    public TypeEventHandler? Handler { get; set; }

    protected override void OnStart()
    {
        this.Observe(mModel, GenuineEventType.ON_UP_ENERGY_QULITY_SUCCEED, OnUpEnergyQulitySucceed);
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_USER_AFTER, _ => ShowCosts());
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_DIRECT, _ => ShowCosts());
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not { } orb || XmlModel.Get<XmlZhenqi>(orb.item_id) is not { } row)
            return;
        // Copies: in a list the marks of these two would turn the player's own orb into an offer.
        mNowItem.Data = ObjectHelper.Copy(orb);
        mNewItem.Data = new GenuineValue { item_id = row.quality_up, level = orb.level };
        mLblCondition.Text = $"{CostText.Colour(orb.level >= highLevel)}需要真气等级达到{row.quality_lv}级";
        ShowCosts();
    }

    public void OnCancel() => Handler?.Invoke("OnClickCancel", null);

    void ShowCosts()
    {
        if (mData is not { } orb || XmlModel.Get<XmlZhenqi>(orb.item_id) is not { } row)
            return;
        var costs = ResourceValue.ParseAll(row.quality_cost);
        foreach (var cost in costs)
            if (cost.id == stone)
                mItemMaterial.Data = new ResourceNumValue { info = cost, num = mGlobalModel.GetDirectCountByID(stone) };
            else
                mNeedSilver = cost.num;
        mPrice.isClosed = orb.level < row.quality_lv || !costs.TrueForAll(CostText.CanPay);
        mPrice.Show(ResourceValue.Silver(mNeedSilver));
    }

    public void OnClickConfirm()
    {
        if (GlobalModel.GetUser().silver < mNeedSilver)
            ItemAlert.Show(ItemAlert.SILVER, 0);
        else if (mData is { } orb)
            mModel.DoUpEnergyQuality(orb.etid);
    }

    /// <summary>The better orb goes to the end of the store.</summary>
    void OnUpEnergyQulitySucceed(object? data)
    {
        if (data is not GenuineValue risen || mGlobalModel.GetGenuineByTID(risen.etid) is not { } stored)
            return;
        mGlobalModel.RemoveGenuine(stored);
        mGlobalModel.AddGenuine(stored);
        mGlobalModel.UpdateGenuine(risen);
        if (mGlobalModel.GetHeroByHPos(risen.hpos) is { } wearer)
            HeroHelper.InvalidateAttributeCache(wearer.htid);
        risen.shop = 1;
        GenuineAlert.Show(risen, (_, orb) => Handler?.Invoke("OnClickView", orb), "关闭", "关闭", false, "");
    }
}
