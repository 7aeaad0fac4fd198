/*
 * Changes the added attributes of a piece in two requests. Wash takes the payment and rolls the
 * changes into wash_data, leaving property_add's values as they are; Keep adds those changes to
 * property_add and clears them. Washing again before Keep replaces the earlier result.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Washing rolls a change of each attribute that a piece has; the player keeps it or not.</summary>
[Needs("EquipForce")]
static class Washing
{
    /// <summary>By the kind of washing: how much of the most a single one can take or give.</summary>
    static readonly (double Worst, double Best)[] rolls = [(-0.08, 0.08), (-0.05, 0.09), (-0.02, 0.1)];

    [Answers(3, 3)]
    static object Wash(Player player, int etid, int wtype, int proc)
    {
        if (wtype is < 1 or > 3 || proc is not (1 or 5 or 10))
            throw new Refusal("请选择洗练方式");
        var piece = player.Own<EquipValue>(etid);
        var row = player.World.Tables.Get<XmlItemArm>(piece.item_id);
        if (row.forge_able == 0)
            throw new Refusal("该装备不能洗练");
        if (!EquipWash.HasRoom(row, piece))
            throw new Refusal("洗练已到上限");
        player.Pay(ResourceType.DirectBid, EquipWash.Stone, proc);
        // The first kind costs stones alone, the second silver as well, the third gold.
        if (wtype > 1)
            player.Pay(wtype == 2 ? MajorType.Silver : MajorType.Gold, proc * (wtype == 2 ? EquipWash.Silver : EquipWash.Gold));
        var kept = piece.property_add ??= new AttributeAddValue();
        piece.wash_data = new AttributeAddValue
        {
            hp_area = Roll(kept.hp_area, row.base_hp, row.forge_hp_limit),
            attack_area = Roll(kept.attack_area, row.base_attack, row.forge_atk_limit),
            phy_def = Roll(kept.phy_def, row.base_physical_defend, row.forge_physical_defend_limit),
            mag_def = Roll(kept.mag_def, row.base_magic_defend, row.forge_magic_defend_limit),
        };
        return new { washData = piece };

        // Gives the difference from the kept value, not the new value. An attribute without a base
        // value has a most of 0, so its change is 0.
        int Roll(int value, int has, string? limit)
        {
            var most = has > 0 ? EquipWash.Ceiling(limit, piece.level) : 0;
            var (worst, best) = rolls[wtype - 1];
            var washed = value;
            // Each roll starts from the last and is clamped at once. With a most of 100, the first
            // kind moves by up to 8 either way, and a value of 95 can gain no more than 5. A value
            // already above the most stays allowed but cannot rise.
            for (var i = 0; i < proc; i++)
                washed = Math.Clamp(washed + (int)Math.Round(most * (worst + player.World.Random.NextDouble() * (best - worst)), MidpointRounding.AwayFromZero), 0, Math.Max(most, value));
            return washed - value;
        }
    }

    [Answers(3, 4)]
    static object Keep(Player player, int etid)
    {
        var piece = player.Own<EquipValue>(etid);
        if (piece.wash_data is not { } change)
            throw new Refusal("没有可以保留的洗练结果");
        var kept = piece.property_add ??= new AttributeAddValue();
        kept.hp_area += change.hp_area;
        kept.attack_area += change.attack_area;
        kept.phy_def += change.phy_def;
        kept.mag_def += change.mag_def;
        // Without this a second Keep would add the same change again.
        piece.wash_data = null;
        return new { washData = piece };
    }
}
