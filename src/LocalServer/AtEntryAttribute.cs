namespace Sixfold.LocalServer;

/// <summary>A static method that runs when a player comes into the game, before the client hears of its player.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AtEntryAttribute : Attribute;
