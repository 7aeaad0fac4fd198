/*
 * Spreads rounds 2, 3 and 4 of a bracket over its match items and takes the champion from the
 * final. Matches are found by round and order, so their sequence in the data doesn't matter.
 */
namespace Sixfold;

/// <summary>The last eight: four matches, two semi-finals, the final, and who has won it.</summary>
[ForScripts]
public sealed class UIStrongestMatchTeamFightTeam8Item : DataView<List<TopFightWedndayRetVO>>
{
    [Children("Teams")] UIStrongestMatchTeamFight8GroupItem[] mGroupItems;
    [Child("LineBg/Left")] UIStrongestMatchTeamFight4GroupItem mLeftItem;
    [Child("LineBg/Right")] UIStrongestMatchTeamFight4GroupItem mRightItem;
    [Child("LineBg/Final")] UIStrongestMatchTeamFight4GroupItem mFinal;
    [Child("LineBg/Top")] UIStrongestMatchTeamFightKingHeadItem mKingItem;

    /// <inheritdoc cref="StrongestMatchTeamFightView.CurState"/>
    public int CurState { get; set; }

    protected override void CommitData()
    {
        // Items count from 0 and orders from 1: the third item gets order 3 of round 2.
        foreach (var (index, item) in mGroupItems.Index())
            Show(item, 2, index + 1);
        Show(mLeftItem, 3, 1);
        Show(mRightItem, 3, 2);
        Show(mFinal, 4, 1);
        // Has to come last, as it reads the Data just given to the final.
        mKingItem.Data = mFinal.Data?.WinnerAt(CurState);
    }

    /// <summary>
    /// A missing round or match gives null.
    /// </summary>
    void Show(StrongestMatchMatchItem item, int round, int order) =>
        (item.CurState, item.Data) = (CurState, mData?.Find(one => one.round == round)?.battle_info.Find(match => match.order == order));
}
