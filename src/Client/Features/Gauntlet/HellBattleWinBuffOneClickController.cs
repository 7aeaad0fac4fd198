/*
 * Lets the player pick a bonus for each group of skipped passes and sends the picks together.
 * mChooseList holds one entry per group, and the model's UseStar is lowered as picks are made, so
 * the stars on show are what is left after them. CommitData makes the first picks, OnChoose
 * changes them, and OnConfirm sends them.
 */
namespace Sixfold;

/// <summary>After passes were skipped: a bonus for every three of them. It stays until they are chosen.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleOneClickWinBuff")]
public sealed class HellBattleWinBuffOneClickController : SinglePopup<HellBattleWinBuffOneClickController>
{
    [Child("Canvas")] HellBattleStatus mStatus;
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    readonly HellBattleModel mModel = ModelManager.GetModel<HellBattleModel>();
    readonly List<HellChooseValue> mChooseList = [];
    HellBattleVO mData = new();

    /// <summary>Does nothing while it is open.</summary>
    public static void Show(HellBattleVO data, SceneObject parent)
    {
        if (IsOpen || OpenOne(parent) is not { } popup)
            return;
        popup.Object.Position = new Vector2(0, -Config.RealHeight / 2);
        popup.mData = data;
        popup.InvalidNow();
    }

    /// <summary>The best that the stars pay for is chosen in advance.</summary>
    protected override void CommitData()
    {
        // Groups are served in order, each from what the earlier ones left. With 20 stars and
        // prices of 3, 9 and 15 in two groups, the first gets 15 and the second, with 5 left, gets
        // 3.
        foreach (var group in mData.quick_view)
            if (group.tmp_property.Where(bonus => bonus.enable == 0 && bonus.star <= mModel.UseStar).MaxBy(static bonus => bonus.star) is { } best)
            {
                // The mark comes before Choose, which asks the group for its selected bonus.
                best.isSelect = true;
                Choose(group);
            }

        mListContent.eventHandler = OnChoose;
        mListContent.DataProvider = new ListCollection(mData.quick_view);
        ShowStars();
    }

    void OnChoose(string type, object? data)
    {
        if (type != HellBattleWinBuffOneClickGrid.Select || data is not QuickViewProVO group)
            return;
        Choose(group);
        ShowStars();
    }

    void Choose(QuickViewProVO group)
    {
        if (group.GetSelectBuff() is not { } bonus)
            return;
        var choice = mChooseList.Find(choice => choice.id == group.id);
        if (choice is null)
            mChooseList.Add(choice = new HellChooseValue { id = group.id });
        // The old price is given back before the new one is taken: with 5 stars left, going from
        // 15 to 9 leaves 5 + 15 - 9 = 11.
        mModel.UseStar += choice.star - bonus.star;
        choice.star = bonus.star;
    }

    void ShowStars()
    {
        // The number on show stops at 0, while UseStar keeps its real value for later changes.
        mData.consume_star = Math.Max(mModel.UseStar, 0);
        mStatus.Data = mData;
    }

    public void OnConfirm()
    {
        if (mChooseList.Count == 0)
            LabelAlert.Show("请选择属性加成");
        else
            mModel.DoChooseConsume(string.Join('|', mChooseList));
    }
}
