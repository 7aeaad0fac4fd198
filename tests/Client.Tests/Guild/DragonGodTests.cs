/*
 * Tests a guild's fights against dragon gods, both in the guild's screen and in the
 * DragonBossBattle module. The constructor joins the player to a guild and leaves it 30 pearls of
 * a single kind, so that one god comes; Health relies on that, as Single throws on two. GoTo moves
 * the clock to an hour of the next day and Open taps its way to the god. The tests then strike by
 * tap, by request or by letting time pass, and read the outcome from the server's state or the
 * screen.
 */
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Gods that come for a guild's pearls.</summary>
public sealed class DragonGodTests : IDisposable
{
    /// <summary>
    /// Pearls of this kind bring the god below. The numbers go in step: Pearl + 1 brings God + 1.
    /// </summary>
    const int Pearl = 99913;
    const int God = 19009;
    const string Own = "半山茶社";
    const string Place = "Modules/ArmyGroup/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public DragonGodTests()
    {
        host.Enter();
        host.Do(static player => Guilds.Join(player.World, Guilds.Find(player.World, Own)!, player.Id));
        // The client has to know of the guild before its screens are opened.
        host.RunUntil(static () => GlobalModel.GetUser().family_id > 0);
        host.Run(2);
        host.Do(static player =>
        {
            var pearls = Guilds.Find(player.World, Own)!.Pearls;
            // Clears all kinds before setting the one, so that pearls the guild had already can't
            // bring another god.
            foreach (var kind in GuildPearls.Kinds)
                pearls[kind] = 0;
            pearls[Pearl] = 30;
        });
    }

    public void Dispose() => host.Dispose();

    /// <summary>To a time of tomorrow.</summary>
    void GoTo(double hour)
    {
        // At 9:00, for example, GoTo(15.1) advances by 24 + 15.1 - 9 = 30.1 hours, to 15:06 of the
        // next day. The run afterwards lets the server do what fell due on the way.
        host.Clock.Advance(TimeSpan.FromHours(24 + hour) - host.Clock.GetLocalNow().TimeOfDay);
        host.Run(2);
    }

    (long Health, long Full) Health() =>
        host.See(static player => player.World.Part<DragonGods.State>().Of[player.User.family_id].ConvertAll(static god => (god.Health, god.Full)).Single());

    /// <summary>By the hall of activities.</summary>
    void Open()
    {
        host.OpenModule(ModuleName.ArmyGroup);
        host.RunUntil(() => host.Root.Find(Place + "Main") is { IsShown: true });
        host.Run(1);
        host.Tap(Place + "Main/200005/House");
        host.Run(1);
        // The third activity in the list is the one with the gods.
        host.Tap(host.Root.GetBelow<UIArmyActivityBtnItemRenderer>(false)[2].Object.Find("ActivityIcon")!);
        host.RunUntil(() => host.Root.Find(Place + "NewDragonBossBattle/God") is { IsShown: true });
        host.Run(1);
    }

    [Fact]
    public void TheLastBlowSendsEverybodyHisPart()
    {
        GoTo(15.1);
        Open();
        // Only a breath is left of it.
        host.Do(static player => player.World.Part<DragonGods.State>().Of[player.User.family_id].Single().Health = 7);
        // Counted before the blow, since the letter is sent when the god falls.
        var letters = host.See(player => player.Part<Mailbox.State>().Letters.Count);
        host.Tap(Place + "NewDragonBossBattle/God/Attack");
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        // The blow is worth only what was left, 7, however strong the heroes are.
        Assert.Equal(7, ModelManager.GetModel<BattleModel>().RewardValue!.damage);
        FinishedFight.Leave(host);
        host.RunUntil(() => host.Root.Find(Place + "NewDragonBossBattle/Kinds") is { IsShown: true });
        var now = host.See(player => player.Part<Mailbox.State>().Letters.Count);
        Assert.Equal(letters + 1, now);
        // A god that has fallen is still answered for, with a health of 0.
        Assert.Equal(0, ObjectHelper.Get<DragonBossBattleVO>(host.Ask(9, 39, new ASObject { ["dragon_id"] = God })["bossInfo"]).boss_hp);
    }

