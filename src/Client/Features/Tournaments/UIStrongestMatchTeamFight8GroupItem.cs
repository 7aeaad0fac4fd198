/*
 * Adds two heads to what the base class draws of a match; without a match both get null.
 */
namespace Sixfold;

/// <summary>A quarter-final, with both who meet there.</summary>
[ForScripts]
public class UIStrongestMatchTeamFight8GroupItem : StrongestMatchMatchItem
{
    [Child("Head1")] UIStrongestMatchTeamFightHeadItem mAkItem;
    [Child("Head2")] UIStrongestMatchTeamFightHeadItem mDfItem;

    protected override void CommitData()
    {
        base.CommitData();
        (mAkItem.Data, mDfItem.Data) = (mData?.ak, mData?.df);
    }
}
