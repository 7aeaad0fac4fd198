namespace Sixfold;

/// <summary>Tells about a linkage skill. Scripts own it.</summary>
[ForScripts]
public static class LinkageSettingPopup
{
    public static Action<SceneObject?, int, int, int>? onShow;

    public static void Show(SceneObject? parent, int id, int pos, int level) => onShow?.Invoke(parent, id, pos, level);
}
