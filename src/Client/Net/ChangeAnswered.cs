namespace Sixfold;

/// <summary>The server has answered a request that may have changed something.</summary>
readonly record struct ChangeAnswered;
