namespace Sixfold;

[ForScripts]
public static class GameConst
{
    public const int ITEM_ID_COUPON = 88801;

    /// <summary>From the notice before the login; while there is some, the city offers it.</summary>
    public static string AdSpecialText = "";
}
