namespace Sixfold;

/// <summary>The player is back after a lost connection, which took no change of his along. News may be lost, such as that a payment went through.</summary>
readonly record struct GameResumed;
