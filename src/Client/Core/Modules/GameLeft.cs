namespace Sixfold;

/// <summary>The player is on the way back to the login: whatever is kept outside of models goes.</summary>
readonly record struct GameLeft;
