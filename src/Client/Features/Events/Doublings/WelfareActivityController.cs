/*
 * Shows the notice whose number is MoreActivityModel's selectID when the page starts. The observer
 * puts each answer into Data, and CommitData draws the time, title and words from it.
 */
namespace Sixfold;

/// <summary>Tells what is doubled somewhere else, and for how long.</summary>
[ForScripts]
[OnTemplate("WelfareActivity/WelfareActivityModule")]
public sealed class WelfareActivityController : UIScriptBehaviour
{
    [Child("Time")] Countdown mTime;
    [Child("Center/Icon")] Sprite mIcon;
    [Child("Center/Title")] Label mTitle;
    [Child("Center/Description")] Label mDescription;

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<WelfareActivityModel>();
        // Observing comes before asking, so that no answer arrives unheard.
        this.Observe(model, WelfareActivityEventType.INIT_SUCCEED, data => Data = data);
        var id = ModelManager.GetModel<MoreActivityModel>().selectID;
        mIcon.Picture = $"notice_{id}";
        this.KeepAsking(() => model.DoInitialize(id));
        base.OnStart();
    }

    protected override void CommitData()
    {
        // As long as no notice has come, the template is left as it is.
        if (Data is not WelfareActivityValue notice)
            return;
        mTime.Begin(notice.remainingTime, "活动剩余时间：[00ff00]{days}[-]");
        mTitle.Text = notice.aname;
        // The text carries its line breaks as a backslash and an n, which become real ones here.
        mDescription.Text = notice.desc.Replace("\\n", "\n");
    }
}
