/*
 * Runs several arenas from one answer of the server. OnStart gathers the arenas, listens to the
 * model and asks; OnDuels gives each arena a duel, a countdown or its end. Only the first arena
 * reports back, and its MATCH_FINISH asks for the next round for all of them. When no arena has
 * anything to play or count, a timer asks instead. The messager and popups given to Cover share
 * mShowPopup, which holds back the shaking.
 */
namespace Sixfold;

/// <summary>An evening of the preliminaries: the duels that go on at the same time, one arena below the other.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarPreliminary")]
public sealed class GroupWarPreliminary : UIScriptBehaviour
{
    const float trembling = 0.5f;

    /// <summary>
    /// The empty first entry lets the day serve as index; a day out of range leaves the title
    /// without a number.
    /// </summary>
    static readonly string[] days = ["", "一", "二", "三"];

    /// <summary>1 to 3. Set by the screen around it before it starts.</summary>
    public int day = 1;

    [Child("Title")] Label mTitle;
    [Child("Tips")] SceneObject mTips;
    [Child("Arenas")] SceneObject mArenas;
    [Child] BattleSceneShaker mShaker;
    [Child("GroupWarMessager")] GroupWarMessager mMessager;

    List<UIGroupWarPreliminaryArenaRender> mRenders;

    /// <summary>Something lies over the duels.</summary>
    bool mShowPopup;

    static GroupWarModel Model => ModelManager.GetModel<GroupWarModel>();

    protected override void OnStart()
    {
        mTitle.Text = $"预选赛·第{days.ElementAtOrDefault(day)}天";
        // At least one arena must lie below mArenas, since the first one drives all the others.
        mRenders = mArenas.GetBelow<UIGroupWarPreliminaryArenaRender>(true);
        // All duels take as long as the first one.
        mRenders[0].onTrigger = OnFightTrigger;
        mMessager.onTrigger = (type, _) => mShowPopup = type == GroupWarMessager.SHOW;
        Model.Day = day;
        this.Observe(Model, GroupWarEventType.GET_PRELIMINARY_THREE_SUCCEED, duels => OnDuels((List<GroupWarReportValue>)duels!));
        this.Observe(Model, GroupWarEventType.TIME_FINISH, _ => ShowTips());
        DuelMusic.Begin();
        Ask();
        base.OnStart();
    }

    public void OnClose()
    {
        DuelMusic.End();
        Object.Destroy();
    }

    /// <summary>
    /// Takes over the popup's OnClose, so that the scene may shake again once it is gone.
    /// </summary>
    internal void Cover(SiegePopup popup)
    {
        mShowPopup = true;
        popup.OnClose = () => mShowPopup = false;
    }

    void Ask() => Model.DoGetPreliminary(day, 1, 1, "");

    void ShowTips() => mTips.Active = Model.PreliminaryFinish && GroupWarFinal.AwaitsResults(day);

    void OnDuels(List<GroupWarReportValue> duels)
    {
        // Once all is finished the messager hears Over; with duels or a started evening it gets
        // the day, otherwise NotYet.
        mMessager.day = Model.PreliminaryFinish ? GroupWarMessager.Over : duels.Count > 0 || Model.IsStart ? day : GroupWarMessager.NotYet;
        ShowTips();
        // The order counts: the end goes before a countdown, and that before duels. With two duels
        // and three arenas the third one finishes; with no duels at all the arenas stay as they
        // are.
        foreach (var (index, arena) in mRenders.Index())
            if (Model.PreliminaryFinish)
                arena.Finish();
            else if (Model.CountTime > 0)
                arena.SetCountTime(Model.CountTime);
            else if (index < duels.Count)
                arena.Data = duels[index];
            else if (duels.Count > 0)
                arena.Finish();
        // Nothing was started above in this case, so no arena would lead to the next question.
        if (!Model.PreliminaryFinish && Model.CountTime < 1 && duels.Count == 0)
            UIDelayCall.Begin(Object, Config.GroupWarRequestTime, () => Questions.AskAgain(Ask));
    }

    void OnFightTrigger(string type, object? duel)
    {
        if (type == GroupWarEventType.MATCH_FINISH)
            Questions.AskAgain(Ask);
        else if (type == GroupWarEventType.SHAKE_SCENE && !mShowPopup)
            mShaker.Shake(trembling, BattleSceneShaker.Type.Horizontal);
    }
}
