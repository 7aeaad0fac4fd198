using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>An evening with the boss of the whole town.</summary>
public sealed class TownBossTests : IDisposable
{
    const string Place = "Modules/BossBattle/";
    const string Buttons = Place + "Bottom/Attack/";

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public TownBossTests()
    {
        host.Enter();
        host.Clock.Advance(TimeSpan.FromHours(17.05));
        host.OpenModule(ModuleName.BossBattle);
        host.RunUntil(() => host.Find(Place + "Bottom/BtnAttack").IsShown);
        host.Run(0.5f);
    }

    public void Dispose() => host.Dispose();

    string Text(string path) => host.Find(Place + path).Get<Label>()!.Text;

    static long Silver => GlobalModel.GetUser().silver;

    void Attack()
    {
        host.Tap(Buttons + "BtnAttack");
        host.RunUntil(() => host.Root.Find("Battle") is not null);
    }

    [Fact]
    public void WhatIsStruckIsPaidAndOneRevivalBringsTheNextBlow()
    {
        host.Tap(Place + "Bottom/BtnAttack");
        host.Run(0.5f);
        var silver = Silver;
        Attack();
        var fight = ModelManager.GetModel<BattleModel>().RewardValue!;
        FinishedFight.Leave(host);
        host.WaitFor(() => Silver != silver);
        Assert.Equal((fight.damage / 100) + (GlobalModel.GetUser().level * 2500), Silver - silver);
        Assert.Equal(fight.silver, Silver - silver);

        // The next one has to wait, unless somebody is paid for it, once.
        Assert.Contains(":", host.Find(Buttons + "BtnAttack").Get<Button>()!.Text, StringComparison.Ordinal);
        var money = Silver;
        host.Do(static player => player.User.silver = 0);
        host.RunUntil(() => host.Find(Buttons + "BtnRevive").Get<Button>()!.IsDim);
        host.Do(player => player.User.silver = money);
        host.Tap(Buttons + "BtnRevive");
        host.RunUntil(() => host.Find(Buttons + "BtnAttack").Get<Button>()!.Text == "攻击" && !host.Find(Buttons + "Revival").IsShown);
        Attack();
        FinishedFight.Leave(host);
        host.Tap(Buttons + "BtnRevive");
        host.RunUntil(() => host.Root.Find("Alert(Clone)") is not null);
        Assert.Throws<InvalidOperationException>(() => host.Ask(17, 5, []));
    }

    [Fact]
    public void WhoseAnswerWasLostGoesOnWhereHeWas()
    {
        ClientHost.LogInAgain();
        host.Tap(Place + "Bottom/BtnAttack");
        host.Run(0.5f);
        host.Server.Switches.CutNext = true;
        host.Tap(Buttons + "BtnBuffG");
        host.RunUntil(() => Text("Bottom/Attack/Buff").Contains("]5%", StringComparison.Ordinal));
        Assert.True(host.Find(Buttons + "BtnAttack").IsShown);
    }

    [Fact]
    public void OthersAreSeenToStrikeAndTheEndBringsAReward()
    {
        host.Tap(Place + "Bottom/BtnAttack");
        host.Run(0.5f);
        var health = Text("Border/HPpnl/ProgressBg/Label");
        host.WaitFor(() => Text("Border/HPpnl/ProgressBg/Label") != health);
        Attack();
        FinishedFight.Leave(host);
        var silver = Silver;
        host.Clock.Advance(TimeSpan.FromMinutes(15));
        host.WaitFor(() => host.Find(Place + "BossBattleFinish").IsShown);
        host.WaitFor(() => Silver > silver);
        var round = host.See(static player => player.World.Part<BossEvent.State>().Rounds[17]);
        Assert.True(round.IsOver);
        Assert.Equal($"{round.PlaceOf(GlobalModel.GetUser().id)}", Text("BossBattleFinish/Bg/Result/LabelResulRank/Label"));
        host.Run(1);
        host.Tap(Place + "BossBattleFinish/BtnReturn");
        host.WaitFor(() => host.Find(Place + "Bottom/TimeAndKiller").IsShown);
    }

    [Fact]
    public void WhoOnlyLooksOnSeesItFall()
    {
        host.Do(static player => player.World.Part<BossEvent.State>().Rounds[17].Health = 1);
        host.WaitFor(() => Text("Border/HPpnl/ProgressBg/Label").StartsWith("0/", StringComparison.Ordinal));
        host.RunUntil(() => host.Find(Place + "Bottom/TimeAndKiller").IsShown);
    }

    [Fact]
    public void TimeGoesOnWhereNobodyLooks()
    {
        ModelManager.GetModel<BossBattleModel>().DoAttackBossRequest();
        FinishedFight.Leave(host);
        host.OpenModule(ModuleName.Activity);
        var boss = host.OpenModule(ModuleName.BossBattle);
        host.RunUntil(() => boss.Find("Bottom/BtnAttack")!.IsShown);

        // As during a fight. What others do then isn't kept for its end.
        boss.Active = false;
        ModelManager.GetModel<BossBattleModel>().NotifyAnObserver(BossBattleEventType.GET_BOSS_HP, new ASObject { ["hp"] = "5", ["nickname"] = "半盏茶", ["kill_hp"] = "7" });
        host.Run(5);
        boss.Active = true;
        host.Tap(Place + "Bottom/BtnAttack");
        host.Run(0.5f);
        Assert.DoesNotContain(boss.Find("Float")!.GetBelow<Label>(true), static label => label.Text.Contains("半盏茶", StringComparison.Ordinal));
        Assert.InRange(TimeSpan.ParseExact(host.Find(Buttons + "BtnAttack").Get<Button>()!.Text, @"mm\:ss", null).TotalSeconds, 400, 446);
    }

    [Fact]
    public void WhoHasLeftHearsHowItEnded()
    {
        ModelManager.GetModel<BossBattleModel>().DoAttackBossRequest();
        FinishedFight.Leave(host);
        host.OpenModule(ModuleName.Activity);
        // Nobody asks how it went before it is there again.
        host.Clock.Advance(TimeSpan.FromHours(15));
        host.WaitFor(() => host.Root.Find("LabelAlert(Clone)/Text") is not null);
        Assert.Contains("铜币 +", host.Find("LabelAlert(Clone)/Text").Get<Label>()!.Text, StringComparison.Ordinal);
    }
}
