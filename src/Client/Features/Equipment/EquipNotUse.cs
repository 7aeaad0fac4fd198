namespace Sixfold;

/// <summary>Marks worn equipment that was never washed.</summary>
[ForScripts]
public static class EquipNotUse
{
    public static void SetEquipNotWash()
    {
    }
}
