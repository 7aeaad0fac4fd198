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
        var isFought = duel.bkey.Length > 0;
        mLeftHead.Show(duel.akinfo, duel.wside == 1, isFought);
        mRightHead.Show(duel.dfinfo, duel.wside == 2, isFought);
    }

    /// <summary>For templates and scripts: shows the line-up of the one whom the data names as "userid".</summary>
    public void OnClickHero(string type, object? data)
    {
        if (type == "checkHero" && data is ASObject fighter && fighter.Int("userid") is not 0 and var user)
            CheckFormationPopup.Show(user, "", "", null);
    }

    public void OnPlay() => eventHandler?.Invoke(GroupWarEventType.CHECK_REPORT, Record);
}