    [Fact]
    public void OneThatAMateHasFelledIsGone()
    {
        GoTo(15.1);
        Open();
        // The god dies on the server only, while the client still offers the attack. The tap must
        // lead back to the kinds and not into a fight.
        host.Do(static player => player.World.Part<DragonGods.State>().Of[player.User.family_id].Single().Health = 0);
        host.Tap(Place + "NewDragonBossBattle/God/Attack");
        host.RunUntil(() => host.Root.Find(Place + "NewDragonBossBattle/Kinds") is { IsShown: true });
        // Nobody pays for an attack when no other one comes today. Pearls that are found now call one tomorrow.
        host.Do(static player => Guilds.Own(player).Pearls[99914] = 10);
        Assert.Throws<InvalidOperationException>(() => host.Ask(9, 53, []));
    }

    /// <summary>In the screen that scripts open. Their blows count like others.</summary>
    [Fact]
    public void OneIsCalledByHandAndHeroesGoByThemselves()
    {
        const string Screen = "Modules/DragonBossBattle/";
        // At ten the god hasn't come by itself yet, so it can be called by hand.
        GoTo(10);
        host.OpenModule("DragonBossBattle");
        host.RunUntil(() => host.Root.Find(Screen + "Kinds") is { IsShown: true });
        host.Run(1);
        // One step on and one step back, so that the call below is again for the first kind.
        foreach (var arrow in (string[])["Next", "Previous"])
        {
            host.Tap(Screen + $"Kinds/ArrowPnl/{arrow}Btn");
            host.Run(1);
        }

        host.Tap(Screen + "Kinds/Call");
        host.Run(0.5f);
        host.Tap(host.Root.GetBelow<Alert>(false)[0].yesButton!);
        host.RunUntil(() => host.Root.Find(Screen + "Bottom/Attack") is { IsShown: true });
        host.Run(0.5f);
        // Read before the buff is bought: one purchase adds 5% and costs 10 gold.
        var gold = GlobalModel.GetUser().gold;
        host.Tap(Screen + "Bottom/Attack/BtnBuffG");
        host.RunUntil(() => host.Find(Screen + "Bottom/Attack/Buff").Get<Label>()!.Text.Contains("5%", StringComparison.Ordinal));
        Assert.Equal(10, gold - GlobalModel.GetUser().gold);

        host.Tap(Screen + "Bottom/Attack/BtnAutoAttack");
        host.Run(2);
        // It is still getting ready.
        Assert.Equal(Health().Full, Health().Health);
        // Lets the time of getting ready pass. The button for reviving becomes usable only after
        // the heroes have struck and fallen, so it marks the end of the first attack.
        host.Clock.Advance(TimeSpan.FromSeconds(30));
        host.RunUntil(() => host.Find(Screen + "Bottom/Attack/BtnRevive").Get<Button>()!.Usable);
        // Taken before the revival, as the base for the second attack, which has to bring the
        // health lower still.
        var (health, full) = Health();
        Assert.InRange(health, 0, full - 1);
        host.Tap(Screen + "Bottom/Attack/BtnRevive");
        host.RunUntil(() => Health().Health < health);
        // It doesn't come a second time today, neither by hand nor by itself.
        Assert.Throws<InvalidOperationException>(() => host.Ask(9, 40, new ASObject { ["dragon_id"] = God }));
        // Leads from ten past the hour at which the god comes by itself in other tests. A second
        // god would make Single in Health throw.
        host.Clock.Advance(TimeSpan.FromHours(6));
        host.Run(2);
        Assert.Equal(full, Health().Full);
    }

