namespace Sixfold;

/// <summary>What the heroes whom the player has met give to all.</summary>
[ForScripts]
public sealed class HeroBuffController : UIAutoCommitBehaviour;
