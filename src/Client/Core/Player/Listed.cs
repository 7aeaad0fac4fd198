namespace Sixfold;

/// <summary>The server has told one of the store's lists anew, or refused to.</summary>
/// <param name="List">The stored list itself.</param>
readonly record struct Listed(object List);
