namespace Sixfold;

/// <summary>Ends fights over the ranks of single heroes.</summary>
[ForScripts]
[OnTemplate("Battle/BattleHeroRankFinish")]
public sealed class BattleHeroRankFinishController : BattleReportFinishController
{
    protected override FinishSky Sky => IsWon ? FinishSky.Gold : FinishSky.Ashes;
}
