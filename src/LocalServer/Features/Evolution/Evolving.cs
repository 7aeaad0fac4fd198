/*
 * Turns purple treasures and a price into a random prize, or a smaller gain on failure, with the
 * pedestal's level as the only state. Evolve reads price, odds and number of treasures from the
 * row of that level; failure moves on to the next row and luck leads back to level 1. Look reports
 * the level, and OpenBox sells a chest without touching it.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Purple mounts and books become an orange one, by luck. Each failure makes the next attempt cheaper and likelier.</summary>
static class Evolving
{
    const int Mount = 5;
    const int Book = 6;

    public sealed class State
    {
        /// <summary>Of the pedestal.</summary>
        public int Level = 1;
    }

    [Answers(3, 46)]
    static object Look(Player player) => new { lv = player.Part<State>().Level };

    /// <param name="idstr">Numbers of the treasures, with ":" between them.</param>
    [Answers(3, 40), Needs("TreasureEvoluation")]
    static object Evolve(Player player, string idstr)
    {
        var state = player.Part<State>();
        var tables = player.World.Tables;
        var pedestal = tables.Get<XmlTreasureBlank>(state.Level);
        var given = player.OwnAll<TreasureValue>(idstr, ':');
        // Checked before anything is paid or used up, so this refusal costs the player nothing.
        if (given.Count != pedestal.purple_spend || !given.TrueForAll(treasure => IsFit(treasure, tables)))
            throw new Refusal("请先填充满材料宝物");
        player.Pay(pedestal.spend);
        given.ForEach(treasure => player.Use(treasure));

        var kind = tables.Get<XmlTreasureEvolved>(1);
        // Next(1000) yields 0 to 999, so the sum is the chance in thousandths: 50 and 30 succeed
        // on 0 to 79, which is 8 %.
        var isLucky = player.World.Random.Next(1000) < Thousandths(pedestal.base_random) + Thousandths(pedestal.random);
        // After the last level Find has no row, and the level stays where it is.
        state.Level = isLucky ? 1 : tables.Find<XmlTreasureBlank>(state.Level + 1)?.id ?? state.Level;
        var gains = isLucky ? player.World.Pick(kind.random.Split('|')) : kind.fail_gain;
        return new { listvo = player.Add(gains), suc = isLucky ? 1 : 0, lv = state.Level };
    }

    /// <summary>
    /// A treasure that is in use at a position or has been improved in any way does not fit. Nor
    /// does one whose item is missing from the table, since null does not match the pattern.
    /// </summary>
    static bool IsFit(TreasureValue treasure, Tables tables) => treasure is { hpos: 0, level: 0, refine: 0, evolve_lv: 0, evolve_exp: 0 }
        && tables.Find<XmlItemTreasure>(treasure.item_id) is { quality: Quality.Purple, minor_type: Mount or Book };

    static int Thousandths(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>A box for skill at evolving.</summary>
    [Answers(3, 47), Needs("TreasureEvoluation")]
    static void OpenBox(Player player)
    {
        var box = player.World.Tables.Get<XmlTreasureBlankChest>(1);
        player.Pay(box.spend);
        player.Add(box.gain);
    }
}
