namespace Sixfold.LocalServer.Features;

/// <summary>
/// Peach trees in three regions. Each belongs to whoever holds it until he picks his harvest or is robbed; a last page of small ones has room for everybody.
/// </summary>
static class Orchard
{
    const int SmallTree = 1;
    const int MostPages = 3;

    /// <summary>By their places: the best ones stand in the middle of a page.</summary>
    static readonly int[] kinds = [5, 4, 4, 3, 3, 3, 3, 2, 2, 2, 2, 2, 1, 1, 1, 1];

    public sealed class State
    {
        /// <summary>Of the small ones only those that somebody has.</summary>
        public List<Tree> Trees = [];

        /// <summary>Of large trees, by region. The small ones stand on a page behind them.</summary>
        public int[] Pages = [2, 2, 2];

        /// <summary>Who has held a large tree since Monday, by region.</summary>
        public List<int>[] Contenders = [[], [], []];
    }

    /// <summary>Nothing happens in it before the first player comes.</summary>
    public static bool IsBegun(World world) => world.Part<State>().Trees.Count > 0;

    /// <summary>All trees. Whoever comes first finds people there who have held theirs for hours.</summary>
    public static List<Tree> Trees(World world)
    {
        var trees = world.Part<State>().Trees;
        // This machine's clock was ahead once.
        foreach (var tree in trees.Where(tree => tree.Since > world.Now))
            tree.Since = world.Now;
        if (trees.Count > 0)
            return trees;
        for (var region = 1; region <= OrchardRegion.Count; region++)
            Plant(world, region, 1);
        OrchardPeople.Settle(world, trees);
        return trees;
    }

    static void Plant(World world, int region, int firstPage)
    {
        var state = world.Part<State>();
        for (var page = firstPage; page <= state.Pages[region - 1]; page++)
            state.Trees.AddRange(kinds.Select((kind, index) => new Tree { Region = region, Page = page, Place = index + 1, Kind = kind }));
    }

    /// <summary>The one with the small trees.</summary>
    public static int LastPage(World world, int region) => region < 1 || region > OrchardRegion.Count
        ? throw new Refusal("没有这个区域") : world.Part<State>().Pages[region - 1] + 1;

    static bool IsSmall(World world, Tree tree) => tree.Page == LastPage(world, tree.Region);

    public static Tree SmallOne(World world, int region) => new() { Region = region, Page = LastPage(world, region), Place = 1, Kind = SmallTree };

    public static Tree? HeldBy(World world, int id) => Trees(world).Find(tree => tree.Holder == id);

    /// <summary>The tree that a request names. On the last page everybody finds his own, or a free one.</summary>
    public static Tree Find(Player player, int region, int page, int place)
    {
        var world = player.World;
        if (page < 1 || page > LastPage(world, region))
            throw new Refusal("没有这棵桃树");
        if (page < LastPage(world, region))
            return Trees(world).Find(tree => tree.Region == region && tree.Page == page && tree.Place == place) ?? throw new Refusal("没有这棵桃树");
        return HeldBy(world, player.Id) is { } own && own.Region == region && IsSmall(world, own) ? own : SmallOne(world, region);
    }

    public static void Take(World world, Tree tree, int holder)
    {
        tree.PassTo(holder, world.Now);
        var contenders = world.Part<State>().Contenders[tree.Region - 1];
        if (IsSmall(world, tree))
            Trees(world).Add(tree);
        else if (!contenders.Contains(holder))
            contenders.Add(holder);
    }

    public static void Leave(World world, Tree tree)
    {
        tree.PassTo(0, world.Now);
        if (IsSmall(world, tree))
            Trees(world).Remove(tree);
    }

    /// <summary>As many large trees as last week's people fought for. Whoever held one that is given up goes on under a small one.</summary>
    [At("Mon 0:00")]
    static void Prune(World world)
    {
        if (!IsBegun(world))
            return;
        var state = world.Part<State>();
        for (var region = 1; region <= OrchardRegion.Count; region++)
        {
            var before = state.Pages[region - 1];
            var holders = state.Trees.Where(tree => tree.Region == region && tree.Page <= before && tree.Holder != 0).Select(static tree => tree.Holder);
            var contenders = state.Contenders[region - 1].Union(holders).Count();
            var now = Math.Clamp((contenders + kinds.Length - 1) / kinds.Length, 1, MostPages);
            state.Contenders[region - 1].Clear();
            var small = state.Trees.FindAll(tree => tree.Region == region && tree.Page > before);
            var given = state.Trees.FindAll(tree => tree.Region == region && tree.Page > now && tree.Page <= before);
            state.Trees.RemoveAll(given.Contains);
            state.Pages[region - 1] = now;
            foreach (var tree in small)
                tree.Page = now + 1;
            Plant(world, region, before + 1);
            foreach (var tree in given.Where(static tree => tree.Holder != 0))
                Robbery.GiveUp(world, tree);
        }
    }
}
