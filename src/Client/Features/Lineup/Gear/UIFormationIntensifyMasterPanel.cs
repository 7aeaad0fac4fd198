/*
 * Shows one page of masters at a time for a slot: the worn pieces as rows, and the present and the
 * next master side by side. The tabs choose the page through mToggleSelected, an index into both
 * mTabs and MasterPage.All, so the two must keep the same order. CommitData redraws the page;
 * UpdateItems is called when gear changes and first reports a rise or renews the snapshot of
 * masters. InitEvent takes the first snapshot, without which the first rise would have nothing to
 * be compared with.
 */
namespace Sixfold;

/// <summary>The masters of a slot: how far what the hero wears has come, what the present ones give, and what the next ones would.</summary>
[ForScripts]
[OnTemplate("Formation/FormationIntensifyMasterPanel")]
public sealed partial class UIFormationIntensifyMasterPanel : UIScriptBehaviour
{
    [Children("Top")] Toggle[] mTabs = [];
    [Children("Equip/Grid")] UIFormationIntensifyMasterItemRenderer[] mRows = [];
    [Child("Equip/Desctiption")] Label mHint;
    [Child("Attribute/AttributeLeft/Title")] Label mNowTitle;
    [Child("Attribute/AttributeLeft/Level")] Label mNowCondition;
    [Child("Attribute/AttributeLeft/Gain")] Label mNowGain;
    [Child("Attribute/AttributeRight/Title")] Label mNextTitle;
    [Child("Attribute/AttributeRight/Level")] Label mNextCondition;
    [Child("Attribute/AttributeRight/Gain")] Label mNextGain;

    int mToggleSelected;

    static FormationModel Lineup => ModelManager.GetModel<FormationModel>();

    /// <summary>
    /// An int in Data names the slot. Otherwise it is that of the selected hero, or 0 when nobody
    /// is selected.
    /// </summary>
    int Slot => Data is int hpos ? hpos : Lineup.selectHero?.hpos ?? 0;

    MasterPage Page => MasterPage.All[mToggleSelected];

    /// <summary>Called by the line-up before the panel is shown for the first time.</summary>
    public void InitEvent() => RememberMasters();

    public void Show() => Object.Active = true;

    public void Hide() => OnClickClose();

    public void OnClickClose() => Object.Active = false;

    /// <summary>What the hero wears has changed.</summary>
    public void UpdateItems()
    {
        if (Lineup.isNeedShowIntensifyAttribute)
            ReportRise();
        else
            RememberMasters();
        // Masters are compared or remembered while the panel is hidden, too; only the redraw needs
        // it started and on the screen.
        if (mIsStart && Object.IsShown)
            CommitData();
    }

    protected override void OnStart()
    {
        foreach (var tab in mTabs)
            tab.Changed.Add(OnChangeToggle);
        foreach (var row in mRows)
            row.onClickLevel = OnClickItem;
        base.OnStart();
    }

    void OnChangeToggle(Toggle tab)
    {
        var index = Array.IndexOf(mTabs, tab);
        if (!tab.IsOn || index == mToggleSelected)
            return;
        var page = MasterPage.All[index];
        if (!IsWorn(page))
        {
            LabelAlert.Show($"穿戴满两件宝物即可开启{page.Title}！");
            // mToggleSelected still holds the old page here, so its tab is switched on again.
            mTabs[mToggleSelected].SetSilently(true);
            return;
        }

        mToggleSelected = index;
        CommitData();
    }

    /// <summary>Treasures are there for those who wear both.</summary>
    bool IsWorn(MasterPage page) => !page.IsOfTreasures || page.PiecesOn(Slot).Count >= 2;

    protected override void CommitData()
    {
        // What the player sees needn't be told.
        if (!Lineup.isNeedShowIntensifyAttribute)
            RememberMasters();
        // The slot may have changed or lost a treasure since the page was chosen, so the page is
        // checked again at each redraw and gives way to the first.
        if (!IsWorn(Page))
        {
            mToggleSelected = 0;
            mTabs[0].SetSilently(true);
        }

        var page = Page;
        var ladder = page.Ladder;
        if (ladder.Rows.Count == 0)
            return;
        var master = page.MasterOn(Slot);
        // Master m stands at index m - 1, and the next one at m. With 10 rows, master 3 gives rows
        // 2 and 3, master 0 gives row 0 twice and master 10 gives row 9 twice. The clamps need at
        // least one row, hence the return above.
        var (now, next) = (ladder.Rows[Math.Max(master - 1, 0)], ladder.Rows[Math.Min(master, ladder.Rows.Count - 1)]);
        mHint.Text = page.Hint;
        ShowPieces(page, next);
        var isTop = master == ladder.Rows.Count;
        mNowTitle.Text = $"{page.Title}{master}级";
        mNowCondition.Text = ColorConfig.GreenString + page.Condition(now);
        mNowGain.Text = master == 0 ? "获得一次能力提升" : Write(ladder.SumOf(master), "");
        mNextTitle.Text = $"{page.Title}{(isTop ? master : master + 1)}级";
        mNextCondition.Text = (isTop ? ColorConfig.GreenString : CostText.Red) + page.Condition(next);
        mNextGain.Text = isTop ? "已达上限" : Write(ladder.SumOf(master + 1), ColorConfig.GreenString);
    }

    void ShowPieces(MasterPage page, XmlMaster next)
    {
        var worn = page.PiecesOn(Slot);
        for (var i = 0; i < mRows.Length; i++)
        {
            mRows[i].Object.Active = i < worn.Count;
            if (i >= worn.Count)
                continue;
            (mRows[i].maxLevel, mRows[i].openType) = (next.reach_level, page.Type);
            // Data comes last, because the row reads maxLevel and openType when it draws it.
            mRows[i].Data = worn[i];
        }
    }

    /// <summary>A line for each attribute that is above 0.</summary>
    static string Write(Dictionary<int, float> sum, string colour) => string.Join('\n', sum.Where(static entry => entry.Value > 0)
        .Select(entry => XmlModel.Get<XmlNumericBaseCell>(entry.Key) is { } cell ? $"{colour}{cell.display}+{cell.Write(entry.Value)}" : ""));
}
