/*
 * Gives each item of the first round its match, with CurState for judging the winner.
 */
namespace Sixfold;

/// <summary>The first round: eight matches.</summary>
[ForScripts]
public sealed class UIStrongestMatchTeamFightTeamItem : DataView<TopFightWedndayRetVO>
{
    [Children] UIStrongestMatchTeamFightGroupItem[] mGroupItems;

    /// <inheritdoc cref="StrongestMatchTeamFightView.CurState"/>
    public int CurState { get; set; }

    protected override void CommitData()
    {
        // Found by order, not by position: item 0 gets order 1, and null if there is none.
        foreach (var (index, item) in mGroupItems.Index())
            (item.CurState, item.Data) = (CurState, mData?.battle_info.Find(match => match.order == index + 1));
    }
}
