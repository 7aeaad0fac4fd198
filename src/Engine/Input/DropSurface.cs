namespace Sixfold.Engine;

/// <summary>Marks an object on which items may leave something new instead of moving there.</summary>
public sealed class DropSurface : Component;
