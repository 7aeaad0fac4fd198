namespace Sixfold.LocalServer;

/// <summary>On a handler or its class: requests are refused until the player has the level at which this feature of lists/features.xml opens.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Method)]
public sealed class NeedsAttribute(string feature) : Attribute
{
    public string Feature => feature;
}
