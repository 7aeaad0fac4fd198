/*
 * Trades loose crystals for prizes drawn by weight, singly or many at once. The star count of a
 * crystal, which is its quality in the table, picks the column of weights and goods that At reads
 * from a prize. Draw uses the crystal up and picks the prize, but doesn't give it; Spin and
 * SpinMany add the goods afterwards.
 */
using System.Globalization;
using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>The wheel takes crystals and gives what stands in lists/wheel.xml: the more stars, the more and the surer.</summary>
static class Wheel
{
    const int MostStars = 5;

    [Answers(3, 43)]
    public static object CountShards(Player player) => new { exp = player.Resource(MajorType.Shards) };

    [Answers(3, 44), Needs("TreasureStone")]
    static object Spin(Player player, int etid)
    {
        var crystal = player.Own<TreasureStoneValue>(etid);
        var stars = StarsOf(player, crystal);
        var prize = Draw(player, crystal, stars);
        return new { id = IdOf(prize), listvo = player.Add(At(prize, "goods", stars)), actionResult = CountShards(player) };
    }

    /// <param name="istr">Numbers of crystals that all have so many stars.</param>
    [Answers(3, 53), Needs("TreasureStone")]
    static object SpinMany(Player player, int star, string istr)
    {
        var crystals = player.OwnAll<TreasureStoneValue>(istr, '|');
        // The star count comes from the request, so it is compared with each crystal. From here on
        // it may stand for all of them when weights and goods are read.
        if (crystals.Count == 0 || crystals.Exists(crystal => StarsOf(player, crystal) != star))
            throw new Refusal("没有该星数的结晶");
        // All crystals are drawn, and used up, before any goods are added. Five crystals that win
        // prizes 2, 2, 7, 2 and 1 give the counts 2:3, 7:1 and 1:1.
        var won = crystals.ConvertAll(crystal => Draw(player, crystal, star)).CountBy(IdOf).ToDictionary();
        foreach (var prize in player.World.Tables.List("wheel"))
            player.Add(At(prize, "goods", star), won.GetValueOrDefault(IdOf(prize)));
        // One count for each reward row in table order, 0 where nothing was won, so a number's
        // place tells which prize it means.
        return new { listvo = player.World.Tables.All<XmlGemReward>().Select(row => won.GetValueOrDefault(row.id)).ToList(), num = crystals.Count, actionResult = CountShards(player) };
    }

    static int StarsOf(Player player, TreasureStoneValue crystal) => player.World.Tables.Get<XmlItemTreasureGem>(crystal.item_id).quality;

    static XElement Draw(Player player, TreasureStoneValue crystal, int stars)
    {
        // Checked before the crystal is used. One that sits in a treasure has hpos other than 0,
        // and the prizes have no column beyond the last star.
        if (crystal.hpos != 0 || stars > MostStars)
            throw new Refusal("该结晶不能用来抽奖");
        player.Use(crystal);
        // The weights are parsed with the invariant culture, or a decimal point would be read
        // differently on some systems.
        return player.World.Pick([.. player.World.Tables.List("wheel")], prize => double.Parse(At(prize, "weights", stars), CultureInfo.InvariantCulture));
    }

    static int IdOf(XElement prize) => prize.Number("id");

    /// <summary>A prize says everything five times, for crystals with one star to five.</summary>
    static string At(XElement prize, string attribute, int stars) => ((string?)prize.Attribute(attribute) ?? "").Split(' ') is var steps && stars <= steps.Length ? steps[stars - 1] : "";
}
