/*
 * Works out what a tree has yielded in silver and peaches from the time it was held, its weather
 * and the output tables. Nothing is stored while it grows: Of computes it anew from tree.Since,
 * and a tree without a holder yields nothing.
 */
using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>What a tree has borne.</summary>
public readonly record struct Harvest(int Silver, int Peaches)
{
    /// <summary>After that nothing more grows until it is picked.</summary>
    public const int Longest = 24 * 60 * 60;

    const int Hour = 60 * 60;

    public static Harvest Of(World world, Tree tree)
    {
        if (tree.Holder == 0)
            return default;
        var held = Math.Clamp(world.Now - tree.Since, 0, Longest);
        // The decimal factor keeps parts of an hour: 5400 seconds at an add of 0.2 make 5400 * 1.2
        // / 3600 = 1.8 hours.
        var hours = (held + tree.GainedBy(world.Now, Longest)) * (1 + PatienceOf(world, held)) / Hour;
        var output = ResourceValue.ParseAll(world.Tables.Get<XmlFactory>(tree.Kind).OutputIn(tree.Region));
        int Borne(int what) => (int)(output.Where(one => one.id == what).Sum(static one => one.num) * hours);
        return new Harvest(Borne(MajorType.Silver), Borne(MajorType.Peach));
    }

    public Harvest Part(double part) => new((int)(Silver * part), (int)(Peaches * part));

    /// <summary>For reports, which count nothing that there was none of.</summary>
    public string Tell(string before, string nothing) => (Silver, Peaches) switch
    {
        (0, 0) => nothing,
        (_, 0) => $"{before}铜币{Silver}",
        (0, _) => $"{before}蜜桃{Peaches}",
        _ => $"{before}铜币{Silver}、蜜桃{Peaches}",
    };

    public static Harvest operator -(Harvest all, Harvest part) => new(all.Silver - part.Silver, all.Peaches - part.Peaches);

    /// <summary>
    /// The last row in table order whose time is reached counts, so rows must ascend by time; with
    /// none reached the bonus is 0.
    /// </summary>
    static decimal PatienceOf(World world, int held) =>
        world.Tables.All<XmlFactoryTimeAdd>().Where(row => row.time <= held).Select(static row => decimal.Parse(row.add, CultureInfo.InvariantCulture)).LastOrDefault();
}
