namespace Sixfold.LocalServer.Features;

/// <summary>
/// Marks a static method that shows a feature's own fights again: those whose keys begin with that capital letter. It takes the world and the key.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class ReplaysAttribute(char kind) : Attribute
{
    public char Kind => kind;
}
