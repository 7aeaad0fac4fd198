/*
 * Lays the talents out as a grid of cells, keeps one of them selected, and sends the requests to
 * learn, reset and reload. ShowTree runs when a tree arrives: it sorts the talents, makes or
 * reuses cells, and lets Choose mark the selection and refresh the states and the info panel.
 * OnLearnt raises the level and the points in place, while OnForgotten asks for the whole tree
 * again. Cells and talents share one order, since a talent's index finds its cell.
 */
namespace Sixfold;

/// <summary>The tree of talents, and all about the chosen one.</summary>
[ForScripts]
[OnTemplate("SkillTree/SkillTreeTreeView")]
public sealed partial class SkillTreeTreeController : Controller
{
    const int columns = 3;
    const int columnWidth = 200;
    const int rowHeight = 134;

    [Child("Top/PointUse")] Label mPointUse;
    [Child("Top/PointHas")] Label mPointHas;
    [Child("Top/PointReset")] Button mReset;
    [Child("Center/ScrollView")] ScrollView mScroll;
    [Child("Center/ScrollView/ListContent")] SceneObject mContent;

    readonly SkillTreeModel mModel = ModelManager.GetModel<SkillTreeModel>();
    readonly List<UISkillTreeItemRenderer> mCells = [];
    SkillTreeItemValue? mSelectedItem;

    /// <summary>The talents in their order; none before they are known.</summary>
    public ListCollection? ListSkills { get; private set; }

    public TypeEventHandler? EventHandler { get; set; }

    public bool IsInit { get; private set; }

    protected override void OnStart()
    {
        this.Observe(mModel, SkillTreeTypeEvent.OPEN_NATURE_TREE_SUCCEED, _ => ShowTree());
        this.Observe(mModel, SkillTreeTypeEvent.UP_NATURE_TREE_SUCCEED, OnLearnt);
        this.Observe(mModel, SkillTreeTypeEvent.RESET_NATURE_TREE_SUCCEED, OnForgotten);
        // The model may hold a tree from before this start; it is shown at once, without waiting
        // for the next event.
        if (mModel.Tree is not null)
            ShowTree();
        this.KeepAsking(mModel.DoOpenNatureTree);
        this.Hear<LevelReached>(_ => Questions.AskAgain(mModel.DoOpenNatureTree));
    }

    public void OnAdd() => EventHandler?.Invoke("OnClickPoint", null);

    public void ShowPoints()
    {
        // The first number is what is spent, the second the total: 12 and 20 show 12 used and 8
        // free. With 0 spent the reset button is dim.
        if (mModel.Tree?.pointdata is not [var spent, var all, ..])
            return;
        mPointUse.Text = $"已投入点数: {spent}";
        mPointHas.Text = $"可用点数: {all - spent}";
        mReset.IsDim = spent == 0;
    }

    void ShowTree()
    {
        ShowPoints();
        ListSkills = mModel.SkillTreeListCollection;
        // Sorting has to come before MakeCells: the order gives each talent its row, and
        // ShowStates finds the talent above another by it.
        ListSkills?.Sort(static (left, right) => SkillTreeComparer.Instance.Compare((SkillTreeItemValue?)left, (SkillTreeItemValue?)right));
        MakeCells();
        // The one that was chosen before is another record now.
        var chosen = Talents.FirstOrDefault(talent => talent.skill_type == mSelectedItem?.skill_type) ?? Talents.FirstOrDefault();
        if (chosen is not null)
            Choose(chosen);
        IsInit = true;
    }

    IEnumerable<SkillTreeItemValue> Talents => ListSkills?.Cast<SkillTreeItemValue>() ?? [];

