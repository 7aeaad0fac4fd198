namespace Sixfold;

/// <summary>The shape of an object: its sealed members, and whether named entries follow them.</summary>
sealed record ClassDefinition(string ClassName, string[] Members, bool IsDynamic);
