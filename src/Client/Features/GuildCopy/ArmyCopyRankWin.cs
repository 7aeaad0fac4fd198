/*
 * Runs the waiting room for a team battle: open teams to join, or the player's own team once he
 * has one. Show stores the dungeon, asks for its teams and redraws; CommitData fills in the boss,
 * while ShowTeams redraws the list and buttons at each GET_COPY_TEAM. Buttons only send requests
 * to the model, and the screen changes when its events come back. StartWhenFull begins the battle
 * by itself when the captain has ticked the box and the team is full.
 */
namespace Sixfold;

/// <summary>Teams for a battle before one of the guild's bosses: those with a place left, or the player's own.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyCopyRankWin")]
public sealed class ArmyCopyRankWin : SinglePopup<ArmyCopyRankWin>
{
    const float besideOthers = -196;

    public Template team;
    public Template member;

    [Child("Head")] HeroHead mHeroIcon;
    [Child("Name")] Label mName;
    [Child("EnemyNum")] Label mEnemyNum;
    [Child("Silver/SilverNum")] Label mSilverNum;
    [Child("FirstWin")] Label mFirstWin;
    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("Nobody")] SceneObject mNobody;
    [Child("RewardBtn")] SceneObject mRewardBtn;
    [Child("Btns/CreateRankBtn")] Button mCreateRankBtn;
    [Child("Btns/RefreshBtn")] Button mRefreshBtn;
    [Child("Btns/LeaveBtn")] Button mLeaveBtn;
    [Child("Btns/AutoCheck")] Toggle mAutoCheck;
    [Child("InviteHelper")] Button mBtnInviteHelper;

    readonly ArmyGroupModel mModel = ModelManager.GetModel<ArmyGroupModel>();
    int mCopy;

    /// <param name="copy">A key of <see cref="XmlBpDungeon"/>.</param>
    public static void Show(int copy)
    {
        if (OpenOne() is not { } window)
            return;
        // The key has to be stored before the redraw, because CommitData looks up the boss with
        // it.
        window.mCopy = copy;
        window.mModel.OnGetFuBenTeamInfo(copy);
        window.InvalidNow();
    }

    /// <summary>A lost battle leads to other screens.</summary>
    [Hears]
    static void OnModule(ModuleEntered module) => Hide();

    /// <summary>
    /// Empty while the player is in no team; the whole window takes its state from this.
    /// </summary>
    List<FamilySmallTeamValue> Own => mModel.CopySmallTeamList;

    /// <summary>
    /// Relies on the captain being first in the list. An empty list makes this false, and IsFull
    /// too.
    /// </summary>
    bool IsCaptain => Own is [var first, ..] && first.userid == GlobalModel.GetUser().id;

    bool IsFull => Own is [var first, ..] && first.cur_num >= first.max_num;

    protected override void OnStart()
    {
        mListContent.eventHandler = OnEventHandler;
        this.Observe(mModel, ArmyGroupEventType.GET_COPY_TEAM, _ => ShowTeams());
        // The chest disappears once the reward has been fetched.
        this.Observe(mModel, ArmyGroupEventType.GET_FAMILY_FUBEN_REWARD_SUCCESS, _ => mRewardBtn.Active = false);
        this.Observe(mModel, ArmyGroupEventType.GET_FUBEN_SUCC, copies => mFirstWin.Text = ((FamilyFuBenValue)copies!).curproc > 0 ? "今日已得" : "每日首胜");
        this.Observe(mModel, ArmyGroupEventType.GET_FIGHT_DATA_SUCC, _ => Questions.AskAgain(mModel.OnOpenFuBen));
        // Teams are asked for repeatedly, but not at once, since Show has just done so.
        this.KeepAsking(OnRefresh, atOnce: false);
        this.KeepAsking(mModel.OnOpenFuBen, isDaily: true);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (XmlModel.Get<XmlBpDungeon>(mCopy) is not { } row)
            return;
        mHeroIcon.Show(row.hero_id);
        mName.Text = row.name;
        mEnemyNum.Text = $"[42FF00]敌人部队数: {row.army_num_simple}[-]";
        mSilverNum.Text = StringHelper.Short(row.coins);
        // The chest shows only if this dungeon's stage has rstatus 1.
        mRewardBtn.Active = Array.Exists(mModel.FamilyBpBossList.fblist, stage => stage.fuben_id == mCopy && stage.rstatus == 1);
    }

    void ShowTeams()
    {
        var hasTeam = Own.Count > 0;
        // Writes the counts into the leader's entry, as IsFull reads them there: 3 entries and a
        // team_num of 3 make the team full. It must happen before the buttons are set and
        // StartWhenFull runs.
        if (Own.Find(static one => one.pri == 1) is { } leader)
            (leader.cur_num, leader.max_num) = (Own.Count, XmlModel.Get<XmlBpDungeon>(mCopy)?.team_num ?? 0);
        // Template and list change together, since a member's cell and a team's cell show
        // different records.
        mListContent.ItemRenderer = hasTeam ? member : team;
        mListContent.DataProvider = hasTeam ? new ListCollection(Own) : new ListCollection(mModel.CopyBigTeamList);
        mNobody.Active = !hasTeam && mModel.CopyBigTeamList.Count == 0;
        mCreateRankBtn.Object.Active = mRefreshBtn.Object.Active = !hasTeam;
        mLeaveBtn.Object.Active = hasTeam;
        mLeaveBtn.Text = IsCaptain ? "解散队伍" : "离开队伍";
        // A guest has no other button.
        mLeaveBtn.Object.X = IsCaptain ? besideOthers : 0;
        mAutoCheck.Object.Active = mBtnInviteHelper.Object.Active = IsCaptain;
        // Only the captain sees this button; it stays in view when the team is full, but gives the
        // reason.
        if (IsFull)
            mBtnInviteHelper.Refuse("队伍已满");
        else
            mBtnInviteHelper.Offer("叫人");
        // Comes last, so the battle is judged by the counts just written.
        StartWhenFull();
    }

    /// <summary>
    /// Called after each team list and when the box is ticked, so it works whether the last player
    /// or the tick comes first.
    /// </summary>
    void StartWhenFull()
    {
        if (mAutoCheck.IsOn && IsCaptain && IsFull)
            mModel.OnTeamFight();
    }

    /// <summary>
    /// Takes the events of the list's cells; joining carries the team's id as a string.
    /// </summary>
    void OnEventHandler(string type, object? data)
    {
        if (type == ArmyGroupEventType.JOIN_COPY_TEAM)
            mModel.OnTeamJoin((string)data!, 0);
        else if (type == ArmyGroupEventType.COPY_TEAM_GO_FIGHT)
            mModel.OnTeamFight();
    }

    public void OnAutoCheckChange(Toggle toggle) => StartWhenFull();

    public void OnCreateRank() => mModel.OnMakeTeam(mCopy);

    public void OnRefresh() => mModel.OnGetFuBenTeamInfo(mCopy);

    public void OnLeave()
    {
        // Unticked first, so that a team list arriving after this can't start the battle while the
        // player is leaving.
        mAutoCheck.SetSilently(false);
        // A captain who leaves dissolves the team; anybody else only steps out of it.
        if (IsCaptain)
            mModel.OnTeamDelete();
        else
            mModel.OnTeamOut();
    }

    /// <summary>For the boss, once he has fallen.</summary>
    public void OnReward() => mModel.DoGetFamilyFubenReward(mCopy, 0);

    /// <summary>The team waits meanwhile.</summary>
    public void OnChat() => ArmyGroupController.OpenChat(ChatChannelType.FAMILY);

    public void OnExplain() => ArmyCopyExplainWin.Show(mCopy);

    public void OnClickInviteHelper() => ArmyGroupCopyInvitePopup.Show();

    /// <summary>Nobody waits for a team whose leader looks elsewhere.</summary>
    public override void OnClose()
    {
        // Leaving comes before Close and is skipped without a team, so no request goes out for
        // nothing.
        if (Own.Count > 0)
            OnLeave();
        Close();
    }
}
