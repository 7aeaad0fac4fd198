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
    [Child("Treasure/ShieldTime")] Countdown mShieldTime;
    [Child("Treasure/Heads/ListContent")] UIListContent mHeads;
    [Child("Treasure/TreasureBody/Grid")] Grid mBodies;
    [Child("Treasure/TreasureBody/Grid")] CentreOnChild mCentre;
    [Child("Treasure/Bottom/Compose")] Button mCompose;
    [Child("Treasure/Bottom/OneKeyCompose")] Button mComposeAll;
    [Child("Treasure/Bottom/OneKeySnatch")] Button mSnatchAll;
    [Child("Treasure/Bottom/Endurance")] Label mEndurance;

    readonly SnatchTreasureModel mModel = ModelManager.GetModel<SnatchTreasureModel>();
    ListCollection mTreasures = new();
    SnatchTreasureItemValue? mSelected;

    int Type => mMounts.IsOn ? mounts : books;

    static UserValue User => GlobalModel.GetUser();

    public void OnTab()
    {
        TabPlace.Keep(Object, mMounts.IsOn ? mMounts : mBooks);
        Draw();
    }

    public void OnClose() => ModuleManager.Back(Object);

    public void OnCompose() => Compose(false);

    public void OnComposeAll() => Compose(true);

    public void OnSnatchAll()
    {
        if (mSelected is not { } treasure)
            return;
        if (mModel.isCanOneKeySnatch)
            Alert.Ask("使用一键夺宝可自动消耗耐力进行碎片抢夺，直至抢满该宝物的碎片或耐力为0才会停止，要执行吗？", () => mModel.DoOneClickSnatch(treasure.treaid), "一键夺宝");
        else
            Alert.Ask("使用一键夺宝需要先购买[ffff00]豪华月卡[-],是否前往购买", () =>
            {
                mModel.NotifyAnObserver(SnatchTreasureModel.GOTO_BUY_FOREVERYGOD, null);
                ModelManager.GetModel<MoreActivityModel>().defaultModule = ModuleName.MonthCard;
                ModuleGate.Open(ModuleName.MoreActivity);
            });
    }

    /// <summary>A tablet is used first.</summary>
    public void OnShield()
    {
        var tablets = mModel.snatchTreasureValue?.num ?? 0;
        if (tablets > 0)
            Alert.Ask($"挂出一块免战牌，两小时内没人来抢。\n现有 {tablets} 块。", () => mModel.DoOpenNoWar(1), "免战");
        else
            Alert.Ask("花 20 元宝免战，两小时内没人来抢。", () => mModel.DoOpenNoWar(2), "免战");
    }

    protected override void OnStart()
    {
        mHeads.eventHandler = (_, treasure) => mCentre.CentreOn(BodyOf((SnatchTreasureItemValue)treasure!).Object);
        mCentre.Picked.Add(body => Select(body.Get<UISnatchTreasureBodyItemRenderer>()!.Treasure));
        this.Observe(mModel, SnatchTreasureModel.GET_FRAGMENT_LIST_SUCCEED, _ => Draw());
        this.Observe(mModel, SnatchTreasureModel.GET_INDIANA_LIST_SUCCEED, _ => SnatchTreasureEnemyListPopup.Show(Object));
        this.Observe(mModel, SnatchTreasureModel.START_STEAL_SUCCEED, isWon => OnFight((bool)isWon!));
        this.Observe(mModel, SnatchTreasureModel.OPEN_NO_WAR_SUCCEED, _ => DrawShield());
        this.Observe(mModel, SnatchTreasureModel.ONE_CLICK_SUCCEED, _ => OnAttempts());
        this.Observe(mModel, SnatchTreasureModel.ONE_CLICK_FIVE_SUCCEED, _ => OnAttempts());
        this.Observe(mModel, SnatchTreasureModel.FRAGMENT_SYNTHESIS_SUCCEED, count => OnComposed((int)count!));
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => DrawEndurance());
        TabPlace.Open(Object, mMounts, mBooks);
        DrawEndurance();
        Draw();
        this.KeepAsking(Refresh);
    }

    protected override void OnDestroyed()
    {
        mModel.Clear();
        (mModel.selectTreasure, mModel.isHasNowTreasure) = (null, false);
    }

    void Refresh() => mModel.DoGetFragmentList(Type, 0);

    void DrawEndurance() => mEndurance.Text = $"耐力 [ffff00]{User.endurace}[-]/{User.endu_max}  每次夺宝用 2 点";

    void DrawShield()
    {
        mShieldTime.Object.Active = mModel.Truce > 0;
        mShieldTime.Begin(mModel.Truce, "免战剩余 [00ff00]{0}[-]", () => mShieldTime.Object.Active = false);
    }

    void Draw()
    {
        if (mModel.GetTreasureByType(Type) is null)
            return;
        DrawShield();
        mTreasures = mModel.GetNowTreasureListCollection();
        var treasures = mTreasures.OfType<SnatchTreasureItemValue>().ToList();
        DrawBodies(treasures);
        mHeads.DataProvider = mTreasures;
        mSelected = null;
        if ((mModel.isHasNowTreasure ? mModel.selectTreasure : treasures.FirstOrDefault()) is { } shown)
            mCentre.CentreOn(BodyOf(shown).Object);
    }

    void DrawBodies(List<SnatchTreasureItemValue> treasures)
    {
        var bodies = mBodies.Object.GetBelow<UISnatchTreasureBodyItemRenderer>(true);
        while (bodies.Count < treasures.Count && LoadAtModule("SnatchTreasureBodyItemRenderer", ModuleName.SnatchTreasure)?.Make(mBodies.Object, $"Body{bodies.Count}").Get<UISnatchTreasureBodyItemRenderer>() is { } body)
        {
            body.eventHandler = (_, piece) => OnPiece((TreasureFragmentValue)piece!);
            bodies.Add(body);
        }

        bodies.ShowEach(treasures);
        mBodies.Place();
    }

    UISnatchTreasureBodyItemRenderer BodyOf(SnatchTreasureItemValue treasure) => mBodies.Object.GetBelow<UISnatchTreasureBodyItemRenderer>(true)[mTreasures.IndexOf(treasure)];

    void Select(SnatchTreasureItemValue treasure)
    {
        if (treasure == mSelected)
            return;
        mModel.UpdateSelected(treasure);
        mSelected = treasure;
        mHeads.MoveTo(mTreasures.IndexOf(treasure));
        mCompose.IsDim = treasure.Complete < 1;
        mComposeAll.Object.Active = treasure.Complete > 1;
        mSnatchAll.Object.Active = treasure.Complete < 2;
        mSnatchAll.Usable = treasure.Complete < 1;
    }

    /// <summary>Only what is missing can be won.</summary>
    void OnPiece(TreasureFragmentValue piece)
    {
        if (piece.num < 1)
            mModel.DoGetIndianaList(piece.item_id);
        else
            UIGoodsItemRenderer.ShowItem(piece);
    }
}
