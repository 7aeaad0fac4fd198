namespace Sixfold;

/// <summary>What the heroes whom the player has met give to all who fight. Equipment and treasures have the same page.</summary>
[ForScripts]
public class HeroBuffController : UIAutoCommitBehaviour
{
    const int lines = 4;

    [Child("HeroPanel/Grid")] CollectionGrid mGrid;
    [Child("SumPanel/Grid")] Grid mSums;
    [Child("SumPanel/LabelNum")] Label mCount;
    [Child("SumPanel/Progress")] Bar mProgress;
    [Child("Border/Held")] Label mHeld;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    private protected virtual List<CollectionEntry> Entries => CollectionEntry.Heroes();

    protected override void OnStart()
    {
        this.Hear<Change<CollectInfoVO>>(_ => DrawSums());
        this.Hear<Change<DaoHengHeroValue>>(_ => DrawSums());
        this.Observe(Player, GlobalEventType.UPDATE_DIRECT, _ => DrawHeld());
        this.Observe(Player, GlobalEventType.ANSWER_LOST, _ => OnAnswerLost());
        base.OnStart();
    }

    protected override void CommitData()
    {
        mGrid.Show(Entries);
        DrawSums();
        DrawHeld();
    }

    /// <summary>Something may have been entered or raised. It stays where the player has touched it.</summary>
    void OnAnswerLost()
    {
        mGrid.Redraw();
        DrawSums();
        DrawHeld();
    }

    void DrawSums()
    {
        var (entries, entered) = (mGrid.Entries, mGrid.Entries.Count(static entry => entry.Level > 0));
        mSums.Object.ShowEach<HeroBuffLabelItemRenderer>(CollectionSum.Of(CollectionSum.GainsOf(entries), lines));
        mSums.Place();
        mCount.Text = $"完成度{entered}/{entries.Count}";
        mProgress.Value = entries.Count > 0 ? (float)entered / entries.Count : 0;
    }

    void DrawHeld() => mHeld.Text = $"拥有{XmlModel.Get<XmlItemDirect>(NavigationHelper.collectItem)?.name}  [00ff00]{Player.GetDirectCountByID(NavigationHelper.collectItem)}";
}
