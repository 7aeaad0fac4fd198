namespace Sixfold;

public sealed class FriendModel : Model
{
    public void DoSendFriendMail(ASObject args) => SocketManager.GetInstance().PushMessage(13, 6, args);
}

public enum SubUserInfoType
{
    Normal,
}

public static class SubUserInfoController
{
    public static void Show(SceneObject tran, int Depth, int Ypos, SubUserInfoType type, int bid, int id, long num, int sortingOrder)
    {
    }
}
