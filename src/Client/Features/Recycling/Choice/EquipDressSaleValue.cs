namespace Sixfold;

/// <summary>A costume that can be chosen from a list.</summary>
[ForScripts]
public sealed class EquipDressSaleValue : ITickable
{
    public EquipDressValue? dress;
    public bool selectFalg;

    object ITickable.Thing => dress!;
    bool ITickable.IsSelected { get => selectFalg; set => selectFalg = value; }
}
