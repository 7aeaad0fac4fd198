/*
 * Takes one choice from each of three groups and sends them with the orb to the server, which
 * practises and answers with the grown orb. OnCreated numbers the cells, and that number gives
 * both the group and the choice within it. The reply starts the effects and replaces Data, which
 * redraws level and experience. When the ball's effect ends, the ball flies to the experience
 * label and is then put back to the place read in OnStart.
 */
namespace Sixfold;

/// <summary>The page on which the server practises for the player and feeds the orb until one of the chosen ends is reached.</summary>
[ForScripts]
[OnTemplate("Genuine/GenuineSmartView")]
public sealed class GenuineSmartController : OrbView
{
    const long leastSilver = 20_000_000;
    const int choices = 3;
    const float flightTime = 0.4f;

    const string rules = """
        [000000]1. 在三组选项中各选一项，然后点击“强化”：系统会自动练气，并把得到的真气喂给这一枚。
        2. 真气保留：“保留3星”“保留4星”会把练出的3星或4星以上真气留在仓库（经验真气除外），“不保留”则全部吞噬。
        3. 强化次数：升1级、升10级后停下，或一直强化到等级上限；铜币不足或仓库已满时会提前停止。
        4. 练气消耗：练气花费超过现有铜币的35%或70%后停下，或直到铜币不够再练一次。
        """;

    [Children("Bottom/Controls")] UIGenuineSmartSelectItemRenderer[] mSelectedItems = [];
    [Child("Bottom/Strength")] Button mBtnStrength;
    [Child("Bottom/Controls/Girl/Ball")] GenuineBallController mBall;
    [Child("Bottom/Controls/Girl/Bg/Bg")] UIAnimation mAnimation;
    [Child("Bottom/Controls/Girl/Sprite")] UIAnimation mBallEffect;
    [Child("GenuineContent/GenuineBody/Sprite")] UIAnimation mEffect;
    [Child("GenuineContent/ExpPnl/LabelExp")] Label mLblProgress;
    [Child("GenuineContent/ExpPnl/ProgressBg/Progress")] Bar mSprProgress;

    readonly GenuineModel mModel = ModelManager.GetModel<GenuineModel>();
    GenuineValue? mData;
    Vector2 mBallPlace;

    public GenuineValue? Data
    {
        get => mData;
        set
        {
            mData = value;
            InvalidNow();
        }
    }

    public TypeEventHandler? Handler { get; set; }

    /// <summary>
    /// Null without an orb or when the item has no row; CommitData then draws nothing.
    /// </summary>
    XmlZhenqi? Row => XmlModel.Get<XmlZhenqi>(mData?.item_id ?? 0);

    public void UpdataGenuine(GenuineValue value) => Data = value;

    /// <summary>The cells begin with the choice of their number.</summary>
    protected override void OnCreated()
    {
        for (var i = 0; i < mSelectedItems.Length; i++)
        {
            // Numbers run through all groups: 0 to 2 are the first, 3 to 5 the second, 6 to 8 the
            // third.
            mSelectedItems[i].Index = i;
            mSelectedItems[i].eventHandler = OnChange;
        }
    }

