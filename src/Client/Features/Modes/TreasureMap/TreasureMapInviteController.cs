/*
 * Lists friends and invites the one who is clicked. OnStart connects the list and both observers
 * before it asks for the friends, so that the answer finds its handler, and Draw shows it. A row
 * changes only after INVITE_SUCCEED returns with the friend's id.
 */
namespace Sixfold;

/// <summary>Friends who are around and could come along.</summary>
[ForScripts]
[OnTemplate("TreasureMap/TreasureMapInvite")]
public sealed class TreasureMapInviteController : SinglePopup<TreasureMapInviteController>
{
    [Child("ScrollView/ListContent")] UIListContent mList;
    [Child("Nobody")] SceneObject mNobody;

    public Template? row;

    TreasureMapModel mModel;
    List<MyFriendValue> mFriends = [];

    public static void Show() => OpenOne();

    public void OnClose() => Close();

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<TreasureMapModel>();
        mList.ItemRenderer = row;
        // The event type isn't looked at: whatever a row raises counts as an invitation of its
        // friend.
        mList.eventHandler = (_, friend) => mModel.DoInvite(((MyFriendValue)friend!).user_id);
        this.Observe(mModel, TreasureMapEventType.GET_FRIEND_SUCCEED, friends => Draw((List<MyFriendValue>)friends!));
        this.Observe(mModel, TreasureMapEventType.INVITE_SUCCEED, friend => OnInvited((int)friend!));
        mModel.DoGetFriend();
        base.OnStart();
    }

    void Draw(List<MyFriendValue> friends)
    {
        mFriends = friends;
        mNobody.Active = friends.Count == 0;
        mList.DataProvider = new ListCollection(friends);
    }

    void OnInvited(int id)
    {
        // Needs the list that Draw kept; an id that isn't in it changes nothing.
        mFriends.Find(friend => friend.user_id == id)?.status = TreasureMapModel.Invited;
        mList.InvalidateData();
    }
}
