namespace Sixfold;

/// <summary>How far a hero has come with a suit of orbs, and what it gives, as screens list it.</summary>
static class SuitGains
{
    public static string EffectOf(this XmlZhenqiSuit suit, int pieces) => pieces switch
    {
        2 => suit.effect_2,
        4 => suit.effect_4,
        6 => suit.effect_6,
        8 => suit.effect_8,
        _ => "",
    };

    /// <summary>How many of the worn orbs count for the suit. Two of a kind are two.</summary>
    public static int PiecesIn(this XmlZhenqiSuit suit, IEnumerable<GenuineValue> worn, ITables tables) =>
        worn.Count(orb => orb.level >= 1 && tables.Find<XmlZhenqi>(orb.item_id)?.suit == suit.id);

    /// <summary>What this number of pieces adds to what fewer give: the tables repeat that.</summary>
    public static List<(XmlNumericBaseCell Cell, float Amount)> GainsOf(this XmlZhenqiSuit suit, int pieces, int level)
    {
        var text = XmlZhenqiSuit.GetSuitEffect(suit.EffectOf(pieces), level);
        var before = XmlZhenqiSuit.GetSuitEffect(suit.EffectOf(pieces - 2), level);
        var gains = new List<(XmlNumericBaseCell, float)>();
        foreach (var item in TableText.Rows(before.Length > 0 ? text.Replace(before + "|", "") : text))
            if (item is [var attribute, var value, ..] && XmlModel.Get<XmlNumericBaseCell>((int)attribute) is { } cell)
                gains.Add((cell, XmlModel.GetInstance().Scale(cell.id, (float)value)));
        return gains;
    }
}
