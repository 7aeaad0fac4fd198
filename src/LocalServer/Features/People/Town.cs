namespace Sixfold.LocalServer.Features;

/// <summary>Everybody whom a player can meet: the other players, and the people who live here anyway.</summary>
public static class Town
{
    public static IEnumerable<Citizen> All(World world) =>
        world.Players.Select(Citizen.Of).Concat(world.People.Select(person => Citizen.Of(person, world)));

    public static IEnumerable<Citizen> Around(World world) => All(world).Where(citizen => citizen.IsAround);

    public static Citizen? Find(World world, int id) => All(world).FirstOrDefault(citizen => citizen.Id == id);

    /// <summary>By the whole name.</summary>
    public static Citizen? Find(World world, string name) => All(world).FirstOrDefault(citizen => citizen.Name == name);
}
