using System.Collections;

namespace Sixfold;

/// <summary>All about guilds: which there are, and the player's own.</summary>
[ForScripts]
public sealed partial class ArmyGroupModel : RemoteModel, INoticed
{
    /// <summary>A list that has reached a full page may go on.</summary>
    const int pageSize = 10;

    /// <summary>What the guild's screen opens with: 1 to 5 the buildings, 6 the siege. It sets it back.</summary>
    public static int ShowType;

    /// <summary>Module of a guild activity that the screen opens with; it sets it back.</summary>
    public static string? activity_type;

    /// <summary>The player has founded (1) or is about to leave (2) his guild, so nobody needs to tell him that it is gone.</summary>
    public int isKick;

    /// <summary>The page of the list that was asked for last.</summary>
    public int page = 1;

    FamilyValue mFamilyVal = new();

    /// <summary>Asks again for the guilds that are shown: all of them, or those with a name.</summary>
    Action mShown;

    public ArmyGroupModel() : base(9)
    {
        const ActionResult.Type toast = ActionResult.Type.LABEL;
        mShown = GetFamilyList;
        Answer<ASObject>(1, OnList, toast, refused: LeaveForCity);
        Answer<ASObject>(2, OnFounded);
        Answer<ASObject>(3, _ => Tell("军团宣言修改成功！", OnOpenSelfFamily));
        Answer<ASObject>(4, OnApplied);
        // A no to the leader mostly means that somebody has left.
        Answer<ASObject>(5, _ => OnOpenFamilyMember(), refused: OnOpenFamilyMember);
        Answer<ASObject>(6, _ => OnLeft());
        Answer<ASObject>(7, reply => Tell(Words(reply), OnGetApplyList));
        Answer<ASObject>(8, reply => TellInBox(reply, OnGetApplyList));
        Answer<ASObject>(9, OnApplied);
        Answer<FamilySelfValue>(10, OnOwn);
        Answer<ASObject>(11, _ => NotifyAnObserver(ArmyGroupEventType.UPDATE_INNER_DESC_SUCC));
        Answer<ASObject>(20, OnMembers);
        Answer<ASObject>(21, reply => TellInBox(reply, OnOpenFamilyMember), refused: OnOpenFamilyMember);
        Answer<ASObject>(22, _ => OnHandedOver(), refused: OnOpenFamilyMember);
        Answer<ASObject>(23, OnApplications);
        Answer<ASObject>(24, static reply => LabelAlert.Show(Words(reply)));
        Answer<ASObject>(26, reply => Raise<FamilyHistoryInfoValue>(ArmyGroupEventType.OPEN_DYNAMIC_SUCC, reply["historyinfo"]));
        Answer<ASObject>(36, OnFound, toast, refused: LeaveForCity);
        HearBuildings();
        HearBanner();
        HearGoods();
        HearCopy();
        HearTeams();
    }

    static UserValue User => GlobalModel.GetUser();

    public FamilySelfValue MyFamilyData { get; private set; } = new();

    public void GetFamilyList() => OnGetFamilyList(page = 1);

    /// <param name="pid">Has to be <see cref="page"/>.</param>
    public void OnGetFamilyList(int pid)
    {
        mShown = GetFamilyList;
        Ask(1, new ASObject { ["page_id"] = pid });
    }

    public void OnSearchFamily(string name)
    {
        mShown = () => OnSearchFamily(name);
        Ask(36, new ASObject { ["family_name"] = name });
    }

    /// <summary>Begins the list anew.</summary>
    public void CreateFamilyList()
    {
        mFamilyVal = new FamilyValue();
        page = 1;
    }

    public FamilyListValue? GetFamilyListByTID(int familyid) => mFamilyVal.listVO.Cast<FamilyListValue>().FirstOrDefault(guild => guild.family_id == familyid);

    public void SetFamilyListIndex(FamilyValue? data)
    {
        foreach (var (index, guild) in (data?.listVO.Cast<FamilyListValue>() ?? []).Index())
            guild.index = index + 1;
    }

