/*
 * Lets the player tick orbs from the store as food and shows beforehand what they will bring. The
 * ticks live in check on the orbs themselves, and CreateExp works out experience, levels and
 * labels from them anew each time. So whatever changes a tick must update the cell and then call
 * CreateExp. OnClickStreng only sends the numbers of the ticked orbs; the model takes them out of
 * the store when the reply comes.
 */
namespace Sixfold;

// The orbs in store, of which the player chooses those that are taken in, and what will come of it.
public sealed partial class GenuineStrengController
{
    [Child("Page/GenuineList")] Panel mPnlGernuine;
    [Child("Page/GenuineList/Content")] UIListLayoutTiled mGernuineContent;
    [Child("Page/Empty")] SceneObject mEmpty;
    [Child("Page/Button/BtnOk")] Button mFeed;
    [Child("GenuineContent/ExpPnl/LabelExp")] Label mLblExp;
    [Child("GenuineContent/ExpPnl/ProgressBg/Progress")] Bar mProgress;
    [Child("GenuineContent/ExpPnl/ProgressBg/ProgressMore")] Bar mProgressMore;
    [Child("GenuineContent/GenuineLevel/LabelLevel/Label")] Label mAddLv;
    [Child("GenuineContent/GenuineExp/LabelExp/Label")] Label mAddAttrl;

    ListCollection mGenuineCollection = new();
    Vector2 mListPlace;

    /// <summary>Levels that the ticked orbs are enough for.</summary>
    int mLvNum;

    static OrbGrowth Growth => new(XmlModel.GetInstance());

    IEnumerable<GenuineValue> Food => mGenuineCollection.Cast<GenuineValue>();

    void StartFeeding()
    {
        // The place at rest, to which ScrollUp brings the list back after a feeding.
        mListPlace = mPnlGernuine.Object.Position;
        mGernuineContent.EventHandler = OnSelect;
    }

    protected override void CommitData()
    {
        if (mData is not { } orb || Row is not { } row)
            return;
        ListFood(orb);
        ShowOrb(orb, row);
        CreateExp();
    }

    void ListFood(GenuineValue orb)
    {
        // Pieces are offered no food, and an orb is never offered to itself.
        var food = orb.item_id == GenuineModel.PieceOrb ? [] : mGlobalModel.GetBackupGenuines().FindAll(other => other.etid != orb.etid);
        // item_type 1 makes a tap raise CHECK, which OnSelect awaits. Old ticks go, so each commit
        // starts with nothing chosen.
        food.ForEach(static other => (other.item_type, other.shop, other.check) = (1, 0, false));
        mGernuineContent.DataProvider = mGenuineCollection = new ListCollection(food.Order(GenuineStrengValueComparer.Instance).ToArray());
        mEmpty.Active = food.Count == 0;
    }

    /// <summary>What the ticked orbs will do. Those beyond the last level lose their tick.</summary>
    void CreateExp()
    {
        if (mData is not { } orb || Row is not { } row)
            return;
        var added = 0;
        mLvNum = 0;
        foreach (var food in Food)
        {
            if (!food.check)
                continue;
            // Asked before the orb is counted: with level 8, limit 10 and 2 levels gained so far,
            // the next ticked orb loses its tick. The one that reached the limit keeps it, even if
            // it brings more than was needed.
            if (orb.level + mLvNum >= row.level_limit)
            {
                food.check = false;
                mGenuineCollection.UpdateItem(food);
                continue;
            }

            added += Growth.ExperienceOf(food);
            // Reckoned from the whole sum, as what one orb leaves over counts towards the next
            // level.
            mLvNum = Growth.LevelsFor(orb, added);
        }

        ShowExperience(orb, row, added);
        mAddLv.Text = mLvNum > 0 ? $"+{mLvNum}" : "";
        mAddLv.Object.Position = new Vector2(lblLevel.PrintedSize.X + 15, 0);
        mAddAttrl.Text = GainText(row, orb.level);
        mAddAttrl.Object.Position = new Vector2(lblExp.PrintedSize.X + 15, 0);
    }

    void ShowExperience(GenuineValue orb, XmlZhenqi row, int added)
    {
        var need = Growth.NeedOf(orb, orb.level);
        var isHighest = orb.level >= row.level_limit;
        // Measured against the present level alone: 90 experience and 60 added, of 100 needed,
        // read 150/100.
        mLblExp.Text = isHighest ? "Max" : $"{orb.exp + added}/{need}";
        mProgress.Value = isHighest ? 1 : (float)orb.exp / need;
        mProgressMore.Value = isHighest ? 0 : (float)(orb.exp + added) / need;
        mFeed.OfferUntilTop("强化", isHighest);
    }

    string GainText(XmlZhenqi row, int level)
    {
        // The difference between the attribute at the level to come and at the present one; 0
        // while no level is gained.
        var gain = GenuineAlert.SetBaseAttrlNum(row.base_attrl, level + mLvNum) - GenuineAlert.SetBaseAttrlNum(row.base_attrl, level);
        if (gain <= 0 || XmlModel.Get<XmlNumericBaseCell>((int)TableText.Rows(row.base_attrl)[0][0]) is not { } cell)
            return "";
        // What is not an amount is counted in tenths of a percent: a gain of 25 reads +2.5%.
        return cell.IsAmount ? $"+{gain}" : $"+{TypeHelper.ToString(gain / 10f)}%";
    }

    void OnSelect(string type, object? data)
    {
        if (type != GenuineItemRenderer.CHECK || data is not GenuineValue food || mData is not { } orb)
            return;
        // At the limit no further orb can be ticked, but a tick can still be taken away.
        if (!food.check && orb.level + mLvNum >= Row?.level_limit)
            return;
        food.check = !food.check;
        mGenuineCollection.UpdateItem(food);
        CreateExp();
    }

    /// <summary>
    /// The window gets a list of its own with the same orbs, so OnChosen finds the ticks on them
    /// and ignores its argument.
    /// </summary>
    public void OnClickAuto() => StarToSellWin.Show(new ListCollection(Food.ToArray()), "按星级选择", null, OnChosen);

    void OnChosen(object? data)
    {
        // The choice may arrive after this screen has gone.
        if (IsDestroyed)
            return;
        foreach (var food in Food)
            mGenuineCollection.UpdateItem(food);
        CreateExp();
    }

    public void OnClickCancel()
    {
        foreach (var food in Food)
            food.check = false;
        OnChosen(null);
    }

    public void OnClickStreng()
    {
        // Orbs 7 and 12 give "7,12,". The model's RemoveGe relies on the last comma, as it drops
        // what follows it.
        var chosen = string.Concat(Food.Where(static food => food.check).Select(static food => $"{food.etid},"));
        if (chosen.Length == 0)
            Alert.Show("请选择要消耗的真气");
        else
            mGenuineModel.DoUpEnergyLevelRequest(new ASObject { ["etid"] = mData!.etid, ["istr"] = chosen });
    }

    void ScrollUp() => Spring.Begin(mPnlGernuine.Object, mListPlace, 8);
}
