namespace Sixfold;

/// <summary>Marks worn equipment that was never washed.</summary>
[ForScripts]
public static class EquipNotUse
{
    public static void SetEquipNotWash()
    {
    }

    [Hears]
    static void OnEquip(Change<EquipValue> change) => SetEquipNotWash();
}
