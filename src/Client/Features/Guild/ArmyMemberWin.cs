/*
 * Manages three tabs: members, applicants and invitations. CommitData picks the tab, and ShowTab
 * shows its canvas and asks the model for the list, which comes back through the observers set in
 * OnStart. Applicants are kept in mAuditList in the order received, and the sorting methods build
 * a new list from it for the view each time, so switching the order loses nothing.
 */
namespace Sixfold;

/// <summary>Who belongs to the guild. Those in charge also see who would like to, and can invite others. Its data is the tab: 1, 2 or 3.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyMemberWin")]
public sealed class ArmyMemberWin : GuildWindow
{
    const string byTime = "按时间排序";
    const string byPower = "按战力排序";

    [Child("Tabs/Members")] Toggle mMemberTab;
    [Child("Tabs/Audit")] Toggle mAuditTab;
    [Child("Tabs/Invite")] Toggle mInviteTab;
    [Child("MemberCanvas")] SceneObject mMembers;
    [Child("MemberCanvas/ScrollView")] ScrollView mMemberScroll;
    [Child("MemberCanvas/ScrollView/ListContent")] UIListContent mMemberList;
    [Child("AuditCanvas")] SceneObject mAudit;
    [Child("AuditCanvas/ScrollView")] ScrollView mAuditScroll;
    [Child("AuditCanvas/ScrollView/ListContent")] UIListContent mAuditListView;
    [Child("AuditCanvas/TimeSortBtn")] Button mSort;
    [Child("AuditCanvas/RefusalBtn")] Button mRefuseAll;
    [Child("AuditCanvas/Empty")] Label mNobody;
    [Child("InviteCanvas")] SceneObject mInvite;
    [Child("InviteCanvas/Input")] Input mInput;

    /// <summary>As they came.</summary>
    ListCollection mAuditList = new();

    protected override void OnStart()
    {
        mMemberList.eventHandler = mAuditListView.eventHandler = OnListTriHandler;
        this.Observe(Model, ArmyGroupEventType.OPEN_FAMILY_MEMBER_SUCC, members => mMemberScroll.KeepPlace(() => mMemberList.DataProvider = (ListCollection)members!));
        this.Observe(Model, ArmyGroupEventType.OPEN_FAMILY_AUDIT_SUCC, applicants => ShowApplicants((ListCollection)applicants!));
        base.OnStart();
    }

    /// <param name="state">1 when somebody waits for an answer.</param>
    public void ShowTabFlag(int state) => RedDot.Show(mAuditTab.Object, state == 1);

    protected override void CommitData()
    {
        var isInCharge = User.family_place is 1 or 2;
        mAuditTab.Object.Active = mInviteTab.Object.Active = isInCharge;
        // Whoever is not in charge lands on the members, whatever the data says. For the others
        // the data must be a boxed int; 2 and 3 pick their tabs, and any other number gives the
        // members.
        var tab = isInCharge ? (int)mData! : 1;
        (tab == 2 ? mAuditTab : tab == 3 ? mInviteTab : mMemberTab).SetSilently(true);
        ShowTab();
    }

    public void OnRefuseAll() => Model.OnRefuseApply(new ASObject { ["apply_id"] = 0, ["is_batch"] = 1 });

    public void OnTab(Toggle tab)
    {
        // A toggle that has just been switched off does nothing here; the one switched on loads
        // its tab.
        if (tab.IsOn && mIsStart)
            ShowTab();
    }

    internal void ShowTab()
    {
        (mMembers.Active, mAudit.Active, mInvite.Active) = (mMemberTab.IsOn, mAuditTab.IsOn, mInviteTab.IsOn);
        // The invitation tab needs no list and asks for nothing.
        if (mMemberTab.IsOn)
            Model.OnOpenFamilyMember();
        else if (mAuditTab.IsOn)
            Model.OnGetApplyList();
    }

    void ShowApplicants(ListCollection applicants)
    {
        mAuditList = applicants;
        mNobody.Object.Active = applicants.Count == 0;
        // A single applicant needs neither sorting nor a refusal of all, so both buttons take two
        // or more.
        mRefuseAll.Object.Active = mSort.Object.Active = applicants.Count > 1;
        // An unasked list keeps the order on screen, provided somebody is already shown. Otherwise
        // it is sorted by power, which also resets the sort button.
        mAuditScroll.KeepPlace(SocketManager.IsUnasked && mAuditListView.DataProvider is { Count: > 0 } ? ShowNewcomers : ShowByPower);
    }

    /// <summary>Below the others: nobody shall take in another one because somebody has come meanwhile.</summary>
    void ShowNewcomers()
    {
        var shown = mAuditListView.DataProvider!.Cast<FamilyAuditValue>().Select(static applicant => applicant.user_id).ToList();
        // IndexOf gives -1 for a newcomer, and the cast to uint turns that into the largest value,
        // so he sorts last. With 7, 9 on show and 12, 9, 7 received, the result is 7, 9, 12.
        // OrderBy is stable, so several newcomers keep their received order.
        mAuditListView.DataProvider = new ListCollection(mAuditList.Cast<FamilyAuditValue>().OrderBy(applicant => (uint)shown.IndexOf(applicant.user_id)).ToList());
    }

    void ShowByPower()
    {
        // The label doubles as the state that OnSort reads: "by time" on the button means that the
        // list is sorted by power now.
        mSort.Text = byTime;
        mAuditListView.DataProvider = new ListCollection(mAuditList.Cast<FamilyAuditValue>().OrderByDescending(static applicant => applicant.btscore).ToList());
    }

    /// <summary>The button says what comes next.</summary>
    public void OnSort()
    {
        if (mSort.Text == byPower)
        {
            ShowByPower();
            return;
        }

        mSort.Text = byPower;
        // Reverses the received order, not the one on show, so the last received comes first.
        mAuditListView.DataProvider = new ListCollection(mAuditList.Cast<FamilyAuditValue>().Reverse().ToList());
    }

    void OnListTriHandler(string type, object? data)
    {
        // Answers to applicants go straight to the model, with the row's ASObject as the request;
        // whatever else a row raises is left to the window's own listener.
        if (type == ArmyGroupEventType.AGREED_TO_JOIN_FAMILY)
            Model.OnAgreeApply((ASObject)data!);
        else if (type == ArmyGroupEventType.REFUSED_TO_JOIN_FAMILY)
            Model.OnRefuseApply((ASObject)data!);
        else
            eventHandler?.Invoke(type, data);
    }

    public void OnInvite()
    {
        // Trimmed for the check and again for sending, so a name of blanks only brings the hint.
        if (mInput.Text.Trim().Length > 0)
            Model.OnInviteUser(mInput.Text.Trim());
        else
            LabelAlert.Show("请输入玩家名称");
    }
}
