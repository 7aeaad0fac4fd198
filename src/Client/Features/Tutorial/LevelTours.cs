namespace Sixfold;

/// <summary>
/// New levels bring the tours of what they open, one after the other. Each waits until nothing else is to be seen: another tour, a fight, or what it has brought.
/// </summary>
public sealed class LevelTours : Model
{
    const float lookEvery = 0.5f;

    readonly List<XmlOpenConditions> mDue = [];

    /// <summary>Where this device remembers the level up to which tours have begun.</summary>
    readonly string mKey;

    /// <summary>The highest level whose tour waits, or has begun.</summary>
    int mLevel;

    /// <summary>What comes next after a fight may not be there yet at the first look.</summary>
    bool mWasFree;

    public LevelTours()
    {
        var user = GlobalModel.GetUser();
        mKey = $"{user.id}_{user.createTime}_toured";
        mLevel = Math.Min(Services.Preferences.GetInt(mKey, user.gj?.oldlv ?? user.level), user.level);
        Remember(mLevel);
    }

    /// <summary>The player has a level that nobody has told him of, and nothing goes on that he would be torn out of.</summary>
    public bool HasMissed => GlobalModel.GetUser().level > mLevel && !IsBusy;

    public bool AreDue => mDue.Count > 0;

    /// <summary>A tour goes on, or is about to begin.</summary>
    public bool IsLeading => AreDue || Guide.IsLeading;

    static GuideModel Guide => ModelManager.GetModel<GuideModel>();

    /// <summary>A battle tells of its own levels.</summary>
    static bool IsBusy => Guide.IsLeading || ModelManager.GetModel<BattleModel>().IsBattle;

    /// <summary>A level that came without a fight to be seen is celebrated as after one.</summary>
    /// <param name="then">Comes after it, or at once.</param>
    public static void CelebrateMissed(VoidEventHandler? then = null)
    {
        if (ModelManager.GetModel<LevelTours>().HasMissed)
            LevelupPopup.Show(then);
        else
            then?.Invoke();
    }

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
            mDue.Add(row);
        if (!AreDue)
            Remember(mLevel);
        else if (!wasDue)
            UpdateManager.GetInstance().AddTimerHandler(Look, lookEvery, -1);
    }

    void Remember(int level) => Services.Preferences.Set(mKey, level);

    void Look()
    {
        var wasFree = mWasFree;
        mWasFree = !IsBusy && !PopupManager.IsAnyOpen;
        if (!wasFree || !mWasFree)
            return;
        mWasFree = false;
        var next = mDue[0];
        Guide.Execute(next);
        Forget(next);
    }

    /// <summary>Its tour has begun.</summary>
    public void Forget(XmlOpenConditions begun)
    {
        mDue.Remove(begun);
        Remember(AreDue ? Math.Min(begun.open_point, mDue[0].open_point - 1) : mLevel);
        if (!AreDue)
            UpdateManager.GetInstance().RemoveTimerHandler(Look);
    }
}
