using System.Xml.Linq;

namespace Sixfold.LocalServer.Features;

/// <summary>What fights leave behind besides silver and experience: lists/spoils.xml.</summary>
static class Spoils
{
    /// <param name="fight">"campaign", "elite", "tower" and so on.</param>
    /// <param name="level">Of the stage, not of the player.</param>
    /// <returns>What <see cref="Player.Add(string)"/> takes; each thing once, with its whole count.</returns>
    public static string Of(World world, string fight, int level, int times = 1)
    {
        var possible = Possible(world, fight, level).ToList();
        var found = new OrderedDictionary<(int Kind, int Id), long>();
        for (var i = 0; i < times; i++)
            foreach (var spoil in possible.Where(spoil => world.Random.Next(spoil.Number("in")) == 0))
            {
                var choices = ((string)spoil.Attribute("what")!).Split(' ');
                foreach (var thing in Goods.Read(world.Pick(choices)))
                    found[(thing.bid, thing.id)] = found.GetValueOrDefault((thing.bid, thing.id)) + thing.num;
            }

        return string.Join('|', found.Select(static thing => $"{thing.Key.Kind},{thing.Key.Id},{thing.Value}"));
    }

    /// <summary>Two things that such a fight might have left behind instead, for the cards that the winner has not turned.</summary>
    public static IEnumerable<ResourceValue> Instead(World world, string fight, int level, List<ResourceValue> found, int times = 1) => Possible(world, fight, level)
        .SelectMany(static spoil => ((string)spoil.Attribute("what")!).Split(' ')).SelectMany(Goods.Read)
        .Select(thing => Goods.Make(thing.bid, thing.id, thing.num * times)).Where(thing => !found.Exists(one => (one.id, one.num) == (thing.id, thing.num)))
        .OrderBy(_ => world.Random.Next()).Take(2);

    static IEnumerable<XElement> Possible(World world, string fight, int level) =>
        world.Tables.List("spoils").Where(row => (string?)row.Attribute("id") == fight).Elements().Where(spoil => IsOn(spoil, level));

    static bool IsOn(XElement spoil, int level) => level >= spoil.Number("from") && level <= ((int?)spoil.Attribute("until") ?? int.MaxValue);
}
