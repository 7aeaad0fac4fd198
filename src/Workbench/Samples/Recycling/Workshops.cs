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
}
