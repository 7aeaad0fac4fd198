namespace Sixfold;

/// <summary>A thing as the equipment bag lists it, apart from the stored record.</summary>
[ForScripts]
public class EquipItemValue
{
    public int etid;
    public int item_id;
    public long num;

    /// <summary>Ticked to be sold.</summary>
    public bool priceValue;
}
