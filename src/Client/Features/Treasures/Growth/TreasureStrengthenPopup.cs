/*
 * Feeds chosen treasures to the one shown, for silver. CommitData draws the treasure and ShowFood
 * works out from mSelectItems what the food would bring, leaving the price in mNeedSilver and the
 * promised gain in mChangeAttribute. Food comes from the chooser through ConfirmHandler or from
 * OnAutoAdd, and each change of it needs a redraw, or those two fields go stale. OnStrengthen
 * sends the order; the success event plays the show and only then clears the food and refreshes
 * the page.
 */
using System.Collections;

namespace Sixfold;

/// <summary>The page on which a treasure is fed with others.</summary>
[ForScripts]
[OnTemplate("Equip/TreasureStrengthenView")]
public sealed class TreasureStrengthenPopup : TreasurePopupPage
{
    const int most = 10;
    /// <summary>
    /// Silver for each point of experience that the food gives.
    /// </summary>
    const int silverForExperience = 15;

    [Child("Content/TreasureInfo/TreasureBodyRender")] UITreasureBodyRender mBodyRender;
    [Child("Content/TreasureInfo/Attribute")] TreasureStrengthenAttribute mAttribute;
    [Child("Content/Text/SilverCost")] PriceTag mSilverCost;
    [Child("Content/Text/ExpCount")] Label mExpCount;
    [Child("Border/Bottom/Strengthen")] Button mStrengthen;
    [Children("Content/Material")] TreasureStrengthenMaterial[] mMaterials = [];

    /// <summary>Of a stack one for each piece.</summary>
    readonly List<TreasureValue> mSelectItems = [];
    long mNeedSilver;

    /// <summary>What the last choice promises, to be told once it has come true.</summary>
    string mChangeAttribute = "";

    /// <summary>Another treasure begins without food, and so does one that has been fed. What is gone can't be eaten.</summary>
    public override object? Data
    {
        set
        {
            // Compared before base.Data takes the new value, while mData is still the former
            // treasure. A change of id, level or experience counts as new; the same state set
            // again keeps the food that the player still owns.
            var isNew = StateOf(mData) != StateOf(value as TreasureValue);
            mSelectItems.RemoveAll(food => isNew || Player.GetTreasureByTID(food.etid) is null);
            base.Data = value;
        }
    }

    /// <summary>Whether there is silver for one more piece, and still a level to reach.</summary>
    internal static bool CanUse(TreasureValue treasure, IEnumerable<TreasureValue> chosen, TreasureValue more)
    {
        // The level is judged by the food chosen so far, the silver with the new piece included.
        // With 100 gained and a piece worth 20, the player needs 120 * 15 = 1800 silver. A
        // treasure without a table row has no level_max, the comparison is false and nothing may
        // be added.
        var gained = chosen.Sum(static food => TreasureHelper.CalculateExperience(food));
        return treasure.level + TreasureHelper.CalculateLevelIncrease(treasure, gained) < XmlModel.Get<XmlItemTreasure>(treasure.item_id)?.level_max
            && (long)(gained + TreasureHelper.CalculateExperience(more)) * silverForExperience <= Player.User.silver;
    }

    protected override void OnStart()
    {
        foreach (var place in mMaterials)
            place.Object.Clicked.Add(OnChoose);
        base.OnStart();
        this.Observe(mBagModel, BagEventType.STRENGTHEN_SUCCEED, OnStrengthenSucceed);
    }

    protected override void CommitData()
    {
        if (mData is not { } treasure || XmlModel.Get<XmlItemTreasure>(treasure.item_id) is not { } row)
            return;
        mBodyRender.Data = treasure;
        mAttribute.SetName(row.name, row.quality);
        mAttribute.SetAddition(treasure.refine);
        mAttribute.SetAttribute(TreasureHelper.GetBaseAttributeString(treasure));
        mAttribute.SetSkill(TreasureHelper.GetAwawkeAttributeString(treasure));
        ShowFood(treasure);
    }

    static (int?, int?, int?) StateOf(TreasureValue? treasure) => (treasure?.etid, treasure?.level, treasure?.exp);

