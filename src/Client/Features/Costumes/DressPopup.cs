namespace Sixfold;

/// <summary>Tells about one costume.</summary>
[ForScripts]
public sealed class DressPopup : UIAutoCommitBehaviour
{
    public const uint Replace = 1;
    public const uint Strengthen = 2;
    public const uint Setdown = 4;
    public const uint Confirm = 8;

    public static void Show(EquipDressValue value, uint flags, TypeEventHandler? handler)
    {
    }
}
