namespace Sixfold.LocalServer.Features;

/// <summary>What a fight has brought. The player has it already; records and replies only show it.</summary>
sealed class Winnings
{
    /// <summary>One fight in so many brings something more.</summary>
    const int Lucky = 10;

    public int Silver { get; private init; }
    public int Experience { get; private init; }
    public int Soul { get; private init; }
    public List<ResourceValue> Things { get; private init; } = [];
    public List<ResourceValue> Finds { get; private init; } = [];

    /// <param name="strength">Points of strength that it is worth.</param>
    /// <param name="spoils">The fight's name in lists/spoils.xml.</param>
    /// <param name="level">Of the stage.</param>
    /// <param name="times">2 while an event doubles it. There is never more experience for that.</param>
    /// <param name="isLesson">Whether it brings experience, too. Too much of it, and everything opens too early.</param>
    public static Winnings Give(Player player, int level, double strength, string spoils, int soul = 0, bool canBeLucky = false, bool isLesson = true, int times = 1)
    {
        var tables = player.World.Tables;
        var won = new Winnings
        {
            Silver = tables.Silver(level, strength) * times,
            Experience = isLesson ? (int)(tables.Curve("lesson", level) * strength) : 0,
            Soul = soul,
            Things = player.Add(Spoils.Of(player.World, spoils, level), times),
            Finds = canBeLucky && player.World.Random.Next(Lucky) == 0 ? player.Add(Spoils.Of(player.World, "finds", level)) : [],
        };
        player.Add(MajorType.Silver, won.Silver);
        player.Add(MajorType.HeroSoul, won.Soul);
        player.Add(MajorType.Experience, won.Experience);
        Deeds.Count(player, spoils);
        return won;
    }

    public void Write(BattleFightValue record)
    {
        (record.silver, record.getexp, record.hero_soul) = (Silver, Experience, Soul);
        record.spoils = [.. Things];
        record.luckyinfo = Finds.Count > 0 ? [.. Finds] : null;
    }

    public IEnumerable<ResourceValue> All => Resources.Concat(Things).Concat(Finds);

    public List<ResourceValue> Resources => [.. new[] { (MajorType.Silver, Silver), (MajorType.HeroSoul, Soul), (MajorType.Experience, Experience) }
        .Where(resource => resource.Item2 > 0).Select(resource => Goods.Make(ResourceType.ResourceBid, resource.Item1, resource.Item2))];
}
