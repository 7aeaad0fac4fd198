/*
 * Fills a reward row from a contest round: title, parsed goods, and a per-win note on the group
 * round alone.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("MatchMagical/MatchRewardTipsItemRenderer")]
public sealed class MatchRewardTipsItemRenderer : RewardRow<XmlDuelRule>
{
    protected override void Show(XmlDuelRule round)
    {
        Show(round.duel_round + "获胜", RewardCells.ByKind(ResourceValue.ParseAll(round.duel_reward)), 0, round.id == XmlDuelRule.Groups ? "每胜出一场便获得1份" : "");
        mGet.Object.Active = false;
    }
}
