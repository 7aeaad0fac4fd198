namespace Sixfold;

/// <summary>The server has changed one of the player's <see cref="Marks"/> in the middle of the game.</summary>
readonly record struct Marked(int Mark);
