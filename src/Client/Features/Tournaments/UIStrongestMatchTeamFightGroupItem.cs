namespace Sixfold;

/// <summary>A match of the first two rounds, with both who meet there.</summary>
[ForScripts]
public sealed class UIStrongestMatchTeamFightGroupItem : StrongestMatchMatchItem
{
    [Child("Head1")] UIStrongestMatchTeamFightHeadItem mAkItem;
    [Child("Head2")] UIStrongestMatchTeamFightHeadItem mDfItem;

    /// <summary>Only in the first round.</summary>
    [Child("TeamLabel", Optional = true)] Label? mTeamLabel;

    public override void Show(TopFightWedndayBattleVO? match, int games)
    {
        base.Show(match, games);
        (mAkItem.Data, mDfItem.Data) = (match?.ak, match?.df);
        mTeamLabel?.Text = $"{match?.order}组";
    }
}
