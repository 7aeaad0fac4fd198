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
        host.Server.World.Do(() =>
        {
            var player = host.Server.World.Players.First();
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
