/*
 * Fills a cell from a skill and its table row, and on a choice hands the skill itself to the
 * list's handler, as DO_SETUP.
 */
namespace Sixfold;

/// <summary>A skill that can be put into a place of the chain.</summary>
[ForScripts]
[OnTemplate("Linkage/LinkageSelectorRender")]
public sealed class UILinkageSelectorRender : Cell<LinkageValue>
{
    [Child("Head")] UILinkageIconRender mHead;
    [Child("Head/Level")] Label mLevel;
    [Child("Head/Name")] Label mName;
    [Child("Description/Label")] Label mDescription;
    [Child("Flag")] SceneObject mFlag;

    protected override void Show(LinkageValue skill)
    {
        // Without a row the cell keeps what it showed before.
        if (XmlModel.Get<XmlLinkage>(skill.id) is not { } row)
            return;
        mHead.Data = skill;
        mLevel.Text = $"Lv.{skill.lv}";
        mName.WriteName(row.name, row.quality);
        mDescription.Text = LinkageHelper.GetDesc(row, skill.lv);
        // A place of 0 means none, so the flag marks skills that already stand in the chain.
        mFlag.Active = skill.pos > 0;
    }

    public void OnChoose() => eventHandler?.Invoke(LinkageEventType.DO_SETUP, Record);
}
