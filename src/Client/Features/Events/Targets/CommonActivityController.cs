namespace Sixfold;

/// <summary>Goals of an event and how far the player is. What was reached comes by itself.</summary>
[ForScripts]
[OnTemplate("CommonActivity/CommonActivityModule")]
public sealed class CommonActivityController : EventController
{
    CommonActivityModel mModel;

    protected override void Hear()
    {
        mModel = ModelManager.GetModel<CommonActivityModel>();
        this.Observe(mModel, CommonActivityEventType.GET_COMMONACTIVITY_RESULT, data =>
        {
            var goals = (CommonActivityVO)data!;
            (mPage.Title, mPage.About) = (goals.aname, goals.desc);
            mPage.Begin(goals.remainingTime, Ask);
            Fill(goals.list);
        });
    }

    protected override void Ask() => mModel.DoGetCommonActivityRequest(new ASObject { ["activity_id"] = mActivityID });
}