    void MakeCells()
    {
        // Read before any cell is made, so the scroll is measured and reset on the first filling,
        // and a reload leaves the player's position alone.
        var isNew = mCells.Count == 0;
        // A missing list makes the comparison false, and a cell that can't be loaded ends the
        // loop. The Take below then leaves out the talents that have no cell.
        while (mCells.Count < ListSkills?.Count && AssetManager.Instace.LoadAtModule("SkillTreeItemRenderer", ModuleName.SkillTree)?.Make(mContent).Get<UISkillTreeItemRenderer>() is { } cell)
        {
            cell.eventHandler = OnCell;
            mCells.Add(cell);
        }

        foreach (var (index, talent) in Talents.Index().Take(mCells.Count))
        {
            // The column comes from skill_type and the row from the index: type 5 at index 4
            // stands at x = 4 % 3 * 200 = 200 and y = -4 / 3 * 134 = -134. An endless talent takes
            // the middle column.
            mCells[index].Object.Position = new Vector2(talent.IsEndless ? columnWidth : (talent.skill_type - 1) % columns * columnWidth, -index / columns * rowHeight);
            mCells[index].Data = talent;
        }

        if (!isNew)
            return;
        mScroll.MeasureAgain();
        mScroll.Reset();
    }

    void OnCell(string type, object? data)
    {
        if (type == "OnClickItem" && data is SkillTreeItemValue talent)
            Choose(talent);
    }

    void Choose(SkillTreeItemValue chosen)
    {
        mSelectedItem = chosen;
        // Sets the new mark and clears the old one in one pass, before ShowStates redraws the
        // cells from these flags.
        foreach (var talent in Talents)
            talent.isSelected = talent == chosen;
        ShowStates();
        ShowInfo();
    }

    /// <summary>Which talents can be learnt now, and which lead to the one below.</summary>
    void ShowStates()
    {
        var talents = Talents.ToList();
        foreach (var (index, talent) in talents.Index())
        {
            talent.isActive = IsMet(talent.Row);
            // Three places earlier is one row up, so index 4 decides whether index 1 shows its
            // arrow down.
            if (index >= columns)
                talents[index - columns].isPre = talent.Row.limit_1 > 0;
        }

        mCells.ForEach(static cell => cell.InvalidNow());
    }

    int Spent => mModel.Tree?.pointdata.ElementAtOrDefault(0) ?? 0;

    /// <summary>
    /// Needs limit_2 points spent in all and, if limit_1 names a row, that talent at the row's
    /// talent_lv or above. A row or talent that can't be found counts as not met, because comparing
    /// null gives false.
    /// </summary>
    bool IsMet(XmlTree row) => Spent >= row.limit_2 && (row.limit_1 == 0 || Before(row) is { } before && mModel.GetSkillTreeItemByID(before.id)?.nowLevel >= before.talent_lv);

    /// <summary>The row of another talent that has to be reached first.</summary>
    static XmlTree? Before(XmlTree row) => row.limit_1 == 0 ? null : XmlModel.Get<XmlTree>(row.limit_1);

    public void OnLearn()
    {
        // The request carries the id of the next level's row. A selected talent without such a row
        // is at its top; with nothing selected the press does nothing.
        if (mSelectedItem?.NextRow is { } next)
            mModel.DoUpNatureTree(next.id);
        else if (mSelectedItem is not null)
            LabelAlert.Show("已达上限");
    }

    /// <summary>Another talent may be on show by now.</summary>
    void OnLearnt(object? id)
    {
        if (id is not int row || mModel.GetSkillTreeItemByID(row) is not { } talent)
            return;
        // The event brings just a row id, so the level and the spent points are each raised by one
        // here instead of reloading the tree.
        talent.nowLevel++;
        talent.isLevelUp = true;
        LabelAlert.Show(talent.nowLevel == 1 ? "学习成功" : "升级成功");
        if (mModel.Tree is { pointdata.Count: > 0 } tree)
            tree.pointdata[0]++;
        HeroHelper.InvalidateLineupHeroAttrbuteCache();
        ShowPoints();
        // One more point or level can open other talents, so the states are worked out again
        // before ShowInfo reads isActive.
        ShowStates();
        ShowInfo();
    }

    /// <summary>
    /// Nothing is sent until the player agrees; success arrives in OnForgotten.
    /// </summary>
    public void OnReset() => Alert.Ask("确定要花费500元宝重置已投入的天赋点吗?", () => mModel.DoResetNatureTree(), "提示");

    void OnForgotten(object? data)
    {
        LabelAlert.Show("重置天赋点数成功");
        HeroHelper.InvalidateLineupHeroAttrbuteCache();
        // Levels and points aren't cleared here; the new tree brings them through ShowTree.
        mModel.DoOpenNatureTree();
    }
}
