namespace Sixfold;

/// <summary>What a crystal gives, in words.</summary>
static class CrystalText
{
    /// <summary>All in one line.</summary>
    public static string Line(TreasureStoneValue crystal) => string.Join("  ", Attributes(crystal, " +"));

    /// <summary>A line for each attribute.</summary>
    public static string Lines(TreasureStoneValue crystal) => string.Join('\n', Attributes(crystal, ": +"));

    static IEnumerable<string> Attributes(TreasureStoneValue crystal, string between)
    {
        foreach (var item in TableText.Rows(XmlModel.Get<XmlItemTreasureGem>(crystal.item_id)?.add_attribute))
            if (item is [var attribute, var value, ..] && XmlModel.Get<XmlNumericBaseCell>((int)attribute) is { } cell)
                yield return cell.display + between + cell.WriteStored(value);
    }
}
