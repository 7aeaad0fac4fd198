namespace Sixfold;

/// <summary>
/// The player's store: the player's record and one list per kind of thing that the player owns.
/// Filled at login; kept current by replies, pushes, features and scripts. Screens keep references to the stored records.
/// </summary>
[ForScripts]
public sealed partial class GlobalModel : Model
{
    readonly UserValue mUser = new();
    readonly SocketManager mSocketManager = SocketManager.GetInstance();

    public UserValue User => mUser;

    public static UserValue GetUser() => ModelManager.GetModel<GlobalModel>().User;

    public int RoleCreateTime
    {
        get => mUser.createTime;
        set => mUser.createTime = value;
    }

    public int RoleLevelUpTime
    {
        get => mUser.levelupTime;
        set => mUser.levelupTime = value;
    }
}
