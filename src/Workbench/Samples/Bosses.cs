namespace Sixfold.Workbench.Samples;

/// <summary>Bosses that are no stage of anything.</summary>
static class Bosses
{
    [Sample("DragonQuest/DragonQuestModule")]
    static void Dragon(ClientHost host)
    {
        host.OpenModule(ModuleName.DragonQuest);
        host.Run(1);
    }
}
