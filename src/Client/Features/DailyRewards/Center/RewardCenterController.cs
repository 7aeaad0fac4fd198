/*
 * Shows the rewards that wait and sends claims to RewardCenterModel, whose events drive the
 * redraw. On start the list is marked as out of date and asked for; INIT_SUCCEED then fills the
 * rows. A single claim shows what it brought and closes the screen once nothing is left, while
 * claiming all closes it at once.
 */
namespace Sixfold;

/// <summary>Rewards that wait for the player, to be claimed one by one or all at once.</summary>
[ForScripts]
[OnTemplate("RewardCenter/RewardCenterModule")]
public sealed class RewardCenterController : Controller
{
    [Child("Center/ScrollView/ListContent")] UIListLayoutVertical mListContent;
    [Child("Center/GetAll")] Button mGetAllButton;
    [Child("Center/Empty")] SceneObject mEmpty;

    RewardCenterModel mModel;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<RewardCenterModel>();
        mListContent.EventHandler = (_, grant) => mModel.DoGetReward(((RewardCenterValue)grant!).tid);
        this.Observe(mModel, RewardCenterEventType.INIT_SUCCEED, _ => ShowList());
        this.Observe(mModel, RewardCenterEventType.GET_SUCCEED, rewards => OnGetSucceed((List<ResourceValue>?)rewards));
        this.Observe(mModel, RewardCenterEventType.GET_ALL_SUCCEED, _ => OnGetAllSucceed());
        // Without the flag DoInitialize would only announce the list it already holds, so it is
        // set before each question.
        this.KeepAsking(() =>
        {
            mModel.invalidate = true;
            mModel.DoInitialize();
        });
    }

    public void OnGetAllReward() => mModel.DoGetAllReward();

    public void OnClose() => ModuleManager.Back(Object);

    bool IsEmpty => mModel.GetAllRewards() is not { Count: > 0 };

    void ShowList()
    {
        mListContent.DataProvider = mModel.GetAllRewards();
        mEmpty.Active = IsEmpty;
        mGetAllButton.Usable = !IsEmpty;
    }

    void OnGetSucceed(List<ResourceValue>? rewards)
    {
        RewardPopup.Show(rewards);
        // An empty list that is out of date may have successors on the way, so the screen stays
        // open for them.
        if (IsEmpty && !mModel.invalidate)
            OnClose();
    }

    void OnGetAllSucceed()
    {
        Alert.Show("领取成功\n奖励已经发放到背包中", "提示", Alert.YES);
        OnClose();
    }
}
