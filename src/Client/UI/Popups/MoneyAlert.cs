namespace Sixfold;

/// <summary>Says that gold has run out, and offers more.</summary>
[ForScripts]
public sealed class MoneyAlert : UIScriptBehaviour
{
    public static void Show()
    {
    }
}
