/*
 * Wraps the id, level and place it is told in a skill value of its own, marked as learnt, shows
 * that in a cell without buttons, and closes after a delay.
 */
namespace Sixfold;

/// <summary>Tells about one skill of a fight, and goes by itself.</summary>
[ForScripts]
public abstract class LinkageSlotPopup<T> : SinglePopup<T> where T : LinkageSlotPopup<T>
{
    const float time = 5;

    [Child("Cell")] UILinkageSettingRender mCell;

    LinkageValue? mSkill;

    protected void Tell(int id, int pos, int level)
    {
        mSkill = new LinkageValue { id = id, lv = level, st = 1, pos = pos };
        InvalidNow();
    }

    protected override void OnStart()
    {
        mCell.HideButtons();
        base.OnStart();
    }

    protected override void CommitData()
    {
        // isLock keeps its default, false, so the cell shows the skill whatever the player's
        // level.
        if (mSkill is not null)
            mCell.Data = new LinkageCellValue { pos = mSkill.pos, item = mSkill };
        UIDelayCall.Begin(Object, time, Close);
    }
}
