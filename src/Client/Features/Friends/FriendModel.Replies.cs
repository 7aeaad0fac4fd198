namespace Sixfold;

public sealed partial class FriendModel
{
    void OnFriends(ASObject? response, ASObject? request)
    {
        var asked = Convert.ToInt32(request?["page_id"] ?? page);
        if (!IsDone(response?["actionResult"]))
        {
            StepBack();
            return;
        }

        var rows = Rows(response);
        if (rows.Length == 0 && mFriends is { Count: > 0 })
        {
            StepBack();
            if (asked != addToFriendListPage)
            {
                LabelAlert.Show("没有更多好友");
                return;
            }
        }

        Merge(rows);
        addToFriendListPage = rows.Length > 0 ? asked : page;
        invalidate = false;
        NotifyAnObserver(FriendEventType.SET_FRIEND_LIST, mFriends);
    }

    /// <summary>The page is asked for again the next time.</summary>
    void StepBack() => page = Math.Max(1, page - 1);

    void OnStrengthGiven(ASObject? response, ASObject? request)
    {
        if (!IsDone(response))
            return;
        Say(response);
        NotifyAnObserver(FriendEventType.SEND_ENDURACE_SUCC, mGivenTo);
    }

    void OnRemoved(ASObject? response, ASObject? request)
    {
        if (!IsDone(response))
            return;
        Say(response);
        if (GetMyFriends(Convert.ToInt32(request?["del_uid"])) is { } removed)
            mFriends!.Remove(removed);
        NotifyAnObserver(FriendEventType.REMOVE_FRIEND_SUCC);
        // Those behind have moved up by one, the next one onto a page that was read already.
        if (mFriends is [.., MyFriendValue { status: MyFriendValue.More }])
            Ask(1, new ASObject { ["page_id"] = page });
    }

    void OnSuggestions(ASObject? response, ASObject? request)
    {
        if (IsDone(response?["actionResult"]))
            NotifyAnObserver(FriendEventType.SET_FRIEND_LIST, Read<FriendsValue>(response));
    }

    void OnFound(ASObject? response, ASObject? request)
    {
        if (!IsDoneOrSaid(response?["actionResult"]))
            return;
        var own = GlobalModel.GetUser().id;
        var found = Read<FriendsValue>(response).Cast<FriendsValue>().Where(player => player.user_id != own).ToArray();
        NotifyAnObserver(FriendEventType.SET_FRIEND_LIST, new ListCollection(found));
    }

    void OnRequested(ASObject? response, ASObject? request)
    {
        if (IsDone(response))
            LabelAlert.Show("好友请求已发送");
    }

    void OnGifts(ASObject? response, ASObject? request)
    {
        if (!IsDone(response?["actionResult"]))
            return;
        mGifts = Read<FriendEnduraceValue>(response);
        NotifyAnObserver(FriendEventType.SET_FRIEND_LIST, new ASObject { ["proc"] = response!["proc"], ["list"] = mGifts });
    }

    void OnGiftClaimed(ASObject? response, ASObject? request)
    {
        if (!IsDoneOrSaid(response))
            return;
        DoOpenFriendEndu();
        LabelAlert.Show("领取成功");
        NavigationHelper.RemoveFlag(ModuleName.Friend);
    }

    void OnAllClaimed(ASObject? response, ASObject? request)
    {
        if (!IsDoneOrSaid(response))
            return;
        Say(response);
        DoOpenFriendEndu();
        NavigationHelper.RemoveFlag(ModuleName.Friend);
    }

    void OnGivenToAll(ASObject? response, ASObject? request)
    {
        var status = ObjectHelper.Get<ActionResult>(response);
        if (status.result == ActionResult.OK)
        {
            addToFriendListPage = 0;
            mFriends = null;
            page = 1;
            DoGetFriend(new ASObject { ["page_id"] = page });
        }

        if (!string.IsNullOrEmpty(status.msg))
            LabelAlert.Show(status.msg);
    }

    static object?[] Rows(ASObject? response) => response?["listvo"] as object?[] ?? [];

    static ListCollection Read<T>(ASObject? response) => new(ObjectHelper.Get<List<T>>(response?["listvo"]));

    static void Say(ASObject? response) => LabelAlert.Show(response?["msg"] as string ?? "");

    /// <summary>Success, or a box with the reason.</summary>
    static bool IsDone(object? status) => ActionResult.CheckPlain(status, ActionResult.Type.ALERT);

    /// <summary>Success, or a passing line with the reason.</summary>
    static bool IsDoneOrSaid(object? status) => ActionResult.CheckPlain(status, ActionResult.Type.LABEL);
}