    protected override void OnStart()
    {
        // Read before any flight has moved the ball, since RestBall puts it back here.
        mBallPlace = mBall.Object.Position;
        mEffect.onFinished = () => mEffect.Object.Active = false;
        mBallEffect.onFinished = FlyBall;
        mAnimation.Pause();
        this.Observe(mModel, GenuineEventType.UP_ENERGY_LEVEL_RESULT, OnUpEnergyLevelResult);
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => ShowPrice());
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not { } orb || Row is not { } row)
            return;
        ShowOrb(orb, row);
        var isHighest = orb.level >= row.level_limit;
        var need = new OrbGrowth(XmlModel.GetInstance()).NeedOf(orb, orb.level);
        mLblProgress.Text = isHighest ? "Max" : $"{orb.exp}/{need}";
        // The cast keeps the fraction: 30 of 120 fills a quarter. At the level limit the bar is
        // full whatever the experience.
        mSprProgress.Value = isHighest ? 1 : (float)orb.exp / need;
        mBall.Data = GenuineBallController.EffectOf(row.quality);
        mBtnStrength.OfferUntilTop("智能强化", isHighest);
        ShowPrice();
    }

    void ShowPrice() => mBtnStrength.IsDim = GlobalModel.GetUser().silver < leastSilver;

    public void OnDesc() => ExplainPopup.Show(rules);

    /// <summary>Of each three at most one is chosen.</summary>
    void OnChange(string type, object? data)
    {
        // Only a cell that has just been selected clears its neighbours, so a group may also be
        // left without a choice. Selecting cell 4 gives group 4 / 3 = 1 and clears 3 and 5.
        if (data is not UIGenuineSmartSelectItemRenderer { IsSelected: true } chosen)
            return;
        foreach (var other in mSelectedItems)
            if (other != chosen && other.Index / choices == chosen.Index / choices)
                other.IsSelected = false;
    }

    /// <summary>1 to 3; 0 when nothing is.</summary>
    int ChosenOf(int group) => Array.FindIndex(mSelectedItems, cell => cell.IsSelected && cell.Index / choices == group) is >= 0 and var found ? found % choices + 1 : 0;

    public void OnClickStrength()
    {
        // Cell 5 is the last of group 1 and gives 5 % 3 + 1 = 3. A 0 means that the group has no
        // choice, and then nothing is sent.
        var (kept, levels, silver) = (ChosenOf(0), ChosenOf(1), ChosenOf(2));
        if (kept == 0 || levels == 0 || silver == 0)
            LabelAlert.Show("每一列至少选择一个才能进行强化");
        else if (GlobalModel.GetUser().silver < leastSilver)
            LabelAlert.Show("铜币数量需要至少2000万才能使用智能强化");
        else if (mData!.level >= Row?.level_limit)
            LabelAlert.Show("真气已满级，不需要强化");
        else
            mModel.DoGenuineSmartStrength(mData.etid, $"{kept}", levels, silver);
    }

    void OnUpEnergyLevelResult(object? data)
    {
        // Feeding by hand raises the same event. While hidden this page ignores it, and gets the
        // grown orb from the growth screen when it is shown again.
        if (!Object.IsShown || data is not ASObject reply || reply["result"] is not GenuineValue grown)
            return;
        // Only a higher level earns this effect; the ball below flies for mere experience too.
        if (reply.Int("up") == 1)
            mEffect.ShowAnew();
        mBallEffect.ShowAnew();
        mAnimation.ShowAnew();
        Data = grown;
    }

    /// <summary>The ball flies into the orb's experience, and the next one lies ready.</summary>
    void FlyBall()
    {
        mBallEffect.Object.Active = false;
        var ball = mBall.Object;
        Grow.Begin(ball, flightTime, new Vector2(0.6f));
        // The target is worked out within the ball's parent, where the ball's own position is
        // measured.
        var flight = Move.Begin(ball, flightTime, mLblProgress.Object.PointIn(ball.Parent!, Vector2.Zero));
        flight.Ease = Easing.Out;
        // Cleared first, so that RestBall is the one listener at the end, however often the ball
        // has flown.
        flight.Ended.Clear();
        flight.Ended.AddOnce(RestBall);
    }

    void RestBall()
    {
        mBall.Object.Scale = Vector2.One;
        mBall.Object.Position = mBallPlace;
    }

    protected override void OnHidden()
    {
        mEffect.Object.Active = mBallEffect.Object.Active = false;
        // Hiding may break off a flight and leave the ball small and away from its place. Before
        // the start mBallPlace has not been read, so there is nothing to go back to.
        if (mIsStart)
            RestBall();
    }
}
