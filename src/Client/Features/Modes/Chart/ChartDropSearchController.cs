namespace Sixfold;

/// <summary>Tells where a thing can be found, and leads there.</summary>
[ForScripts]
[OnTemplate("Chart/DropSearchCanvas")]
public sealed class ChartDropSearchController : DataPopup<ChartDropSearchController, ChartVO>
{
    /// <summary>The merchant deals in heroes from this quality on, but not in the very best.</summary>
    const int noble = 4;

    const int legendary = 7;

    const int inPieces = 1;

    const string lessons = "\n也可找名将讨教，带回碎片";

    /// <summary>By kind and <see cref="XmlHero.drop_des"/>, <see cref="XmlItemArm.drop_des"/> or whether a treasure comes <see cref="inPieces"/>: what is said, and the modules where all of these are.</summary>
    static readonly Dictionary<(int Kind, int Place), (string Text, string[] Ways)> sources = new()
    {
        [(ResourceType.HeroBid, 1)] = ("可在商城中招募获得{0}" + lessons, [ModuleName.Shop, ModuleName.HeroChallance]),
        [(ResourceType.HeroBid, 2)] = ("可在红钻商城中兑换获得" + lessons, [ModuleName.DiamondBattleStore, ModuleName.HeroChallance]),
        [(ResourceType.HeroBid, 3)] = ("可在精彩活动中获得\n详情请留意精彩活动公告" + lessons, [ModuleName.MoreActivity, ModuleName.HeroChallance]),
        [(ResourceType.EquipBid, 1)] = ("碎片散落在征战{2}的关卡里", [ModuleName.Dungeon]),
        [(ResourceType.EquipBid, 2)] = ("可在红钻商城中兑换获得\n碎片也散落在征战{2}的关卡里", [ModuleName.DiamondBattleStore, ModuleName.Dungeon]),
        [(ResourceType.EquipBid, 3)] = ("可在精彩活动中获得\n详情请留意精彩活动公告", [ModuleName.MoreActivity]),
        [(ResourceType.EquipBid, 4)] = ("可在{1}级开放的锻造功能中锻造获得", [ModuleName.Equip]),
        [(ResourceType.EquipBid, 5)] = ("碎片散落在后面的精英关卡里", [ModuleName.Dungeon]),
        [(ResourceType.EquipBid, 6)] = ("征战关卡中常能捡到", [ModuleName.Dungeon]),
        [(ResourceType.TreasureBid, 0)] = ("可在宝物副本中捡到", [ModuleName.Dungeon]),
        [(ResourceType.TreasureBid, inPieces)] = ("集齐四枚碎片可以合成\n碎片要去夺宝赢来{2}", [ModuleName.SnatchTreasure]),
    };

    [Child("Name")] Label mName;
    [Child("LabelDesc")] Label mLblDesc;
    [Child("Form")] SceneObject mForm;
    [Child("Grid")] Grid mWays;

    readonly ChartModel mChartModel = ModelManager.GetModel<ChartModel>();
    readonly ActivityModel mActivityModel = ModelManager.GetModel<ActivityModel>();

    TypeEventHandler? mHandler;

    /// <param name="id">Of a hero, a piece of equipment or a treasure.</param>
    /// <param name="handler">Hears "OnBackDropSearch" when the player comes back, and "OnCloseDropSearch" when he goes there.</param>
    public static ChartDropSearchController? Show(int id, TypeEventHandler? handler)
    {
        if (OpenOne() is not { } popup)
            return null;
        popup.mHandler = handler;
        popup.Data = new ChartVO { dropSearch = XmlModel.Get<XmlDropSearch>(id) ?? new XmlDropSearch() };
        return popup;
    }

    protected override void OnStart()
    {
        this.Observe(mChartModel, ChartModel.GET_FUBEN_MAX_RESULT, _ => InvalidNow());
        this.Observe(mActivityModel, ActivityEventType.ACTIVITY_DIAMOND_TO_CHART, OnRedDiamonds);
        Questions.AskAgain(mChartModel.DoGetFubenMax);
        base.OnStart();
    }

    protected override void OnDestroyed()
    {
        mActivityModel.openType = 0;
        base.OnDestroyed();
    }

