namespace Sixfold;

/// <summary>The same with whole figures, for the last matches.</summary>
[ForScripts]
[OnTemplate("MatchMagical/MatchMagicalBattleCardItemRenderer")]
public sealed class MatchMagicalBattleCardItemRenderer : MatchBattleItemRenderer;
