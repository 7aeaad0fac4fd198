/*
 * Builds the screen and turns its tabs and buttons into requests to FriendModel. Three canvases,
 * of which Open activates one, share a single scrolling list. A tab's handler first calls Open,
 * which empties and resizes that list, and then asks the model; the answer comes back as an event
 * to OnSetList. The active canvas is thus the shared state by which replies are judged, so it must
 * be right before a request is made.
 */
namespace Sixfold;

/// <summary>The friends' screen: the player's friends, people to ask, and strength received.</summary>
[ForScripts]
[OnTemplate("Friend/FriendModule")]
public sealed partial class FriendController : UIScriptBehaviour
{
    const int TabWidth = 130;
    const int TabHeight = 50;
    const int TabFont = 22;

    const int listTop = -163;
    const int searchHeight = 66;

    /// <summary>For the buttons below the list.</summary>
    const int roomBelow = 163;

    /// <summary>
    /// Each ctype comes back through ListEventHandler and is carried out in Act, so a new entry
    /// needs a case there. RETURNS needs none: the panel closes itself without passing it on.
    /// </summary>
    static readonly ManageButtonValue[] actions =
    [
        new() { ctype = FriendEventType.LEAVE_A_MESSAGE, name = "留言" },
        new() { ctype = FriendEventType.VIEW_INFORMATION, name = "查看信息" },
        new() { ctype = FriendEventType.LEARN, name = "切磋" },
        new() { ctype = FriendEventType.REMOVE_FRIEND, name = "删除好友" },
        new() { ctype = FriendEventType.RETURNS, name = "返回" },
    ];

    [Child("Menu/Tab")] Grid mTabs;
    [Child("MyFriendCanvas")] SceneObject mMyFriendCanvas;
    [Child("MyFriendCanvas/HasFriendLabelBg/HasFriendNum")] Label mFriendNumber;
    [Child("MyFriendCanvas/OneKeyGive")] Button mOneKeyGive;
    [Child("RecommendCanvas")] SceneObject mRecommendCanvas;
    [Child("RecommendCanvas/Input")] Input mSearchInput;
    [Child("ReceiveCanvas")] SceneObject mReceiveCanvas;
    [Child("ReceiveCanvas/Below/LaveLabel")] Label mClaimsLeft;
    [Child("ReceiveCanvas/Below/AllReceiveBtn")] Button mAllReceive;
    [Child("FriendsCanvas")] FriendsCanvas mFriendsCanvas;
    [Child("InterfloCanvas")] InterfloCanvas mInterfloCanvas;
    [Child("ScrollView")] Panel mScroll;
    [Child("ScrollView/ListContent")] UIListContent mList;
    [Child("CanvasBg")] Sprite mBackground;
    [Child("Empty")] Label mEmpty;

    Toggle? mMyFriendTab;
    Toggle? mRecommendTab;
    Toggle? mReceiveTab;
    FriendModel mModel;
    /// <summary>
    /// The friend that the action panel was last opened for. It stays set after the panel closes,
    /// because OnRemoveFriend reads it once the question is answered.
    /// </summary>
    MyFriendValue? mFriend;

    /// <summary>Rows that were there when more were asked for; 0 when nothing is awaited.</summary>
    int pageCount;

    protected override void OnStart()
    {
        // Comes first, since it creates the tabs whose changes are listened to below.
        InitializeView();
        mModel = ModelManager.GetModel<FriendModel>();
        mMyFriendTab?.Changed.Add(OnMyFriend);
        mRecommendTab?.Changed.Add(OnRecommend);
        mReceiveTab?.Changed.Add(OnReceive);
        mSearchInput.Submitted.Add(OnSearch);
        this.Observe(mModel, FriendEventType.SET_FRIEND_LIST, OnSetList);
        this.Observe(mModel, FriendEventType.SEND_ENDURACE_SUCC, OnSendEndSucc);
        this.Observe(mModel, FriendEventType.REMOVE_FRIEND_SUCC, OnRemoveFriendSucc);
        this.Observe(mModel, FriendEventType.ASKED, who => OnAsked((int)who!));
        // Renews the gifts only while they are open; otherwise OnReceive asks for them when the
        // tab is opened.
        this.Hear<Marked>(marked =>
        {
            if (marked.Mark == Marks.FriendGifts && mReceiveCanvas.Active)
                Questions.AskAgain(mModel.DoOpenFriendEndu);
        });
        this.KeepAsking(AskAgain, atOnce: false, isDaily: true);
        // Marks the list as invalid, so that the next DoGetFriend asks the server and doesn't show
        // what an earlier visit left in the model.
        mModel.CreatFriendList();
        base.OnStart();
    }

