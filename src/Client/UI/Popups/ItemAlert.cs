namespace Sixfold;

/// <summary>Says that something has run out, and offers the consumable that refills it.</summary>
[ForScripts]
public sealed class ItemAlert : UIScriptBehaviour
{
    public const string ENDURACE = "6,12023,3210";
    public const string ORDERS = "6,12020,3209";

    public static void Show(string kind, int id)
    {
    }
}
