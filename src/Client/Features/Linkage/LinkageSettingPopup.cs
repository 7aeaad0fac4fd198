namespace Sixfold;

/// <summary>About a skill that is tapped in a fight.</summary>
[ForScripts]
[OnTemplate("Linkage/LinkageSettingPopup")]
public sealed class LinkageSettingPopup : LinkageSlotPopup<LinkageSettingPopup>
{
    /// <summary>Set by scripts that build the popup themselves: where it hangs, the skill, its place and its level.</summary>
    public static Action<SceneObject?, int, int, int>? onShow;

    /// <summary>The fight goes on around it.</summary>
    protected override bool IsModal => false;

    public static void Show(SceneObject? parent, int id, int pos, int level)
    {
        if (onShow is not null)
            onShow(parent, id, pos, level);
        else
            OpenOne()?.Tell(id, pos, level);
    }
}
