namespace Sixfold;

/// <summary>The tower: floors that are fought one after the other, swept, and climbed again after a reset.</summary>
[ForScripts]
public sealed partial class LockDemonTowerModel : RemoteModel
{
    internal const int SweepsEach = 5;
    const int towerOffer = 5;

    /// <summary>An offer waits beside the floors; for scripts.</summary>
    public static bool isShowingLimitShopGoods;

    public LockDemonTowerData mLockDemonTowerData = new();

    /// <summary>By floor.</summary>
    public OrderedDictionary<int, TowerSpecialRewardData> mSpecialRewards = [];
    public VipPreBuyData mTowerPreBuyData = new();

    /// <summary>Where the sweep that runs has begun.</summary>
    public int curMopUp;
    public TowerOrderVO? mSelfRankInfo;
    public ListCollection mTowerRankListInfo = new();

    public LockDemonTowerModel() : base(8, ActionResult.Type.ALERT)
    {
        Listen();
        foreach (var row in XmlModel.GetAll<XmlTower>().Where(static row => row.special_cli > 0))
            mSpecialRewards[row.tower_floor] = new TowerSpecialRewardData { floor = row.tower_floor, itemValues = GetSpecialRewardItemValue(row.display_reward) };
    }

    public void DoGetTowerList() => Ask(1);

    public void DoResetTower() => Send(2);

    public void DoWipeOutTower(int curFloor) => Send(4, "cur", curFloor);

    public void DoRankList() => Ask(5);

    public void DoBuyChallengeTower(int curFloor) => Send(6, "cur", curFloor);

    public void DoStopWipeTower(int curFloor) => Send(7, "cur", curFloor);

    public void DoPreBuyTower() => Ask(8);

    public void DoBuyTowerReset() => Send(9);

    public void DoGetFloorReward(int floor) => Send(10, "floor", floor);

    /// <summary>A floor was won.</summary>
    /// <param name="type">0 for one that was fought.</param>
    public void ChallengeTowerSuccess(int type)
    {
        var tower = mLockDemonTowerData;
        tower.cur++;
        if (type < 1 && tower.max < tower.cur)
            tower.max = tower.cur - 1;
        NotifyAnObserver(LockDemonTowerEventType.FIGHT_TOWER_SUCCESS);
    }

    public void ChallengeTowerFailed() => NotifyAnObserver(LockDemonTowerEventType.GET_TOWER_LIST);

    /// <summary>Looks at another floor, at most one beyond the highest cleared.</summary>
    /// <param name="type">1 up, 0 down.</param>
    public void ForwardFloor(int type)
    {
        var tower = mLockDemonTowerData;
        if (type == 1 && tower.cur <= tower.max)
            tower.cur++;
        else if (type == 0 && tower.cur > 1)
            tower.cur--;
    }

    public bool IsFirstFightTheFloor(int floor) => mLockDemonTowerData.max < floor;

    public ItemValue[] GetSpecialRewardItemValue(string? reward) =>
        [.. ResourceValue.ParseAll(reward).Select(ItemValue.Of)];

    /// <summary>None for a floor without one.</summary>
    public TowerSpecialRewardData? GetSpecialRewardByFloor(int floor)
    {
        if (floor < 1)
            Alert.Show("数据出错");
        return mSpecialRewards.GetValueOrDefault(floor);
    }

    public ItemValue[]? GetCurFloorSpecialRewardByFloor(int floor) => GetSpecialRewardByFloor(floor)?.itemValues;

    public TowerSpecialRewardData? HasSpecialRewardByFloor(int floor) => GetSpecialRewardByFloor(floor);

    public ListCollection GetAllSpecialReward() => new(mSpecialRewards.Values.ToArray());

    public bool HasGetSpecialReward() => mSpecialRewards.Values.Any(static reward => reward.status == TowerSpecialRewardData.Waiting);

    void Send(int command, string name, int floor)
    {
        if (floor > 0)
            Send(command, new ASObject { [name] = floor });
    }
}
