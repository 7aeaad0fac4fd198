namespace Sixfold.LocalServer.Features;

/// <summary>People of the town, who want the best trees they can get, too. Each comes in the hours at which he is about.</summary>
static class OrchardPeople
{
    const int Hour = 60 * 60;

    /// <summary>They pick after some hours, the later the likelier.</summary>
    const int ShortestWatch = 8;
    const int LongestWatch = 30;

    /// <summary>Who comes takes one visit in so many for a robbery.</summary>
    const int Bold = 3;

    /// <summary>Nobody is proud of robbing somebody weaker than this part of himself.</summary>
    const double Decency = 0.6;

    /// <summary>What they take for a sure win: nobody knows exactly.</summary>
    const double Surest = 0.7;
    const double Boldest = 1.1;

    /// <summary>So many trees of a hundred have good or bad weather at a time, for some hours.</summary>
    const int ChanceOfWeather = 4;
    const int LongestWeather = 5;

    /// <summary>What people think of them, and their peaches in an hour of the week, when the first player comes.</summary>
    const int WorstNeighbour = -20;
    const int BestNeighbour = 80;
    const int MostInHour = 12;

    static IEnumerable<Person> Of(World world, int region) => world.People.Where(person => OrchardRegion.Of(person.Level) == region);

    static double Strength(World world, int level) => world.Tables.Curve("power", level);

    /// <summary>The first visit finds most of them at their trees.</summary>
    public static void Settle(World world, List<Tree> trees)
    {
        for (var region = 1; region <= OrchardRegion.Count; region++)
            foreach (var (tree, person) in trees.Where(tree => tree.Region == region).OrderByDescending(static tree => tree.Kind).Zip(Shuffle(world, Of(world, region)).Where(_ => world.Random.Next(Bold) > 0)))
                tree.PassTo(person.Id, world.Now - world.Random.Next(LongestWatch * Hour));
        var hours = (world.Now - world.Last(Growers.WeekBegins)) / Hour;
        foreach (var person in world.People.Where(person => OrchardRegion.Of(person.Level) > 0))
        {
            Growers.Judge(world, person.Id, world.Random.Next(WorstNeighbour, BestNeighbour));
            Growers.Of(world, person.Id).Peaches = hours * world.Random.Next(MostInHour);
        }
    }

    [At("1:00 3:00 5:00 7:00 9:00 11:00 13:00 15:00 17:00 19:00 21:00 23:00")]
    static void Visit(World world)
    {
        if (!Orchard.IsBegun(world))
            return;
        var (trees, now) = (Orchard.Trees(world), world.Clock.GetLocalNow());
        foreach (var tree in trees.Where(tree => tree.WeatherUntil <= world.Now && world.Random.Next(100) < ChanceOfWeather))
            tree.Begin(world.Random.Next(2) == 0 ? Tree.Lean : Tree.Rich, world.Now, world.Now + (2 + world.Random.Next(LongestWeather)) * Hour, Harvest.Longest);
        foreach (var person in Shuffle(world, world.People.Where(person => OrchardRegion.Of(person.Level) > 0 && person.IsAround(now))))
            Visit(world, trees, person);
    }

    static void Visit(World world, List<Tree> trees, Person person)
    {
        if (Orchard.HeldBy(world, person.Id) is { } own)
        {
            if (world.Now - own.Since < world.Random.Next(ShortestWatch, LongestWatch) * Hour)
                return;
            Growers.Give(world, person.Id, Harvest.Of(world, own));
            Orchard.Leave(world, own);
            return;
        }

        var region = trees.Where(tree => tree.Region == OrchardRegion.Of(person.Level) && tree.Page < Orchard.LastPage(world, tree.Region)).ToList();
        var free = region.Where(static tree => tree.Holder == 0).MaxBy(static tree => tree.Kind);
        var prey = world.Random.Next(Bold) > 0 ? [] : region.Where(tree => tree.Holder != 0 && tree.Kind > (free?.Kind ?? 0) && IsPrey(world, person, tree)).ToList();
        if (prey.Count > 0)
            Rob(world, person, world.Pick(prey));
        else if (free is not null)
            Orchard.Take(world, free, person.Id);
    }

    static bool IsPrey(World world, Person person, Tree tree)
    {
        if (Town.Find(world, tree.Holder) is not { } holder)
            return false;
        var (own, other) = (Strength(world, person.Level), StrengthOf(world, holder));
        return other > own * Decency && other * (1 - Robbery.WearinessOf(world, tree)) < own * (Surest + world.Random.NextDouble() * (Boldest - Surest));
    }

    /// <summary>By level alone: nobody has to know what everybody wears.</summary>
    static double StrengthOf(World world, Citizen holder) => holder.Player is { } player ? Power.AtItsBest(player) : Strength(world, holder.Level);

    /// <summary>Between two of them strength decides, and with a player there is a fight that he can see.</summary>
    static void Rob(World world, Person person, Tree tree)
    {
        var holder = Town.Find(world, tree.Holder)!;
        var (own, other) = (Strength(world, person.Level), StrengthOf(world, holder));
        if (holder.Player is not { } player)
        {
            if (world.Random.NextDouble() * (own + other) < own)
                Growers.Give(world, person.Id, Robbery.End(world, tree, person.Id, (own, other)));
            return;
        }

        var fight = Robbery.Fight(world, Citizen.Of(person, world), tree, holder);
        if (fight.IsWon)
            Growers.Give(world, person.Id, Robbery.End(world, tree, person.Id, (own, other), fight));
        else
            Robbery.Repel(player, tree, person.Name, fight);
    }

    static Person[] Shuffle(World world, IEnumerable<Person> people)
    {
        var all = people.ToArray();
        world.Random.Shuffle(all);
        return all;
    }
}