    public void InitializeView()
    {
        mMyFriendTab = AddTab("我的好友", 1);
        mRecommendTab = AddTab("推荐好友", 2);
        mReceiveTab = AddTab("领取耐力", 3);
        mTabs.Place();
        // The city's mark is about them.
        if (mReceiveTab is not null)
            RedDot.Follow(mReceiveTab.Object, ModuleName.Friend);
        mFriendsCanvas.eventHandler = ListEventHandler;
        mInterfloCanvas.eventHandler = ListEventHandler;
        mInterfloCanvas.Data = actions;
        mList.eventHandler = ListEventHandler;
        // ShowType counts from 0 while the tabs are numbered from 1: a 2 opens the third tab, and
        // any value but 1 or 2 opens the friends.
        var opened = FriendModel.ShowType switch
        {
            1 => mRecommendTab,
            2 => mReceiveTab,
            _ => mMyFriendTab,
        };
        opened?.IsOn = true;
        // Only for whoever was led to it.
        FriendModel.ShowType = 0;
    }

    /// <summary>What was asked of friends may be done now, or not. Strangers stay where they are.</summary>
    void AskAgain()
    {
        // The friends are read anew on any tab; OnSetList drops the result unless theirs is open.
        mModel.DoGetAgain();
        if (mReceiveCanvas.Active)
            mModel.DoOpenFriendEndu();
    }

    public void OnMyFriend()
    {
        // A change to off also ends here, so that only the tab switched on opens its canvas.
        if (mMyFriendTab is not { IsOn: true })
            return;
        // Must precede the request: when the model still holds a valid list, DoGetFriend reports
        // it at once, and Open would then empty it again.
        Open(mMyFriendCanvas, "MyFriendItemRenderer", listTop);
        mModel.DoGetFriend(new ASObject { ["page_id"] = mModel.page });
    }

    public void OnRecommend()
    {
        if (mRecommendTab is not { IsOn: true })
            return;
        // Starts 66 lower than the other tabs, at -229, to leave room for the search field.
        Open(mRecommendCanvas, "FriendsItemRenderer", listTop - searchHeight);
        mModel.DoCheckOnlineUser();
    }

    public void OnReceive()
    {
        if (mReceiveTab is not { IsOn: true })
            return;
        Open(mReceiveCanvas, "ReceiveEndeItemRenderer", listTop);
        mModel.DoOpenFriendEndu();
    }

    public void OnReturn() => ModuleManager.Back(Object);

    public void OnMoreFriends() => mModel.DoCheckOnlineUser();

    public void OnSearch()
    {
        // An empty name is not sent. Results of a search take the same way as suggestions and
        // replace them in the list.
        if (mSearchInput.Text.Length == 0)
            LabelAlert.Show("请输入搜索的名字");
        else
            mModel.DoSearchUser(new ASObject { ["user_name"] = mSearchInput.Text });
    }

    /// <summary>
    /// The reply makes the model ask for the gifts again, which renews the list, the claims left
    /// and this button.
    /// </summary>
    public void OnAllReceive() => mModel.DoGetReturnFriend();

    /// <summary>
    /// The reply makes the model read the friends anew from the first page, so the rows get their
    /// status from the server.
    /// </summary>
    public void OnClickOneKeyGive() => mModel.DoGetOneKeyGive();

    Toggle? AddTab(string caption, int index) => ToggleTabControllerTwo.Show(mTabs.Object, caption, index, 1, TabWidth, TabHeight, TabFont);

    /// <summary>The list serves all tabs; each has its own cells, and all end at the same height.</summary>
    void Open(SceneObject canvas, string cell, int top)
    {
        foreach (var other in (ReadOnlySpan<SceneObject>)[mMyFriendCanvas, mRecommendCanvas, mReceiveCanvas])
            other.Active = other == canvas;
        mEmpty.Object.Active = false;
        mList.ItemRenderer = AssetManager.Instace.LoadAtModule(cell, ModuleName.Friend);
        // The old rows were made for another cell, so the list stays empty until the reply brings
        // its own.
        mList.DataProvider = new ListCollection();
        // Since top is negative, a lower start gives a shorter list. With a RealHeight of 960,
        // friends get 634 from -163 and suggestions 568 from -229; both end at -797.
        var height = Config.RealHeight - roomBelow + top;
        // Stopped before the place is set, so that a movement still under way can't shift the list
        // afterwards.
        mScroll.Object.Get<Spring>()?.Stop();
        mScroll.Object.Y = top;
        mScroll.ClipOffset = Vector2.Zero;
        mScroll.ClipHeight(height, -height / 2);
        mBackground.Size = new Vector2(600, height + 10);
        mBackground.Object.Y = top + 9;
    }
}
