namespace Sixfold;

[ForScripts]
[OnTemplate("MatchMagical/MatchRewardTipsItemRenderer")]
public sealed class MatchRewardTipsItemRenderer : RewardRow
{
    protected override void CommitData()
    {
        if (Data is not XmlDuelRule round)
            return;
        Show(round.duel_round + "获胜", RewardCells.ByKind(ResourceValue.ParseAll(round.duel_reward)), 0, round.id == XmlDuelRule.Groups ? "每胜出一场便获得1份" : "");
        mGet.Object.Active = false;
    }
}
