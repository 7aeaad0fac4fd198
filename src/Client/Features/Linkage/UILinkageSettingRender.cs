/*
 * Shows a place of the chain in one of three states: locked, open but empty, or with a skill. Show
 * derives them from the cell's lock and the skill's table row, and sets the parts for each state
 * anew, since a cell may be filled again. The two buttons only report to onTrigger; the change
 * itself is left to whoever listens.
 */
namespace Sixfold;

/// <summary>One place of the chain: its skill, and how it comes to its turn.</summary>
[ForScripts]
[OnTemplate("Linkage/LinkageSettingRender")]
public sealed class UILinkageSettingRender : Cell<LinkageCellValue>
{
    [Child("Head")] SceneObject mHead;
    [Child("Head/Border")] Sprite mBorder;
    [Child("Head/Color")] Sprite mColor;
    [Child("Head/Icon")] Sprite mIcon;
    [Child("Head/Add")] Sprite mAdd;
    [Child("Head/Level")] SceneObject mLevelPlate;
    [Child("Head/Level/Label")] Label mLevel;
    [Child("Lock")] SceneObject mLock;
    [Child("Lock/Label")] Label mOpening;
    [Child("Title/Label")] Label mTitle;
    [Child("Text/Label1")] Label mChain;
    [Child("Text/Label2")] Label mDescription;
    [Child("Replace")] Button mReplace;
    [Child("Strengthen")] Button mStrengthen;

    /// <summary>For places that only tell.</summary>
    public void HideButtons() => mReplace.Object.Active = mStrengthen.Object.Active = false;

    protected override void Show(LinkageCellValue cell)
    {
        // Null for a locked or empty place and for an id that the table lacks; what follows goes
        // by it.
        var row = cell.isLock || cell.item is null ? null : XmlModel.Get<XmlLinkage>(cell.item.id);
        mHead.Active = !cell.isLock;
        mLock.Active = cell.isLock;
        mOpening.Text = $"{cell.openLV}级";
        // A locked place has no row either, but there the whole head is hidden, and this sign with
        // it.
        mAdd.Object.Active = row is null;
        mIcon.Object.Active = mLevelPlate.Active = row is not null;
        // If the item or the row is null, the comparison gives false, so an empty place never
        // counts as full.
        var isFull = cell.item?.lv >= row?.level_limit;
        mReplace.Usable = row is not null;
        (mStrengthen.Usable, mStrengthen.Text) = (row is not null && !isFull, isFull ? ButtonState.TopReached : "升级");
        mChain.Text = LinkageHelper.GetTips(cell.pos);
        mBorder.Picture = row is null ? "item_frame_1" : $"Ring_{row.quality}";
        mColor.Picture = $"frame_color_{row?.quality ?? 1}";
        mTitle.Text = $"技能{cell.pos} " + (row is null ? "未装备" : QualityName.Markup(row.quality) + row.name);
        mDescription.Text = row is null ? "" : LinkageHelper.GetDesc(row, cell.item!.lv);
        if (row is null)
            return;
        mIcon.Picture = row.icon + "_1";
        mLevel.Text = $"{cell.item!.lv}";
    }

    /// <summary>
    /// Hands over the whole cell, as the place matters here; strengthening needs only the skill.
    /// </summary>
    public void OnReplace() => onTrigger?.Invoke(LinkageEventType.CLICK_REPLACE, Record);

    public void OnStrengthen() => onTrigger?.Invoke(LinkageEventType.CLICK_STRENGTHEN, Record?.item);
}
