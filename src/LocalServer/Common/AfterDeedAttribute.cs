namespace Sixfold.LocalServer.Features;

/// <summary>A static method that takes a player and is called after each request with which he has done something that <see cref="Deeds"/> counts.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AfterDeedAttribute : Attribute;
