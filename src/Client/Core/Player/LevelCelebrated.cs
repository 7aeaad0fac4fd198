namespace Sixfold;

/// <summary>The player has seen that he has reached a new level.</summary>
readonly record struct LevelCelebrated;
