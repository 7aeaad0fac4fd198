namespace Sixfold.Workbench.Samples;

static class Workshops
{
    [Sample("Dragon/DragonModule")]
    static void Apart(ClientHost host)
    {
        host.Enter();
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Root.GetBelow<DragonSmeltController>()[0].OnEquips();
        host.Run(1);
    }

    [Sample("Dragon/DragonModule", "recast")]
    static void Recast(ClientHost host)
    {
        host.Enter();
        Choose(host);
    }

    [Sample("Dragon/DragonModule", "who has come far")]
    static void RecastGreatHero(ClientHost host)
    {
        host.Enter();
        host.Do(static player =>
        {
            player.Add(ResourceType.HeroBid, 11017, 1);
            var hero = player.Things.Heroes[^1];
            (hero.hero_level, hero.relive_level, hero.daoheng_lv, hero.awaken_lv) = (99, 8, 12, 6);
            player.Tell(hero);
        });
        host.Run(0.5f);
        Choose(host);
    }

    static void Choose(ClientHost host)
    {
        DragonController.OPEN_FLAG = 4;
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Tap("Modules/Dragon/DragonRecast/Slot");
        host.Run(1);
        host.Tap("DragonSelect(Clone)/ScrollView/ListContent/DragonSelectItemRenderer(Clone)/CheckBox");
        host.Tap("DragonSelect(Clone)/Confirm");
        host.Run(1);
    }

    [Sample("Dragon/DragonSelect")]
    static void Choice(ClientHost host)
    {
        host.Enter();
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Tap("Modules/Dragon/DragonSmelt/Slots/Slot0");
        host.Run(1);
    }

    [Sample("HeroExchange/HeroExchangeModule")]
    static void Exchange(ClientHost host)
    {
        host.Enter();
        GlobalModel.GetUser().level = 60;
        host.Do(static player =>
        {
            player.User.level = 60;
            player.Add(ResourceType.HeroBid, 11017, 1);
        });
        host.Run(1);
        DragonController.OPEN_FLAG = DragonController.Exchanging;
        host.OpenModule(ModuleName.Dragon);
        host.Run(1);
        host.Tap("Modules/Dragon/HeroExchange/Slot");
        host.Run(1);
        host.Tap("DragonSelect(Clone)/ScrollView/ListContent/DragonSelectItemRenderer(Clone)/CheckBox");
        host.Tap("DragonSelect(Clone)/Confirm");
        host.Run(1);
    }
}
