/*
 * Raises a treasure's growth by one point at a time, giving up another treasure and paying a cost.
 * CommitData puts the present state on the left and, on the right, what Sublimation.Next returns
 * for one more point; null there means the end of growth. mMaterial holds the treasure to be given
 * up and reports each change of it, on which the button is dimmed or lit anew. OnClickConfirm
 * checks and sends the order, and OnUpgraded answers with a short message or, for a new tier or
 * item, with the effect popup.
 */
namespace Sixfold;

/// <summary>The page on which a treasure's growth rises, point by point, until it turns into a better one.</summary>
[ForScripts]
[OnTemplate("Equip/TreasureUpgradeView")]
public sealed class TreasureUpgradeController : TreasurePage
{
    const string rules = """
        1.宝物升华可以提升宝物的强化成长属性
        2.宝物升华品阶分为“普通”“精良”“珍稀”“史诗”“传说”“逆天”，每个品阶有10个分段，当橙色宝物升华到“逆天+10”后，再升华会变成红色宝物
        3.宝物升华所需的材料可以在军团商店中购买
        """;

    [Child("Center/Card/Source")] UITreasureBodyRender mSourceBody;
    [Child("Center/Card/Arrow")] Sprite mArrow;
    [Child("Center/Card/Target")] UITreasureBodyRender mTargetBody;
    [Child("Center/Card/UpgradeLeft")] Sprite mSprUpgradeLeft;
    [Child("Center/Card/UpgradeLeft/Label")] Label mLblUpgradeLeft;
    [Child("Center/Card/UpgradeRight")] Sprite mSprUpgradeRight;
    [Child("Center/Card/UpgradeRight/Label")] Label mLblUpgradeRight;
    [Child("Center/Attribute/Name1")] Label mLblAttributeName1;
    [Child("Center/Attribute/Name2")] Label mLblAttributeName2;
    [Child("Center/Attribute/Right1")] Label mLblAttributeRight1;
    [Child("Center/Attribute/Right1Arrow")] Sprite mSprAttributeRight1Arrow;
    [Child("Center/Attribute/Right1Add")] Label mLblAttributeRight1Add;
    [Child("Center/Attribute/Right2")] Label mLblAttributeRight2;
    [Child("Center/Attribute/Right2")] Fade mTweenAlpha;
    [Child("Center/Progress")] Bar mProgressBar;
    [Child("Center/Progress/Label")] Label mLblProgress;
    [Child("Center/Tips")] Label mLblTips;
    [Child("Bottom/Confirm")] Button mBtnConfirm;
    [Child("Bottom/Material")] TreasureUpgradeMaterialController mMaterial;

    protected override void OnStart()
    {
        // Choosing a piece changes whether the button may be lit, but nothing else on this page,
        // so no full redraw is needed.
        mMaterial.eventHandler = (_, _) => DimWhenMissing();
        base.OnStart();
        this.Observe(mBagModel, BagEventType.START_TREASURE_UPGRADE_SUCCEED, OnUpgraded);
    }

    protected override void CommitData()
    {
        if (mData is not { } treasure || XmlModel.Get<XmlItemTreasure>(treasure.item_id) is not { } row)
            return;
        var next = Sublimation.Next(treasure, XmlModel.GetInstance());
        mSourceBody.Data = treasure;
        // The material view drops its chosen piece when it commits a treasure, so one must be
        // chosen again for the next point.
        mMaterial.Data = treasure;
        mProgressBar.Value = (float)treasure.evolve_exp / Sublimation.Points;
        mLblProgress.Text = $"{treasure.evolve_exp}/{Sublimation.Points}";
        // Null when the treasure has nothing to turn into; the tip is then empty and quality 1
        // merely fills the argument.
        var better = XmlModel.Get<XmlItemTreasure>(row.become_treasure);
        mLblTips.WriteName(better is null ? "" : "升满后化为" + better.name, better?.quality ?? 1);
        mLblAttributeName1.WriteName(row.name, row.quality);
        ShowBadge(mSprUpgradeLeft, mLblUpgradeLeft, treasure);
        mLblAttributeRight1.Text = TreasureHelper.GetGrowthString(treasure);
        ShowNext(row, next);
        ShowCosts();
    }

    public void OnQuestion() => ExplainPopup.Show(rules);

    protected override void ShowCosts()
    {
        // Also redraws the owned amounts, so that costs and button agree.
        mMaterial.ShowCosts();
        DimWhenMissing();
    }

    void DimWhenMissing() =>
        mBtnConfirm.IsDim = mMaterial.MaterialItem is null || (mData is { } treasure && !Sublimation.Cost(treasure, XmlModel.GetInstance()).TrueForAll(CostText.CanPay));

