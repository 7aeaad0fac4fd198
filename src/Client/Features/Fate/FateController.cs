/*
 * Shows the wheel of fate levels and lights the next one for stars and silver. A touch on the
 * middle ball checks the costs, raises the overlay and asks the server. Its answer updates the
 * level and plays the star effect, whose end turns the wheel, and the end of the turn lifts the
 * overlay. The overlay, the star effect and mIsCanClick together tell whether a step is under way,
 * and lists or costs that arrive meanwhile are not drawn over it.
 */
namespace Sixfold;

/// <summary>Where fate is read: a wheel of levels, of which the one in the middle is the next to be lit.</summary>
[ForScripts]
[OnTemplate("Fate/FateModule")]
public sealed partial class FateController : Controller
{
    const string allLit = "已点亮全部天命";
    const float redrawDelay = 0.7f;

    [Child("FatePanel/FateMain/FateBall")] SceneObject mBallParent;
    [Child("FatePanel/FateMain/Hint")] SceneObject mHint;
    [Child("FatePanel/FateMain/AttributeBackground/AddAttribute")] Label mAddAttribute;
    [Child("FatePanel/FateMain/AttributeBackground/Cost/Star/StarValue")] Label mStarCost;
    [Child("FatePanel/FateMain/AttributeBackground/Cost/Sliver/SliverValue")] Label mSilverCost;
    [Child("FatePanel/FateMain/AddAttributeFloat")] Label mFloat;
    [Child("FatePanel/FateMain/Player")] Picture mLord;
    [Child("FatePanel/FateMain/FateBallMC")] UIAnimation mGlow;
    [Child("FatePanel/FateMain/FateStarEffect")] UIAnimation mStarEffect;
    [Child("Costs/Stars/StarsValue")] Label mHeldStars;
    [Child("Attribute")] FateAttributeController mAttributes;
    [Child("Overlay/Overlay")] SceneObject mOverlay;

    readonly FateModel mFateModel = ModelManager.GetModel<FateModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    readonly List<UIFateBallItemRenderer> mFateBalls = [];
    /// <summary>
    /// Starts as an empty value so that costs can be compared before the first list arrives.
    /// </summary>
    FateValue mFateValue = new();

    /// <summary>The level in the middle, which the next touch lights.</summary>
    int mFateLevel;
    /// <summary>
    /// False only while the balls move; the time from the request until then is marked by the
    /// overlay.
    /// </summary>
    bool mIsCanClick = true;

    /// <summary>As it was before its fate was lit; the server tells of a new star before it answers.</summary>
    HeroValue? mLordBefore;

    /// <summary>
    /// Relies on the table's order, as the last row must hold the highest level. An empty table
    /// gives 0.
    /// </summary>
    static int LastLevel => XmlModel.GetAll<XmlFate>() is [.., var last] ? last.fate_level : 0;

    /// <summary>
    /// The level in the middle is the next to be lit, so with 100 levels all are lit at 101, not at
    /// 100.
    /// </summary>
    bool IsAllLit => mFateLevel > LastLevel;

