/*
 * Turns commands from windows and popups into requests to the model, windows or questions to the
 * player. OnEventHandler first goes by the command's name, and sorts what no case names by its
 * data: a building goes to Enter, a member to Deal, the rest to Leave. The popups get
 * OnEventHandler as their handler too, so a choice in a menu takes the same path as a click in a
 * window. Answers to requests arrive through the model's events, whose observers open or fill the
 * windows.
 */
namespace Sixfold;

// What the windows ask for.
public sealed partial class ArmyGroupController
{
    /// <summary>
    /// The ctype is what commands are compared with. "ShenHe" stands again as a literal in
    /// OnEventHandler, so the two have to change together.
    /// </summary>
    static readonly ManageButtonValue applications = new() { name = "成员审核", ctype = "ShenHe" };
    static readonly ManageButtonValue dissolve = new() { name = "解散军团", ctype = "JieSan" };
    static readonly ManageButtonValue leave = new() { name = "退出军团", ctype = "TuiChu" };
    static readonly ManageButtonValue befriend = new() { name = "加好友", ctype = "JiaHaoYou" };
    static readonly ManageButtonValue appoint = new() { name = "任命副团长", ctype = "RenMing" };
    static readonly ManageButtonValue revoke = new() { name = "撤销副团长", ctype = "CheXiao" };
    static readonly ManageButtonValue handOver = new() { name = "转让团长", ctype = "ZhuangRang" };
    static readonly ManageButtonValue expel = new() { name = "踢出军团", ctype = "TiChu" };
    static readonly ManageButtonValue whisper = new() { name = "私聊", ctype = "SiLiao" };

    public void OnEventHandler(string type, object? data)
    {
        switch (type)
        {
            case ArmyNavigations.Member: Open(armyMemberWin, 1); break;
            case "ShenHe": Open(armyMemberWin, 2); break;
            case ArmyNavigations.Pattern: OpenBanner(); break;
            case ArmyNavigations.Chat: OpenChat(ChatChannelType.FAMILY); break;
            case ArmyNavigations.News: mModel.OnLookHistory(); break;
            case ArmyNavigations.Manifesto: EditManifesto(); break;
            case ArmyNavigations.Warehouse: mModel.OnGetStoreHouse(); break;
            case ArmyNavigations.Manage: ShowManagement(); break;
            case ArmyNavigations.Return: Return(); break;
            case ArmyGroupEventType.UPDATE_INNER_DESCC: OnModFamilyDesc(data); break;
            case ArmyGroupEventType.OPEN_FAMILY_LIST: mModel.GetFamilyList(); break;
            case ArmyGroupEventType.OPEN_STORE_FINE: mModel.OnFamilyStoreFine(); break;
            case ArmyGroupEventType.OPEN_STORE_COMMON: mModel.OnFamilyStoreCommon(); break;
            // This command and the next two cast their data outright, so the sender has to supply
            // the right type.
            case ArmyGroupEventType.CALL_ON_TEMPLE: mModel.OnCallOnTemple((int)data!); break;
            case ArmyGroupEventType.CLICK_ACTIVITY_BUTTON: OpenActivity((MoreActivityBtnValue)data!); break;
            case ArmyGroupEventType.CLICK_MILITARY_AFFAIRS: ShowMenu((FamilyMemberInfoValue)data!); break;
            default:
                // Leaving or dissolving from a member's menu comes with the member and thus
                // reaches Leave through the last branch of Deal.
                if (data is FamilyTeachInfoValue building)
                    Enter(building);
                else if (data is FamilyMemberInfoValue member)
                    Deal(type, member);
                else
                    Leave(type);
                break;
        }
    }

    void Return()
    {
        // From the main window this leaves the whole screen; from any other it leads to the main
        // window.
        if (armyGroupMainWin.Object.Active)
            ModuleManager.Back(Object);
        else
            WinUniversalCloseHandler(null);
    }

    void Enter(FamilyTeachInfoValue building)
    {
        // Temple and shop open at once with the building as their data. The others only ask the
        // model; OnHall, OnBosses and OnPearls open their windows. An unknown tid does nothing.
        switch (building.tid)
        {
            case FamilyTeachInfoValue.Hall: mModel.OnOpenFamilyHall(); break;
            case FamilyTeachInfoValue.Temple: Open(armyTempleWin, building); break;
            case FamilyTeachInfoValue.Copy: mModel.DoOpenFamilyFuben(); break;
            case FamilyTeachInfoValue.Shop: Open(armyShopWin, building); break;
            case FamilyTeachInfoValue.Activities: mModel.OnGetDragonList(); break;
        }
    }

    void OpenBanner()
    {
        // The window opens without data, which it gets once INIT_ARMY_PATTERN_SUCCESS is heard.
        Open(armyPatternDesignWin, null);
        mModel.DoGetArmyPatternInit();
        // OnStart marks the banner as long as this is true. Clearing it keeps the mark from coming
        // back, and the flag below, sent without a state, replaces the one sent with state 1.
        mModel.buildFamily = false;
        mModel.UpdateFlag(new ArmyNavigationUpdateFlagValue { type = ArmyNavigations.Pattern });
    }

