namespace Sixfold;

/// <summary>The siege: a week of war between sixteen guilds, in which the server decides all fights. Its views share what was answered last.</summary>
[ForScripts]
public sealed partial class GroupWarModel : RemoteModel
{
    const int usualChatCost = 5;
    const int over = 2;

    /// <summary>1 opens the siege war with its finals.</summary>
    public static int OPEN_TYPE;

    int[]? mDayStatus;

    public GroupWarModel() : base(40)
    {
        Answer<ASObject>(1, reply => OnWeek(ObjectHelper.Get<GroupWarValue>(reply["listvo"])));
        Answer<ASObject>(2, reply => NotifyAnObserver(GroupWarEventType.GET_SIGN_LIST_SUCCEED, ObjectHelper.Get<List<GroupWarSignValue>>(reply["listvo"])));
        Answer<ASObject>(3, _ => NotifyAnObserver(GroupWarEventType.SIGN_SUCCEED));
        Answer<ASObject>(4, static reply => Say(reply));
        Answer<GroupWarAdditionValue>(5, GroupWarEventType.GET_ADDITION_SUCCEED);
        Answer<ASObject>(6, reply => NotifyAnObserver(GroupWarEventType.GET_PLAYER_RANK_SUCCEED, ObjectHelper.Get<List<GroupWarPlayerRankValue>>(reply["listvo"])));
        Answer<ASObject>(7, reply => NotifyAnObserver(GroupWarEventType.GET_FAMILY_RANK_SUCCEED, ObjectHelper.Get<List<GroupWarFamilyRankValue>>(reply["listvo"])));
        AnswerFights();
        Answer<ASObject>(13, reply => NotifyAnObserver(GroupWarEventType.GET_PALACE_PARTY_SUCCEED, ObjectHelper.Get<GroupWarPartyValue>(reply["listvo"])));
        Answer<ASObject>(14, static reply => RewardPopup.Show(ObjectHelper.Get<List<ResourceValue>>(reply["listvo"]), tittle: "赴宴奖励"));
        AnswerStore();
        Answer<GroupWarMessageValue>(21, GroupWarEventType.GET_MESSAGE_SUCCEED);
        AnswerChat();
    }

    /// <summary>Whether fights are going on.</summary>
    public bool IsStart { get; private set; }

    /// <summary>The day of the siege that is being looked at, 1 to 6.</summary>
    public int Day { get; set; } = -1;

    /// <summary>What a line of the war's chat costs.</summary>
    public int ChatCost { get; private set; } = usualChatCost;

    /// <summary>0 a day of the siege is not open yet, 1 it is the present one, 2 it is over.</summary>
    public int GetDayStatus(int day) => mDayStatus is { } days && day >= 1 && day <= days.Length ? days[day - 1] : over;

    public void DoInitiliaze() => Ask(1);

    public void DoGetSignList() => Ask(2);

    /// <summary>Signs the player's guild up.</summary>
    public void DoSign() => Send(3);

    /// <summary>Whoever changed his line-up fights with the new one.</summary>
    public void DoRefresh() => Send(4);

    public void DoGetAddition() => Ask(5);

    public void DoGetPlayerRank() => Ask(6);

    public void DoGetFamilyRank() => Ask(7);

    /// <summary>Asks who celebrates.</summary>
    public void DoCelebration() => Ask(13);

    /// <summary>Goes to the banquet.</summary>
    public void DoGetCelebration() => Send(14);

    /// <summary>What goes on in the fights of a day. Where only two guilds fight they are named.</summary>
    public void DoGetMessage(int day, int cityid, int place, string ak_unique, string df_unique) =>
        Ask(21, new ASObject { ["day"] = day, ["cityid"] = cityid, ["place"] = place, ["ak_unique"] = ak_unique, ["df_unique"] = df_unique });

    void OnWeek(GroupWarValue week)
    {
        IsStart = week.showinfo.flag == 1;
        mDayStatus = week.round;
        NotifyAnObserver(GroupWarEventType.INIT_SUCCEED, week);
    }

    static void Say(ASObject reply)
    {
        if (reply["msg"] is string { Length: > 0 } text)
            LabelAlert.Show(text);
    }
}
