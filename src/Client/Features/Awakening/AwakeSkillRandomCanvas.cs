/*
 * Lets the player try for another skill in one place. OnWash only reports the wish; the result
 * comes in through OnSkillResult, which runs the light with Roll or goes straight to Finish. The
 * light lives in the data of the pool cells, where tid 0 marks the lit one, and Frame reads that
 * mark. OnOpenSkillResult fills the progress bar, which decides whether OnClickChoose opens the
 * choice or shows the rules.
 */
namespace Sixfold;

/// <summary>Tries for another awakening skill. A light runs over all that could come and stops at what has come.</summary>
[ForScripts]
[OnTemplate("Awake/HeroAwake", "AwakeSkillRandomCanvas")]
public sealed class AwakeSkillRandomCanvas : AwakeSkillPool
{
    /// <summary>
    /// CellAt relies on this being the number of cells in the grid's upper line.
    /// </summary>
    const int perLine = 5;
    const float lastRest = 0.6f;
    const string rules = "每次洗练技能均会增加1点洗练值，洗练值满了之后可以进行指定技能，获得你想要的技能。";

    /// <summary>Seconds for each step of the first rounds. The last one is slow, and ends at the skill.</summary>
    static readonly float[] rounds = [0.04f, 0.06f];
    const float lastRound = 0.25f;

    [Child("Background/Canvas/BtnSkill")] Button mConfirm;
    [Child("Background/Canvas/BtnWash")] Button mWash;
    [Child("Background/Canvas/Costs")] AwakeCosts mCosts;
    [Child("Background/Canvas/Progress")] Bar mProgress;
    [Child("Background/Canvas/Progress/Label")] Label mPoints;
    [Child("Background/Canvas/CheckBox")] Toggle mQuick;
    [Child("Box")] SceneObject mBox;

    AwakeVO? mTries;

    protected override void OnStart()
    {
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => ShowPrice());
        this.Hear<Change<DirectValue>>(_ => ShowPrice());
        base.OnStart();
        // Tries that were heard of before the start were only stored, so they are drawn now.
        OnOpenSkillResult(mTries);
    }

    /// <summary>Nothing runs on behind a closed window.</summary>
    protected override void OnHidden() => End();

    protected override void CommitData()
    {
        // Stops a running light before its cells get new data.
        End();
        base.CommitData();
        var pool = ReadPool();
        mPool.Object.ShowEach<LuxuryDrawItemRenderer>(pool);
        mPool.Place();
        Frame();
        ShowPrice();
        // ReadPool gives tid 0 to the skill of the last try, so without such a skill there is
        // nothing to confirm.
        mConfirm.Usable = pool.Exists(static skill => skill.tid == 0);
    }

    public void OnWash() => onTrigger?.Invoke(AwakeEventType.ON_CLICK_AWAKEN_SKILL_WASH, Skill);

    void ShowPrice()
    {
        var costs = ResourceValue.ParseAll(Place?.clear_awaken_spend.Replace(':', ','));
        mCosts.Show(costs);
        mWash.IsDim = !costs.TrueForAll(CostText.CanPay);
    }

    /// <summary>How many tries there were, and how many earn a choice.</summary>
    public void OnOpenSkillResult(object? data)
    {
        mTries = data as AwakeVO;
        // Fewer than two numbers leave bar and label as they were.
        if (!mIsStart || mTries?.val is not [var points, var needed, ..])
            return;
        // The cast keeps the fraction: 3 of 10 gives 0.3, where whole numbers would give 0. The
        // label below stops at the full count, so 12 of 10 reads "10/10".
        mProgress.Value = (float)points / needed;
        mPoints.Text = $"{Math.Min(points, needed)}/{needed}";
    }

    /// <summary>What the try has brought.</summary>
    public void OnSkillResult(object? data)
    {
        if (data is not AwakenSkillVO candidate || Skill is not { } skill || candidate.place != skill.place)
            return;
        // Stored even while the window is hidden, so that the next CommitData marks this skill.
        skill.wash = candidate.id;
        if (!Object.IsShown)
            return;
        End();
        var cells = Cells;
        // One that isn't in the pool lights nothing.
        var won = cells.FindIndex(cell => ((ResourceValue)cell.Data!).id == candidate.id);
        foreach (var cell in cells)
            cell.SetHightLightVisiable(false);
        // won is -1 for a skill outside the pool. Roll would never reach it and never end, so
        // Finish takes it directly.
        if (mQuick.IsOn || won < 0)
            Finish(won);
        else
            StartRoutine(Roll(cells.Count, won));
    }

    List<LuxuryDrawItemRenderer> Cells => mPool.Object.GetBelow<LuxuryDrawItemRenderer>();

    /// <summary>Along the upper line and back along the lower one.</summary>
    static int CellAt(int step, int count) => step < perLine ? step : count + perLine - 1 - step;

    /// <summary>
    /// With ten cells and won 7, the two quick rounds take 0.4 and 0.6 seconds, the last one waits
    /// 7 times 0.25, and the final rest is 0.6: 3.35 seconds in all.
    /// </summary>
    IEnumerator<Wait?> Roll(int count, int won)
    {
        mBox.Active = true;
        foreach (var pace in rounds)
            for (var step = 0; step < count; step++)
            {
                // With ten cells the light goes 0 to 4 and then 9 down to 5, which touches each
                // cell once.
                Light(CellAt(step, count));
                yield return Wait.Seconds(pace);
            }

        // Needs no limit, because won is the index of a cell and one round passes them all.
        for (var step = 0; ; step++)
        {
            var cell = CellAt(step, count);
            Light(cell);
            if (cell == won)
                break;
            yield return Wait.Seconds(lastRound);
        }

        yield return Wait.Seconds(lastRest);
        Finish(won);
    }

    /// <summary>
    /// Changes the pool's data and not just its look. A lit of -1 leaves every cell dark.
    /// </summary>
    void Light(int lit)
    {
        var cells = Cells;
        for (var i = 0; i < cells.Count; i++)
        {
            ((ResourceValue)cells[i].Data!).tid = i == lit ? 0 : 1;
            cells[i].InvalidNow();
        }
    }

    void Finish(int won)
    {
        mBox.Active = false;
        Light(won);
        Frame();
        mConfirm.Usable = won >= 0;
        LabelAlert.Show("洗练完成");
    }

    void Frame()
    {
        foreach (var cell in Cells)
            cell.SetHightLightVisiable(cell.Data is ResourceValue { tid: 0 });
    }

    void End()
    {
        // A stopped roll doesn't get to Finish, so the box has to be hidden here.
        StopRoutines();
        mBox.Active = false;
    }

    public void OnClickConfirm()
    {
        if (Skill is not { } skill)
            return;
        // Clears the chosen id, so this skill goes out without one, unlike the choice window's
        // message, which carries the id in skid.
        skill.skid = 0;
        onTrigger?.Invoke(AwakeEventType.ON_CLICK_CHANGE_AWAKEN_SKILL, skill);
    }

    public void OnClickChoose()
    {
        // Below 1 there are fewer tries than needed, and the rules explain how to earn the choice.
        if (mProgress.Value < 1)
            Alert.Show(rules);
        else
            onTrigger?.Invoke(AwakeEventType.ON_CLICK_TO_CHOOSE_AWAKEN_SKILL, Skill);
    }
}
