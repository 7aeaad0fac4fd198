namespace Sixfold;

/// <summary>The first round: eight matches.</summary>
[ForScripts]
public sealed class UIStrongestMatchTeamFightTeamItem : Component
{
    [Children] UIStrongestMatchTeamFightGroupItem[] mGroupItems;

    public void Show(TopFightWedndayRetVO? round, int games)
    {
        foreach (var (index, item) in mGroupItems.Index())
            item.Show(round?.battle_info.Find(match => match.order == index + 1), games);
    }
}
