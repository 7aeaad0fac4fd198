namespace Sixfold;

/// <summary>Somebody who can be asked to become a friend.</summary>
[ForScripts]
[OnTemplate("Friend/FriendsItemRenderer")]
public sealed class UIFriendsItemRenderer : UIItemRenderer
{
    [Child("AtkLabel")] Label mPower;
    [Child("InfoCanvs/LvLabel")] Label mLevel;
    [Child("InfoCanvs/Name")] Label mName;
    [Child("InviteBtn")] Button mInvite;

    protected override void OnStart()
    {
        mInvite.Clicked.Add(OnInvite);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not FriendsValue player)
            return;
        mPower.Text = StringHelper.FormatNumber(player.btscore);
        mLevel.Text = player.level.ToString();
        mName.Text = Label.LiteralLine(player.nickname);
    }

    void OnInvite() => eventHandler?.Invoke(FriendEventType.FRIENDS, ((FriendsValue)mData!).user_id);
}
