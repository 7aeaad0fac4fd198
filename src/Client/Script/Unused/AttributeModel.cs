namespace Sixfold;

/// <summary>Scripts keep here what <see cref="AttributeController"/> lists.</summary>
[ForScripts]
public sealed class AttributeModel : Model;
