namespace Sixfold;

/// <summary>The collection of equipment, which is still to come.</summary>
[ForScripts]
public sealed class EquipBuffController : UIAutoCommitBehaviour;
