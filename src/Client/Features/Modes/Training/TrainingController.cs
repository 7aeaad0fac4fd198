namespace Sixfold;

/// <summary>The hub of all ways to grow that are no page of a hero's.</summary>
[ForScripts]
[OnTemplate("Training/TrainingModule")]
public sealed class TrainingController : Component
{
    [Child("ScrollView/ListContent")] UIListContent content;

    static readonly string[] all =
    [
        ModuleName.DaoHeng, ModuleName.Fate, ModuleName.Fighting, ModuleName.Ghost, ModuleName.CollectActivity, ModuleName.HellBattle, ModuleName.Expedition, ModuleName.Awake,
        ModuleName.AttributeGame, ModuleName.TreasureStone,
    ];

    static HubPlace Place => ModelManager.GetModel<ActivityModel>().PlaceInTraining;

    /// <summary>Left and right by turns.</summary>
    public static ListCollection GetDataProvider()
    {
        string[] ways = [.. all.Where(IsShown).Where(ModuleGate.EverOpens)];
        return new ListCollection(ways.Select((module, index) => new TrainningValue { module = module, dir = index % 2 == 0 ? -1 : 1, isLast = index == ways.Length - 1 }).ToArray());
    }

    static bool IsShown(string module) => module switch
    {
        ModuleName.CollectActivity => !Config.IsHideNewModules,
        ModuleName.Awake => Config.Awaken,
        _ => true,
    };

    [Waits(ModuleName.Training)]
    static bool IsWayWaiting() => Array.Exists(all, static module => IsShown(module) && Waiting.At(module));

    /// <summary>Whoever has seen it here needn't be called again.</summary>
    protected override void OnDestroyed() => GlobalModel.GetUser().SetMark(Marks.Fate, 0);

    protected override void OnStart()
    {
        content.eventHandler = OnClickTraining;
        var ways = GetDataProvider();
        // The tutorial looks for one among all cells.
        content.childrenCount = ways.Count;
        content.DataProvider = ways;
        Place.Enter(content);
    }

    public void OnClickTraining(string type, object? data) => Place.Leave(content, ((TrainningValue)data!).module);

    public void OnClose() => ModuleManager.Back(Object);
}
