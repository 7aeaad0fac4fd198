namespace Sixfold.Engine;

/// <summary>The system gives the game no window, mostly because there is no desktop.</summary>
public sealed class NoWindowException(string? reason) : Exception($"No window can be opened: {reason}. The game has to be started from a desktop.");
