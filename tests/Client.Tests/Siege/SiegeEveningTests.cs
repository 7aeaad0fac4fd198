using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>The siege's evenings as a player watches them.</summary>
public sealed class SiegeEveningTests : IDisposable
{
    readonly ClientHost host = new(new HostOptions { Player = "top" });

    public void Dispose() => host.Dispose();

    static GroupWarModel Model => ModelManager.GetModel<GroupWarModel>();

    /// <summary>The player is a member of a guild in town, or leads it.</summary>
    void Enter(string guild, string time, int place = GuildMember.Plain)
    {
        host.Enter();
        host.Server.World.Do(() =>
        {
            var (world, player) = (host.Server.World, host.Server.World.Players.Single());
            Guilds.Join(world, Guilds.Find(world, guild)!, player.Id);
            if (place != GuildMember.Plain)
                Guilds.Appoint(world, Guilds.Find(world, guild)!, player.Id, place);
        });
        host.WaitUntil(time);
        Model.DoInitiliaze();
    }

    T Open<T>(string name) where T : Component => AssetManager.Instace.LoadAtModule(name, ModuleName.GroupWar)!.Make(host.ModulePlace).Get<T>()!;

    IReadOnlyList<T> Shown<T>() where T : Component => host.Root.GetBelow<T>(false);

    [Fact]
    public void AnEveningOfPreliminariesGoesOnToItsEnd()
    {
        Enter("半山茶社", "Mon 20:00");
        var view = Open<GroupWarPreliminary>("GroupWarPreliminary");
        host.RunUntil(() => Shown<UIGroupWarHeroRender>().Count == 6);
        var seen = Shown<UIGroupWarHeroRender>().Select(static hero => hero.Data).ToList();
        host.Tap(Shown<UIGroupWarPreliminaryArenaRender>()[1].Object.Find("Check")!);
        FinishedFight.Leave(host);
        // The next ones come by themselves.
        host.RunUntil(() => Shown<UIGroupWarHeroRender>() is { Count: 6 } next && !next.Any(hero => seen.Contains(hero.Data)), 40);
        host.WaitUntil("21:59");
        host.RunUntil(static () => Model.PreliminaryFinish, 40);
        host.Run(1);
        Assert.Empty(Shown<UIGroupWarHeroRender>());
        Assert.True(view.Object.Find("Tips")!.Active);
    }

    [Fact]
    public void AFightThatWasClosedStaysClosed()
    {
        Enter("半山茶社", "Thu 20:00");
        Open<GroupWarFinal>("GroupWarFinal");
        host.RunUntil(() => Shown<UIGroupWarFinalBuildingRender>() is { Count: > 0 } towns && towns[0].Data is not null);
        host.Run(1);
        host.Tap(Shown<UIGroupWarFinalBuildingRender>()[0].Object);
        host.RunUntil(() => Shown<GroupWarCityInfo>() is [var town] && town.Object.Find("Fight/Checks/Check1")!.IsShown);
        host.Run(1);
        host.Tap(Shown<GroupWarCityInfo>()[0].Object.Find("Fight/Checks/Check1")!);
        host.RunUntil(() => Shown<GroupWarFinalFighting>().Count == 1);
        host.RunUntil(static () => Model.CountTime > 0);
        host.Run(1);
        host.Tap(Shown<GroupWarFinalFighting>()[0].Object.Find("Close")!);
        host.Run(Model.CountTime + 3);
        Assert.Empty(host.Root.GetBelow<GroupWarFinalFighting>(true));
    }
}
