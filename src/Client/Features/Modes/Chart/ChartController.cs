/*
 * Shows the catalogue by category and kind, with progress for the shown list and for each whole
 * category. A tab passes its category to Choose, KindTabs picks a kind, and its callback sets
 * Data, whose setter draws. The entries belong to ChartModel, which updates their state in place,
 * so its reply only needs a redraw.
 */
namespace Sixfold;

/// <summary>The catalogue of everything that can be owned: what the player has had is bright, and all else says where it can be found.</summary>
[ForScripts]
[OnTemplate("Chart/ChartModule")]
public sealed class ChartController : Controller
{
    [Children("Tab")] Toggle[] mTabs;
    [Child("Panel/Grid")] UIListLayout mGrid;
    [Child("Kinds")] KindTabs mKinds;
    [Child("LabelNum")] Label mCount;
    [Child("Progress")] Bar mProgress;
    [Child("Minor/ProgressBgHero")] SceneObject mHeroes;
    [Child("Minor/ProgressBgEquip")] SceneObject mEquips;
    [Child("Minor/ProgressBgTreasure")] SceneObject mTreasures;
    [Child("ChartTreasureTip")] SceneObject mTreasureTip;

    ChartModel mModel;

    /// <summary>The entries that are shown.</summary>
    public List<ChartVO> Data
    {
        get;
        set
        {
            // Entries may be set before OnStart; they are kept, and drawn once the model is there.
            field = value;
            if (mModel is not null)
                Draw();
        }
    } = [];

    protected override void OnStart()
    {
        // Comes before the tabs are opened, because both Choose and the Data setter do nothing
        // visible while mModel is null.
        mModel = ModelManager.GetModel<ChartModel>();
        mGrid.EventHandler = OnSearch;
        this.Observe(mModel, ChartModel.GET_CHART_PANEL_RESULT, _ => Draw());
        TabPlace.Open(Object, mTabs);
        // Heroes are the fallback only while no entries have been set by now.
        if (Data.Count == 0)
            Choose(mModel.Heros);
        mModel.DoGetChartPanelRequest();
    }

    protected override void OnDestroyed() => mModel?.Copy = null;

    public void OnClose() => ModuleManager.Back(Object);

    public void OnHeroes(Toggle toggle) => Choose(toggle, ModelManager.GetModel<ChartModel>().Heros);

    public void OnEquips(Toggle toggle) => Choose(toggle, ModelManager.GetModel<ChartModel>().Equips);

    public void OnTreasures(Toggle toggle) => Choose(toggle, ModelManager.GetModel<ChartModel>().Treasures);

    void Choose(Toggle toggle, List<ChartVO> entries)
    {
        // A toggle that goes off must not replace the list of the one that comes on.
        if (!toggle.IsOn || mModel is null)
            return;
        TabPlace.Keep(Object, toggle);
        Choose(entries);
    }

    /// <summary>
    /// Needs at least one entry, since the first tells the major type for all. KindTabs.Show calls
    /// back at once with kind 0 if present, else the lowest, so Data is filled before this returns.
    /// </summary>
    void Choose(List<ChartVO> entries) =>
        mKinds.Show(entries[0].dropSearch.major_type, [.. entries.Select(KindOf).Distinct().Order()], kind => Data = entries.FindAll(entry => KindOf(entry) == kind));

    static int KindOf(ChartVO entry) => entry.dropSearch.major_type == ResourceType.HeroBid ? entry.dropSearch.race : entry.dropSearch.minor_type;

    void Draw()
    {
        // The large count covers only the kind on show, while the three small ones cover their
        // whole categories.
        mGrid.DataProvider = new ListCollection(Data);
        ShowCount(Data, mCount, mProgress, "完成度");
        ShowKind(mModel.Heros, mHeroes);
        ShowKind(mModel.Equips, mEquips);
        ShowKind(mModel.Treasures, mTreasures);
    }

    static void ShowKind(List<ChartVO> entries, SceneObject place) => ShowCount(entries, place.Find<Label>("Label")!, place.Find<Bar>("Progress")!);

    static void ShowCount(List<ChartVO> entries, Label text, Bar bar, string what = "")
    {
        var collected = entries.Count(static entry => entry.state == 1);
        text.Text = $"{what}{collected}/{entries.Count}";
        // The cast comes before the division, or whole numbers would give 0 for every unfinished
        // list: 3 of 12 gives "3/12" and 0.25. An empty list gives 0 instead of dividing by zero.
        bar.Value = entries.Count > 0 ? (float)collected / entries.Count : 0;
    }

    void OnSearch(string type, object? data)
    {
        if (data is not ChartVO entry)
            return;
        if (entry.dropSearch.major_type == ResourceType.TreasureBid)
            mTreasureTip.Active = true;
        else
            ChartDropSearchController.Show(entry.dropSearch.id, null);
    }
}
