/*
 * Switches the hall between two views of the same answer, one for an empty seat and one for a seat
 * that is taken. The page keeps asking for the state, and each answer reaches Show, which picks
 * the view and hands it the data. Signing up or taking the seat brings only a type, so the state
 * is asked for again afterwards.
 */
namespace Sixfold;

/// <summary>The hall with the town's highest seat: vacant, or with somebody on it.</summary>
[ForScripts]
[OnTemplate("ServerLeader/ServerLeaderModule")]
public sealed class ServerLeaderController : Controller
{
    const string rules = """
        1.捐献2000共主币即可成为天下共主。

        2.VIP4以上玩家才可进行共主币捐献。

        3.必须在竞技场排名前30时才有资格捐献共主币成为天下共主。

        4.成为天下共主可以获得天下共主光环。

        5.每周一零点，椅子重新空出来。
        """;

    [Child("ServerLeaderReadyView")] ServerLeaderReadyView mServerLeaderReadyView;
    [Child("ServerLeaderMainView")] ServerLeaderMainView mServerLeaderMainView;

    readonly ServerLeaderModel mModel = ModelManager.GetModel<ServerLeaderModel>();

    protected override void OnStart()
    {
        this.Observe(mModel, ServerLeaderTypeEvent.OPEN_SERVER_LEADER_SUCCEED, data => Show((OpenDistrictLeaderValue)data!));
        this.Observe(mModel, ServerLeaderTypeEvent.BUILD_SERVER_LEADER_SUCCEED, type =>
        {
            LabelAlert.Show(type is 1 ? "恭喜您成为了天下共主!" : "恭喜您成为了候选人!");
            mModel.DoEnterLeaderPanel();
        });
        this.KeepAsking(mModel.DoEnterLeaderPanel);
    }

    void Show(OpenDistrictLeaderValue data)
    {
        // The coin display is set anew with each answer, and shows 0 when the answer has no
        // listvo.
        SubUserInfoController.Show(Object, Object.Get<Panel>()!.Depth + 5, type: SubUserInfoType.Other, bid: ResourceType.ResourceBid, id: MajorType.LeaderCoin, num: data.listvo?.coins ?? 0);
        // A leader record with cuid 0 counts as nobody, just like a missing one.
        var isVacant = data.listvo?.leader is null or { cuid: 0 };
        mServerLeaderReadyView.Object.Active = isVacant;
        mServerLeaderMainView.Object.Active = !isVacant;
        if (isVacant)
            mServerLeaderReadyView.Data = data;
        else
            mServerLeaderMainView.Data = data;
    }

    public void OnRules() => ExplainPopup.Show(rules);

    public void OnClose() => ModuleManager.Back(Object);
}
