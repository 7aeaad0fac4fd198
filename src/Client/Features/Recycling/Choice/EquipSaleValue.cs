namespace Sixfold;

/// <summary>A piece that can be chosen from a list.</summary>
[ForScripts]
public sealed class EquipSaleValue : ITickable
{
    public CopyEquipValue? equip;
    public bool selectFalg;

    /// <summary>The player's own record, of which the other one is a copy.</summary>
    internal EquipValue? Piece { get; init; }

    object ITickable.Thing => Piece ?? (object)equip!;
    bool ITickable.IsSelected { get => selectFalg; set => selectFalg = value; }

    internal static EquipSaleValue Of(EquipValue piece)
    {
        var copy = new CopyEquipValue();
        copy.copy(piece);
        return new EquipSaleValue { equip = copy, Piece = piece };
    }
}
