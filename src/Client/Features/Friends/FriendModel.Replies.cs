namespace Sixfold;

public sealed partial class FriendModel
{
    void OnFriends(ASObject reply, ASObject request)
    {
        var asked = request.Int("page_id");
        var rows = reply["listvo"] as object?[] ?? [];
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
        Show(mFriends);
    }

    /// <summary>The page is asked for again the next time.</summary>
    void StepBack() => page = Math.Max(1, page - 1);

    void OnStrengthGiven(ASObject reply)
    {
        Say(reply["msg"] as string);
        NotifyAnObserver(FriendEventType.SEND_ENDURACE_SUCC, mGivenTo);
    }

    void OnRemoved(ASObject reply, ASObject request)
    {
        Say(reply["msg"] as string);
        if (GetMyFriends(request.Int("del_uid")) is { } removed)
            mFriends!.Remove(removed);
        NotifyAnObserver(FriendEventType.REMOVE_FRIEND_SUCC);
        // Those behind have moved up by one, the next one onto a page that was read already.
        if (mFriends is [.., MyFriendValue { status: MyFriendValue.More }])
            Ask(1, new ASObject { ["page_id"] = page });
    }

    void OnFound(ASObject reply)
    {
        var own = GlobalModel.GetUser().id;
        Show(new ListCollection(Read<FriendsValue>(reply).Cast<FriendsValue>().Where(player => player.user_id != own).ToArray()));
    }

    void OnGifts(ASObject reply)
    {
        mGifts = Read<FriendEnduraceValue>(reply);
        Show(new ASObject { ["proc"] = reply["proc"], ["list"] = mGifts });
    }

    void OnClaimed(string? text)
    {
        Say(text);
        DoOpenFriendEndu();
        NavigationHelper.RemoveFlag(ModuleName.Friend);
    }

    void OnGivenToAll(ASObject reply)
    {
        addToFriendListPage = 0;
        mFriends = null;
        page = 1;
        DoGetFriend(new ASObject { ["page_id"] = page });
        Say(reply["msg"] as string);
    }

    void Show(object? list) => NotifyAnObserver(FriendEventType.SET_FRIEND_LIST, list);

    static ListCollection Read<T>(ASObject reply) => new(ObjectHelper.Get<List<T>>(reply["listvo"]));

    static void Say(string? text)
    {
        if (!string.IsNullOrEmpty(text))
            LabelAlert.Show(text);
    }
}
