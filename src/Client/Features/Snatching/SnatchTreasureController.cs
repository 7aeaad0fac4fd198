/*
 * Lets the player go through the treasures of a tab, compose complete ones and go after missing
 * pieces. Refresh asks for the list, and its answer reaches Draw, which fills the heads and the
 * bodies from mTreasures and centres one body. Centring leads through mCentre.Picked to Select,
 * which sets mSelected, the treasure that the buttons work on. Answers arrive as events of the
 * model, all hooked up in OnStart.
 */
namespace Sixfold;

/// <summary>Treasures side by side, each with its pieces. A missing one shows who has it.</summary>
[ForScripts]
[OnTemplate("SnatchTreasure/SnatchTreasureModule")]
public sealed partial class SnatchTreasureController : Controller
{
    const int mounts = 1;
    const int books = 2;

    [Child("Treasure/Top/Tab/Mounts")] Toggle mMounts;
    [Child("Treasure/Top/Tab/Books")] Toggle mBooks;
    [Child("Treasure/PartInfo")] public SnatchTreasureInfoController snatchTreasureInfoController;
    [Child("Treasure/NoWarChoose")] public SnatchTreasureOpenNoWarController snatchTreasureOpenNoWarController;

    [Child("Treasure/ShieldTime")] Countdown mShieldTime;
    [Child("Treasure/Heads")] ScrollView mHeadsWindow;
    [Child("Treasure/Heads/ListContent")] UIListContent mHeads;
    [Child("Treasure/TreasureBody/Grid")] Grid mBodies;
    [Child("Treasure/TreasureBody/Grid")] CentreOnChild mCentre;
    [Child("Treasure/Bottom/Compose")] Button mCompose;
    [Child("Treasure/Bottom/OneKeyCompose")] Button mComposeAll;
    [Child("Treasure/Bottom/OneKeySnatch")] Button mSnatchAll;
    [Child("Treasure/Bottom/UserInfo/GoldValue")] Label mGold;
    [Child("Treasure/Bottom/UserInfo/SilverValue")] Label mSilver;
    [Child("Treasure/Bottom/UserInfo/WarPower")] Label mPower;
    [Child("Treasure/Bottom/UserInfo/Endurance")] Label mEndurance;
    [Child("Overlay")] SceneObject mOverlay;

    readonly SnatchTreasureModel mModel = ModelManager.GetModel<SnatchTreasureModel>();
    /// <summary>
    /// Its order is that of the bodies in the grid: BodyOf finds a body by the treasure's index
    /// here.
    /// </summary>
    ListCollection mTreasures = new();
    /// <summary>
    /// Null from each Draw until a body is picked; the snatch button does nothing meanwhile.
    /// </summary>
    SnatchTreasureItemValue? mSelected;
    /// <summary>
    /// Lists keep arriving with every refresh, but only the first one sways the heads by itself.
    /// </summary>
    bool mHasSwayed;

    /// <summary>
    /// Goes with the request and also chooses which list is drawn.
    /// </summary>
    int Type => mMounts.IsOn ? mounts : books;

    public void OnTab()
    {
        TabPlace.Keep(Object, mMounts.IsOn ? mMounts : mBooks);
        Draw();
        SwayHeads();
    }

    public void OnClose() => ModuleManager.Back(Object);

    public void OnCompose() => Compose(false);

    public void OnComposeAll() => Compose(true);

    public void OnSnatchAll()
    {
        if (mSelected is not { } treasure)
            return;
        // Endurance counts only for those who may use one-key snatching; the others are offered
        // the month card below.
        if (mModel.isCanOneKeySnatch && !SnatchTreasureModel.HasEndurance())
            return;
        if (mModel.isCanOneKeySnatch)
            Alert.Ask("使用一键夺宝可自动消耗耐力进行碎片抢夺，直至抢满该宝物的碎片或耐力为0才会停止，要执行吗？", () => mModel.DoOneClickSnatch(treasure.treaid), "一键夺宝");
        else
            Alert.Ask("使用一键夺宝需要先购买[ffff00]豪华月卡[-],是否前往购买", () =>
            {
                mModel.NotifyAnObserver(SnatchTreasureType.GOTO_BUY_FOREVERYGOD, null);
                ModelManager.GetModel<MoreActivityModel>().defaultModule = ModuleName.MonthCard;
                ModuleGate.Open(ModuleName.MoreActivity);
            }, "提示");
    }

