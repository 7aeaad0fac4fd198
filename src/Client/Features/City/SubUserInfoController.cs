namespace Sixfold;

/// <summary>The resource bar at the top of most screens. Scripts build it.</summary>
[ForScripts]
public sealed class SubUserInfoController : UIAutoCommitBehaviour
{
    /// <summary>Set by scripts: parent, depth, height, sorting order, type, and the kind, id and count of one more resource.</summary>
    public static Action<SceneObject, int, int, int, SubUserInfoType, int, int, long>? onShow;

    public static void Show(SceneObject tran, int Depth, int Ypos, SubUserInfoType type, int bid, int id, long num, int sortingOrder) =>
        onShow?.Invoke(tran, Depth, Ypos, sortingOrder, type, bid, id, num);
}
