/*
 * Shows the skill in one awakening place, or a lock with the level that opens it, and reports a
 * tap on the wash button through eventHandler.
 */
namespace Sixfold;

/// <summary>One of a hero's four awakening skills, and the way to try for another one.</summary>
[ForScripts]
[OnTemplate("Awake/AwakeSkillItemRenderer")]
public sealed class AwakeSkillItemRenderer : Cell<AwakenSkillVO>
{
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("BtnAwakeWash")] Button mWash;
    [Child("lock")] SceneObject mLock;
    [Child("lock/Label")] Label mLockText;

    protected override void OnStart()
    {
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        base.OnStart();
    }

    protected override void Show(AwakenSkillVO skill)
    {
        // An id of 0 means that the place has no skill yet.
        var isOpen = skill.id > 0;
        mItem.Object.Active = mWash.Usable = isOpen;
        mLock.Active = !isOpen;
        // lvOpen 3 reads "觉醒 3级" on two lines; 0 leaves the lock without text.
        mLockText.Text = skill.lvOpen > 0 ? $"觉醒\n{skill.lvOpen}级" : "";
        if (isOpen)
            mItem.Data = skill;
    }

    public void OnWash() => eventHandler?.Invoke(AwakeEventType.ON_CLICK_AWAKEN_SKILL, Record);
}
