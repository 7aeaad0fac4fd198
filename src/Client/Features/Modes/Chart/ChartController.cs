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
    [Child("Minor/Heroes")] Label mHeroes;
    [Child("Minor/Equips")] Label mEquips;
    [Child("Minor/Treasures")] Label mTreasures;

    ChartModel mModel;

    /// <summary>The entries that are shown.</summary>
    public List<ChartVO> Data
    {
        get;
        set
        {
            field = value;
            if (mModel is not null)
                Draw();
        }
    } = [];

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<ChartModel>();
        mGrid.EventHandler = OnSearch;
        this.Observe(mModel, ChartModel.GET_CHART_PANEL_RESULT, _ => Draw());
        TabPlace.Open(Object, mTabs);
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
        if (!toggle.IsOn || mModel is null)
            return;
        TabPlace.Keep(Object, toggle);
        Choose(entries);
    }

    void Choose(List<ChartVO> entries) =>
        mKinds.Show(entries[0].dropSearch.major_type, [.. entries.Select(KindOf).Distinct().Order()], kind => Data = entries.FindAll(entry => KindOf(entry) == kind));

    static int KindOf(ChartVO entry) => entry.dropSearch.major_type == ResourceType.HeroBid ? entry.dropSearch.race : entry.dropSearch.minor_type;

    void Draw()
    {
        mGrid.DataProvider = new ListCollection(Data);
        mCount.Text = $"完成度{Count(Data)}";
        mProgress.Value = Data.Count > 0 ? (float)Data.Count(static entry => entry.state == 1) / Data.Count : 0;
        mHeroes.Text = $"伙伴 {Count(mModel.Heros)}";
        mEquips.Text = $"装备 {Count(mModel.Equips)}";
        mTreasures.Text = $"宝物 {Count(mModel.Treasures)}";
    }

    static string Count(List<ChartVO> entries) => $"{entries.Count(static entry => entry.state == 1)}/{entries.Count}";

    static void OnSearch(string type, object? data)
    {
        if (data is ChartVO entry)
            ChartDropSearchController.Show(entry.dropSearch.id, null);
    }
}
