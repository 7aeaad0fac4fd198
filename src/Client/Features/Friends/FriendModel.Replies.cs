/*
 * Takes the server's replies into the model's state and reports them to the screen. Friends arrive
 * page by page and are merged into one list, while gifts, suggestions and found players replace
 * what was there. Each list leaves through Show as SET_FRIEND_LIST, and the receiver tells them
 * apart by type and identity. Replies that change more than one row lead to a new request instead
 * of a local correction.
 */
namespace Sixfold;

public sealed partial class FriendModel
{
    void OnFriends(ASObject reply, ASObject request)
    {
        var rows = reply["listvo"] as object?[] ?? [];
        mPages.Take(rows.Length);
        if (rows.Length == 0 && page > 1)
        {
            // The page asked for doesn't exist, so the count goes back to the last one that does.
            mPages.StepBack();
            // Compared by identity: only the request made by DoGetNextPage gets the message, while
            // pages reread by the model itself end silently.
            if (ReferenceEquals(request, mNextPage))
                LabelAlert.Show("没有更多好友");
        }

        mFriends ??= NewList();
        mFriends.Merge(rows);
        mFriends.HasMore = mPages.HasMore;
        (mKnown, mToGive) = (reply.Int("num"), reply.Int("give_num"));
        // From now on DoGetFriend may show this list without asking.
        invalidate = false;
        // After a restart the pages follow one another unseen. If the player had read 3, the
        // replies for 1 and 2 each ask for the next, and the third shows the list; it stops sooner
        // when no more follow.
        if (page < mPagesToShow && mFriends.HasMore)
        {
            Ask(1, new ASObject { ["page_id"] = mPages.Next() });
            return;
        }

        mPagesToShow = 0;
        Show(Friends);
    }

    void OnStrengthGiven(ASObject reply)
    {
        Say(reply["msg"] as string);
        // Keeps CanGive right for friends on unread pages until the server sends a new number.
        mToGive--;
        NotifyAnObserver(FriendEventType.SEND_ENDURACE_SUCC, mGivenTo);
    }

    void OnRemoved(ASObject reply, ASObject request)
    {
        Say(reply["msg"] as string);
        mFriends?.Remove(request.Int("del_uid"));
        NotifyAnObserver(FriendEventType.REMOVE_FRIEND_SUCC);
        // Those behind have moved up by one, the next one onto a page that was read already.
        if (mFriends?.HasMore == true)
            Ask(1, new ASObject { ["page_id"] = page });
    }

    void OnFound(ASObject reply)
    {
        var own = GlobalModel.GetUser().id;
        // The search can find the player himself, who is left out.
        Show(new ListCollection(Read<FriendsValue>(reply).Cast<FriendsValue>().Where(player => player.user_id != own).ToArray()));
    }

    void OnAsked(int who)
    {
        LabelAlert.Show("好友请求已发送");
        NotifyAnObserver(FriendEventType.ASKED, who);
    }

    void OnGifts(ASObject reply)
    {
        mGifts = Read<FriendEnduraceValue>(reply);
        // Set before Show, because the screen reads ClaimsLeft while it handles the event.
        ClaimsLeft = reply.Int("proc");
        // Without a gift or without a claim there is nothing to take, so the flag goes.
        if (mGifts.Count == 0 || ClaimsLeft == 0)
            NavigationHelper.RemoveFlag(ModuleName.Friend);
        Show(new ASObject { ["proc"] = reply["proc"], ["list"] = mGifts });
    }

    void OnClaimed(string? text)
    {
        Say(text);
        // The gifts are fetched again, which brings the claims left as well as the list.
        DoOpenFriendEndu();
    }

    /// <summary>Also comes when somebody else has changed the list, whatever the player does meanwhile.</summary>
    void OnGivenToAll(ASObject reply)
    {
        Questions.AskAgain(DoGetAgain);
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
