namespace Sixfold;

/// <summary>The player's friends, and the strength that friends give each other.</summary>
[ForScripts]
public sealed partial class FriendModel : RemoteModel
{
    /// <summary>What comes with a request whose sender writes nothing himself.</summary>
    internal const string Greeting = "我对你一见如故，请加我好友吧！";

    /// <summary>The tab that the screen opens on: 0 friends, 1 suggestions, 2 strength received.</summary>
    public static int ShowType;

    /// <summary>The server is asked the next time, though there is a list.</summary>
    public bool invalidate;

    PagedList<MyFriendValue>? mFriends;
    PageCount mPages = new();

    /// <summary>The player had read as many before the list was begun anew.</summary>
    int mPagesToShow;

    /// <summary>Asked for by a player who waits for somebody new.</summary>
    ASObject? mNextPage;

    /// <summary>Friends on all pages, as the server said last.</summary>
    int mKnown;

    /// <summary>Those of them who can still be given strength today.</summary>
    int mToGive;

    /// <summary>Somebody was asked, who may say yes at any time.</summary>
    bool mMayGrow;

    ListCollection mGifts = new();
    int mGivenTo;

    /// <summary>Gifts that can still be taken today.</summary>
    internal int ClaimsLeft { get; private set; }

    public FriendModel() : base(13)
    {
        const ActionResult.Type box = ActionResult.Type.ALERT;
        Answer<ASObject>(1, OnFriends, box, refused: _ => mPages.StepBack());
        Answer<ASObject>(2, OnStrengthGiven, box);
        Answer<ASObject>(3, OnRemoved, box);
        Answer<ASObject>(4, reply => Show(Read<FriendsValue>(reply)), box);
        Answer<ASObject>(5, OnFound);
        Answer<ASObject>(6, (_, request) => OnAsked(request.Int("suser_id")), box);
        Answer<ASObject>(7, OnGifts, box);
        Answer<ASObject>(8, _ => OnClaimed("领取成功"));
        Answer<ASObject>(9, reply => OnClaimed(reply["msg"] as string));
        Answer<ASObject>(12, OnGivenToAll);
    }

    internal ListCollection? Friends => mFriends?.Rows;

    /// <summary>Also those on pages that nobody has read yet.</summary>
    internal int FriendCount => mFriends is not { } read ? 0 : read.HasMore ? Math.Max(mKnown, read.Count) : read.Count;

    /// <summary>Whether somebody is left who can be given strength today.</summary>
    internal bool CanGive => mFriends is { } read && (read.HasMore && mToGive > 0 || read.Rows.Cast<MyFriendValue>().Any(static friend => friend.status == MyFriendValue.CanGive));

    /// <summary>The page of friends that was asked for last.</summary>
    public int page => mPages.Page;

    public void CreatFriendList()
    {
        mFriends = NewList();
        mPages = new PageCount();
        invalidate = true;
    }

    /// <summary>Begins the list anew, and shows it when all pages are there that the player has read.</summary>
    internal void DoGetAgain()
    {
        mPagesToShow = Math.Max(mPagesToShow, page);
        CreatFriendList();
        Ask(1, new ASObject { ["page_id"] = page });
    }

    static PagedList<MyFriendValue> NewList() => new(static friend => friend.user_id, new MyFriendValue { status = MyFriendValue.More });

    public MyFriendValue? GetMyFriends(int id) => mFriends?.Find(id);

    /// <param name="args">With the page_id.</param>
    public void DoGetFriend(ASObject args)
    {
        if (mFriends is null || invalidate)
            Ask(1, args);
        else if (mMayGrow)
            DoGetAgain();
        else
            NotifyAnObserver(FriendEventType.SET_FRIEND_LIST, Friends);
    }

    /// <summary>Asks for what follows the pages that are there.</summary>
    internal void DoGetNextPage() => Ask(1, mNextPage = new ASObject { ["page_id"] = mPages.Next() });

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
    public void DoSendFriendMail(ASObject args)
    {
        mMayGrow = true;
        Send(6, args);
    }

    public void DoOpenFriendEndu() => Ask(7);

    public void DoGetFriendEndu(int giftId) => Send(8, new ASObject { ["tid"] = giftId });

    public void DoGetReturnFriend() => Send(9);

    public void DoGetOneKeyGive() => Send(12);

    protected override bool IsFine(object status, ActionResult.Type say) => ActionResult.CheckPlain(status, say);
}
