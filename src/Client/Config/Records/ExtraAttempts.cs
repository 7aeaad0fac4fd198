using System.Globalization;

namespace Sixfold;

/// <summary>What a day allows beyond the usual, for gold: so many by the VIP level, each dearer than the one before. Client and server read the same two cells of <see cref="XmlVip"/>.</summary>
/// <param name="Most">A day.</param>
/// <param name="Prices">As tables write them: "1,10|2,20".</param>
public readonly record struct ExtraAttempts(int Most, string? Prices)
{
    /// <summary>Some cells hold their number as a text.</summary>
    public static ExtraAttempts Read(string most, string? prices) => new(int.Parse(most, CultureInfo.InvariantCulture), prices);

    /// <summary>Of the next one, in gold; 0 when none is left.</summary>
    /// <param name="bought">Today so far.</param>
    public int Price(int bought) => bought < Most && TableText.Rows(Prices).ElementAtOrDefault(bought) is [_, var gold, ..] ? (int)gold : 0;
}
