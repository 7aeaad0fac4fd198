namespace Sixfold.LocalServer.Features;

/// <summary>Whose head stands over the city: the strongest of the people in town.</summary>
static class DistrictLeader
{
    [Answers(21, 9)]
    static object Current(World world)
    {
        var leader = world.People.Select(person => Citizen.Of(person, world)).MaxBy(citizen => citizen.Power);
        return new { listvo = new { leader = new { cuid = leader?.Id ?? 0, hero_id = leader?.Hero ?? 0, nickname = leader?.Name ?? "", family_name = leader?.Guild ?? "" } } };
    }
}
