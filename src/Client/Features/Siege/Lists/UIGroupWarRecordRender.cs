namespace Sixfold;

/// <summary>A duel of the siege, to be seen again.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarRecordRender")]
public sealed class UIGroupWarRecordRender : Cell<GroupWarReportValue>
{
    [Child("LeftHead")] UIGroupWarHeadRender mLeftHead;
    [Child("RightHead")] UIGroupWarHeadRender mRightHead;

    protected override void Show(GroupWarReportValue duel)
    {
        mLeftHead.Show(duel.akinfo, duel.wside == 1);
        mRightHead.Show(duel.dfinfo, duel.wside == 2);
    }

    public void OnPlay() => eventHandler?.Invoke(GroupWarEventType.CHECK_REPORT, Record);
}