    /// <param name="args">With ctype, 0 for gold and 1 for silver, and the family_name.</param>
    public void OnCreateFamily(ASObject args) => Send(2, args);

    public void OnApplyFamily(int familyId) => Send(4, new ASObject { ["family_id"] = familyId });

    public void OnCancelApply(int familyId) => Send(9, new ASObject { ["family_id"] = familyId });

    public void OnOpenSelfFamily() => Ask(10);

    public void OnUpdateFamilyDesc(string desc) => Send(3, new ASObject { ["desc"] = desc });

    public void OnUpdateInnerDesc(string inner_desc) => Send(11, new ASObject { ["inner_desc"] = inner_desc });

    public void OnLookHistory() => Ask(26);

    public void UpdateFlag(ArmyNavigationUpdateFlagValue value) => NotifyAnObserver(ArmyGroupEventType.UPDATE_FLAG, value);

    void INoticed.OnNotice(string type)
    {
        // Who reads on has come past the guilds that he asked.
        if (type == "refuse_family" && page == 1)
            Questions.AskAgain(mShown);
        if (type != "apply_family")
            return;
        UpdateFlag(new ArmyNavigationUpdateFlagValue { type = ArmyNavigations.Member, state = 1 });
        // Somebody may be reading the list.
        Questions.AskAgain(OnGetApplyList);
    }

    static string Words(ASObject reply) => reply["msg"] as string ?? "";

    static void Tell(string text, Action next)
    {
        LabelAlert.Show(text);
        next();
    }

    static void TellInBox(ASObject reply, Action next)
    {
        Alert.Show(Words(reply));
        next();
    }

    static List<T> Read<T>(object? rows) where T : new() => ObjectHelper.Get<List<T>>(rows ?? Array.Empty<object?>());

    void Raise<T>(string happened, object? rows) where T : new() => NotifyAnObserver(happened, new ListCollection(Read<T>(rows)));

    static void LeaveForCity() => ModuleManager.Show(ModuleName.Home);

    void OnList(ASObject reply)
    {
        var rows = Read<FamilyListValue>(reply["listVO"]);
        if (rows.Count == 0 && page > 1)
        {
            if (mFamilyVal.listVO.Count > 0)
                LabelAlert.Show("没有更多军团");
            page--;
            return;
        }

        var known = page == 1 ? [] : mFamilyVal.listVO.Cast<FamilyListValue>().Where(static guild => guild.family_id != FamilyListValue.More);
        // Who was asked comes first, then the greatest, then the oldest.
        var guilds = known.Concat(rows).OrderByDescending(static guild => guild.have_apply).ThenByDescending(static guild => guild.level).ThenBy(static guild => guild.creator_time).ToList();
        mFamilyVal = Describe(reply, guilds);
        if (guilds.Count >= pageSize)
            mFamilyVal.listVO.Add(new FamilyListValue { family_id = FamilyListValue.More, have_apply = -1 });
        NotifyAnObserver(ArmyGroupEventType.GET_FAMILY_LIST_SUCC, mFamilyVal);
    }

    void OnFound(ASObject reply) => NotifyAnObserver(ArmyGroupEventType.GET_FAMILY_LIST_SUCC, Describe(reply, Read<FamilyListValue>(reply["listVO"])));

    FamilyValue Describe(ASObject reply, ICollection guilds)
    {
        var value = new FamilyValue { listVO = new ListCollection(guilds), spend_list = [.. Read<BuildSpendValue>(reply["spend_list"])], ctime = reply.Int("ctime"), can_create = reply.Int("can_create") };
        SetFamilyListIndex(value);
        return value;
    }

    void OnApplied(ASObject reply)
    {
        Alert.Show(Words(reply));
        CreateFamilyList();
        GetFamilyList();
    }

    void OnFounded(ASObject reply)
    {
        isKick = 1;
        Alert.Show("创建成功");
        User.family_place = 1;
        OnOpenSelfFamily();
    }

    void OnOwn(FamilySelfValue own)
    {
        MyFamilyData = own;
        NotifyAnObserver(ArmyGroupEventType.OPEN_FAMILY_MAIN);
    }
}
