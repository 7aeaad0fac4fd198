namespace Sixfold.Engine;

/// <summary>Takes dropped items as its own or another object's children.</summary>
public sealed class DropContainer : Component
{
    public SceneObject? To;
}
