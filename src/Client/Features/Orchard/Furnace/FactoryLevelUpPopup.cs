/*
 * Plays the furnace's growth after a harvest. CommitData draws the stored furnace, remembers its
 * level and asks for the new one; the answer starts the effect through Burst, and the effect's end
 * calls Reveal, which moves the bar to the new fill. mIsFinish is false from the request to the
 * end of the last movement and keeps the popup open meanwhile.
 */
namespace Sixfold;

/// <summary>After a harvest: the furnace as it was, and how the new peaches fill it.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryLevelUpPopup")]
public sealed class FactoryLevelUpPopup : SinglePopup<FactoryLevelUpPopup>
{
    const float pause = 0.2f;

    [Child("Center")] FurnaceGauge mGauge;
    [Child("Center/Tips1")] SceneObject mTips;
    [Child("Center/Body/Effect")] UIAnimation mEffect;

    readonly FactoryModel mModel = ModelManager.GetModel<FactoryModel>();

    int mLevel;
    bool mIsFinish = true;

    /// <param name="data">Kept for scripts.</param>
    public static void Show(object? data)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.Data = data;
        popup.InvalidNow();
    }

    public object? Data { get; set; }

    protected override void OnStart()
    {
        this.Observe(mModel, FactoryTypeEvent.OPEN_FACTORY_WORK_SUCCEED, _ => Burst());
        // Without an answer no animation would ever end, so the player is let out here.
        this.Observe(mModel, FactoryTypeEvent.OPEN_FACTORY_WORK_FAILED, _ => mIsFinish = true);
        mEffect.onFinished = Reveal;
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mModel.OpenFactoryWorkInfoValue is not { } furnace)
        {
            Close();
            return;
        }

        // The old furnace must be drawn and its level noted before the request, because the answer
        // replaces the model's value and Reveal needs the old level to compare.
        mGauge.Show(furnace);
        (mLevel, mIsFinish) = (furnace.lv, false);
        mModel.DoOpenFactoryWork(0);
    }

    void Burst()
    {
        mIsFinish = false;
        mEffect.ShowAnew();
    }

    void Reveal()
    {
        mEffect.Object.Active = false;
        if (mModel.OpenFactoryWorkInfoValue is not { } furnace)
            return;
        EffectManager.ShowName("strengthen_succ", Object, 999);
        mGauge.ShowPeaches(furnace);
        // From level 4 to 4 the bar moves straight to its new fill. From 4 to 6 it fills up once,
        // empties, pauses and then rises to the fill of level 6; levels between are not played
        // singly.
        if (mLevel >= furnace.lv)
        {
            End(furnace);
            return;
        }

        mTips.Active = true;
        mGauge.Rise(1, () =>
        {
            mGauge.Empty();
            UIDelayCall.Begin(mGauge.Object, pause, () => End(furnace));
        });
    }

    /// <summary>
    /// The level's text changes only when the bar has arrived. If the bar already stands at the
    /// target, Rise calls back at once, so the popup still gets finished.
    /// </summary>
    void End(OpenFactoryWorkInfoValue furnace) => mGauge.Rise(FurnaceGauge.FillOf(furnace), () =>
    {
        mGauge.ShowLevel(furnace.lv);
        (mLevel, mIsFinish) = (furnace.lv, true);
    });

    /// <summary>Not before everything has been seen.</summary>
    public void OnClickConfirm()
    {
        if (mIsFinish)
            Close();
    }
}
