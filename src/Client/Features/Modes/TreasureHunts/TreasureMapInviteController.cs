/*
 * Lets the player fill the second place of the party from two tabs, friends and guild mates. OnTab
 * empties the list and asks the model behind the chosen tab; the answer arrives through the
 * observers set in OnStart, is kept in mFriends or mMates and goes to Draw. Clicks in a row come
 * to OnPerson, which sends the request, and the row changes only when the confirming event returns
 * with the id.
 */
namespace Sixfold;

/// <summary>Who could come along: friends who are around, and the player's guild.</summary>
[ForScripts]
[OnTemplate("TreasureMap/TreasureMapInvite")]
public sealed class TreasureMapInviteController : SinglePopup<TreasureMapInviteController>
{
    [Child("ScrollView/ListContent")] UIListContent mList;
    [Child("Nobody")] Label mNobody;
    [Child("ToggleFriend")] Toggle mToggleFriend;

    readonly TreasureMapModel mModel = ModelManager.GetModel<TreasureMapModel>();
    readonly GrabPearlModel mGuild = ModelManager.GetModel<GrabPearlModel>();
    List<MyFriendValue> mFriends = [];
    List<MyCrewInfoValue> mMates = [];

    public static void Show() => OpenOne();

    protected override void OnStart()
    {
        mList.eventHandler = OnPerson;
        this.Observe(mModel, TreasureMapEventType.GET_FRIEND_SUCCEED, friends => Draw(mFriends = (List<MyFriendValue>)friends!));
        this.Observe(mModel, TreasureMapEventType.INVITE_SUCCEED, friend => OnInvited((int)friend!));
        this.Observe(mGuild, GrabPearlEventType.GET_GRAB_GRADON_INFO, info => Draw(mMates = ((GrabPearlValue)info!).crew_list));
        this.Observe(mGuild, GrabPearlEventType.GRABTEAM_BUY_RESULT, request => OnCalled(((ASObject)request!).Int("cuser_id")));
        base.OnStart();
    }

    public void OnTab(Toggle tab)
    {
        // Switching tabs also reports the one that goes off; only the one that goes on may ask.
        if (!tab.IsOn)
            return;
        mNobody.Object.Active = false;
        mList.DataProvider = new ListCollection();
        // Without a guild nothing is asked: drawing the mates held so far, at first an empty list,
        // brings up the notice.
        if (tab == mToggleFriend)
            mModel.DoGetFriend();
        else if (GlobalModel.GetUser().family_id > 0)
            mGuild.DoGetGrabGradonInfo(0);
        else
            Draw(mMates);
    }

    void Draw<T>(List<T> people)
    {
        // An answer may come after the player has changed tabs. The list type tells whose it is,
        // and one that doesn't belong to the open tab is kept in its field but not drawn.
        if (people is List<MyFriendValue> != mToggleFriend.IsOn)
            return;
        mNobody.Object.Active = people.Count == 0;
        mNobody.Text = mToggleFriend.IsOn ? "好友们都不在，去聊天里喊一声吧" : "军团里还没有别人";
        mList.DataProvider = new ListCollection(people);
    }

    void OnPerson(string type, object? who)
    {
        // Both the event and the record type decide. A friend gets an invitation, whereas a mate
        // is named as invite_id in a join request for the current party, so that answer is raised
        // as JOIN_SUCCEED and not as INVITE_SUCCEED.
        switch (type, who)
        {
            case (TreasureMapEventType.CLICK_INVITE_FRIEND, MyFriendValue friend):
                mModel.DoInvite(friend.user_id);
                break;
            case (TreasureMapEventType.CLICK_INVITE_FRIEND, MyCrewInfoValue mate):
                mModel.DoJoin(mModel.FubenID, mModel.TeamID, mate.user_id);
                break;
            case (TreasureMapEventType.CLICK_REFRESH_FRIEND, MyFriendValue friend):
                CallAgain(friend.user_id);
                break;
            case (TreasureMapEventType.CLICK_REFRESH_FRIEND, MyCrewInfoValue mate):
                CallAgain(mate.user_id);
                break;
        }
    }

    void CallAgain(int userid) => mGuild.DoGrabTeamBuyRequest(new ASObject { ["cuser_id"] = userid });

    void OnInvited(int id)
    {
        // Changes the record that the rows already show, so binding again is enough and no new
        // request is needed. An id that isn't in the last answer is skipped.
        mFriends.Find(friend => friend.user_id == id)?.status = TreasureMapModel.Invited;
        mList.BindAnew();
    }

    void OnCalled(int id)
    {
        // Clearing have_call turns the refusal back into an offer and hides the refresh button at
        // the next binding.
        mMates.Find(mate => mate.user_id == id)?.have_call = false;
        mList.BindAnew();
    }
}
