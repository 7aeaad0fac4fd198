/*
 * Shows the day's recharge goals, which the whole server shares, and lets the player claim their
 * rewards. Hear subscribes to the model's two events and Ask requests the list, whose reply sets
 * the countdown and fills the rows. A row's event sends a claim, and the answer to it marks that
 * row as claimed.
 */
namespace Sixfold;

/// <summary>The more people recharge on a day, the more everybody gets.</summary>
[ForScripts]
[OnTemplate("ServerSprint/ServerSprintModule")]
public sealed class ServerSprintController : EventController
{
    ServerSprintModel mModel;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<ServerSprintModel>();
        mPage.About = "每天全服充值人数达标，\n全服即可免费领取巨额奖励！";
        this.Observe(mModel, ServerSprintTypeEvent.OPEN_SERVER_SPRINT_INFO_SUCCEED, data =>
        {
            var goals = (OpenCQserverListValue)data!;
            mPage.Begin(goals.remainingTime, Ask, goals.remainingTime > 0 ? "活动奖励重置倒计时: {hours}" : "请重新打开活动获取最新状态");
            Fill(goals.listInfo);
        });
        this.Observe(mModel, ServerSprintTypeEvent.GET_SERVER_SPRINT_REWARD_SUCCEED, request => OnClaimed(((ASObject)request!).Int("sid")));
    }

    protected override void Ask() => mModel.DoOpenServerSprintInfo(mActivityID);

    protected override void OnRow(string type, object? data) => mModel.DoGetServerSprintReward(mActivityID, ((CQserverListValue)data!).sid);

    void OnClaimed(int sid)
    {
        // The answer carries only the sid, so the goal is looked up among the rows shown now;
        // without a match nothing is shown.
        if (mRows.Cast<CQserverListValue>().FirstOrDefault(goal => goal.sid == sid) is not { } goal)
            return;
        goal.hget = 2;
        mRows.UpdateItem(goal);
        ShowGains(ResourceValue.ParseAll(XmlModel.Get<XmlAllCharge>(sid)!.reward), "恭喜你获得奖励");
    }
}
