/*
 * Takes heroes through new lives, once by asking the server directly and once by tapping through
 * the popup, and checks which copies are used up. The server tests arrange the player inside
 * server.Do; the one about costs then asks as a client and compares the state before and after.
 * The test by hand holds the client's own records, which change as the answers arrive.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What heroes grow by, asked of the server and done by hand.</summary>
public sealed class NewLifeTests
{
    const int template = 11001;
    const int stone = 12071;

    /// <summary>The hero is 44, has lived twice, and the player owns all that the next life takes.</summary>
    [Theory]
    [InlineData("", "")]
    [InlineData("young", "40级才能继续进阶")]
    [InlineData("no stones", "升阶石不足")]
    [InlineData("poor", "铜币不足")]
    [InlineData("no copy", "没有足够的武将数量")]
    [InlineData("raised copy", "没有足够的武将数量")]
    [InlineData("copy", "")]
    [InlineData("stranger", "情义值达到6级才能继续进阶")]
    [InlineData("last", "此武将已进阶至最高等级")]
    public void ALifeTakesAllThatItAsksForOrNothing(string situation, string refusal)
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "top" });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        var (number, before) = (0, "");
        // Puts silver, stones, the count of heroes and the lives into one text, so that a single
        // comparison shows whether anything moved. It reads number, which must be set before the
        // first call.
        string State(Player player) => $"{player.User.silver} {player.Count(6, stone)} {player.Things.Heroes.Count} {player.Own<HeroValue>(number).relive_level}";
        server.Do(player =>
        {
            // Copies he already had could pay for the life and spoil the cases without one.
            player.Things.Heroes.RemoveAll(hero => hero.hero_id == template);
            player.Add(7, template, 1);
            var hero = player.Things.Heroes[^1];
            // The level is 39 for the young hero and 120 otherwise. With three lives behind him
            // the next one asks for a copy, with seven for affection, which is 0 here, and after
            // twelve there is no further one.
            number = hero.htid;
            (hero.hero_level, hero.relive_level, hero.daoheng_lv) = (situation == "young" ? 39 : 120, situation switch { "no copy" or "raised copy" or "copy" => 3, "stranger" => 7, "last" => 12, _ => 2 }, 0);
            // The ending fits all three cases about copies; the one that must go without is taken
            // out again. A copy of level 1 is accepted, one of level 2 isn't.
            if (situation.EndsWith("copy", StringComparison.Ordinal) && situation != "no copy")
            {
                player.Add(7, template, 1);
                player.Things.Heroes[^1].hero_level = situation == "copy" ? 1 : 2;
            }

            if (situation == "no stones")
                player.Pay(6, stone, player.Count(6, stone));
            else
                player.Add(6, stone, 500);
            player.User.silver = situation == "poor" ? 10 : 10_000_000;
            // Must come last, or the arranging itself would count as a change.
            before = State(player);
        });

        var reply = client.Ask(2, 9, new { htid = number });
        // Works both ways: a refusal must leave the state as it was, and a new life must change
        // it.
        server.Do(player => Assert.Equal(refusal.Length > 0, State(player) == before));
        Assert.Equal(refusal, reply["msg"] ?? "");
        if (refusal.Length == 0)
            Assert.Equal(situation == "copy" ? 4 : 3, ((ASObject)reply["heroinfo"]!)["relive_level"]);
    }

    [Fact]
    public void ALockedCopyStays()
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "begin" });
        using var client = new TestClient(server);
        client.Enter(server, "墨白");
        server.Do(static player =>
        {
            player.Add("7,11001,4");
            var heroes = player.Things.Heroes;
            // The four new copies stand at the end of the list: ^4 is the hero who grows and ^3 is
            // locked, so the two taken have to be ^2 and ^1.
            Growth.TakeCopies(player, heroes[^4], 2, $"{heroes[^3].htid},0");
            Assert.Equal([11001, 11001], heroes[^2..].Select(static hero => hero.hero_id));
            // Only the hero and a locked copy are left now, so not even one can be taken.
            Assert.Throws<Refusal>(() => Growth.TakeCopies(player, heroes[^2], 1, $"{heroes[^1].htid}"));
        });
    }

    [Fact]
    public void AHeroRisesAndIsRebornByHandAndTheLineupIsStronger()
    {
        using var host = new ClientHost();
        host.Enter();
        host.Ask(2, 12, []);
        var player = ModelManager.GetModel<GlobalModel>();
        var hero = player.GetHeroByHPos(2)!;
        // The records are live, so the figures to compare with are copied out first.
        var (silver, power) = (player.User.silver, player.User.battle_num);
        HeroPromotePopup.Show(FormationPromoteType.Strengthen, hero, host.ModulePlace, null, false);
        host.Run(0.5f);

        const string popup = "Modules/HeroPromotePopup(Clone)/";
        host.Tap(popup + "HeroStrengthen/Bottom/More");
        // One tap on More leads up to the player's own level. The tap on Once after it gets an
        // alert instead of a level.
        host.RunUntil(() => hero.hero_level == player.User.level && player.User.silver < silver && player.User.battle_num > power);
        host.Picture("heroes/levels");
        host.Tap(popup + "HeroStrengthen/Bottom/Once");
        Assert.Equal("武将的等级不能超过主角", host.Root.Find<Label>("LabelAlert(Clone)/Text")?.Text);

        // Read again because the levels have raised it already; the old figure would prove nothing
        // about the new life.
        power = player.User.battle_num;
        host.Tap(popup + "TabPanel/Grid/Relive");
        host.Run(0.5f);
        host.Tap(popup + "HeroRelive/Bottom/Relive");
        host.RunUntil(() => hero.relive_level == 3 && player.User.battle_num > power);
        host.Picture("heroes/lives");

        // What isn't open for him says why, and the page stays.
        host.Tap(popup + "TabPanel/Grid/Awake");
        host.Run(0.1f);
        Assert.True(host.Find(popup + "HeroRelive").Active);
        Assert.True(host.Find(popup + "TabPanel/Grid/Relive").Get<Toggle>()!.IsOn);
        host.Tap(popup + "Top/Close");
        Assert.False(HeroPromotePopup.IsShowing);
    }
}
