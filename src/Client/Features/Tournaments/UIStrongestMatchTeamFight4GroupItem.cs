namespace Sixfold;

/// <summary>A semi-final, or the final: the lines tell who is in it.</summary>
[ForScripts]
public sealed class UIStrongestMatchTeamFight4GroupItem : StrongestMatchMatchItem;
