/*
 * Holds the two flags for what can be claimed and the last list of achievements, and turns server
 * answers and notices into events. The constructor ties the request numbers to their handlers, and
 * the Do methods send. List handlers sort the rows and store their state before they notify, so
 * that observers find it up to date. After claiming a task or an achievement the screen asks for
 * fresh data; after opening a chest the model does so itself.
 */
namespace Sixfold;

/// <summary>Tasks of the day, achievements, and suggestions of what would make the player stronger.</summary>
[ForScripts]
public sealed partial class BecomeStrongModel : RemoteModel, INoticed
{
    /// <summary>
    /// These numbers serve both to send and to bind the answers, so the two places have to agree.
    /// </summary>
    const int Tasks = 1;
    const int ClaimTask = 2;
    const int OpenChest = 3;
    const int Suggestions = 4;
    const int Achievements = 5;
    const int ClaimAchievement = 6;

    /// <summary>
    /// Raised by a notice, and set anew from the full list by the screen, not by OnAchievements.
    /// </summary>
    public bool isHasCompletedAchievement;

    /// <summary>A task can be claimed, or a chest opened.</summary>
    public bool isHasCompletedDayTask;

    ListCollection? list_achievemen;

    public BecomeStrongModel() : base(32)
    {
        Answer<ASObject>(Tasks, OnTasks, ActionResult.Type.NONE);
        Answer<ASObject>(ClaimTask, _ => NotifyAnObserver(BecomeStrongEventType.ACTIVE_GENERAL_AWARD_SUCC));
        // The chest's id is taken from the request, and fresh tasks are asked for so that the
        // chest's state and the flag follow.
        Answer<ASObject>(OpenChest, (_, request) =>
        {
            DoGetTaskInfo();
            NotifyAnObserver(BecomeStrongEventType.ACTIVE_RECEIVE_AWARD_SUCC, request.Int("score_id"));
        });
        // The last handler runs on a refusal, so the suggestions judged on this side are still
        // shown.
        Answer<ASObject>(Suggestions, reply => TellSuggestions(ObjectHelper.Get<List<int>>(reply["list"])), ActionResult.Type.NONE, () => TellSuggestions(null));
        Answer<ASObject>(Achievements, OnAchievements);
        Answer<ASObject>(ClaimAchievement, _ => NotifyAnObserver(BecomeStrongEventType.ACTIVE_ACHIEVEMENT_AWARD_SUCC));
    }

    public void DoGetTaskInfo() => Ask(Tasks);

    public void DoGetTaskAward(int tid) => Send(ClaimTask, new ASObject { ["task_id"] = tid });

    public void DoGetScoreAward(int sid) => Send(OpenChest, new ASObject { ["score_id"] = sid });

    public void DoGetStrong() => Ask(Suggestions);

    public void DoGetAchievementInfo() => Ask(Achievements);

    public void DoGetAchievementAward(int id) => Send(ClaimAchievement, new ASObject { ["id"] = id });

    /// <summary>None before they were first asked for.</summary>
    public ListCollection? GetAchievemenList() => list_achievemen;

    /// <summary>An achievement, or a task of the day, is done.</summary>
    public void UpdateFlag(string type)
    {
        // Raises a flag but doesn't clear one; an unknown type changes nothing.
        isHasCompletedAchievement |= type == "achievement";
        isHasCompletedDayTask |= type == "everyday";
    }

    void INoticed.OnNotice(string type)
    {
        if (type is not ("task_achievement" or "task_everyday"))
            return;
        // Done in the model, so the city is marked without needing an observer.
        ModelManager.GetModel<CityModel>().UpdateFlag(ModuleName.BecomeStrong, true, 0);
        // "task_everyday" becomes "everyday", the form that UpdateFlag compares with.
        var kind = type["task_".Length..];
        UpdateFlag(kind);
        NotifyAnObserver(BecomeStrongEventType.UPDATE_FLAG, kind);
    }

    /// <summary>What was announced may have ended unclaimed, as tasks do at midnight.</summary>
    [Hears]
    static void OnMarked(Marked marked)
    {
        // Both marks have to be used up: with Missions at 0 and OtherMissions at 2 the flag stays.
        if (marked.Mark is Marks.Missions or Marks.OtherMissions && GlobalModel.GetUser() is var user && user.GetMark(Marks.Missions) <= 0 && user.GetMark(Marks.OtherMissions) <= 0)
            NavigationHelper.RemoveFlag(ModuleName.BecomeStrong);
    }

    void OnTasks(ASObject reply)
    {
        var (tasks, chests) = (ObjectHelper.Get<List<List_taskValue>>(reply["list_task"]), ObjectHelper.Get<List<List_scoreValue>>(reply["list_score"]));
        // Chests use the same 1 for ready as tasks do, hence the task's constant.
        isHasCompletedDayTask = tasks.Exists(static task => task.finish == List_taskValue.Ready) || chests.Exists(static chest => chest.finish == List_taskValue.Ready);
        NotifyAnObserver(BecomeStrongEventType.GET_EVERYDAY_TASK_SUCC, new EverydayTaskValue
        {
            list_task = new ListCollection(tasks.OrderBy(Order).ThenBy(static task => task.id).ToArray()),
            list_score = new ListCollection(chests),
            score = reply.Int("score"),
        });
    }

    void OnAchievements(ASObject reply)
    {
        var level = GlobalModel.GetUser().level;
        // False sorts before true, so achievements above the player's level follow the others of
        // the same order; one without a table row counts as within reach.
        list_achievemen = new ListCollection(ObjectHelper.Get<List<List_taskValue>>(reply["list_task"])
            .OrderBy(Order).ThenBy(task => XmlModel.Get<XmlAchievement>(task.id)?.level_limit > level).ThenBy(static task => task.id).ToArray());
        // Sent without data: the observer fetches the list, so it has to be stored first.
        NotifyAnObserver(BecomeStrongEventType.GET_ACHIEVEMENT_SUCC);
    }

    /// <summary>What can be claimed comes first, what was claimed last.</summary>
    static int Order(List_taskValue task) => task.finish switch { List_taskValue.Ready => 0, List_taskValue.Claimed => 2, _ => 1 };
}
