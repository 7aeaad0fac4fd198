/*
 * Plays fights of the road and the campaign in which the tutorial speaks, and checks that they
 * end, count as won and tell nothing twice. Each test picks its player with Enter, sets progress
 * on the server through host.Do, and starts a fight or a guide from the client's models. Follow
 * then lets a Pupil tap through the talk and waits for the fight to finish. Stand prepares the
 * campaign map for a single place.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Fights in which somebody talks go on to their end, and count.</summary>
public sealed class TalkTests : IDisposable
{
    /// <summary>
    /// Null until Enter has run; Dispose relies on it, so a test calls Enter before anything else.
    /// </summary>
    ClientHost host = null!;

    static HandUpModel Road => ModelManager.GetModel<HandUpModel>();

    static DungeonModel Campaign => ModelManager.GetModel<DungeonModel>();

    static BattleModel Battle => ModelManager.GetModel<BattleModel>();

    public void Dispose() => host.Dispose();

    void Enter(string player)
    {
        host = new ClientHost(new HostOptions { Player = player });
        host.Enter();
        ModuleManager.Show(ModuleName.City);
        host.Run(0.5f);
    }

    void Follow()
    {
        var pupil = new Pupil(host);
        host.RunUntil(static () => ModelManager.GetModel<GuideModel>().Step != 0);
        pupil.Follow();
        Assert.Null(pupil.Complaint);
        // Some only begin the fight.
        host.Run(2);
        // Returns at once if no fight has begun; otherwise it gets up to 300 seconds to end.
        host.RunUntil(static () => !Battle.IsBattle, 300);
        host.Run(1);
    }

    [Fact]
    public void BossesOfTheRoad()
    {
        Enter("begin");
        host.Do(static player =>
        {
            player.Things.Heroes[0].hero_level = 20;
            player.Part<Road.State>().Stage = 3;
        });
        host.Tap("City/AnchorBottom/SubNavigations/HangUp");
        host.Run(1);
        for (var stage = 4; stage <= 9; stage++)
        {
            // The client's count shows that the last boss fell: before stage 4 it must be 3, as
            // set above, and before stage 5 it must be 4.
            host.RunUntil(() => Road.GetCurStarCount() == stage - 1);
            Road.DoHandUpBossBattle();
            // Nobody talks at stages 7 and 8, where waiting for a guide step would run out of
            // time.
            if (stage is 4 or 5 or 6 or 9)
                Follow();
            else
                host.RunUntil(static () => !Battle.IsBattle, 300);
            host.Run(1);
        }
    }

    /// <summary>A boss of the road and the first chapter tell of the same.</summary>
    [Theory]
    [InlineData(19003, 20011)]
    [InlineData(20011, 19003)]
    public void WhatWasSaidOnceIsNotSaidAgain(int first, int second)
    {
        Enter("begin");
        new Pupil(host).GrowTo(6);
        host.Do(static player => player.Part<Road.State>().Stage = 5);
        host.Tap("City/AnchorBottom/SubNavigations/HangUp");
        host.RunUntil(static () => Road.GetCurStarCount() == 5);
        var steps = new HashSet<int>();
        foreach (var line in new[] { first, second })
        {
            // Numbers below 20000 belong to the talk at the road's boss, the others to the
            // campaign's guide, so the two rows of data try both orders.
            if (line < 20000)
                Road.DoHandUpBossBattle();
            else
                ModelManager.GetModel<GuideModel>().Execute(20000);
            host.RunUntil(static () => ModelManager.GetModel<GuideModel>().Step != 0);
            var pupil = new Pupil(host);
            pupil.Follow();
            Assert.Null(pupil.Complaint);
            // Each round has its own pupil, so what both have seen is gathered before it is
            // judged.
            steps.UnionWith(pupil.Seen);
            host.RunUntil(static () => !Battle.IsBattle, 300);
            host.Run(1);
        }

        Assert.Contains(first, steps);
        Assert.DoesNotContain(second, steps);
    }

    /// <summary>On the first evening the road has no button for the stars yet, and leaves them to the campaign.</summary>
    [Theory]
    [InlineData(6, 21003)]
    [InlineData(9, 120034)]
    public void TheStarsAreToldOfOnce(int level, int told)
    {
        Enter("begin");
        new Pupil(host).GrowTo(level);
        host.Do(static player => player.Part<Road.State>().Stage = 5);
        var heard = new List<int>();
        foreach (var step in new[] { 120030, 20000 })
        {
            ModelManager.GetModel<GuideModel>().Execute(step);
            var pupil = new Pupil(host);
            pupil.Follow();
            Assert.Null(pupil.Complaint);
            // A list rather than a set: a step heard in both rounds would stand here twice and
            // fail the comparison below.
            heard.AddRange(pupil.Seen.Intersect([120034, 21003]));
            host.Run(1);
        }

        Assert.Equal([told], heard);
    }

    [Fact]
    public void PlacesOfTheCampaign()
    {
        Enter("top");
        foreach (var place in FightModel.GuideNode)
        {
            Stand(before: place);
            Campaign.DoChallengeNpc(1, place);
            Follow();
            // Stand left this place out of those beaten, so the degree of 1 comes from the fight
            // just won.
            Assert.Equal(1, Campaign.mCurDungeonVO!.Find(place)!.degree);
        }
    }

    /// <summary>On the map, with everything beaten up to there.</summary>
    void Stand(int before)
    {
        host.Do(player =>
        {
            var places = player.Part<Chapters.State>().Places;
            places.Clear();
            foreach (var beaten in player.World.Tables.All<XmlStronghold>().Where(row => row.id < before))
                places[beaten.id] = new Chapters.Place { Degree = 1 };
        });
        GuideController.GoHome();
        host.Run(0.5f);
        // Emptied so that the wait below ends with the server's new answer and not with the list
        // from the place before.
        Campaign.mGeneralDungeonList.Clear();
        host.Tap("City/AnchorBottom/SubNavigations/Dungeon");
        host.RunUntil(static () => Campaign.mGeneralDungeonList.Count > 0);
        host.Run(1);
        ModuleManager.Current!.Get<DungeonController>()!.EnterGeneralDungeon(Campaign.GetDungeonData(XmlModel.Get<XmlStronghold>(before)!.mission_id)!);
        host.Run(1);
        GuideStoryPopup.Hide();
        host.Run(1);
    }
}
