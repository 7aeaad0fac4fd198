/*
 * Handles what FriendModel reports and what the cells and the two panels ask for. The model's
 * lists all arrive in OnSetList, which picks by the open canvas and the kind of data what may be
 * shown. Clicks arrive in ListEventHandler, which calls the model, opens a panel, or hands an
 * action on the chosen friend to Act. For further pages, LoadMore notes the row count in
 * pageCount, Show then leaves the scroll place alone, and OnMoveList uses the count and clears it.
 */
namespace Sixfold;

public sealed partial class FriendController
{
    /// <summary>Some lists come late, when another tab is open: only what belongs to the open one is shown.</summary>
    public void OnSetList(object? data)
    {
        if (mReceiveCanvas.Active)
        {
            // Gifts come as an ASObject with the list inside, so a plain list that arrives late
            // for another tab ends here.
            if (data is not ASObject received)
                return;
            mClaimsLeft.Text = $"[EEAD0E]今日剩余领取次数:[-][ffff00]{received["proc"]}[-]";
            var gifts = (ListCollection)received["list"]!;
            Show(gifts, "还没有人送来耐力");
            // The caption depends on the claims alone, the button also on gifts: with 3 claims
            // left and no gifts it still reads as claimable but can't be pressed.
            var canClaim = mModel.ClaimsLeft > 0;
            (mAllReceive.Usable, mAllReceive.Text) = (canClaim && gifts.Count > 0, canClaim ? "全部领取" : "明天再领");
            return;
        }

        // The model's own friends list belongs to the friends' tab, and other lists to the
        // suggestions. The two sides differ when a list comes for the wrong tab, for example
        // search results while the friends are open.
        if (data is not ListCollection list || ReferenceEquals(list, mModel.Friends) != mMyFriendCanvas.Active)
            return;
        Show(list, mMyFriendCanvas.Active ? "还没有好友，去推荐好友里认识几位吧" : "没有找到这位侠士");
        if (!mMyFriendCanvas.Active)
            return;
        mFriendNumber.Text = $"{mModel.FriendCount}/100[-]";
        ShowWhetherToGive();
        // OnMoveList runs a little later and not at once, so pageCount is still above 0 while Show
        // decides how to set the list.
        UIDelayCall.Begin(Object, 0.1f, OnMoveList);
    }

    public void OnMoveList()
    {
        ListPaging.GoOn(mList, mScroll, pageCount);
        pageCount = 0;
    }

    public void OnSendEndSucc(object? data)
    {
        // The id is the one the model noted when the gift was sent. Without a row for it there is
        // nothing to mark.
        if (!mMyFriendCanvas.Active || mModel.GetMyFriends(Convert.ToInt32(data)) is not { } friend)
            return;
        friend.status = MyFriendValue.Given;
        mModel.Friends!.UpdateItem(friend);
        // Must follow the new status, because CanGive looks through the rows for friends who can
        // still be given to.
        ShowWhetherToGive();
    }

    public void OnRemoveFriendSucc(object? data)
    {
        // Passes the model's own list, which is what OnSetList accepts on this tab; it also renews
        // the number and the empty text.
        if (mMyFriendCanvas.Active)
            OnSetList(mModel.Friends);
    }

    void OnAsked(int who)
    {
        var list = mList.DataProvider;
        // Searches the rows on show, whichever tab they belong to; rows of other types are
        // skipped, so an answer after a change of tab does nothing.
        if (list?.OfType<FriendsValue>().FirstOrDefault(player => player.user_id == who) is not { } asked)
            return;
        asked.status = FriendsValue.Asked;
        list.UpdateItem(asked);
    }

    public void ListEventHandler(string type, object? data)
    {
        switch (type)
        {
            // The guarded case has to stand before the plain one, or the text panel would open for
            // somebody who is a friend already.
            case FriendEventType.FRIENDS when mModel.GetMyFriends((int)data!) is not null:
                LabelAlert.Show("已经是你的好友了");
                break;
            case FriendEventType.FRIENDS:
                Write(FriendEventType.SHOW_FRIENDS, data);
                break;
            case FriendEventType.FRIENDS_SEND:
                mModel.DoSendFriendMail((ASObject)data!);
                break;
            case FriendEventType.SEND_ENDURACE:
                mModel.DoSendEndurace((ASObject)data!);
                break;
            case FriendEventType.RECEIVE_ENDURANCE:
                mModel.DoGetFriendEndu((int)data!);
                break;
            case FriendEventType.MORE_FRIEND:
                LoadMore();
                break;
            case FriendEventType.INTERFLOW:
                mFriend = (MyFriendValue)data!;
                mInterfloCanvas.Name = mFriend.nickname;
                mInterfloCanvas.Object.Active = true;
                break;
            case MailEventType.SEND_NEW_MAIL:
                ModelManager.GetModel<MailModel>().DoSendNewMail((ASObject)data!);
                break;
            default:
                // The action panel sends its choice without data, so the friend is the one kept
                // from INTERFLOW. Before any was chosen, nothing happens.
                if (mFriend is not null)
                    Act(type, mFriend);
                break;
        }
    }

    /// <summary>What the player does with the friend chosen last.</summary>
    void Act(string type, MyFriendValue friend)
    {
        switch (type)
        {
            case FriendEventType.LEAVE_A_MESSAGE:
                Write(FriendEventType.SHOW_FRIENDS_REPLY, friend);
                break;
            case FriendEventType.LEARN:
                ModelManager.GetModel<BattleModel>().StartFriendBattle(friend.user_id.ToString());
                break;
            case FriendEventType.VIEW_INFORMATION:
                CheckFormationPopup.Show(friend.user_id, "", "", null);
                break;
            case FriendEventType.REMOVE_FRIEND:
                Alert.Show($"是否确定将{Label.LiteralLine(friend.nickname)}从你的好友列表中删除", "", Alert.YES | Alert.NO, closeHandler: OnRemoveFriend);
                break;
        }
    }

    public void OnRemoveFriend(int answer)
    {
        // Reads the friend when the answer comes; the question is only put by Act, which needs a
        // friend, so one is set by then.
        if (answer == 1)
            mModel.DoDelFriend(mFriend!.user_id);
    }

    void LoadMore()
    {
        // Counted before asking, as the reply will change the list.
        pageCount = mList.DataProvider!.Count;
        mModel.DoGetNextPage();
    }

    void Write(string mode, object? to)
    {
        mFriendsCanvas.Type = mode;
        mFriendsCanvas.Data = to;
        mFriendsCanvas.Object.Active = true;
    }

    /// <summary>Among friends and their gifts the player stays where he reads. Strangers are other ones each time.</summary>
    void Show(ListCollection list, string empty)
    {
        // New strangers replace the old ones outright, and after LoadMore it is OnMoveList that
        // sets the place. In the other cases the list is exchanged within KeepPlace.
        if (mRecommendCanvas.Active || pageCount > 0)
            mList.DataProvider = list;
        else
            mScroll.Object.Get<ScrollView>()!.KeepPlace(() => mList.DataProvider = list);
        mEmpty.Text = empty;
        mEmpty.Object.Active = list.Count == 0;
    }

    void ShowWhetherToGive() => mOneKeyGive.Usable = mModel.CanGive;
}
