/*
 * Refine swaps a stone's main attribute for a randomly picked one of another type, paid in gold,
 * after checking quality, lock and price.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Precious stones can have another main attribute.</summary>
[Needs("Stone")]
static class RuneRefining
{
    /// <param name="lock">Numbers of the attributes that stay, without anything between them.</param>
    [Answers(31, 13)]
    static object Refine(Player player, int etid, string @lock = "")
    {
        var stone = player.Own<StoneValue>(etid);
        var row = player.World.Tables.Get<XmlFushi>(stone.item_id);
        if (row.quality < StoneRules.QualityToRefine)
            throw new Refusal("5星以上的符石才能精铸");
        // Only the one main attribute is replaced, so any lock at all leaves nothing to refine.
        if (@lock.Length > 0 || stone.property_add is not { } main)
            throw new Refusal("请至少解锁一项精铸属性");
        var price = TableText.Rows(row.casting_cost).FirstOrDefault(static entry => entry is [0, _])?[1] ?? throw new Refusal("该符石不能精铸");
        player.Pay(MajorType.Gold, (long)price);
        // Without the present type among them, the pick can't return the attribute the stone
        // already has.
        var others = TableText.Rows(row.stat_max).Where(entry => (int)entry[0] != main.type).ToArray();
        var (type, most) = player.World.Pick(others) is [var attribute, var value] ? ((int)attribute, (int)value) : throw new Refusal("该符石不能精铸");
        // Whole numbers are divided, so the remainder is lost: 95 over a TopLevel of 10 would give
        // 9.
        stone.property_add = new() { type = type, value = (most / StoneRules.TopLevel).ToString(CultureInfo.InvariantCulture) };
        return Runes.Changed(stone);
    }
}
