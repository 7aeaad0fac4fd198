/*
 * Checks how conditions last and work in a fight, on fighters built by hand instead of taken from
 * the tables. One test calls Take and WearOff directly; the other plays a whole fight in a
 * server's world.
 */
using System.Xml.Linq;
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public class ConditionTests
{
    /// <summary>
    /// With the highest possible Dodge ordinary strokes miss, so only a skill that is forced to hit
    /// can do harm.
    /// </summary>
    static Fighter Make(int place) =>
        new() { Card = new BattleCardValue { pos = place }, Prowess = new Prowess(100, 1000, 50, 50) { Dodge = int.MaxValue }, Plain = new Skill(), Rage = new Skill() };

    /// <summary>A cheer for two turns takes nothing from who is twice as strong for three.</summary>
    [Fact]
    public void WhatAHeroHasAlreadyNeverEndsEarlier()
    {
        var hero = Make(1);
        // Three turns at 1, then two at 0.32: the third WearOff is the first to say true, so the
        // weaker one hasn't shortened the stronger.
        hero.Take(Condition.Raised, 3, 1);
        hero.Take(Condition.Raised, 2, 0.32);
        Assert.Equal([false, false, true], [hero.WearOff(Condition.Raised), hero.WearOff(Condition.Raised), hero.WearOff(Condition.Raised)]);
    }

    /// <summary>Nothing else hits anybody here.</summary>
    [Fact]
    public void AMirrorGivesBackWhatAWholeSideStrikes()
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, Clock = new FakeClock(), Random = new Random(1) });
        var sure = Skill.Read(server.World.Tables, 0, XElement.Parse("""<skill aim="all" force="1" adds="true" />"""), 1);
        var side = new Side(new BattleUserValue(), Enumerable.Range(1, 6).Select(Make)) { Linkages = [new Linkage(1, 1, sure)] };
        var mirror = Make(1);
        mirror.Take(Condition.Mirroring, 100, 0.5);
        server.World.Do(() => Fight.Play(server.World, side, new Side(new BattleUserValue(), [mirror])));
        // The mirror's own strokes miss, so health can only be lost to what it gives back.
        Assert.True(side.Fighters[0].Hp < side.Fighters[0].Prowess.Hp);
    }
}
