namespace Sixfold;

/// <summary>The bar at the top of most screens: power, silver, gold, and the level or one resource that the screen is about.</summary>
[ForScripts]
[OnTemplate("Controls/SubUserInfo")]
public sealed class SubUserInfoController : UIAutoCommitBehaviour
{
    const float fadeTime = 1;
    const float pulseTime = 0.2f;

    /// <summary>Set by scripts that build the bar themselves: parent, depth, position, sorting order, type, and the resource's kind, id and count.</summary>
    public static Action<SceneObject, int, int, int, SubUserInfoType, int, int, long>? onShow;

    /// <summary>The bar that was shown last.</summary>
    public static SubUserInfoController? mInstance;

    [Child("Level")] SceneObject mGoLevel;
    [Child("Extra")] SceneObject mGoExtra;
    [Child("PowerValue")] Label mWarPower;
    [Child("SilverValue")] Label mSilver;
    [Child("GoldValue")] Label mGold;
    [Child("Level/Level")] Label mLevel;
    [Child("Level/ExpProgress")] Bar mProgress;
    [Child("Level/ExpProgress/Label")] Label mLblProgress;
    [Child("Extra")] Sprite mSprExtra;
    [Child("Extra/Label")] Label mLblExtra;
    [Child("SilverAdd")] Label mLblSilverAdd;
    [Child("PowerAdd")] Label mLblPowerAdd;

    public int mBid;
    public int mId;
    public long mNum;
    public SubUserInfoType mType;
    public int mDepth;
    public int mSortingOrder;

    long mCurPower;
    long mCurSilver;
    bool mIsHeld;
    GlobalModel mGlobalModel;

    /// <param name="tran">Root of the screen, which hangs from the middle of the screen's top edge.</param>
    /// <param name="Depth">Of the bar's panel.</param>
    /// <param name="Ypos">Of the bar's middle; -32 is the top of such a screen.</param>
    /// <param name="type">With <see cref="SubUserInfoType.Other"/> the resource follows.</param>
    public static void Show(SceneObject tran, int Depth = 60, int Ypos = -32, SubUserInfoType type = SubUserInfoType.Normal, int bid = 0, int id = 0, long num = 0, int sortingOrder = 0)
    {
        if (onShow is not null)
            onShow(tran, Depth, Ypos, sortingOrder, type, bid, id, num);
        else
            Build(tran, Depth, Ypos, sortingOrder, type, bid, id, num);
    }

    public static void Show2(SceneObject tran, int Depth, int Ypos, int sortingOrder) => Show(tran, Depth, Ypos, SubUserInfoType.Normal, 0, 0, 0, sortingOrder);

    public static void Hide()
    {
        if (mInstance.Live() is { } bar)
            bar.Object.Active = false;
    }

    public static void Depth(int depth) => mInstance.Live()?.Object.Get<Panel>()?.Depth = depth;

    /// <summary>Keeps to itself what the player has won until a machine has shown it.</summary>
    [NotForScripts]
    public static void Hold(bool isHeld)
    {
        if (mInstance.Live() is not { } bar)
            return;
        bar.mIsHeld = isHeld;
        if (!isHeld)
            bar.InvalidNow();
    }

    /// <summary>Back to the depth and order with which it was shown.</summary>
    public static void Reset()
    {
        if (mInstance.Live() is not { } bar || bar.Object.Get<Panel>() is not { } panel)
            return;
        panel.Depth = bar.mDepth;
        panel.Order = bar.mSortingOrder;
    }

    protected override void OnStart()
    {
        mGlobalModel = ModelManager.GetModel<GlobalModel>();
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_USER_AFTER, OnUpdateUser);
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_DIRECT, OnUpdateUser);
        mInvalidate = true;
        base.OnStart();
    }

    protected override void CommitData()
    {
        var user = mGlobalModel.User;
        Write(mWarPower, mLblPowerAdd, mCurPower, user.battle_num);
        Write(mSilver, mLblSilverAdd, mCurSilver, user.silver);
        (mCurPower, mCurSilver) = (user.battle_num, user.silver);
        mGold.Text = $"{user.gold}";
        mLevel.Text = $"Lv.{user.level}";
        var share = user.level == user.max_level ? 1 : user.max_exp > 0 ? (float)user.exp / user.max_exp : 0;
        mProgress.Value = share;
        mLblProgress.Text = user.level == user.max_level ? "Max" : $"{MathF.Floor(share * 100)}%";
        mGoLevel.Active = mType == SubUserInfoType.Normal;
        mGoExtra.Active = mType == SubUserInfoType.Other;
        if (mGoExtra.Active)
            WriteExtra();
    }

    static void Build(SceneObject tran, int depth, int y, int order, SubUserInfoType type, int bid, int id, long num)
    {
        var bar = mInstance.Live();
        if (bar is null || bar.Object.Parent != tran)
            bar = tran.Find<SubUserInfoController>("SubUserInfo") ?? AssetManager.Instace.LoadAtControls("SubUserInfo")?.Make(tran, "SubUserInfo").Get<SubUserInfoController>();
        if (bar is null)
            return;
        mInstance = bar;
        (bar.mDepth, bar.mSortingOrder, bar.mType, bar.mBid, bar.mId, bar.mNum) = (depth, order, type, bid, id, num);
        bar.Object.Position = new Vector2(0, y);
        bar.Object.Active = true;
        Reset();
        bar.InvalidNow();
    }

    void OnUpdateUser(object? data)
    {
        if (!mIsHeld)
            CommitData();
    }

    /// <summary>A value that was shown before tells by how much it has changed.</summary>
    static void Write(Label label, Label change, long before, long now)
    {
        if (label.Text.Length > 0 && now != before)
        {
            change.Text = (now > before ? ColorConfig.GreenString : CostText.Red) + Math.Abs(now - before);
            change.OutlineColour = QualityName.RimOf(now > before ? ColorConfig.Green : ColorConfig.Red);
            Fade.Begin(change.Object, fadeTime, 0, from: 1);
            Grow.Begin(label.Object, pulseTime, new Vector2(1.2f)).Ended.AddOnce(() => Grow.Begin(label.Object, pulseTime, Vector2.One));
        }

        label.Text = StringHelper.FormatNumber(now);
    }

    void WriteExtra()
    {
        if (GoodsLook.Of(new ResourceValue { bid = mBid, id = mId }.ToValueByBID()) is { } look)
        {
            mSprExtra.Atlas = look.Atlas;
            mSprExtra.Picture = look.Icon;
        }

        mLblExtra.Text = StringHelper.FormatNumber(CountOf(mBid, mId, mNum));
    }

    /// <summary>What the player has of it now. Of other resources the screen knows the number.</summary>
    internal static long CountOf(int bid, int id, long other = 0)
    {
        var user = GlobalModel.GetUser();
        return (bid, id) switch
        {
            (ResourceType.DirectBid, _) => ModelManager.GetModel<GlobalModel>().GetDirectCountByID(id),
            (ResourceType.ResourceBid, MajorType.HeroSoul) => user.hero_soul,
            (ResourceType.ResourceBid, MajorType.Order) => user.orders,
            (ResourceType.ResourceBid, MajorType.Endurace) => user.endurace,
            (ResourceType.ResourceBid, MajorType.SoulJade) => user.seyen,
            (ResourceType.ResourceBid, MajorType.GodJade) => user.godjade,
            _ => other,
        };
    }
}
