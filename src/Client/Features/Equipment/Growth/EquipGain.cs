using System.Globalization;

namespace Sixfold;

/// <summary>What a piece gives at a level, with its refining, as two columns of lines.</summary>
static class EquipGain
{
    static readonly (string Title, Func<AttributeValue, float> Of)[] attributes =
    [
        ("[00ff00]生命: [-][ffffff]", static value => value.hp),
        ("[00ff00]攻击: [-][ffffff]", static value => value.damage),
        ("[00ff00]法防: [-][ffffff]", static value => value.magDefend),
        ("[00ff00]物防:[-] [ffffff]", static value => value.phyDefend),
    ];

    /// <param name="piece">Has the lines of everything it gives.</param>
    /// <param name="at">The piece at the level that the values are of.</param>
    public static (string Titles, string Values) Lines(EquipValue piece, EquipValue at)
    {
        var given = EquipHelper.CalculateEquipAttribute(piece);
        var (current, refined) = (EquipHelper.CalculateCurrentAttribute(at), EquipHelper.CalculateCurrentRefineAttribute(at));
        var lines = attributes.Where(attribute => attribute.Of(given) > 0).ToList();
        return (string.Join('\n', lines.ConvertAll(static line => line.Title)),
            string.Join('\n', lines.ConvertAll(line => MathF.Floor(line.Of(current) + line.Of(refined)).ToString("0", CultureInfo.InvariantCulture))));
    }
}