    public void OnBack() => Close(true);

    /// <param name="back">Whether the player returns to where he came from.</param>
    public void Close(bool back)
    {
        var handler = mHandler;
        Close();
        handler?.Invoke(back ? "OnBackDropSearch" : "OnCloseDropSearch", null);
    }

    /// <summary>Each way is named after its module.</summary>
    public void OnWay(SceneObject way)
    {
        if (way.Name == ModuleName.DiamondBattleStore)
        {
            // Its store opens with the contest, on a day that only the server knows.
            mActivityModel.openType = 1;
            mActivityModel.DoGetDiamondBattleInfoRequest();
            return;
        }

        if (way.Name == ModuleName.HeroChallance)
            ModelManager.GetModel<HeroChallanceModel>().SoughtHero = mData.dropSearch.id;
        if (ModuleGate.Open(way.Name))
            Close(false);
    }

    void OnRedDiamonds(object? data)
    {
        if (data is not DiamondBattleInfoValue contest)
            return;
        if (contest.ctime > 0)
            LabelAlert.Show("红钻商店暂未开放");
        else if (!ModuleGate.IsReached(ModuleName.DiamondBattle))
            LabelAlert.Show("红钻商店" + XmlModel.Get<XmlOpenConditions>(ModuleName.DiamondBattle)!.point_out_desc);
        else if (ModuleGate.Open(ModuleName.DiamondBattleStore))
            Close(false);
    }

    protected override void CommitData()
    {
        if (mData?.dropSearch is not { } row)
            return;
        var (text, ways) = sources.GetValueOrDefault((row.major_type, PlaceOf(row)), ("谁也没说过它在哪里", []));
        var isDealtIn = row.major_type == ResourceType.HeroBid && XmlModel.Get<XmlHero>(row.id) is { quality: >= noble and < legendary, drop_des: 1 };
        var isBehindPasses = IsBehindPasses(row);
        mName.Text = row.name ?? "";
        mLblDesc.Text = text.Replace("{0}", isDealtIn ? "或在神秘商人中兑换获得" : "").Replace("{1}", $"{ModuleGate.LevelOf(ModuleName.ForgeEquip)}").Replace("{2}", Later(row));
        foreach (var way in mWays.Object.Children)
            way.Active = ways.Contains(way.Name) || (isDealtIn && way.Name == ModuleName.SecretStore) || (isBehindPasses && way.Name == ModuleName.HellBattle);
        mForm.Active = mWays.Object.Children.Any(static way => way.Active);
        mWays.Place();
    }

    /// <summary>Fine gear lies far down the road, and fine treasures are with people whom the player doesn't meet before a certain level.</summary>
    static string Later(XmlDropSearch row) => row.major_type switch
    {
        ResourceType.EquipBid => XmlModel.Get<XmlItemArm>(row.id) is { quality: > Quality.Purple } ? "后面" : "",
        ResourceType.TreasureBid => XmlModel.Get<XmlItemTreasure>(row.id) is { } treasure && SnatchGate.LevelOf(treasure) is var level && level > GlobalModel.GetUser().level ? $"，{level}级起才有" : "",
        _ => "",
    };

    /// <summary>Whether its pieces can be had for what the passes bring.</summary>
    static bool IsBehindPasses(XmlDropSearch row)
    {
        var piece = row.major_type == ResourceType.HeroBid
            ? XmlModel.Get<XmlHero>(row.id)?.piece_id
            : XmlModel.GetAll<XmlItemFragment>().Find(fragment => fragment.compose == row.id)?.id;
        return XmlModel.GetAll<XmlHellExchange>().Exists(goods => ResourceValue.ParseAll(goods.exchage_things).Exists(thing => thing.id == piece));
    }

    static int PlaceOf(XmlDropSearch row) => row.major_type switch
    {
        ResourceType.HeroBid => XmlModel.Get<XmlHero>(row.id)?.drop_des ?? 0,
        ResourceType.EquipBid => XmlModel.Get<XmlItemArm>(row.id)?.drop_des ?? 0,
        _ => XmlModel.Get<XmlItemTreasure>(row.id)?.fragment_id is { Length: > 0 } ? inPieces : 0,
    };
}
