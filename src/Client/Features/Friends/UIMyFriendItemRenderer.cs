/*
 * Shows a record in one of the two halves of its template: the friend, or the button that loads
 * more, depending on the record's status. Clicks are passed on through eventHandler, and whoever
 * listens does the work.
 */
namespace Sixfold;

/// <summary>A friend, or the row that loads more of them.</summary>
[ForScripts]
[OnTemplate("Friend/MyFriendItemRenderer")]
public sealed class UIMyFriendItemRenderer : Cell<MyFriendValue>
{
    [Child("FriendType")] SceneObject mFriendType;
    [Child("FriendType/AtkLabel")] Label mPower;
    [Child("FriendType/InfoCanvs/LvLabel")] Label mLevel;
    [Child("FriendType/InfoCanvs/Name")] Label mName;
    [Child("FriendType/OnlineLabel")] Label mOnline;
    [Child("FriendType/GiveStaminaBtn")] Button mGive;
    [Child("MoreType")] SceneObject mMoreType;
    [Child("MoreType/MoreBtn")] Button mMore;

    protected override void OnStart()
    {
        // Off until Show meets a record whose status is More.
        mMore.Usable = false;
        base.OnStart();
    }

    protected override void Show(MyFriendValue friend)
    {
        var isMore = friend.status == MyFriendValue.More;
        mFriendType.Active = !isMore;
        mMoreType.Active = isMore;
        mMore.Usable = isMore;
        // This row describes nobody, so the labels below keep their old texts inside the half that
        // was just hidden.
        if (isMore)
            return;
        mPower.Text = StringHelper.FormatNumber(friend.btscore);
        mLevel.Text = friend.level.ToString();
        mName.Text = Label.LiteralLine(friend.nickname);
        mOnline.Text = friend.onls == 1 ? "[8CE67A]在线[-]" : "[A9A3B8]离线[-]";
        // Status 1 gives a usable button with "赠送"; 0 leaves it unusable with "已赠送".
        mGive.Usable = friend.status == MyFriendValue.CanGive;
        mGive.Text = mGive.Usable ? "赠送" : "已赠送";
    }

    public void OnGive() => eventHandler?.Invoke(FriendEventType.SEND_ENDURACE, new ASObject { ["send_uid"] = Record!.user_id });

    public void OnInterflow() => eventHandler?.Invoke(FriendEventType.INTERFLOW, Record);

    public void OnMore() => eventHandler?.Invoke(FriendEventType.MORE_FRIEND, null);
}