    public void OnShield()
    {
        // Without a loaded list the number is 0.
        snatchTreasureOpenNoWarController.Data = mModel.snatchTreasureValue?.num ?? 0;
        snatchTreasureOpenNoWarController.Object.Active = true;
    }

    protected override void OnStart()
    {
        // A touched head only centres its body. The selection follows from Picked, so it is made
        // in one place, however the body got to the middle.
        mHeads.eventHandler = (_, treasure) => mCentre.CentreOn(BodyOf((SnatchTreasureItemValue)treasure!).Object);
        mCentre.Picked.Add(body => Select(body.Get<UISnatchTreasureBodyItemRenderer>()!.Treasure));
        this.Observe(mModel, SnatchTreasureType.GET_FRAGMENT_LIST_SUCCEED, _ => OnTreasures());
        // Answers the request from OnPiece, so the popup opens only once the owners are known.
        this.Observe(mModel, SnatchTreasureType.GET_INDIANA_LIST_SUCCEED, _ => SnatchTreasureEnemyListPopup.Show(Object));
        this.Observe(mModel, SnatchTreasureType.START_STEAL_SUCCEED, isWon => OnFight((bool)isWon!));
        this.Observe(mModel, SnatchTreasureType.OPEN_NO_WAR_SUCCEED, _ =>
        {
            snatchTreasureOpenNoWarController.Data = mModel.snatchTreasureValue?.num ?? 0;
            DrawShield();
        });
        this.Observe(mModel, SnatchTreasureType.ONE_CLICK_SUCCEED, _ => OnAttempts(true));
        this.Observe(mModel, SnatchTreasureType.ONE_CLICK_FIVE_SUCCEED, _ => OnAttempts(false));
        this.Observe(mModel, SnatchTreasureType.FRAGMENT_SYNTHESIS_SUCCEED, count => OnComposed((int)count!));
        // Without this the overlay that Compose raised would stay after a failure.
        this.Observe(mModel, SnatchTreasureType.FRAGMENT_SYNTHESIS_DEFAIL, _ => mOverlay.Active = false);
        this.Observe(mModel, SnatchTreasureType.UPDATE_TREASURE_COMPOSE_STATE, isComplete => ShowButtons((bool)isComplete!));
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => DrawUser());
        // The tab comes before Draw and Refresh, as both go by Type.
        TabPlace.Open(Object, mMounts, mBooks);
        DrawUser();
        Draw();
        this.KeepAsking(Refresh);
    }

    protected override void OnDestroyed()
    {
        // The model outlives the screen. A selection left in it would be centred by Draw when the
        // screen opens again.
        mModel.Clear();
        (mModel.selectTreasure, mModel.isHasNowTreasure) = (null, false);
    }

    void Refresh() => mModel.DoGetFragmentList(Type, 0);

    void OnTreasures()
    {
        Draw();
        if (!mHasSwayed)
            SwayHeads();
        mHasSwayed = true;
    }

    void SwayHeads() => mHeadsWindow.Sway(100, 20, 20);

    void DrawUser()
    {
        var user = GlobalModel.GetUser();
        mGold.Text = $"{user.gold}";
        mSilver.Text = StringHelper.Short(user.silver);
        mPower.Text = StringHelper.FormatNumber(user.battle_num);
        mEndurance.Text = $"{user.endurace}/{user.endu_max}";
    }

    void DrawShield()
    {
        // Hidden at once when no truce is left, and otherwise by the callback when the countdown
        // ends.
        mShieldTime.Object.Active = mModel.Truce > 0;
        mShieldTime.Begin(mModel.Truce, "免战剩余 [00ff00]{hours}[-]", () => mShieldTime.Object.Active = false);
    }

    void Draw()
    {
        // Null while this tab has no list yet; what is on the screen then stays as it is.
        if (mModel.GetTreasureByType(Type) is null)
            return;
        DrawShield();
        mTreasures = mModel.GetNowTreasureListCollection();
        var treasures = mTreasures.OfType<SnatchTreasureItemValue>().ToList();
        DrawBodies(treasures);
        mHeads.DataProvider = mTreasures;
        // Cleared before centring: Select returns early for the treasure it already has, and the
        // buttons would keep their old state.
        mSelected = null;
        // The model's selection survives a refresh if it says there is one; otherwise the first
        // treasure is shown. An empty list centres nothing.
        if ((mModel.isHasNowTreasure ? mModel.selectTreasure : treasures.FirstOrDefault()) is { } shown)
            mCentre.CentreOn(BodyOf(shown).Object);
    }

    void DrawBodies(List<SnatchTreasureItemValue> treasures)
    {
        var bodies = mBodies.Object.GetBelow<UISnatchTreasureBodyItemRenderer>(true);
        // Bodies are kept and only the lacking ones made: with 4 there and 6 treasures, Body4 and
        // Body5 are added. The loop also ends when the template can't be loaded.
        while (bodies.Count < treasures.Count && LoadAtModule("SnatchTreasureBodyItemRenderer", ModuleName.SnatchTreasure)?.Make(mBodies.Object, $"Body{bodies.Count}").Get<UISnatchTreasureBodyItemRenderer>() is { } body)
        {
            body.eventHandler = OnBody;
            bodies.Add(body);
        }

        bodies.ShowEach(treasures);
        mBodies.Place();
    }

    /// <summary>
    /// The treasure must be in mTreasures, and DrawBodies must have run for that list, or the index
    /// fits no body.
    /// </summary>
    UISnatchTreasureBodyItemRenderer BodyOf(SnatchTreasureItemValue treasure) => mBodies.Object.GetBelow<UISnatchTreasureBodyItemRenderer>(true)[mTreasures.IndexOf(treasure)];

    void Select(SnatchTreasureItemValue treasure)
    {
        if (treasure == mSelected)
            return;
        // The panel stays open only if its piece belongs to the new treasure, as when a refresh
        // selects the same one again. A panel without data is closed, too.
        if (!treasure.frag.Exists(piece => piece.item_id == snatchTreasureInfoController.Data?.item_id))
            snatchTreasureInfoController.OnClose();
        mModel.UpdateSelected(treasure);
        mSelected = treasure;
        mHeads.MoveTo(mTreasures.IndexOf(treasure));
        ShowButtons(treasure.Complete > 0);
    }

    void ShowButtons(bool isComplete)
    {
        // Compose is only dimmed, and a click on it still gets the alert that pieces are missing.
        // The other two buttons take turns.
        mCompose.IsDim = !isComplete;
        mComposeAll.Object.Active = isComplete;
        mSnatchAll.Object.Active = !isComplete;
    }

    void OnBody(string type, object? touched)
    {
        // What was touched is told by the data's type, not by the event's name.
        if (touched is TreasureFragmentValue piece)
            OnPiece(piece);
        else if (touched is SnatchTreasureItemValue treasure)
            TreasurePopup.Show(new TreasureValue { item_id = treasure.treaid, num = 1 }, TreasurePopup.Confirm, null);
    }

    /// <summary>Only what is missing can be won.</summary>
    void OnPiece(TreasureFragmentValue piece)
    {
        // With a num of 1 the panel shows the piece; with 0 it is hidden and the owners are asked
        // for.
        snatchTreasureInfoController.Object.Active = piece.num > 0;
        if (piece.num > 0)
            snatchTreasureInfoController.Data = piece;
        else
            mModel.DoGetIndianaList(piece.item_id);
    }
}
