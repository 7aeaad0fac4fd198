/*
 * Holds one stone and shows its attributes, the price of identifying it and whether a perfect
 * identification is offered. A stone gets in through the list, the automatic button, a success
 * event or the model's SelectStone, and each way ends in SetIdentifyItem, which redraws the whole
 * upper part. The chosen quality lives in the model as IdentifyQuality1; changing it empties the
 * place and starts the automatic choice from the beginning.
 */
namespace Sixfold;

/// <summary>
/// Shows what identifying a stone costs. It asks no server for that: scripts do,
/// and it shows whatever comes as <see cref="StoneEventType.IDENTIFY_SUCCEED"/>.
/// </summary>
[ForScripts]
[OnTemplate("Stone/StoneModule", "Identify")]
public sealed class StoneIdentifyController : UIScriptBehaviour
{
    internal const string Menu = "StoneGradePopup";

    const int allLines = 3;
    const int effectDepth = 15;

    [Child("Top/Item")] UIStonePart mItem;
    [Child("Top/Attribute")] Label mStoneAttribute;
    [Child("Top/Tips")] SceneObject mIdentifyTips1;
    [Child("Top/Perfect")] Toggle mPerfect;
    [Child("Top/Perfect/Price")] Label mPerfectPrice;
    [Child("Top/BookNumber")] Label mBookNumber;
    [Child("Top/Quality")] Button mQuality;

    readonly StoneModel mModel = ModelManager.GetModel<StoneModel>();
    UIStoneFilterPopup? mFilterPopup;

    /// <summary>Which of the candidates comes next.</summary>
    int mAutoIndex;

    public static string GetQualityString(int quality) => StoneText.Numeral(quality) is { Length: > 0 } number ? number + "重" : "";

    /// <summary>The same in its colour: grades are counted from green on.</summary>
    internal static string Say(int quality) => QualityName.Markup(quality + 1) + GetQualityString(quality);

    protected override void OnStart()
    {
        mPerfect.Changed.Add(OnChangePerfect);
        this.Observe(mModel, StoneEventType.IDENTIFY_SUCCEED, OnIdentifySucceed);
        base.OnStart();
        CheckDefault();
    }

    public void OnItem() => UIStoneListPopup.Pick(Object.GetAbove<StoneController>()!.Object, mModel.GetIdentifyStones(mModel.IdentifyQuality1, mItem.value?.etid ?? 0), Pick);

    protected override void OnShown()
    {
        // A showing before the start is skipped, because OnStart calls CheckDefault itself.
        if (mIsStart && mModel.SelectStone is not null)
            CheckDefault();
    }

    /// <summary>Takes over the stone with which the page was opened.</summary>
    public void CheckDefault()
    {
        var stone = mModel.SelectStone;
        // Cleared once taken, so that the next showing doesn't put the same stone in again.
        mModel.SelectStone = null;
        // Must come before SetIdentifyItem, because changing the quality empties the place.
        // Without a stone or its row the quality stays as it was.
        ChangeIdentifyQuality(stone is null ? mModel.IdentifyQuality1 : XmlModel.Get<XmlFushi>(stone.item_id)?.quality ?? mModel.IdentifyQuality1);
        if (stone is not null)
            SetIdentifyItem(stone);
    }

    public void ChangeIdentifyQuality(int quality)
    {
        mModel.IdentifyQuality1 = quality;
        mQuality.Text = Say(quality);
        mAutoIndex = 0;
        SetIdentifyItem(null);
    }

    void SetIdentifyItem(StoneValue? stone)
    {
        var row = stone is null ? null : XmlModel.Get<XmlFushi>(stone.item_id);
        mItem.Put(stone, row);
        mIdentifyTips1.Active = row is null;
        mStoneAttribute.Text = row is null ? "" : StoneText.AttributesOf(stone!);
        // The stone's level is the index of the cost row and the fourth number is the price: level
        // 2 reads the third row. A missing or shorter row shows 0.
        var cost = TableText.Rows(row?.normal_cost).ElementAtOrDefault(stone?.level ?? 0);
        mBookNumber.Text = row is null ? "" : $"鉴定花费:  {(cost?.Length > 3 ? cost[3] : 0)}";
        var lines = stone?.wash_add?.Length ?? 0;
        // With is_can 1 and three attributes there is no perfect identification; with is_can 1 and
        // two, or is_can 2 and three, there is. A row exists only when there is a stone, which is
        // why stone needs no null check here.
        var canBePerfect = row is not null && stone!.is_can != 0 && (stone.is_can, lines) != (1, allLines);
        mPerfect.Object.Active = canBePerfect;
        // The row is picked by the number of attributes, and its second number is the price: a
        // stone with one attribute reads the second row.
        mPerfectPrice.Text = canBePerfect && TableText.Rows(row!.perfect_cost).ElementAtOrDefault(lines) is [_, var price, ..] ? $"{price}" : "0";
    }

    void Pick(StoneValue stone)
    {
        mAutoIndex = 0;
        SetIdentifyItem(stone);
    }

    public void OnClickIdentify()
    {
        if (mItem.value is null)
            LabelAlert.Show("请先放入一块符石!");
        else if (mItem.value.is_can == 0)
            LabelAlert.Show("符石已达到鉴定的最大等级!");
    }

    /// <summary>One after the other.</summary>
    public void OnClickAutoPut()
    {
        var stones = mModel.GetIdentifyStones(mModel.IdentifyQuality1, 0);
        // The count is checked first, as a remainder by zero would throw. With three candidates
        // the index gives 0, 1, 2 and then 0 again. SetIdentifyItem is called directly because
        // Pick would reset the index.
        if (stones.Count == 0)
            LabelAlert.Show("没有可鉴定的符石!");
        else
            SetIdentifyItem((StoneValue)stones[mAutoIndex++ % stones.Count]!);
    }

    public void OnClickQuality()
    {
        // Made at the first press and kept. When Make gives nothing, the next press tries again.
        mFilterPopup ??= UIStoneFilterPopup.Make(Menu, Object, (_, quality) => ChangeIdentifyQuality((int)quality!));
        mFilterPopup?.Open(mModel.IdentifyQuality1);
    }

    static void OnChangePerfect(Toggle toggle)
    {
        if (toggle.IsOn)
            Alert.Show("使用完美鉴定可100%鉴定出下一项属性", "");
    }

    void OnIdentifySucceed(object? data)
    {
        EffectManager.PlayOnce("Mirror", "", mItem.Object, new Vector2(110), 12, effectDepth);
        EffectManager.PlayOnce("Strengthen", "hit_", mStoneAttribute.Object, new Vector2(180, 160), 12, effectDepth);
        // Data that is no StoneValue becomes null here and empties the place.
        SetIdentifyItem(data as StoneValue);
    }
}
