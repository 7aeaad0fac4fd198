using Sixfold.LocalServer.Features;

namespace Sixfold.Tests;

public class ConditionTests
{
    /// <summary>A cheer for two turns takes nothing from who is twice as strong for three.</summary>
    [Fact]
    public void WhatAHeroHasAlreadyNeverEndsEarlier()
    {
        var hero = new Fighter { Card = new BattleCardValue(), Prowess = new Prowess(100, 1000, 50, 50), Plain = new Skill(), Rage = new Skill() };
        hero.Take(Condition.Raised, 3, 1);
        hero.Take(Condition.Raised, 2, 0.32);
        Assert.Equal([false, false, true], [hero.WearOff(Condition.Raised), hero.WearOff(Condition.Raised), hero.WearOff(Condition.Raised)]);
    }
}
