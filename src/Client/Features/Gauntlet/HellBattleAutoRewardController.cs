/*
 * Sums up what several fights have brought: a line about the stars, and a grid with the silver and
 * the goods of the section merged together. It reads the same HellBattleAutoVO as the list of
 * fights beside it.
 */
namespace Sixfold;

/// <summary>What several fights at once have brought.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleAuto", "Canvas/HellBattleAutoReward")]
public sealed class HellBattleAutoRewardController : UIScriptBehaviour
{
    [Child("LabelDesc")] Label mLblDesc;
    [Child("ScrollView/Grid")] Grid mGrid;

    protected override void CommitData()
    {
        if (mData is not HellBattleAutoVO fights)
            return;
        var section = fights.hellreward;
        // The last fight whose pass has a reward text supplies it, but that text is used only if
        // the section counted stars; otherwise the plain heading stands.
        mLblDesc.Text = fights.listvo.Select(static fight => XmlModel.Get<XmlHellArmy>(fight.hell_id)?.reward_info).LastOrDefault(static text => !string.IsNullOrEmpty(text)) is { } text && section?.section_star > 0
            ? $"{text}[ffff00]{section.section_star}[-]" : "获得奖励";
        // Without a section the silver is left as the sole entry.
        RewardCells.Fill(mGrid, RewardCells.ByNumber(ResourceValue.Merge([ResourceValue.Silver(fights.silver), .. section?.reward?.SelectMany(static tier => tier.reward ?? []) ?? []])));
    }
}
