/*
 * Draws a friend's level, name and strength, and passes a click up through eventHandler with the
 * record.
 */
namespace Sixfold;

/// <summary>A friend who could come along.</summary>
[ForScripts]
[OnTemplate("TreasureMap/TreasureMapFriendRender")]
public sealed class TreasureMapFriendRender : UIItemRenderer
{
    [Child("Level")] Label mLevel;
    [Child("Nickname")] Label mNickname;
    [Child("Ability")] Label mAbility;
    [Child("Invite")] Button mInvite;

    public void OnInvite() => eventHandler?.Invoke("ClickInviteFriend", Data);

    protected override void CommitData()
    {
        // A record of another type, or none, leaves the texts as they were.
        if (Data is not MyFriendValue friend)
            return;
        mLevel.Text = $"Lv.{friend.level}";
        mNickname.Text = Label.LiteralLine(friend.nickname);
        mAbility.Text = $"战力 {StringHelper.Short(friend.btscore)}";
        // Only the value -1 refuses; every other status keeps the invitation on offer.
        if (friend.status == TreasureMapModel.Invited)
            mInvite.Refuse("已邀请");
        else
            mInvite.Offer("邀请");
    }
}
