namespace Sixfold.LocalServer.Features;

/// <summary>Whose head stands over the city: the strongest of the people in town.</summary>
static class DistrictLeader
{
    [Answers(21, 9)]
    static object Current(World world)
    {
        var leader = world.People.MaxBy(person => person.Power);
        return new { listvo = new { leader = new { cuid = leader?.Id ?? 0, hero_id = leader?.Hero ?? 0, nickname = leader?.Name ?? "", family_name = leader?.Guild ?? "" } } };
    }
}
