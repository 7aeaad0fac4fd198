namespace Sixfold.LocalServer.Features;

/// <summary>Everybody whom a player can meet: the other players, and the people who live here anyway.</summary>
public static class Town
{
    public static IEnumerable<Citizen> All(World world) =>
        world.Players.Select(Citizen.Of).Concat(world.People.Select(person => Citizen.Of(person, world)));

    public static IEnumerable<Citizen> Around(World world) => All(world).Where(citizen => citizen.IsAround);

    /// <summary>Also somebody of another town.</summary>
    public static Citizen? Find(World world, int id) => Find(world, player => player.Id == id, person => person.Id == id);

    /// <summary>By the whole name.</summary>
    public static Citizen? Find(World world, string name) => Find(world, player => player.User.nickname == name, person => person.Name == name);

    static Citizen? Find(World world, Func<Player, bool> isPlayer, Func<Person, bool> isPerson) =>
        world.Players.FirstOrDefault(isPlayer) is { } player ? Citizen.Of(player)
        : (world.People.FirstOrDefault(isPerson) ?? Strangers.All(world).FirstOrDefault(isPerson)) is { } person ? Citizen.Of(person, world)
        : null;
}