    void ShowFood(TreasureValue treasure)
    {
        // Past the end of the list the place gets null and is shown empty.
        for (var i = 0; i < mMaterials.Length; i++)
            mMaterials[i].SetTreasure(mSelectItems.ElementAtOrDefault(i));
        var gained = mSelectItems.Sum(static food => TreasureHelper.CalculateExperience(food));
        var levels = TreasureHelper.CalculateLevelIncrease(treasure, gained);
        var next = TreasureHelper.NextLevel(treasure);
        // Must be set before ShowCosts, which reads it; the multiplication is done in long.
        mNeedSilver = (long)gained * silverForExperience;
        ShowCosts();
        mStrengthen.OfferUntilTop("强化", next == 0);
        mExpCount.Text = gained > 0 ? $"获得经验: {StringHelper.Short(gained)}" : "";
        mAttribute.SetLevel(treasure.level + levels);
        mAttribute.SetExpLabel(treasure.exp, next);
        // At the top next is 0, so the bar is set full without dividing. Below it, 30 of 120 gives
        // 0.25, and 60 gained sets the light to 0.75; food for more than one level takes the
        // light's value past 1.
        mAttribute.SetExpProgress(next == 0 ? 1 : (float)treasure.exp / next);
        mAttribute.SetExpLight(next == 0 || gained == 0 ? 0 : (float)(treasure.exp + gained) / next);
        mAttribute.SetAttributeChange(levels > 0 ? TreasureHelper.GetLevelupAttributeString(treasure, levels) : null);
        // Kept now because it is told only after success, when the stored treasure has already
        // risen.
        mChangeAttribute = levels > 0 ? TreasureHelper.GetLevelupAttributeLabel(treasure, levels) : "";
    }

    protected override void ShowCosts()
    {
        mSilverCost.Object.Active = mNeedSilver > 0;
        mSilverCost.Show(ResourceValue.Silver(mNeedSilver));
    }

    void OnChoose()
    {
        if (mData is { } treasure)
            StrengthenMaterialPopup.Show(treasure, mSelectItems, ConfirmHandler, false, false, true);
    }

    void ConfirmHandler(object? chosen)
    {
        // The chooser may answer after this page has gone.
        if (IsDestroyed)
            return;
        mSelectItems.Clear();
        mSelectItems.AddRange((chosen as IList ?? Array.Empty<object>()).OfType<TreasureValue>());
        InvalidNow();
    }

    /// <summary>Fills the free places, beginning with the plainest food, as long as it helps.</summary>
    public void OnAutoAdd()
    {
        if (mData is not { } treasure || XmlModel.Get<XmlItemTreasure>(treasure.item_id) is not { } row)
            return;
        // Plainest quality first, each stack is spread into single pieces, less those already
        // chosen. Of a stack of 14 with 3 chosen, 10 - 3 = 7 more are offered, and Take keeps the
        // whole choice within ten. ToList finishes the count before the loop below adds to
        // mSelectItems, which the query reads.
        var food = Player.GetExpMaterialTreasures(row.minor_type, treasure.etid).OrderBy(static item => XmlModel.Get<XmlItemTreasure>(item.item_id)?.quality)
            .SelectMany(item => Enumerable.Repeat(item, Math.Min((int)item.num, most) - mSelectItems.Count(chosen => chosen == item))).Take(most - mSelectItems.Count).ToList();
        if (food.Count == 0 && mSelectItems.Count == 0)
            LabelAlert.Show("没有可以作为材料的宝物");
        // The first piece goes in unchecked, so that OnStrengthen can say whether level or silver
        // stands in the way. A piece that doesn't fit is passed over, not the end of the loop: a
        // later one may give less experience and still fit.
        foreach (var item in food)
            if (mSelectItems.Count == 0 || CanUse(treasure, mSelectItems, item))
                mSelectItems.Add(item);
        InvalidNow();
    }

    public void OnStrengthen()
    {
        if (mData is not { } treasure)
            return;
        // Only the first obstacle is told. Several pieces of one stack repeat its id in the order,
        // as in "7,7,9".
        if (mSelectItems.Count == 0)
            LabelAlert.Show("请选择作为强化材料的宝物");
        else if (treasure.level >= XmlModel.Get<XmlItemTreasure>(treasure.item_id)?.level_max)
            LabelAlert.Show("当前宝物已达到顶级");
        else if (Player.User.silver < mNeedSilver)
            ItemAlert.Show(ItemAlert.SILVER, 0);
        else
            mBagModel.DoStrengthen(treasure.etid, string.Join(',', mSelectItems.Select(static food => food.etid)));
    }

    void OnStrengthenSucceed(object? data)
    {
        if (data is not TreasureValue grown || !Shows(grown))
            return;
        // The food stays in its places until the show ends, because the show flies the filled
        // ones. The gain is told before CleanMaterial, since a redraw without food empties
        // mChangeAttribute.
        ShowEffect(() =>
        {
            if (mChangeAttribute.Length > 0)
                LabelPopup.Show(mChangeAttribute);
            CleanMaterial();
            ShowStored();
            TellHost(grown);
            EffectManager.ShowName("strengthen_succ", Object, DepthConfig.Alert);
        });
    }

    public void ShowEffect(Action? onFinish) =>
        FeedingShow.Play(Object, mMaterials.Where(static place => place.IsFilled).Select(static place => place.Object), mBodyRender.Object, onFinish);

    public override void Reset(TreasureValue value)
    {
        // Dropped even when the same treasure comes back, unlike in the Data setter.
        mSelectItems.Clear();
        base.Reset(value);
    }

    public void Hide() => Close();

    /// <summary>Puts the food back.</summary>
    public void CleanMaterial()
    {
        mSelectItems.Clear();
        InvalidNow();
    }
}