    void OpenActivity(MoreActivityBtnValue activity)
    {
        // This has to be read before OpenWithin, whose CloseAll makes the main window leave. Close
        // uses it to choose the way back.
        mIsFromHome = armyGroupMainWin.Object.Active;
        // Nothing is opened when the module is locked or not there, and then the script is not
        // told.
        if (OpenWithin(activity.moduleName) is { } opened)
            NoticeLuaShow([activity.id, opened]);
    }

    public void NoticeLuaShow(object?[]? args) => StartRoutine(AddedRender.Tell(() => onArmyGroupShow, args));

    internal static void OpenChat(int channel, string name = "")
    {
        // Channel and name are set before the chat is shown. Without a name the former partner is
        // overwritten with an empty one.
        var chat = ModelManager.GetModel<ChatModel>();
        (chat.DefaultChannel, chat.TargetName) = (channel, name);
        ModuleManager.Show(ModuleName.Chat, ModuleManager.Parent, false);
    }

    void EditManifesto()
    {
        // Leader and deputy, places 1 and 2, get the editor; others can only read the text. Type 2
        // leads OnModFamilyDesc to the manifesto.
        if (User.family_place is 1 or 2)
            ModifyManifestoPopup.Show(new ModifyMainifestoValue { text = mModel.MyFamilyData.familyInfo.desc, title = "军团宣言", type = 2 }, OnModFamilyDesc);
        else
            Alert.Show(Label.Literal(mModel.MyFamilyData.familyInfo.desc), "军团宣言");
    }

    public void OnModFamilyDesc(object? data)
    {
        // Type 2 changes the manifesto and type 1 the inner notice; other data is ignored.
        if (data is ModifyMainifestoValue { type: 2 } manifesto)
            mModel.OnUpdateFamilyDesc(manifesto.text);
        else if (data is ModifyMainifestoValue { type: 1 } notice)
            mModel.OnUpdateInnerDesc(notice.text);
    }

    void ShowManagement()
    {
        ManageButtonValue[] actions = User.family_place == 1 ? [applications, dissolve] : [applications];
        if (User.family_place is 1 or 2)
            ManagementPopup.Show(actions, OnEventHandler);
        else
            LabelAlert.Show("只有团长或副团长可以使用管理功能");
    }

    void ShowMenu(FamilyMemberInfoValue member)
    {
        // The first match counts, so the leader's own row must come before the general one, or he
        // would be offered to leave instead of to dissolve. A leader who picks a deputy, place 2,
        // gets revoke; for other members he gets appoint.
        ManageButtonValue[] actions = (User.family_place, member.user_id == User.id) switch
        {
            (1, true) => [dissolve],
            (_, true) => [leave],
            (1, _) => [befriend, member.family_place == 2 ? revoke : appoint, handOver, expel, whisper],
            _ => [befriend, whisper],
        };
        MilitaryAffairsPopup.Show(actions, member, OnEventHandler);
    }

    void Deal(string action, FamilyMemberInfoValue member)
    {
        // Appointing and revoking share one request, told apart by type 1 and 0. Handing over and
        // expelling are asked about first, and actions not known here go on to Leave.
        if (action == befriend.ctype)
            ModelManager.GetModel<FriendModel>().DoSendFriendMail(new ASObject { ["suser_id"] = member.user_id, ["content"] = FriendModel.Greeting });
        else if (action == appoint.ctype || action == revoke.ctype)
            mModel.OnChangeFamilyPlace(new ASObject { ["type"] = action == appoint.ctype ? 1 : 0, ["user_id"] = member.user_id });
        else if (action == handOver.ctype)
            Alert.Ask("你确定要把团长的职位转让给该成员吗？", () => mModel.OnChangeLeader(member.user_id));
        else if (action == expel.ctype)
            Alert.Ask("确定要把该成员踢出军团吗？", () => mModel.OnForceOutFamily(member.user_id));
        else if (action == whisper.ctype)
            OpenChat(ChatChannelType.PRIVATE, member.nickname);
        else
            Leave(action);
    }

    /// <summary>Who leads the guild dissolves it.</summary>
    void Leave(string action)
    {
        // Both actions end in the same request; only the question differs.
        if (action == dissolve.ctype)
            Alert.Ask("是否要解散军团", GetOut);
        else if (action == leave.ctype)
            Alert.Ask("是否要退出军团\n退出军团后24小时内不能再加入其它军团", GetOut);
    }

    void GetOut()
    {
        // CheckMembership reports an expulsion when the guild is gone and this is 0. It is set
        // before the request so that who goes by himself is not told that he was kicked out.
        mModel.isKick = 2;
        mModel.OnGetOutFamily();
    }
}
