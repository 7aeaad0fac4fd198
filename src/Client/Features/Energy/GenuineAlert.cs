namespace Sixfold;

/// <summary>Tells about one genuine-energy orb.</summary>
[ForScripts]
public sealed class GenuineAlert : UIAutoCommitBehaviour
{
    public static void Show(GenuineValue value, TypeEventHandler? closeHandler, string lblYes, string lblNo, bool isStrengthen, string lblMore)
    {
    }
}