    protected override void OnStart()
    {
        // The end of this effect drives the turn of the wheel; without the handler the overlay
        // would stay after a success.
        mStarEffect.onFinished = finishLevelUp;
        mGlow.Object.Active = mStarEffect.Object.Active = mOverlay.Active = false;
        mFloat.Alpha = 0;
        ShowLord();
        MakeBalls();
        this.Observe(mFateModel, FateEventType.GET_FATE_LIST_SUCCEED, OnGetFateListSucceed);
        this.Observe(mFateModel, FateEventType.UP_FATE_LEVEL_SUCCEED, OnUpFateLevelSucceed);
        // A refused request starts no effect and no turn, so the overlay has to be lifted here.
        this.Observe(mFateModel, FateEventType.UP_FATE_LEVEL_DEFAIL, _ => mOverlay.Active = false);
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_USER_AFTER, OnRicher);
        mFateModel.isAfterBattle = false;
        // The first request goes out after the observers and balls are in place, since the handler
        // fills both.
        this.KeepAsking(mFateModel.DoGetFateList);
    }

    public void OnClose() => ModuleManager.Back(Object);

    void ShowLord() => mLord.Image = HeroFigure.OfLord();

    void MakeBalls()
    {
        for (var place = 0; place <= FateArc.Last && Load("FateBallItemRenderer") is { } template; place++)
        {
            var ball = template.Make(mBallParent);
            ball.Position = BallPosition(place);
            ball.Clicked.Add(OnClickFateBall);
            mFateBalls.Add(ball.Get<UIFateBallItemRenderer>()!);
            // One ball is added per pass, so the index equals the place. ball_id stays 0 until the
            // first list gives the levels.
            mFateBalls[place].Data = new FateBallValue { ball_pos = place, isSelected = place == FateArc.Middle };
        }
    }

    public void OnGetFateListSucceed(object? data)
    {
        // The wheel is on its way there.
        if (mStarEffect.Object.Active || !mIsCanClick)
            return;
        mFateValue = (FateValue)data!;
        mFateLevel = mFateValue.fate_level;
        // The last one stays in the middle.
        var middle = Math.Min(mFateLevel, LastLevel);
        foreach (var ball in mFateBalls)
        {
            // With 10 in the middle, places 1 to 6 get the levels 8 to 13, and place 0 gets 14,
            // the next to come in.
            ball.Value.ball_id = LevelAt(ball.Value.ball_pos, middle);
            ball.Value.ball_status = false;
            ball.InvalidNow();
        }

        ShowLord();
        mAttributes.UpdateAttribute();
        mHeldStars.Text = $"{mFateValue.star}";
        UpdateAddAttribute();
    }

    public void OnClickFateBall(SceneObject place)
    {
        // Only the ball of the next level answers. Once all are lit the middle one holds the last
        // level, which is below mFateLevel, so a touch does nothing.
        if (!mIsCanClick || place.Get<UIFateBallItemRenderer>() is not { XmlFate: { } row } || row.fate_level != mFateLevel)
            return;
        // Stars are checked before silver, so a player who lacks both is told of the stars alone.
        if (mFateValue.star < row.star_cost)
        {
            Alert.Show("您当前副本星数不足，请到（挂机→副本→挑战）获得更多副本星数！", "提示", Alert.YES | Alert.NO, closeHandler: OnStarsMissing);
            return;
        }

        if (mGlobalModel.User.silver < row.coins_cost)
        {
            ItemAlert.Show(ItemAlert.SILVER, 0);
            return;
        }

        // Stays up until EndTurn or a refusal, and keeps OnRicher from drawing the new costs while
        // the old level is still in the middle.
        mOverlay.Active = true;
        // A copy is needed, as the lord may change before the answer comes. For a level without
        // evolution it is null, and EndTurn then shows no rise.
        mLordBefore = FateModel.IsEvolution(row) && mGlobalModel.GetMainHero() is { } lord ? ObjectHelper.Copy(lord) : null;
        mFateModel.DoFateLevelUp();
        AudioManager.GetInstance().PlaySound("xilian");
    }

    void OnStarsMissing(int answer)
    {
        // Any answer but 1 leaves the player here.
        if (answer != 1)
            return;
        ModelManager.GetModel<CityModel>().NotifyAnObserver(CityEventType.SHOW_HAND_UP);
        if (ModuleGate.Open(ModuleName.HandUp))
            ModelManager.GetModel<HandUpModel>().NotifyAnObserver(HandUpEventType.ON_SHOW_GUIDE_HANDUP_FIGHT);
    }

    public void OnUpFateLevelSucceed(object? data)
    {
        mFateValue = (FateValue)data!;
        // Comes before the texts change, because it takes its words from mAddAttribute, which
        // still names the gain of the level just lit.
        FloatGain();
        mFateLevel = mGlobalModel.User.fate_lv = mFateValue.fate_level;
        // Past the last level there is no next row, so the text for all lit and the costs of X0
        // can be shown without waiting for the effect.
        if (IsAllLit)
            UpdateAddAttribute();
        // ball_pos changes only at the end of a turn, so the ball at the middle place is still the
        // one that was touched.
        var lit = mFateBalls.Find(static ball => ball.Value.ball_pos == FateArc.Middle)!;
        lit.Value.ball_status = true;
        // The value is lit at once but drawn 0.7 seconds later, while the star effect started
        // below is playing.
        UIDelayCall.Begin(lit.Object, redrawDelay, lit.InvalidNow);
        mGlow.Object.Active = false;
        mStarEffect.ShowAnew();
        mAttributes.UpdateAttribute();
        mHeldStars.Text = $"{mFateValue.star}";
    }

    public void finishLevelUp()
    {
        // Hidden before the turn, since an active effect makes OnGetFateListSucceed drop its data.
        mStarEffect.Object.Active = false;
        MoveFateBall();
    }

    /// <summary>What the level has given rises and fades.</summary>
    void FloatGain()
    {
        const float time = 0.5f;
        var place = mFloat.Object;
        mFloat.Text = mAddAttribute.Text;
        place.Position = new Vector2(0, -250);
        // A duration of 0 makes the words fully visible at once, as they were left at 0 by OnStart
        // or by the last fade.
        Fade.Begin(place, 0, 1);
        // The words rise by 150 in the first half second, then by 50 more while they fade. AddOnce
        // keeps the second part from running again when a later move ends.
        Move.Begin(place, time, new Vector2(0, -100)).Ended.AddOnce(() =>
        {
            Fade.Begin(place, time, 0);
            Move.Begin(place, time, new Vector2(0, -50));
        });
    }
}
