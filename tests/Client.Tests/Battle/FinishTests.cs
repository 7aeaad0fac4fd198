/*
 * Tests the screens that close a fight, mostly put on the stage alone without one. A test sets
 * Data on the screen's UIItemRenderer, lets time run, and then looks at what is shown or at the
 * choices reported to eventHandler. Where the player's progress matters, the host enters the game
 * as a player of that stage; elsewhere loaded tables are enough.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public class FinishTests
{
    /// <summary>Whichever card is turned, the first thing is the player's; nothing is shown twice, and missing things block nobody.</summary>
    [Theory]
    [InlineData("6,12020,1|9,99902,50|6,12021,2", "12020 99902 12021")]
    [InlineData("6,12020,1|9,99902,50", "12020 99902 -")]
    [InlineData("", "- - -")]
    public void ATurnedCardShowsWhatWasWon(string rewards, string expected)
    {
        using var host = new ClientHost();
        host.LoadTables();
        var choices = new List<string>();
        var screen = host.Put("Battle/BattleDragFinish").Get<UIItemRenderer>()!;
        screen.eventHandler = (choice, _) => choices.Add(choice);
        screen.Data = new BattleRewardValue { type = BattleType.Snatch, result = BattleResult.Victory, rewards = ResourceValue.ParseAll(rewards) };
        host.Run(1);
        // As long as no card is turned, none of the buttons may report a choice.
        foreach (var button in host.Find("BattleDragFinish/Button").Children)
            host.Tap(button);
        Assert.Empty(choices);

        host.Tap("BattleDragFinish/Victory/Items/Item2");
        host.Run(1);
        // The tapped card comes first in this order, so it has to hold the first reward. With two
        // rewards card 2 shows 12020, card 1 shows 99902, and card 3 stays empty as "-".
        Assert.Equal(expected, string.Join(' ', new[] { 2, 1, 3 }.Select(card => Shown(host, card))));
        host.Tap("BattleDragFinish/Button/Confirm");
        host.Tap("BattleDragFinish/Button/Replay");
        // Both buttons were tapped, but only the first tap counts.
        Assert.Equal(BattleEventType.FINISH_CONFIRM, Assert.Single(choices));
    }

    /// <summary>Whoever has only struck hasn't lost, though his foe still stands.</summary>
    [Theory]
    [InlineData("BattleNormalFinish", "gameover")]
    [InlineData("BattleBossFinish", null)]
    public void OnlyWhatCanBeLostIsHeardToBe(string screen, string? heard)
    {
        using var host = new ClientHost();
        host.Enter();
        var effects = host.Stage.Find("Audio")!.GetBelow<SoundPlayer>().Last();
        // Forgets what was heard on entering, so that a clip found later comes from the screen
        // under test.
        effects.Clip = null;
        AssetManager.Instace.LoadAtModule(screen, "Battle")!.Make(host.Root).Get<UIItemRenderer>()!.Data = new BattleRewardValue { result = BattleResult.Defeat, damage = 150000 };
        host.Run(0.5f);
        // The same defeat is heard on the normal screen, while the boss screen leaves the player
        // silent.
        Assert.Equal(heard, effects.Clip?.Name);
    }

    [Fact]
    public void WhatWasWonIsToldAfterTheNewLevel()
    {
        // No tour waits for his level.
        using var host = new ClientHost(new HostOptions { Player = "top" });
        host.Enter();
        var (model, told) = (ModelManager.GetModel<BattleModel>(), 0);
        model.AddOnceObserver(BattleEventType.SHOW_REWARD, _ => told++);
        model.StartFriendBattle("900001");
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        // Set by hand, so that ShowReward meets a new level without the fight having to bring one.
        model.IsLevelup = true;
        host.Find("Battle").Get<BattleController>()!.ShowReward();
        host.Run(1);
        // The popup is still open, so the reward must wait; it is told once the popup is
        // confirmed.
        Assert.Equal(0, told);
        host.Tap("LevelupPopup(Clone)/Center/Confirm");
        host.Run(0.5f);
        Assert.Equal(1, told);
    }

    [Fact]
    public void TheResultDoesNotGoWhileANewLevelCoversIt()
    {
        using var host = new ClientHost();
        host.Enter();
        var choices = new List<string>();
        var screen = host.Put("Battle/BattleNormalFinish").Get<UIItemRenderer>()!;
        screen.eventHandler = (choice, _) => choices.Add(choice);
        screen.Data = new BattleRewardValue { result = BattleResult.Victory };
        LevelupPopup.Show();
        // Nobody taps anything here. The result would go by itself, but after 13 seconds it still
        // waits because of the popup; 5 seconds later it has gone, and only once.
        host.Run(13);
        Assert.Empty(choices);
        host.Run(5);
        Assert.Single(choices);
    }

    /// <summary>What fits stays where it is, and of what doesn't the rest can be drawn into sight.</summary>
    [Theory]
    [InlineData("BattleNormalFinish", "Victory/Spoils", 1, false)]
    [InlineData("BattleNormalFinish", "Victory/Spoils", 8, false)]
    [InlineData("BattleNormalFinish", "Victory/Spoils", 9, true)]
    [InlineData("BattleDiamondFinish", "Reward", 5, false)]
    [InlineData("BattleDiamondFinish", "Reward", 6, true)]
    public void OnlyWhatDoesNotFitIsScrolled(string screen, string place, int count, bool isScrolled)
    {
        using var host = new ClientHost();
        host.LoadTables();
        // Repeats one item as often as asked. The counts in the cases lie on both sides of the
        // border: 8 fit and 9 don't on the normal screen, 5 and 6 on the diamond one.
        host.Put("Battle/" + screen).Get<UIItemRenderer>()!.Data =
            new BattleRewardValue { result = BattleResult.Victory, rewards = ResourceValue.ParseAll(string.Join('|', Enumerable.Repeat("6,12020,1", count))) };
        host.Run(1);
        var goods = host.Find($"{screen}/{place}/ScrollView/Grid");
        // Taken after a second has passed, so that laying out the goods isn't mistaken for
        // scrolling.
        var before = goods.WorldPosition;
        // Goes sideways and upwards at once, so it would move a list of either direction. The
        // second after it gives goods that fit the time to come back.
        host.Drag(goods.Children[0], -60, 60);
        host.Run(1);
        Assert.Equal(isScrolled, goods.WorldPosition != before);
    }

    /// <summary>Nobody is sent to what isn't open to him.</summary>
    [Theory]
    [InlineData("begin", "Hero")]
    [InlineData("middle", "Hero Formation Equip Genuine")]
    public void ADefeatLeadsToWaysThatAreOpen(string player, string expected)
    {
        using var host = new ClientHost(new HostOptions { Player = player });
        host.Enter();
        host.Put("Battle/BattleNormalFinish").Get<UIItemRenderer>()!.Data = new BattleRewardValue { result = BattleResult.Defeat };
        host.Tick();
        // Ways that aren't open are still among the children but not active, so they are filtered
        // out; the names keep the order of the children.
        Assert.Equal(expected, string.Join(' ', host.Find("BattleNormalFinish/Defeat/Navigation").Children.Where(way => way.Active).Select(way => way.Name)));
    }

    /// <summary>The lord's page has nothing to press: his level follows the player's.</summary>
    [Fact]
    public void AfterADefeatTheLineUpOpensOnSomebodyWhoCanBeRaised()
    {
        using var host = new ClientHost(new HostOptions { Player = "middle" });
        host.Enter();
        var screen = host.Put("Battle/BattleNormalFinish").Get<UIItemRenderer>()!;
        // Stands in for the battle: the choice carries the name of a module, and that is what gets
        // opened.
        screen.eventHandler = (_, module) => host.OpenModule((string)module!);
        screen.Data = new BattleRewardValue { result = BattleResult.Defeat };
        host.Run(1);
        host.Tap("BattleNormalFinish/Defeat/Navigation/Hero");
        host.RunUntil(() => ModelManager.GetModel<FormationModel>().selectHero?.hero is not null);
        // The lord can't be raised here, so the hero whose is_on is 2 has to be selected.
        Assert.Equal(2, ModelManager.GetModel<FormationModel>().selectHero!.hero!.is_on);
    }

    /// <summary>
    /// Gives the id of what lies on a card, whichever of the two kinds of value it holds, and "-"
    /// for a card that holds neither.
    /// </summary>
    static string Shown(ClientHost host, int card) => host.Root.Find($"BattleDragFinish/Victory/Items/Item{card}")!.Get<UIBattleDrawItemRender>()!.Data switch
    {
        DirectValue item => $"{item.item_id}",
        ResourceValue resource => $"{resource.id}",
        _ => "-",
    };
}
