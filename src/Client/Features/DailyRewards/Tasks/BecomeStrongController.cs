/*
 * Runs three tabs over one list. OnTab empties the list, sets its height and asks the model for
 * what the tab needs; the answers come back as events, and Fill gives the list the fitting row
 * template. Task and achievement answers are also used on other tabs, for the dots, chests and
 * bar. isUpdate is shared with the claim code: a stamped row sets it, it spares the list one
 * refill, and the next task or achievement answer or a change of tab clears it.
 */
namespace Sixfold;

/// <summary>Tasks of the day with their chests, achievements, and what would make the player stronger.</summary>
[ForScripts]
[OnTemplate("BecomeStrong/BecomeStrongModule")]
public sealed partial class BecomeStrongController : Controller
{
    /// <summary>Where the list begins on each tab, and where it ends.</summary>
    const int belowChests = -384;
    const int belowTabs = -142;
    const int bottom = -1126;

    const int barWidth = 370;

    [Child("Canvas/Top/Tab/Everyday")] Toggle mTabEveryday;
    [Child("Canvas/Top/Tab/Achievement")] Toggle mTabAchievement;
    [Child("Canvas/Top/Tab/Strong")] Toggle mTabStrong;
    [Child("Canvas/Ground")] Sprite mGround;
    [Child("Canvas/ScrollView")] Panel mPanel;
    [Child("Canvas/ScrollView")] ScrollView mScroll;
    [Child("Canvas/ScrollView/ListContent")] UIListContent mList;
    [Child("Canvas/ActivityGroup")] SceneObject mActivityGroup;
    [Child("Canvas/ActivityGroup/Keeper")] TaskKeeper mKeeper;
    [Child("Canvas/ActivityGroup/ProgressBar")] Bar mProBar;
    [Child("Canvas/ActivityGroup/ActivityNum")] Label mActivityNum;
    [Children("Canvas/ActivityGroup/Grid")] UIActiveChestItemRenderer[] mChests = [];

    BecomeStrongModel mModel;

    /// <summary>The next answer changes no row under the player's eyes.</summary>
    bool isUpdate;

    protected override void OnStart()
    {
        // Rows and chests share one handler, which tells their events apart by type.
        mList.eventHandler = OnListHandler;
        foreach (var chest in mChests)
            chest.eventHandler = OnListHandler;
        mModel = ModelManager.GetModel<BecomeStrongModel>();
        this.Observe(mModel, BecomeStrongEventType.GET_EVERYDAY_TASK_SUCC, tasks => OnGetTask((EverydayTaskValue)tasks!));
        this.Observe(mModel, BecomeStrongEventType.ACTIVE_GENERAL_AWARD_SUCC, _ => OnActiveGeneralAward());
        // The event carries the chest's id, and the reward is read from the table.
        this.Observe(mModel, BecomeStrongEventType.ACTIVE_RECEIVE_AWARD_SUCC, chest => Show(XmlModel.Get<XmlEverydayGift>((int)chest!)!.vitality_reward));
        this.Observe(mModel, BecomeStrongEventType.GET_ACHIEVEMENT_SUCC, _ => OnGetAchievement());
        this.Observe(mModel, BecomeStrongEventType.ACTIVE_ACHIEVEMENT_AWARD_SUCC, _ => OnActiveAchievementAward());
        this.Observe(mModel, BecomeStrongEventType.GET_STRONG_SUCC, ways => Fill((ListCollection)ways!, "BecomeStrongItemRenderer"));
        this.Observe(mModel, BecomeStrongEventType.UPDATE_FLAG, kind =>
        {
            // The flags are set with |=, so repeating what the model did before notifying changes
            // nothing.
            mModel.UpdateFlag((string)kind!);
            ShowDots();
        });
        // OnTab asks by itself when a tab turns on, so no request is needed here at once.
        this.KeepAsking(AskForTab, atOnce: false);
        TabPlace.Open(Object, mTabEveryday, mTabAchievement, mTabStrong);
    }

    public void OnTab(Toggle tab)
    {
        // A toggle that turned off is passed over; the one that turned on does the work.
        if (!tab.IsOn)
            return;
        TabPlace.Keep(Object, tab);
        // The keeper has something to say about each suggestion, too.
        mActivityGroup.Active = tab != mTabAchievement;
        // Rows of the old tab would otherwise stay until the answer arrives.
        mList.DataProvider = null;
        Layout(mActivityGroup.Active ? belowChests : belowTabs);
        isUpdate = false;
        AskForTab();
    }

    public void OnClose() => ModuleManager.Back(Object);

    void Layout(int top)
    {
        // Below the chests this is -384 + 1126 = 742, with the clip centred at -371; below the
        // tabs it is 984.
        var height = top - bottom;
        mGround.Height = height + 12;
        mGround.Object.Y = top + 6;
        mPanel.ClipHeight(height, -height / 2);
        mPanel.Object.Position = new Vector2(0, top);
    }

    void AskForTab()
    {
        // The suggestions tab shows the chests as well, so it needs the tasks too.
        if (!mTabAchievement.IsOn)
            mModel.DoGetTaskInfo();
        if (mTabStrong.IsOn)
            mModel.DoGetStrong();
        // Its dot has to be known on the other tab, too.
        if (mTabAchievement.IsOn || mModel.GetAchievemenList() is null)
            mModel.DoGetAchievementInfo();
    }

    void OnGetTask(EverydayTaskValue tasks)
    {
        ShowDots();
        if (mTabEveryday.IsOn && !isUpdate)
            Fill(tasks.list_task, "DailyTasksItemRenderer");
        isUpdate = false;
        // The last row's limit stands for the full bar, so the table has to end with the highest
        // one; without rows, 1 avoids a division by zero.
        var most = XmlModel.GetAll<XmlEverydayGift>().LastOrDefault()?.vitality_limit ?? 1;
        mProBar.Value = (float)tasks.score / most;
        mActivityNum.Text = $"当前活跃度：[ffd502]{tasks.score}[-]";
        mChests.ShowEach(tasks.list_score);
        // A limit of 60 with a full bar of 120 puts the chest at 0.5 * 370 = 185.
        foreach (var chest in mChests)
            if (chest.Data is List_scoreValue { id: var id } && XmlModel.Get<XmlEverydayGift>(id) is { } row)
                chest.Object.X = (float)row.vitality_limit / most * barWidth;
    }

    void OnGetAchievement()
    {
        var achievements = mModel.GetAchievemenList()!;
        // The model stores the list without working out this flag, so it has to be set here before
        // the dots are drawn.
        mModel.isHasCompletedAchievement = achievements.Cast<List_taskValue>().Any(static task => task.finish == List_taskValue.Ready);
        ShowDots();
        if (mTabAchievement.IsOn && !isUpdate)
            Fill(achievements, "AchievementItemRenderer");
        isUpdate = false;
    }

    void Fill(ListCollection rows, string row) => mScroll.KeepPlace(() =>
    {
        mList.ItemRenderer = Load(row);
        mList.DataProvider = rows;
        mList.InvalidAnimateNow(1);
    });

    void ShowDots()
    {
        RedDot.Show(mTabEveryday.Object, mModel.isHasCompletedDayTask);
        RedDot.Show(mTabAchievement.Object, mModel.isHasCompletedAchievement);
        // Until the achievements were fetched their state is unknown, so the city keeps its flag.
        if (mModel.GetAchievemenList() is not null && !mModel.isHasCompletedDayTask && !mModel.isHasCompletedAchievement)
            NavigationHelper.RemoveFlag(ModuleName.BecomeStrong);
    }
}
