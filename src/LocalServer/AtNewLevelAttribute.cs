namespace Sixfold.LocalServer;

/// <summary>A static method that runs when a player in the game has reached a new level, at most a second later: it marks what waits behind the doors that this has opened.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AtNewLevelAttribute : Attribute;
