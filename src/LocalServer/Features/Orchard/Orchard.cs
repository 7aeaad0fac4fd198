namespace Sixfold.LocalServer.Features;

/// <summary>
/// Peach trees in three regions. Each belongs to whoever holds it until he picks his harvest or is robbed; a last page of small ones has room for everybody.
/// </summary>
static class Orchard
{
    public const int Pages = 3;
    const int SmallTree = 1;

    /// <summary>By their places: the best ones stand in the middle of a page.</summary>
    static readonly int[] kinds = [5, 4, 4, 3, 3, 3, 3, 2, 2, 2, 2, 2, 1, 1, 1, 1];

    public sealed class State
    {
        /// <summary>Of the small ones only those that somebody has.</summary>
        public List<Tree> Trees = [];
    }

    /// <summary>Nothing happens in it before the first player comes.</summary>
    public static bool IsBegun(World world) => world.Part<State>().Trees.Count > 0;

    /// <summary>All trees. Whoever comes first finds people there who have held theirs for hours.</summary>
    public static List<Tree> Trees(World world)
    {
        var trees = world.Part<State>().Trees;
        if (trees.Count > 0)
            return trees;
        for (var region = 1; region <= OrchardRegion.Count; region++)
            for (var page = 1; page < Pages; page++)
                trees.AddRange(kinds.Select((kind, index) => new Tree { Region = region, Page = page, Place = index + 1, Kind = kind }));
        OrchardPeople.Settle(world, trees);
        return trees;
    }

    public static Tree? HeldBy(World world, int id) => Trees(world).Find(tree => tree.Holder == id);

    /// <summary>The tree that a request names. On the last page everybody finds his own, or a free one.</summary>
    public static Tree Find(Player player, int region, int page, int place)
    {
        if (region < 1 || region > OrchardRegion.Count || page is < 1 or > Pages)
            throw new Refusal("没有这棵桃树");
        var world = player.World;
        if (page < Pages)
            return Trees(world).Find(tree => tree.Region == region && tree.Page == page && tree.Place == place) ?? throw new Refusal("没有这棵桃树");
        return HeldBy(world, player.Id) is { Page: Pages } own && own.Region == region ? own : new Tree { Region = region, Page = Pages, Place = 1, Kind = SmallTree };
    }

    public static void Take(World world, Tree tree, int holder)
    {
        tree.PassTo(holder, world.Now);
        if (tree.Page == Pages)
            Trees(world).Add(tree);
    }

    public static void Leave(World world, Tree tree)
    {
        tree.PassTo(0, world.Now);
        if (tree.Page == Pages)
            Trees(world).Remove(tree);
    }
}
