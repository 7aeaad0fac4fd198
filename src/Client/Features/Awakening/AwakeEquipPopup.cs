namespace Sixfold;

/// <summary>Tells about one awakening item.</summary>
[ForScripts]
public sealed class AwakeEquipPopup : UIAutoCommitBehaviour
{
    public static void Show(AwakeBagValue data, TypeEventHandler? closeHandler)
    {
    }
}
