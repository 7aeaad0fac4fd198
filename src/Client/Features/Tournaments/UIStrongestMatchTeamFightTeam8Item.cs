namespace Sixfold;

/// <summary>The last eight: four matches, two semi-finals, the final, and who has won it.</summary>
[ForScripts]
public sealed class UIStrongestMatchTeamFightTeam8Item : Component
{
    [Children("Teams")] UIStrongestMatchTeamFightGroupItem[] mGroupItems;
    [Child("LineBg/Left")] StrongestMatchMatchItem mLeftItem;
    [Child("LineBg/Right")] StrongestMatchMatchItem mRightItem;
    [Child("LineBg/Final")] StrongestMatchMatchItem mFinal;
    [Child("LineBg/Top")] UIStrongestMatchTeamFightKingHeadItem mKingItem;

    public void Show(List<TopFightWedndayRetVO> rounds, int games)
    {
        TopFightWedndayBattleVO? Find(int round, int order) => rounds.Find(one => one.round == round)?.battle_info.Find(match => match.order == order);
        foreach (var (index, item) in mGroupItems.Index())
            item.Show(Find(2, index + 1), games);
        mLeftItem.Show(Find(3, 1), games);
        mRightItem.Show(Find(3, 2), games);
        var final = Find(4, 1);
        mFinal.Show(final, games);
        mKingItem.Data = final?.ak.win >= games ? final.ak : final?.df.win >= games ? final.df : null;
    }
}
