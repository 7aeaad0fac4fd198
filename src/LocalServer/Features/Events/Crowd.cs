namespace Sixfold.LocalServer.Features;

/// <summary>When people in town join in with something: each at a moment of his own, which is always the same for the same occasion.</summary>
static class Crowd
{
    /// <param name="occasion">The day it began, say.</param>
    /// <param name="passed">How much of its time is over, from 0 to 1.</param>
    /// <param name="share">How many of them join in before the end.</param>
    public static IEnumerable<Person> Joined(World world, int occasion, double passed, double share = 1) =>
        world.People.Where(person => MomentOf(person.Id, occasion) < passed * share);

    static double MomentOf(int person, int occasion) => new Random(person * 397 ^ occasion).NextDouble();
}
