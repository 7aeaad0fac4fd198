using Sixfold.Workbench;

namespace Sixfold.Tests;

public class CampaignScreenTests
{
    const string Place = "Modules/Dungeon/";

    /// <summary>The road brings experience while he looks at something else.</summary>
    [Fact]
    public void WhatANewLevelOpensIsOpenAtOnce()
    {
        using var host = new ClientHost(new HostOptions { Player = "middle" });
        host.Enter();
        Reach(14);
        host.OpenModule(ModuleName.Dungeon);
        host.Run(1);
        var waits = host.Find(Place + "TabElite/RedPoint");
        Assert.False(waits.Active);
        Reach(46);
        host.RunUntil(() => waits.Active);
        host.Run(3);

        host.Tap(Place + "TabActivity");
        host.Run(1);
        host.Tap(host.Find(Place + "ScrollView/ListContent").Children[0]);
        host.Run(1);
        var fourth = host.Find(Place + "DungeonNewFightSelect(Clone)/Background/ScrollView/ListContent").Children[3].Find("Fight")!;
        Assert.False(fourth.Active);
        Reach(60);
        Assert.True(fourth.Active);

        void Reach(int level)
        {
            host.Do(player => player.User.level = level);
            host.RunUntil(() => GlobalModel.GetUser().level == level);
        }
    }
}
