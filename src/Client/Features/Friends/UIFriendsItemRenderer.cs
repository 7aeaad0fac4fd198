/*
 * Fills one row with a player who may be invited. An invitation is not sent from here: the click
 * goes to whoever set eventHandler, with the user_id alone, and the status Asked is what takes the
 * button away.
 */
namespace Sixfold;

/// <summary>Somebody who can be asked to become a friend.</summary>
[ForScripts]
[OnTemplate("Friend/FriendsItemRenderer")]
public sealed class UIFriendsItemRenderer : Cell<FriendsValue>
{
    [Child("AtkLabel")] Label mPower;
    [Child("InfoCanvs/LvLabel")] Label mLevel;
    [Child("InfoCanvs/Name")] Label mName;
    [Child("InviteBtn")] Button mInvite;

    protected override void Show(FriendsValue player)
    {
        mPower.Text = StringHelper.FormatNumber(player.btscore);
        mLevel.Text = player.level.ToString();
        mName.Text = Label.LiteralLine(player.nickname);
        if (player.status == FriendsValue.Asked)
            mInvite.Refuse("已申请");
        else
            mInvite.Offer("加好友");
    }

    public void OnInvite() => eventHandler?.Invoke(FriendEventType.FRIENDS, Record!.user_id);
}
