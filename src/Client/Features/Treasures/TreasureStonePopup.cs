namespace Sixfold;

/// <summary>Tells about one treasure crystal.</summary>
[ForScripts]
public sealed class TreasureStonePopup : UIScriptBehaviour
{
    public static void Show(TreasureStoneValue value, bool isCheck, TypeEventHandler? handler)
    {
    }
}
