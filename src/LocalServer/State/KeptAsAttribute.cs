namespace Sixfold.LocalServer;

/// <summary>The name under which a state lies in the world's file, when its class was renamed since players have it.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class KeptAsAttribute(string name) : Attribute
{
    public string Name => name;
}
