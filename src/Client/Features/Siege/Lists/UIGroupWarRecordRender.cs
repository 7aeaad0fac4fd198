namespace Sixfold;

/// <summary>A duel of the siege, to be seen again.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarRecordRender")]
public sealed class UIGroupWarRecordRender : UIItemRenderer
{
    [Child("LeftHead")] UIGroupWarHeadRender mLeftHead;
    [Child("RightHead")] UIGroupWarHeadRender mRightHead;

    protected override void CommitData()
    {
        if (mData is not GroupWarReportValue duel)
            return;
        mLeftHead.Show(duel.akinfo, duel.wside == 1);
        mRightHead.Show(duel.dfinfo, duel.wside == 2);
    }

    public void OnPlay() => eventHandler?.Invoke(GroupWarEventType.CHECK_REPORT, mData);
}
