/*
 * Plays the duels of one fight in turn. Watch makes the view and Begin hides it, connects it to
 * the given fight and asks for the first duel. OnDuels then shows a wait, a duel or the end. When
 * a duel or a wait is over, MATCH_FINISH reaches OnFightTrigger, which asks again, and so the
 * circle runs until OnClose destroys the view.
 */
namespace Sixfold;

/// <summary>A fight between guilds, one duel after the other, until somebody closes it or nobody is left.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarFinalFighting")]
public sealed class GroupWarFinalFighting : GroupWarDuel
{
    const float trembling = 0.5f;

    [Child("Title")] Label mTitle;
    [Child] BattleSceneShaker mShaker;
    [Child("GroupWarMessager")] GroupWarMessager mMessager;

    Action? mAsk;
    bool mShowPopup;

    protected override bool KnowsStreaks => true;

    /// <summary>It is seen as soon as there is something to see. Closing it ends everything that it waits for.</summary>
    internal static GroupWarFinalFighting? Watch(SceneObject place, WatchedFight fight)
    {
        // If the template cannot be loaded, nothing is made and the caller gets null.
        var view = AssetManager.Instace.LoadAtModule("GroupWarFinalFighting", ModuleName.GroupWar)?.Make(place).Get<GroupWarFinalFighting>();
        view?.Begin(fight);
        return view;
    }

    public GroupWarMessager GetMessager() => mMessager;

    public void OnClose()
    {
        DuelMusic.End();
        Object.Destroy();
    }

    /// <summary>Only the wait is seen.</summary>
    public override void SetCountTime(int seconds)
    {
        // The base only stops the fight and starts the clock; the figures and the button have to
        // be hidden here.
        Clear();
        base.SetCountTime(seconds);
    }

    protected override void OnStart()
    {
        DuelMusic.Begin();
        // While the messager is drawn in, blows do not shake the scene.
        mMessager.onTrigger = (type, _) => mShowPopup = type == GroupWarMessager.SHOW;
        base.OnStart();
    }

    void Begin(WatchedFight fight)
    {
        Object.Active = false;
        mTitle.Text = XmlModel.Get<XmlGvGCity>(fight.City)?.name ?? "";
        (mAsk, onTrigger) = (fight.Ask, OnFightTrigger);
        (mMessager.day, mMessager.cityid, mMessager.place, mMessager.ak_unique, mMessager.df_unique) = (fight.Day, fight.City, fight.Place, fight.One, fight.Other);
        // Listening begins before the question is asked, so that its answer finds the view.
        this.Observe(ModelManager.GetModel<GroupWarModel>(), fight.Answered, duels => OnDuels((List<GroupWarReportValue>)duels!));
        fight.Ask();
    }

    void OnDuels(List<GroupWarReportValue> duels)
    {
        Object.Active = true;
        var time = ModelManager.GetModel<GroupWarModel>().CountTime;
        if (time > 0 || duels.Count == 0)
        {
            // No duels and no time left also lead here: the base waits at least one second, after
            // which MATCH_FINISH asks again.
            SetCountTime(time);
        }
        else if (duels[0].dayend == 1)
        {
            LabelAlert.Show("本场军团对战已结束");
            OnClose();
        }
        else
        {
            Data = duels[0];
        }
    }

    void OnFightTrigger(string type, object? duel)
    {
        if (type == GroupWarEventType.MATCH_FINISH)
            Questions.AskAgain(mAsk!);
        else if (type == GroupWarEventType.SHAKE_SCENE && !mShowPopup)
            mShaker.Shake(trembling, BattleSceneShaker.Type.Horizontal);
    }
}
