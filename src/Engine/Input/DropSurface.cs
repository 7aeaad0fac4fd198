namespace Sixfold.Engine;

/// <summary>Takes dropped items as children.</summary>
public sealed class DropSurface : Component;
