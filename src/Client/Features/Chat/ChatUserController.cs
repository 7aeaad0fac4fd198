/*
 * Shows who sent a chat message and lets the player befriend, block, message or invite that
 * person. Setting Data stores the message and invalidates the panel; CommitData then copies the
 * card into the labels. The handlers read the same stored message when pressed, so they act on
 * whatever was set last. Closing only deactivates the panel.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>
/// Who wrote a message, and what the player can do about it. The data is the message itself.
/// </summary>
[ForScripts]
[OnTemplate("Chat/ChatUserPanel")]
public sealed class ChatUserController : UIAutoCommitBehaviour
{
    [Child("Form/Name")] Label mName;
    [Child("Form/Level")] Label mLevel;
    [Child("Form/Power")] Label mPower;
    [Child("Form/Head")] HeroHead mHead;
    [Child("Form/Invite")] Button mInvite;
    [Child("Form/Chat")] Button mChat;

    readonly ChatModel mChatModel = ModelManager.GetModel<ChatModel>();
    readonly TreasureMapModel mTreasureMapModel = ModelManager.GetModel<TreasureMapModel>();
    ChatMessageValue? mMessage;

    [NotForScripts]
    public ChatMessageValue? Data
    {
        get => mMessage;
        set
        {
            mMessage = value;
            InvalidNow();
        }
    }

    /// <summary>
    /// Gives "0" while there is no message or no card.
    /// </summary>
    string UserId => (mMessage?.data?.playerId ?? 0).ToString(CultureInfo.InvariantCulture);

    protected override void OnStart()
    {
        // Chat and Invite exclude each other, and the choice is made once, at start.
        mChat.Object.Active = !mChatModel.IsTreasureMap;
        mInvite.Object.Active = mChatModel.IsTreasureMap;
        base.OnStart();
    }

    protected override void CommitData()
    {
        // Without a card the labels keep what they showed before.
        if (mMessage?.data is not { } card)
            return;
        mName.Text = ChatText.Name(mMessage.playerName);
        mLevel.Text = $"Lv. {card.level}";
        mPower.Text = $"战斗力 {card.power}";
        mHead.Show(card.heroId);
        mInvite.Usable = !mTreasureMapModel.IsInvitedUser(card.playerId);
    }

    public void OnBeFriend()
    {
        ModelManager.GetModel<FriendModel>().DoSendFriendMail(new ASObject { ["suser_id"] = UserId, ["content"] = FriendModel.Greeting });
        OnClose();
    }

    public void OnBlack()
    {
        if (mMessage is not { } message)
            return;
        // Taken before the question is asked, so that the answer concerns the player shown then,
        // even if Data changes meanwhile.
        var userid = UserId;
        if (mChatModel.GetBlackUser(userid) is not null)
        {
            LabelAlert.Show("该玩家已在黑名单列表中");
            return;
        }

        Alert.Ask("是否将该玩家列入聊天黑名单？", () => mChatModel.AddBlackUser(userid, message.playerName));
    }

    public void OnChat()
    {
        var name = mMessage?.playerName ?? "";
        OnClose();
        mChatModel.SetPrivateChat(name);
    }

    public void OnInvite()
    {
        // Switched off before the request goes out; CommitData later sets it again from the
        // model's list of invited players.
        mInvite.Usable = false;
        mTreasureMapModel.DoInvite(mMessage?.data?.playerId ?? 0);
    }

    public void OnClose() => Object.Active = false;
}
