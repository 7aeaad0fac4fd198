/*
 * Shows a skill of the growing list as full, learnt, next to be learnt or not yet within reach.
 * The level and the entry's status decide between these, and texts, tint and button follow from
 * that.
 */
namespace Sixfold;

/// <summary>A skill in the row of those that grow.</summary>
[ForScripts]
[OnTemplate("Linkage/LinkageStrengthenRender")]
public sealed class UILinkageStrengthenRender : Cell<LinkageStrengthenValue>
{
    [Child("Head")] UILinkageIconRender mHead;
    [Child("Name")] Label mName;
    [Child("Description")] Label mDescription;
    [Child("Tips")] Label mTips;
    [Child("Button")] Button mButton;

    protected override void Show(LinkageStrengthenValue entry)
    {
        if (entry.item is not { } skill || XmlModel.Get<XmlLinkage>(skill.id) is not { } row)
            return;
        var isFull = skill.lv >= row.level_limit;
        // A full skill counts as learnt whatever its status. Otherwise a status above 0 is learnt,
        // -1 is next, and 0 is neither.
        var isLearnt = isFull || entry.status > 0;
        mHead.Data = skill;
        mHead.IsDim = !isLearnt;
        // A learnt skill at level 3 of 10 gets a yellow (3/10), a full one a green (10/10), others
        // no numbers.
        mName.Text = QualityName.Markup(row.quality) + row.name + (isLearnt ? $"[-]  {(isFull ? "[00ff00]" : "[ffff00]")}({skill.lv}/{row.level_limit})[-]" : "");
        mDescription.Text = isLearnt || entry.status < 0 ? LinkageHelper.GetDesc(row, skill.lv) : "未习得技能";
        // Only the next skill has a parent to name.
        mTips.Text = !isLearnt && entry.status < 0 ? $"解锁需要{XmlModel.Get<XmlLinkage>(entry.parent)?.name}达到满级" : "";
        mButton.Text = isFull ? "已满级" : isLearnt ? "升级" : "未达成";
        mButton.Usable = isLearnt && !isFull;
    }

    public void OnStrengthen() => eventHandler?.Invoke(LinkageEventType.CLICK_STRENGTHEN, Record?.item);
}
