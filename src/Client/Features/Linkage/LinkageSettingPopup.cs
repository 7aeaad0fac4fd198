namespace Sixfold;

/// <summary>Tells about a skill that is tapped in a fight, and goes by itself.</summary>
[ForScripts]
[OnTemplate("Linkage/LinkageSettingPopup")]
public sealed class LinkageSettingPopup : SinglePopup<LinkageSettingPopup>
{
    const float time = 5;

    /// <summary>Set by scripts that build the popup themselves: where it hangs, the skill, its place and its level.</summary>
    public static Action<SceneObject?, int, int, int>? onShow;

    [Child("Cell")] UILinkageSettingRender mCell;

    LinkageValue? mSkill;

    /// <summary>The fight goes on around it.</summary>
    protected override bool IsModal => false;

    public static void Show(SceneObject? parent, int id, int pos, int level)
    {
        if (onShow is not null)
        {
            onShow(parent, id, pos, level);
            return;
        }

        if (OpenOne() is not { } popup)
            return;
        popup.mSkill = new LinkageValue { id = id, lv = level, st = 1, pos = pos };
        popup.InvalidNow();
    }

    protected override void OnStart()
    {
        mCell.HideButtons();
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mSkill is not null)
            mCell.Data = new LinkageCellValue { pos = mSkill.pos, item = mSkill };
        UIDelayCall.Begin(Object, time, Close);
    }
}
