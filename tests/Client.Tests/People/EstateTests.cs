/*
 * Turns the people of a freshly built server world, with a fixed random seed and a fake clock,
 * into citizens and checks their power and heroes in order of level.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class EstateTests
{
    /// <summary>Who has come further is stronger, and everybody has what can be seen of him.</summary>
    [Fact]
    public void PeopleInTownOwnWhatFitsTheirLevel()
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = new FakeClock(), Random = new Random(1) });
        var town = server.World.People.Select(person => Citizen.Of(person, server.World)).OrderBy(citizen => citizen.Level).ToList();
        var weakest = 0L;
        foreach (var citizen in town)
        {
            // `weakest` holds the greatest power so far: after 900, 301 passes and 300 fails.
            Assert.True(citizen.Power * 3 > weakest, citizen.Name);
            weakest = Math.Max(weakest, citizen.Power);
            Assert.All(citizen.Estate.Things.Heroes, hero => Assert.NotEqual("", hero.hero_name));
        }
    }
}
