/*
 * Opens the ranking and the two reward windows over the floor, and handles the taking of special
 * rewards. Each window is kept in a field and used again while it lives, or else built anew. A
 * wish from the preview goes through OnPreview to the model; a taken reward arrives in
 * OnSpecialRewardTaken, and MarkSpecialReward brings record, preview row and red mark into line.
 */
namespace Sixfold;

// What opens over the floor.
public sealed partial class LockDemonTowerModule
{
    TowerSpecialReward? curFloorSpecialReward;
    TowerAllSpecialReward? mRewardPreview;
    RankController? mRankList;

    public void OnRanking()
    {
        mRankList = mRankList.Live() ?? RankController.Open(this);
        // The window opens before its lines are there; OnRankList fills it if it still lives by
        // then.
        mModel.DoRankList();
    }

    void OnRankList(object? type) => mRankList.Live()?.Data = mModel.mSelfRankInfo;

    public void OnLookCurFloorSpecialReward()
    {
        curFloorSpecialReward = curFloorSpecialReward.Live() ?? this.Host<TowerSpecialReward>("TowerSpecialReward", ModuleName.LockDemonTower);
        curFloorSpecialReward?.Data = xmlData is null ? null : mModel.GetCurFloorSpecialRewardByFloor(xmlData.tower_floor);
    }

    public void OnRewardPreview()
    {
        mRewardPreview = mRewardPreview.Live() ?? this.Host<TowerAllSpecialReward>("TowerAllSpecialReward", ModuleName.LockDemonTower);
        mRewardPreview?.eventHandler = OnPreview;
        mRewardPreview?.Data = mModel.GetAllSpecialReward();
    }

    /// <summary>A reward may have been taken without a word, when the answer was lost.</summary>
    void OnTower()
    {
        CommitData();
        foreach (var reward in mModel.mSpecialRewards.Values)
            mRewardPreview.Live()?.UpdateItem(reward);
    }

    void OnPreview(string type, object? data)
    {
        // Whatever else the preview reports, such as its "close", destroys it, and the next tap
        // builds a new one.
        if (type == LockDemonTowerEventType.TOWER_GET_FLOOR_REWARD)
            mModel.DoGetFloorReward(((TowerSpecialRewardData)data!).floor);
        else
            mRewardPreview.Live()?.Object.Destroy();
    }

    void OnSpecialRewardTaken(object? won)
    {
        if (won is not TowerMopupRewardData taken)
            return;
        // Marked before CommitData, which hides the floor's special reward button by this status.
        MarkSpecialReward(taken.floor, TowerSpecialRewardData.Taken);
        CommitData();
        RewardPopup.Show(taken.reward);
    }

    void MarkSpecialReward(int floor, int status)
    {
        // A floor without a special reward changes nothing.
        if (mModel.HasSpecialRewardByFloor(floor) is not { } reward)
            return;
        reward.status = status;
        mRewardPreview.Live()?.UpdateItem(reward);
        rewardPreviewRed.Active = mModel.HasGetSpecialReward();
    }
}
