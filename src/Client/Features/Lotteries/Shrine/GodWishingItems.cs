namespace Sixfold;

/// <summary>Numbers of the things that the shrine deals in.</summary>
public static class GodWishingItems
{
    public const int Idol = 12138;
    public const int Lamp = 12139;

    /// <summary>For a wish that brings the best.</summary>
    public const int Ticket = 12140;

    /// <summary>Pays for a wish.</summary>
    public const int Coin = 12141;

    /// <summary>The card that makes wishes cheaper, 1 by a fifth, 2 by a tenth.</summary>
    public static int CardOf(int kind) => kind == 1 ? 12142 : 12143;

    public static string NameOf(int kind) => kind == 1 ? "许愿八折" : "许愿九折";

    public static int PriceOf(int kind) => kind switch { 1 => 400, 2 => 450, _ => 500 };
}
