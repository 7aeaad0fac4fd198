namespace Sixfold.LocalServer;

/// <summary>A static method that runs once a second for each player who is online.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class EverySecondAttribute : Attribute;
