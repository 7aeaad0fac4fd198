namespace Sixfold;

/// <summary>What the places in a dojo bring at the end of the week.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyBattleRankRewardPopup")]
public sealed class WarFamilyBattleRankRewardPopup : SinglePopup<WarFamilyBattleRankRewardPopup>
{
    [Child("Rows")] SceneObject mRows;

    public static void Show(int dojo)
    {
        if (XmlModel.Get<XmlAllTeamFight>(dojo) is { } row)
            OpenOne()?.mRows.GetBelow<UIWarFamilyBattleRankRewardItemRenderer>(true)
                .ShowEach(row.reward_.Take(4).Select(static (reward, place) => new WarFamilyBattleRankRewardItemValue { index = place + 1, reward = reward }).ToList());
    }

    public void OnClickClose() => Close();
}
