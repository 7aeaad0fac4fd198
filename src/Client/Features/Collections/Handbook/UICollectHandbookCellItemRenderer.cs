namespace Sixfold;

/// <summary>Things that belong together. When all of them stand high enough, a tap anywhere activates the group.</summary>
[ForScripts]
[OnTemplate("CollectActivity/CollectHandbookCellItemRenderer")]
public sealed class UICollectHandbookCellItemRenderer : Cell<HandbookListCellValue>
{
    [Child("Name")] Label mName;
    [Child("AttributeAdd")] Label mGain;
    [Child("Things")] Grid mThings;
    [Child("Status")] Sprite mStatus;
    [Child("Activate")] SceneObject mActivate;

    public void OnTap()
    {
        if (Record is { isCanActivate: true })
            eventHandler?.Invoke(CollectActivityEventType.ON_CLICK_ACTIVATE, Record);
    }

    protected override void Show(HandbookListCellValue group)
    {
        mName.Text = $"第{group.index}组";
        mGain.Text = (group.status == 1 ? ColorConfig.GreenString : "") + HandbookText.Gains(group.xmlHandbookCell.attribute);
        mThings.Object.ShowEach<UICollectHandbookCellBaseItemRenderer>(group.listItemValue);
        mThings.Place();
        mActivate.Active = group.isCanActivate;
        mStatus.Object.Active = !group.isCanActivate;
        mStatus.Picture = group.status == 1 ? "yijihuo" : "weidacheng";
    }
}
