using System.Globalization;

namespace Sixfold;

/// <summary>What a piece gives at a level, with its refining, as two columns of lines.</summary>
static class EquipGain
{
    static readonly (string Name, Func<AttributeValue, float> Of)[] attributes =
    [
        ("生命", static value => value.hp),
        ("攻击", static value => value.damage),
        ("法防", static value => value.magDefend),
        ("物防", static value => value.phyDefend),
    ];

    /// <param name="piece">Has the lines of everything it gives.</param>
    /// <param name="at">The piece at the level that the values are of.</param>
    public static (string Titles, string Values) Lines(EquipValue piece, EquipValue at)
    {
        var given = EquipHelper.CalculateEquipAttribute(piece);
        var (current, refined) = (EquipHelper.CalculateCurrentAttribute(at), EquipHelper.CalculateCurrentRefineAttribute(at));
        var lines = attributes.Where(attribute => attribute.Of(given) > 0).ToList();
        return (string.Join('\n', lines.ConvertAll(static line => $"{line.Name}:")),
            string.Join('\n', lines.ConvertAll(line => MathF.Floor(line.Of(current) + line.Of(refined)).ToString("0", CultureInfo.InvariantCulture))));
    }

    /// <summary>What the next level changes, without refining.</summary>
    public static List<LvUpChangeValue> Changes(EquipValue piece)
    {
        var next = ObjectHelper.Copy(piece);
        next.level++;
        List<LvUpChangeValue> rows = piece.level > 0 ? [Row("等级", piece.level, next.level)] : [];
        var given = EquipHelper.CalculateEquipAttribute(piece);
        var (now, then) = (EquipHelper.CalculateCurrentAttribute(piece), EquipHelper.CalculateCurrentAttribute(next));
        foreach (var (name, of) in attributes)
            if (of(given) > 0)
                rows.Add(Row(name, (int)of(now), (int)of(then)));
        return rows;
    }

    /// <summary>What so many levels have added.</summary>
    public static string Of(EquipValue piece, int levels) => XmlModel.Get<XmlItemArm>(piece.item_id) is not { } row ? ""
        : string.Concat(new (string Name, int Growth)[] { ("生命", row.grow_hp), ("攻击", row.grow_attack), ("物防", row.grow_physical_defend), ("法防", row.grow_magic_defend) }
            .Where(static line => line.Growth > 0).Select(line => $"{line.Name}: +{line.Growth * levels / 100}\n"));

    static LvUpChangeValue Row(string name, int before, int after) => new() { beforeStr = $"[4A190A]{name}[-][000000]{before}[-]", afterStr = $"{after}[-]" };
}
