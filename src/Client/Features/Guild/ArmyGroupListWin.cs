/*
 * Lists the guilds that the model delivers as a FamilyValue, and lets a player without one apply,
 * search or found his own. CommitData sets up everything from that value, including the wait after
 * leaving a guild, which IsWaiting reads from the visible countdown. Rows send their commands to
 * OnRow, which asks the model; asking for more also notes the present length, so that the next
 * CommitData can go on from there.
 */
namespace Sixfold;

/// <summary>All guilds. Who has none can ask one to take him in, or found his own.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyGroupListWin")]
public sealed class ArmyGroupListWin : GuildWindow
{
    /// <summary>Templates of rows: with a button for those who look for a guild, and without.</summary>
    public Template asking;
    public Template plain;

    [Child("Input")] Input input;
    [Child("CreateFamilyBtn")] Button createFamilyBtn;
    [Child("TimeLabel")] Countdown mTimeLabel;
    [Child("ScrollView")] Panel panel;
    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("CreateWin")] CreateArmyGroupWin creatFamilyWin;
    [Child("Empty")] Label mEmpty;

    /// <summary>Rows that were there when more were asked for; 0 when nothing is awaited.</summary>
    int mOldListLength;

    FamilyValue? Guilds => mData as FamilyValue;

    /// <summary>Whoever has left a guild has to wait for the next one.</summary>
    internal bool IsWaiting => User.family_id == 0 && mTimeLabel.Object.Active;

    protected override void OnStart()
    {
        mListContent.eventHandler = OnRow;
        AskWhenLost(Model.GetFamilyList);
        base.OnStart();
    }

    public override void OnClose()
    {
        // Without a guild there is no main window to go back to, so closing goes through
        // LeaveGuild instead.
        if (User.family_id > 0)
        {
            base.OnClose();
            return;
        }

        LeaveGuild();
    }

    public override void Leave()
    {
        // Otherwise the founding window would still be open when the list is shown again.
        creatFamilyWin.Object.Active = false;
        base.Leave();
    }

    protected override void CommitData()
    {
        if (Guilds is not { } guilds)
            return;
        var isFree = User.family_id == 0;
        // The template is chosen before the rows are handed over below, so that they are built
        // from the right one.
        mListContent.ItemRenderer = isFree ? asking : plain;
        createFamilyBtn.Object.Active = isFree;
        mTimeLabel.Object.Active = isFree && guilds.ctime > 0;
        if (mTimeLabel.Object.Active)
            mTimeLabel.Begin(guilds.ctime, "冷却时间:{0}", OnTime);
        // IsWaiting depends on whether the countdown is visible, so this must come after the label
        // is set. A ctime of 0 hides it and leaves the button bright.
        createFamilyBtn.IsDim = IsWaiting;
        mListContent.DataProvider = guilds.listVO;
        mEmpty.Object.Active = guilds.listVO.Count == 0;
        // The old length is used once and then reset, so that a later refresh does not count as
        // further rows.
        ListPaging.GoOn(mListContent, panel, mOldListLength);
        mOldListLength = 0;
    }

    void OnTime()
    {
        // Hiding the label ends IsWaiting, which has to happen before the rows are bound anew.
        mTimeLabel.Object.Active = createFamilyBtn.IsDim = false;
        mListContent.BindAnew();
    }

    void OnRow(string type, object? data)
    {
        switch (type)
        {
            case ArmyGroupEventType.APPLY_FAMILY:
                Model.OnApplyFamily((int)data!);
                break;
            case ArmyGroupEventType.CANCE_APPLY_FAMILY:
                Model.OnCancelApply((int)data!);
                break;
            case ArmyGroupEventType.GET_MORE_FAMILY:
                // The length is taken before the request, while the old rows are still there. The
                // page is raised first, so from page 1 it asks for page 2.
                mOldListLength = mListContent.DataProvider!.Count;
                Model.OnGetFamilyList(++Model.page);
                break;
        }
    }

    public void OnSearch()
    {
        // A search of nothing but spaces counts as empty: it brings a hint and the full list
        // again.
        if (input.Text.Trim().Length > 0)
        {
            Model.OnSearchFamily(input.Text.Trim());
            return;
        }

        LabelAlert.Show("请输入搜索的名字");
        Model.GetFamilyList();
    }

    public void OnCreate()
    {
        if (IsWaiting)
        {
            LabelAlert.Show("退出军团后24小时内不能再加入其它军团");
            return;
        }

        creatFamilyWin.Object.Active = true;
        // The costs come with the list, so they are null if it has not arrived yet.
        creatFamilyWin.Data = Guilds?.spend_list;
    }
}
