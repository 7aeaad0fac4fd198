/*
 * Compares a treasure's present refining step with the next one and sends the wish to refine.
 * CommitData fills both sides and leaves the costs to ShowCosts, which also runs alone when the
 * player's data change. OnRefine checks the limit and the silver before it asks the bag model. The
 * success comes back to OnRefineSucceed, which plays the effect first and then refreshes page and
 * host.
 */
namespace Sixfold;

/// <summary>The page on which a treasure is refined, one step at a time: as it is, and as it will be.</summary>
[ForScripts]
[OnTemplate("Equip/TreasureRefineView")]
public sealed class TreasureRefinePopup : TreasurePopupPage
{
    [Child("Content/Card/Source")] UITreasureBodyRender mSourceBody;
    [Child("Content/Card/Target")] UITreasureBodyRender mTargetBody;
    [Child("Content/Attribute/Source")] TreasureRefineAttribute mSourceAttribute;
    [Child("Content/Attribute/Target")] TreasureRefineAttribute mTargetAttribute;
    [Child("Border/Bottom/SilverCost")] PriceTag mSilverCost;
    [Child("Border/Bottom/Material/ScrollView/ListContent")] UIListContent mListContent;
    [Child("Border/Bottom/Refine")] Button mRefine;

    /// <summary>
    /// Without a treasure or its row this is false, because a comparison with null fails. With a
    /// limit of 10, step 10 is the highest and step 9 is not.
    /// </summary>
    bool IsHighest => mData is { } treasure && treasure.refine >= XmlModel.Get<XmlItemTreasure>(treasure.item_id)?.refine_limitlv;

    protected override void OnStart()
    {
        base.OnStart();
        // Must follow the base call, which sets mBagModel.
        this.Observe(mBagModel, BagEventType.REFINE_SUCCEED, OnRefineSucceed);
    }

    protected override void CommitData()
    {
        if (mData is not { } treasure || XmlModel.Get<XmlItemTreasure>(treasure.item_id) is not { } row)
            return;
        mSourceBody.Data = mTargetBody.Data = treasure;
        mSourceAttribute.SetName(row);
        mTargetAttribute.SetName(row);
        mSourceAttribute.SetRefine(treasure.refine);
        // At the limit both sides show the same step.
        mTargetAttribute.SetRefine(treasure.refine + (IsHighest ? 0 : 1));
        mSourceAttribute.SetRefineAttribute(treasure.refine > 0 ? TreasureHelper.GetRefineAttributeString(treasure) : "尚未精炼");
        mTargetAttribute.SetRefineAttribute(IsHighest ? "已达上限" : TreasureHelper.GetNextRefineAttributeString(treasure));
        ShowCosts();
    }

    protected override void ShowCosts()
    {
        // The player's data can change before a treasure has been set.
        if (mData is not { } treasure)
            return;
        // At the limit the list is empty, which also clears the materials of the last step.
        var materials = IsHighest ? [] : TreasureHelper.CalculateRefineItemCost(treasure);
        mSilverCost.Object.Active = !IsHighest;
        if (IsHighest)
            mRefine.Refuse(ButtonState.TopReached);
        else
        {
            mRefine.Offer("精炼");
            // One material short is enough to close the silver tag, for example num 3 against an
            // info.num of 5.
            mSilverCost.isClosed = materials.Exists(static cost => cost.num < cost.info.num);
            mSilverCost.Show(ResourceValue.Silver(TreasureHelper.CalculateRefineSilverCost(treasure)));
        }

        mListContent.DataProvider = new ListCollection(materials);
    }

    public void OnRefine()
    {
        if (mData is not { } treasure)
            return;
        if (IsHighest)
            LabelAlert.Show("该宝物精炼已达上限");
        else if (Player.User.silver < TreasureHelper.CalculateRefineSilverCost(treasure))
            ItemAlert.Show(ItemAlert.SILVER, 0);
        else
            mBagModel.DoRefine(treasure.etid);
    }

    void OnRefineSucceed(object? data)
    {
        // If another treasure is on show by now, Shows has told the host already, and no effect is
        // played.
        if (data is not TreasureValue refined || !Shows(refined))
            return;
        TreasureRefineSuccPopup.ShowEffect(() =>
        {
            TreasureRefineSuccPopup.Show(refined);
            // The page may have gone while the effect ran; the result is still shown, but there is
            // nothing left to refresh.
            if (IsDestroyed)
                return;
            ShowStored();
            TellHost(refined);
        });
    }
}
