namespace Sixfold;

/// <summary>The player is in the game, and what he owns is known. Told once for each login.</summary>
readonly record struct GameEntered;
