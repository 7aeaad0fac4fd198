namespace Sixfold.LocalServer;

/// <summary>A static method that runs once a second: for each player who is online, or, when it takes the world alone, once for the world.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class EverySecondAttribute : Attribute;
