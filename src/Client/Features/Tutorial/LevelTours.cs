namespace Sixfold;

/// <summary>
/// New levels bring the tours of what they open, one after the other. Each waits until nothing else is to be seen: another tour, a fight, or what it has brought.
/// </summary>
public sealed class LevelTours : Model
{
    const float lookEvery = 0.5f;

    readonly Queue<XmlOpenConditions> mDue = [];

    /// <summary>The highest level whose tour waits, or has begun. Levels may have come while the player was away.</summary>
    int mLevel = GlobalModel.GetUser() is { gj: { } report } ? report.oldlv : GlobalModel.GetUser().level;

    /// <summary>What comes next after a fight may not be there yet at the first look.</summary>
    bool mWasFree;

    public bool AreDue => mDue.Count > 0;

    /// <summary>A tour goes on, or is about to begin.</summary>
    public bool IsLeading => AreDue || Guide.IsLeading;

    static GuideModel Guide => ModelManager.GetModel<GuideModel>();

    static bool IsFree => !Guide.IsLeading && !ModelManager.GetModel<BattleModel>().IsBattle && !PopupManager.IsAnyOpen;

    [Hears]
    static void OnEntered(GameEntered game) => ModelManager.GetModel<LevelTours>();

    [Hears]
    static void OnCelebrated(LevelCelebrated level) => ModelManager.GetModel<LevelTours>().Collect();

    public override void Destroy()
    {
        UpdateManager.GetInstance().RemoveTimerHandler(Look);
        base.Destroy();
    }

    void Collect()
    {
        var (before, level, wasDue) = (mLevel, GlobalModel.GetUser().level, AreDue);
        mLevel = Math.Max(before, level);
        foreach (var row in XmlModel.GetAll<XmlOpenConditions>().Where(row => row.guide_step != 0 && row.open_point > before && row.open_point <= level).OrderBy(static row => row.open_point))
            mDue.Enqueue(row);
        if (AreDue && !wasDue)
            UpdateManager.GetInstance().AddTimerHandler(Look, lookEvery, -1);
    }

    void Look()
    {
        var wasFree = mWasFree;
        mWasFree = IsFree;
        if (!wasFree || !mWasFree)
            return;
        mWasFree = false;
        Guide.Execute(mDue.Dequeue());
        if (!AreDue)
            UpdateManager.GetInstance().RemoveTimerHandler(Look);
    }
}
