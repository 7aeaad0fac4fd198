namespace Sixfold;

/// <summary>The campaign as the server last told it, kept true through fights, sweeps and opened boxes.</summary>
[ForScripts]
public sealed partial class DungeonModel : RemoteModel
{
    const int StarsForGifts = 6;
    internal const int EliteLevel = 15;
    const int MostSwept = 10;
    const int Hardest = 3;

    /// <summary>The tabs that somebody who opens the campaign can ask for with <see cref="TabType"/>.</summary>
    public const int EliteTab = 1;
    public const int ActivityTab = 2;

    /// <summary>What a fight costs.</summary>
    public const int Cost = 5;

    /// <summary>An offer waits beside the elite stages; for scripts.</summary>
    public static bool isShowingLimitShopGoods;

    /// <summary>The tab that the campaign shows: 1 chapters, 2 elite, 3 activities.</summary>
    public int mCurDungeonType;

    /// <summary>The chapters, the latest first.</summary>
    public ListCollection mGeneralDungeonList = new();

    /// <summary>Seconds until the next sweep.</summary>
    public int mDungeonSweepNPCTime;
    public int mDungeonSweepNPCCleanCount;
    public ItemValue[] mGeneralDungeonBoxReward = [];
    public int mGeneralCount;

    /// <summary>Whose map is open.</summary>
    public FubenDungeonListVO? mCurDungeonVO;
    public FubenMopUpRewardData? mMopUpReward;
    public ListCollection mEliteDungeonList = new();
    public FubenEliteListVO? mCurDungeonEliteVO;

    /// <summary>When the next sweep may come, in the server's time.</summary>
    int mSweepTime;

    /// <summary>Elite fights of today, and how many there may be.</summary>
    public int[]? mEliteCount;
    public int mDungeonEliteCount;
    public int mCurDungeonAllStar;
    public ListCollection mActivityDungeonList = new();
    public int mCurDungeonActivityId;
    public ListCollection mDungeonCoinsList = new(XmlModel.GetAll<XmlActivityCoins>());
    public VipPreBuyData mFubenPreBuyData = new();
    public int mCurBuyActivityDungeonId;

    // Where somebody who opens the campaign wants to be led.
    public int OpenID;
    public int NodeId;
    public int EliteOpenID;

    /// <summary><see cref="EliteTab"/>, <see cref="ActivityTab"/> or 0.</summary>
    public int TabType;

    public ChangeHeroStarVO mCollectStarData = new();
    public FubenOrderListVO? mSelfRankInfo;
    public ListCollection mDungeonRankListInfo = new();

    /// <summary>What a fight or a sweep has brought besides; shown once.</summary>
    public ItemValue[]? mExtraReward;

    int mCurFightNpcId;
    int mCurDegree;
    int mQuickBattleTimes;

    public DungeonModel() : base(4, ActionResult.Type.ALERT) => Listen();

    [FirstQuestion("ActivityDungeon1")]
    static void AskFirst() => ModelManager.GetModel<DungeonModel>().DoGetActivityFuben();

    public int StarGetRewardStateAndId => mCollectStarData.starGetRewardStateAndId;

    /// <summary>Elite fights that are left today.</summary>
    public int EliteLeft => mEliteCount is [var used, var most, ..] ? most - used : 0;

    public bool HasOpenElite => mEliteDungeonList.OfType<FubenEliteListVO>().Any(static stage => stage.is_open == 1);

    static UserValue User => GlobalModel.GetUser();

    IEnumerable<FubenDungeonListVO> Chapters => mGeneralDungeonList.OfType<FubenDungeonListVO>();

    IEnumerable<FubenActivityListVO> Activities => mActivityDungeonList.OfType<FubenActivityListVO>();

    public void EnterDungeonMap(FubenDungeonListVO chapter) => mCurDungeonVO = chapter;

    public void EnterDungeonEliteFight(FubenEliteListVO stage) => mCurDungeonEliteVO = stage;

    /// <summary>What was told before counts yesterday's fights, and has to be asked for again.</summary>
    [Hears]
    static void OnDay(DayBegan day)
    {
        var model = ModelManager.GetModel<DungeonModel>();
        (model.mGeneralDungeonList, model.mEliteDungeonList, model.mEliteCount) = (new ListCollection(), new ListCollection(), null);
    }

    public FubenDungeonListVO? GetDungeonData(int id) => Chapters.FirstOrDefault(chapter => chapter.dungeon_id == id);

    public int GetCurStarCount() => Chapters.Sum(static chapter => Math.Max(chapter.cur_star, 0));

    public FubenActivityListVO? GetActivityDungeonDataByType(int kind) => Activities.FirstOrDefault(group => group.dungeon_id == kind);

    public ListCollection GetXmlActivityDungeonListCollectByType(int kind) =>
        new(XmlModel.GetAll<XmlActivityDungeon>().Where(row => row.new_type == kind).Select(static (row, index) => new DungeonActivityValue { xml = row, isSelected = index == 0 }).ToArray());

    /// <summary>Whether attempts are left at something that is open today, and to the player.</summary>
    public bool CheckActivityDungeonRed() => Activities.Any(static group => group is { cost_energy: 1, proc: > 0 }
        && XmlModel.GetAll<XmlActivityDungeon>().Exists(row => row.new_type == group.dungeon_id && row.open_lv <= User.level));

    /// <summary>Whether a place of the open chapter was never beaten at this difficulty.</summary>
    public bool IsFirstFightTheNode(int npcID, int degree) => mCurDungeonVO?.Find(npcID) is { } node && (node.is_beat == 0 || node.degree < degree);

    public bool isNormalDungeonPass(DungeonNpcArmyInfoVO[] nodes) => Array.TrueForAll(nodes, static node => node.is_beat == 1);
}