    /// <summary>At the end of all growth nothing stands on the right.</summary>
    void ShowNext(XmlItemTreasure row, TreasureValue? next)
    {
        foreach (var shown in (Component[])[mArrow, mTargetBody, mSprUpgradeRight, mSprAttributeRight1Arrow, mMaterial])
            shown.Object.Active = next is not null;
        mLblAttributeRight1Add.Text = next is null ? "" : TreasureHelper.GetGrowthString(next, isNamed: false);
        var after = next is null ? null : XmlModel.Get<XmlItemTreasure>(next.item_id);
        // Without a next item the row is compared with itself, and RefineText then adds no second
        // value.
        mLblAttributeRight2.Text = RefineText(row, after ?? row);
        // Within the same item the refine values don't change from point to point, so the column
        // pulses only when the next point makes another item.
        Pulse(after is not null && after != row);
        // A next state whose item has no table row is treated as the end as well.
        if (next is null || after is null)
        {
            mLblAttributeName2.WriteName("已达上限", 6);
            mBtnConfirm.Refuse(ButtonState.TopReached);
            return;
        }

        mBtnConfirm.Offer("升华");
        mTargetBody.Data = next;
        mLblAttributeName2.WriteName(after.name, after.quality);
        ShowBadge(mSprUpgradeRight, mLblUpgradeRight, next);
    }

    /// <summary>The column that compares two treasures.</summary>
    void Pulse(bool isComparing)
    {
        if (isComparing)
        {
            mTweenAlpha.Restart();
            return;
        }

        mTweenAlpha.Stop();
        // The fade may have stopped while the text was half transparent.
        mLblAttributeRight2.Alpha = 1;
    }

    static void ShowBadge(Sprite badge, Label points, TreasureValue treasure)
    {
        badge.Picture = $"evolve_{treasure.evolve_lv}";
        points.Text = $"{ColorConfig.GreenString}+{treasure.evolve_exp}";
    }

    /// <summary>What each refining gives, and what it will give once the treasure has become another.</summary>
    static string RefineText(XmlItemTreasure now, XmlItemTreasure then)
    {
        // A lookup accepts an id that occurs twice, where a dictionary would throw; the first
        // value is the one used. Ids missing from the better item simply get no arrow.
        var better = TableText.Rows(then.refine_attr).Where(static item => item.Length > 1).ToLookup(static item => item[0], static item => item[1]);
        return string.Join('\n', TableText.Rows(now.refine_attr).Select(item => item is [var id, var value, ..] && XmlModel.Get<XmlNumericBaseCell>((int)id) is { } cell
            ? $"{cell.display}+ {cell.WriteStored(value)}" + (now != then && better.Contains(id) ? Then(cell, value, better[id].First()) : "") : ""));

    // A rise from 10 to 15 is green; an equal or lower value is white.
    static string Then(XmlNumericBaseCell cell, double now, double then) =>
        $" -> {(then > now ? ColorConfig.GreenString : ColorConfig.WhiteString)}+ {cell.WriteStored(then)}[-]";
    }

    public void OnClickConfirm()
    {
        if (mData is not { } treasure)
            return;
        // The order matters: at the end of growth no material helps, and without a chosen piece
        // the amounts don't matter yet.
        if (Sublimation.Next(treasure, XmlModel.GetInstance()) is null)
            LabelAlert.Show("宝物已经升华到上限");
        else if (mMaterial.MaterialItem is null)
            LabelAlert.Show("先放入一件同类宝物");
        else if (!mMaterial.IsCanUpgrade)
            LabelAlert.Show("材料不足");
        else
            mBagModel.DoStartTreasureUpgrade(treasure.etid, mMaterial.MaterialItem!.etid);
    }

    void OnUpgraded(object? data)
    {
        // Only the first treasure of the answer is looked at; an empty list or a treasure not
        // shown here is ignored.
        if (data is not GetItemTreasureListValue { listvo: [var grown, ..] } || !Shows(grown))
            return;
        // Held before ShowStored refreshes the page, for the comparison and as the starting
        // picture of the effect.
        var before = mData!;
        // From tier 2 with 3 points to tier 2 with 4 only a message is due; reaching tier 3 or
        // another item opens the effect, and the page is refreshed when that closes.
        if ((grown.item_id, grown.evolve_lv) == (before.item_id, before.evolve_lv))
        {
            ShowStored();
            LabelAlert.Show("升华成功！增加1点升华值");
        }
        else
            // The page behind it would tell too early.
            TreasureUpgradeEffectPopup.Show(before, grown, _ => Finish(grown), Object);
        // Sent in both cases, and without waiting for the effect popup to be closed.
        mBagModel.NotifyAnObserver(BagEventType.TREASURE_UPGRADE_SUCCEED_TO_UPDATE);
    }

    void Finish(TreasureValue grown)
    {
        ShowStored();
        TellHost(grown);
    }
}
