/*
 * Tests the duels between guilds in the WarFamily module: points for fights, gifts for victories
 * and the change of the week. The constructor makes the player leader of a guild at level 60 and
 * waits until the client knows it, before a test opens the module. EnterDojo goes by taps to the
 * list of opponents; other steps write the server's state or send requests with host.Ask. Whoever
 * moves the clock lets the host run afterwards, so that what has fallen due is done before it is
 * checked.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>A week of duels for the guild's honour.</summary>
public sealed class DojoTests : IDisposable
{
    const int Dojo = 1;
    const string Own = "半山茶社";
    const string Place = "Modules/WarFamily/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public DojoTests()
    {
        host.Enter();
        host.Do(static player =>
        {
            player.User.level = 60;
            // Joining comes first, as the appointment is for a member of the guild.
            Guilds.Join(player.World, Guilds.Find(player.World, Own)!, player.Id);
            Guilds.Appoint(player.World, Guilds.Find(player.World, Own)!, player.Id, GuildMember.Leader);
        });
        host.RunUntil(static () => GlobalModel.GetUser() is { family_place: 1, level: 60 });
    }

    public void Dispose() => host.Dispose();

    static WarFamilyModel Model => ModelManager.GetModel<WarFamilyModel>();

    int Points()
    {
        // Adds up this player's shares of the current week in this one dojo. Without a share the
        // sum is 0, which is what a new week has to give.
        var points = host.See(player => Dojos.Now(player.World).Shares.Where(share => share.Who == player.Id && share.Dojo == Dojo).Sum(static share => share.Points));
        return points;
    }

    /// <summary>To its six opponents.</summary>
    void EnterDojo()
    {
        host.OpenModule(ModuleName.WarFamily);
        host.RunUntil(() => host.Root.GetBelow<UIWarFamilyBattleItemRenderer>(false).Count > 0);
        host.Run(1);
        host.Tap(host.Root.GetBelow<UIWarFamilyBattleItemRenderer>(false)[0].Object);
        // The six opponents come with an answer of the server, so their number is the sign that
        // the list is filled.
        host.RunUntil(() => host.Root.GetBelow<UIWarFamilyBattleSelectItemRenderer>(false).Count == 6);
        host.Run(1);
    }

    [Fact]
    public void FightsBringPointsAndVictoriesGifts()
    {
        EnterDojo();
        // The weakest gives the best chance, yet the fight may still be lost. The expected points
        // are therefore chosen by the outcome that the client was told.
        var weakest = Model.WarHeroInfo!.heroInfo.MinBy(static foe => foe.power)!;
        // Compares with the very object from the model, so the cell must show the same instance
        // that was picked above.
        host.Tap(host.Root.GetBelow<UIWarFamilyBattleSelectItemRenderer>(false).First(cell => cell.Data == weakest).Object);
        host.Run(1);
        host.Tap(host.Root.GetBelow<WarFamilyBattleSelectDetailPopup>(false).Single().Object.Find("Battle")!);
        FinishedFight.Leave(host);
        // The number of battles changes only with the answer after the fight, so waiting for 11
        // keeps the test from reading an old list of beaten foes.
        host.RunUntil(static () => Model.WarHeroInfo!.selfInfo.battleNum == 11);
        var isWon = Model.WarHeroInfo!.selfInfo.failHeroId.Contains(weakest.id);
        Assert.Equal(isWon ? Dojos.Won : Dojos.Lost, Points());

        // Sets three victories without fighting them. That opens the gift for 3, which is taken
        // below, and leaves the one for 6 out of reach.
        host.Do(static player => player.Part<DojoFights.Today>().Won = 3);
        host.Run(1);
        host.Tap(Place + "Select/Close");
        host.Run(1);
        host.Tap(Place + "Control/WinReward");
        host.RunUntil(() => host.Root.GetBelow<UIWarFamilyWinRewardItemRender>(false).Count > 0);
        host.Run(1);
        host.Tap(host.Root.GetBelow<UIWarFamilyWinRewardItemRender>(false)[1].Object.Find("Get")!);
        host.RunUntil(static () => Model.WarWinAwardInfo.awardId.Contains(3));
        // Refused because it has just been taken, and the next one because 3 victories aren't
        // enough for it.
        Assert.Throws<InvalidOperationException>(() => host.Ask(43, 9, new ASObject { ["awardId"] = 3 }));
        Assert.Throws<InvalidOperationException>(() => host.Ask(43, 9, new ASObject { ["awardId"] = 6 }));
        // The first one is still his tomorrow.
        host.Clock.Advance(TimeSpan.FromDays(1));
        host.Run(2);
        // Exactly one grant: the gift that was earned but not fetched. The one already taken must
        // not come twice.
        Assert.Equal(["6,12061,1"], host.See(static player => player.Part<RewardCenter.State>().Grants.Where(static grant => grant.Title == "道场").Select(static grant => grant.Reward).ToArray()));
    }

    /// <summary>The answer that told of it was lost.</summary>
    [Fact]
    public void WhoIsBeatenIsNotOfferedAgain()
    {
        EnterDojo();
        host.Tap(host.Root.GetBelow<UIWarFamilyBattleSelectItemRenderer>(false)[0].Object);
        host.Run(1);
        Model.DoOpenWarFamilyBattleInfo(Dojo);
        host.Run(1);
        // Asking again has left the popup open while its opponent is unbeaten. So when it closes
        // below, the beaten foe is the reason and not the mere answer.
        Assert.True(WarFamilyBattleSelectDetailPopup.IsOpen);
        host.Do(static player => player.Part<DojoFights.Week>().Foes[Dojo].ForEach(static foe => foe.IsBeaten = true));
        Model.DoOpenWarFamilyBattleInfo(Dojo);
        host.RunUntil(static () => !WarFamilyBattleSelectDetailPopup.IsOpen);
    }

    /// <summary>It shows opponents of the new week, who can be fought.</summary>
    [Fact]
    public void ADojoThatStandsOpenOverMondayGoesOn()
    {
        host.WaitUntil("Sun 22:40");
        host.OpenModule(ModuleName.WarFamily);
        host.Run(2);
        host.Tap(host.Root.GetBelow<UIWarFamilyBattleItemRenderer>(false)[0].Object);
        host.Run(1);
        host.WaitUntil("Mon 0:00");
        ModelManager.GetModel<GlobalModel>().DoUpdatePower();
        host.Run(2);
        // The request is itself the check: an opponent of the old week would be refused with an
        // exception, which would fail the test.
        host.Ask(43, 6, new ASObject { ["dojo"] = Model.WarJodo, ["id"] = Model.WarHeroInfo!.heroInfo[0].id });
    }

    /// <summary>Those of the guild go where its flag is.</summary>
    [Fact]
    public void SundayPaysAndMondayBeginsAnew()
    {
        // Who came on Wednesday had no visitors before.
        Assert.Empty(ObjectHelper.Get<List<object>>(host.Ask(43, 10, [])["info"]));
        host.Ask(43, 2, new ASObject { ["dojo"] = Dojo });
        var letters = 0;
        host.Do(player =>
        {
            // Remembers how many letters there were, so that only later ones are searched for the
            // payment.
            letters = player.Part<Mailbox.State>().Letters.Count;
            Dojos.Add(Dojos.Now(player.World), player.User.family_id, player.Id, Dojo, 2000);
        });
        // From a Wednesday.
        host.Clock.Advance(TimeSpan.FromDays(4) + TimeSpan.FromHours(23.5) - host.Clock.GetLocalNow().TimeOfDay);
        // Four days and 23:30, less the present time of day, lead to Sunday 23:30 whatever the
        // hour was before.
        host.Run(2);
        var paid = host.See(player => string.Join('\n', player.Part<Mailbox.State>().Letters.Skip(letters).Where(static letter => letter.Sender == "道场").Select(static letter => letter.Text)));
        Assert.Contains("第1名", paid);
        Assert.Throws<InvalidOperationException>(() => host.Ask(43, 3, new ASObject { ["dojo"] = Dojo }));
        // Attempts end with the day, and no fight comes before.
        Assert.Throws<InvalidOperationException>(() => host.Ask(43, 5, []));
        host.Clock.Advance(TimeSpan.FromHours(1));
        // It is now Monday 0:30, and the points of the old week no longer count.
        host.Run(2);
        Assert.Equal(0, Points());
        // The time left in seconds: half an hour into the week it must be more than six days and
        // less than seven.
        Assert.InRange(host.Ask(43, 1, new ASObject { ["dojo"] = 1 }).Int("mtime"), 6 * 24 * 60 * 60, 7 * 24 * 60 * 60);
        // The clock is set back to Sunday, and the week stays as it has begun.
        host.Clock.Start -= TimeSpan.FromHours(1);
        Assert.Equal(0, host.See(static player => Dojos.Now(player.World).Lived));
    }
}