    /// <summary>That screen doesn't lie within the guild's.</summary>
    [Fact]
    public void ItsHelpLeadsToTheRaids()
    {
        const string Screen = "Modules/DragonBossBattle/";
        host.OpenModule("DragonBossBattle");
        host.RunUntil(() => host.Root.Find(Screen + "Kinds") is { IsShown: true });
        host.Run(1);
        host.Tap(Screen + "Top/Help");
        host.Run(0.5f);
        host.Tap(Screen + "HelpPopup/Right");
        host.RunUntil(() => host.Root.GetBelow<GrabPearlController>(false).Count > 0);
    }

    [Fact]
    public void WhoLooksForPearlsElsewhereComesBackToThem()
    {
        GoTo(15.1);
        Open();
        host.Tap(Place + "NewDragonBossBattle/Help");
        host.Run(0.5f);
        host.Tap(Place + "NewDragonBossBattle/HelpPopup/Left");
        // The module for exploring has to be the current one before Back is called, as Back is
        // given the module to leave.
        host.RunUntil(static () => ModuleManager.Current.Live()?.Name == ModuleName.Explore);
        host.Run(1);
        ModuleManager.Back(ModuleManager.Current!);
        host.RunUntil(() => host.Root.Find(Place + "NewDragonBossBattle/God") is { IsShown: true });
    }

    [Fact]
    public void OthersAreReachedByTheirHeads()
    {
        // A second kind of pearl before the day changes brings a second god. Health can't be used
        // in this test, since it expects just one.
        host.Do(static player => Guilds.Find(player.World, Own)!.Pearls[Pearl + 1] = 30);
        GoTo(15.1);
        Open();
        host.Tap(host.Root.GetBelow<NewDragonHeadItemRenderer>(false)[1].Object);
        // The canvas must now hold the data of the god whose head was tapped, which is the second
        // one.
        host.RunUntil(() => host.Root.GetBelow<NewDragonBossBattleCanvas>(false).Single().Data is DragonBossBattleVO { boss_id: God + 1 });
    }

    [Fact]
    public void ItFallsWhenAPlayerStrikesAsOftenAsHeCan()
    {
        GoTo(15.1);
        // By itself, with a minute between the blows.
        host.Ask(9, 44, []);
        // One minute at a time, with a run after each, so that the server handles every blow at
        // its own moment.
        for (var blow = 0; blow < 5; blow++)
        {
            host.Clock.Advance(TimeSpan.FromMinutes(1));
            host.Run(2);
        }

        Assert.Equal(5, host.See(static player => player.Part<DragonGods.Today>().Fought));
        host.Clock.Advance(TimeSpan.FromHours(8));
        host.Run(2);
        // Eight hours after the fifth blow, at about 23:11, it has fallen, as the guild's other
        // members strike too.
        Assert.Equal(0, Health().Health);
    }

    /// <summary>Without a player it falls late or just not, and it is gone the next day.</summary>
    [Fact]
    public void ThoseInTownStrikeUntilMidnight()
    {
        GoTo(15.1);
        // Untouched at 15:06, which proves that later losses come from the time that passes, as
        // the player never strikes here.
        var (health, full) = Health();
        Assert.Equal(full, health);
        host.Clock.Advance(TimeSpan.FromHours(5));
        host.Run(2);
        // At 20:06 between a quarter and three quarters must be left. The bounds are wide because
        // the blows of the others needn't be even.
        Assert.InRange(Health().Health, full / 4, full * 3 / 4);
        host.Clock.Advance(TimeSpan.FromHours(3.5));
        host.Run(2);
        // At 23:36 at most a third is left, and it may have fallen already.
        Assert.InRange(Health().Health, 0, full / 3);
        host.Clock.Advance(TimeSpan.FromHours(1));
        host.Run(2);
        // At 0:36 the day has changed, and none is alive, whatever health was left.
        Assert.All(ObjectHelper.Get<NewDragonBossInfoData>(host.Ask(9, 52, [])).listvo, static god => Assert.Equal(0, god.alive));
    }
}
