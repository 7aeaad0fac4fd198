using System.Collections;

namespace Sixfold;

/// <summary>The player's friends, and the strength that friends give each other.</summary>
[ForScripts]
public sealed partial class FriendModel : RemoteModel
{
    /// <summary>A list that has reached a full page may go on.</summary>
    const int PageSize = 10;

    /// <summary>The tab that the screen opens on: 0 friends, 1 suggestions, 2 strength received.</summary>
    public static int ShowType;

    /// <summary>The last page of friends that was asked for.</summary>
    public int page = 1;

    /// <summary>The server is asked the next time, though there is a list.</summary>
    public bool invalidate;

    /// <summary>The page that came last.</summary>
    public int addToFriendListPage;

    ListCollection? mFriends;
    ListCollection mGifts = new();
    int mGivenTo;

    public FriendModel() : base(13)
    {
        const ActionResult.Type box = ActionResult.Type.ALERT;
        Answer<ASObject>(1, OnFriends, box, refused: _ => StepBack());
        Answer<ASObject>(2, OnStrengthGiven, box);
        Answer<ASObject>(3, OnRemoved, box);
        Answer<ASObject>(4, reply => Show(Read<FriendsValue>(reply)), box);
        Answer<ASObject>(5, OnFound);
        Answer<ASObject>(6, static _ => LabelAlert.Show("好友请求已发送"), box);
        Answer<ASObject>(7, OnGifts, box);
        Answer<ASObject>(8, _ => OnClaimed("领取成功"));
        Answer<ASObject>(9, reply => OnClaimed(reply["msg"] as string));
        Answer<ASObject>(12, OnGivenToAll);
    }

    /// <summary>None after strength was given to all, until the server has sent it anew.</summary>
    internal ListCollection? Friends => mFriends;

    public void CreatFriendList()
    {
        mFriends = new ListCollection();
        page = 1;
        invalidate = true;
    }

    public MyFriendValue? GetMyFriends(int id) => mFriends?.Cast<MyFriendValue>().FirstOrDefault(friend => friend.user_id == id && friend.status != MyFriendValue.More);

    /// <param name="args">With the page_id.</param>
    public void DoGetFriend(ASObject args)
    {
        if (mFriends is null || invalidate)
            Ask(1, args);
        else
            NotifyAnObserver(FriendEventType.SET_FRIEND_LIST, mFriends);
    }

    /// <param name="args">With the send_uid.</param>
    public void DoSendEndurace(ASObject args)
    {
        mGivenTo = args.Int("send_uid");
        Send(2, args);
    }

    public void DoDelFriend(int userId) => Send(3, new ASObject { ["del_uid"] = userId });

    public void DoCheckOnlineUser() => Ask(4);

    /// <param name="args">With the user_name.</param>
    public void DoSearchUser(ASObject args) => Ask(5, args);

    /// <param name="args">With the suser_id, as a number or its text, and the content.</param>
    public void DoSendFriendMail(ASObject args) => Send(6, args);

    public void DoOpenFriendEndu() => Ask(7);

    public void DoGetFriendEndu(int giftId) => Send(8, new ASObject { ["tid"] = giftId });

    public void DoGetReturnFriend() => Send(9);

    public void DoGetOneKeyGive() => Send(12);

    protected override bool IsFine(object status, ActionResult.Type say) => ActionResult.CheckPlain(status, say);

    /// <summary>Takes over one page: who is known already is brought up to date.</summary>
    void Merge(object?[] rows)
    {
        // Silently, since the screen hears of the whole list at once.
        ArrayList friends = mFriends ??= new ListCollection();
        if (friends is [.., MyFriendValue { status: MyFriendValue.More } more])
            friends.Remove(more);
        foreach (var row in rows)
        {
            var friend = ObjectHelper.Get<MyFriendValue>(row);
            if (GetMyFriends(friend.user_id) is { } known)
                ObjectHelper.SetValue(known, row);
            else
                friends.Add(friend);
        }

        if (friends.Count >= PageSize)
            friends.Add(new MyFriendValue { status = MyFriendValue.More });
    }
}
