namespace Sixfold;

/// <summary>Marks collection entries that can be raised.</summary>
[ForScripts]
public static class EquipBuffRedDot
{
    public static void SetEquipBuffRedDot(int id)
    {
    }

    public static void SetTreasureBuffRedDot(int id)
    {
    }
}
