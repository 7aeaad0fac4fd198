namespace Sixfold;

/// <summary>An entry as it is at one of its levels.</summary>
public sealed record CollectionLevel(CollectionEntry Entry, int Level);
