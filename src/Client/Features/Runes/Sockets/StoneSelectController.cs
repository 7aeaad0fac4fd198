namespace Sixfold;

/// <summary>Chooses a stone for one socket. What is in it stands beside the chosen one.</summary>
[ForScripts]
[OnTemplate("Stone/StoneSelectRender")]
public sealed class StoneSelectController : StoneChooser
{
    [Child("StoneDescRender2")] StoneDescRender mWorn;
    [Child("Upgrade")] Button mUpgrade;
    [Child("Insert")] Button mInsert;
    [Child("Replace")] Button mReplace;

    /// <summary>1 for an empty socket, 2 to replace what is in it.</summary>
    public int mOpenType = 1;

    public StoneValue? mReplaceStoneData;

    protected override TypeEventHandler? Host => onTrigger;

    protected override void CommitData()
    {
        if (mData is null)
            return;
        var isReplacing = mOpenType == 2 && mReplaceStoneData is not null;
        mWorn.Object.Active = mReplace.Object.Active = isReplacing;
        mUpgrade.Object.Active = mInsert.Object.Active = !isReplacing;
        mWorn.IsEquip = true;
        mWorn.Data = mReplaceStoneData;
        mList.Data = mData;
    }

    public void OnUpgrade() => LeaveWithStone(StoneEventType.SHOW_UPGRADE, "沒有符石可以进行强化");

    public void OnInsert() => LeaveWithStone(StoneEventType.DO_INSERT_STONE, "沒有符石可以装备");

    public void OnReplace() => LeaveWithStone(StoneEventType.DO_INSERT_STONE, "沒有符石可以替换");
}
