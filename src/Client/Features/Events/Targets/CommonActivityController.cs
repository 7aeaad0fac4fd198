namespace Sixfold;

/// <summary>Goals of an event and how far the player is. What was reached comes by itself.</summary>
[ForScripts]
[OnTemplate("CommonActivity/CommonActivityModule")]
public sealed class CommonActivityController : EventController
{
    const int first = 26;

    /// <summary>Who stands there, by the number of the event.</summary>
    static readonly string[] bodies = ["body_11011", "body_11015", "body_13017"];

    [Child("Hero")] Picture mBody;

    CommonActivityModel mModel;

    protected override void Hear()
    {
        if (bodies.ElementAtOrDefault(mActivityID - first) is { } body)
            mBody.Image = AssetManager.Instace.LoadTexture(AssetURI.GetHeroPath(body));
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
