/*
 * Pushes friend mail to the server with the caller's arguments unchanged.
 */
namespace Sixfold;

public sealed class FriendModel : Model
{
    public void DoSendFriendMail(ASObject args) => SocketManager.GetInstance().PushMessage(13, 6, args);
}
