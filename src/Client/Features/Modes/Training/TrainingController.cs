/*
 * Lists the ways to grow and opens the one that is tapped. GetDataProvider filters the fixed array
 * by Config and gives each way its side, and OnStart puts the result into the list. The HubPlace
 * belongs to ActivityModel, not to this screen; it is entered once the list is filled and left
 * with the tapped module.
 */
namespace Sixfold;

/// <summary>The hub of all ways to grow that are no page of a hero's.</summary>
[ForScripts]
[OnTemplate("Training/TrainingModule")]
public sealed class TrainingController : Component
{
    [Child("ScrollView/ListContent")] UIListContent content;

    /// <summary>
    /// The order here is the order of the cells.
    /// </summary>
    static readonly string[] all =
    [
        ModuleName.DaoHeng, ModuleName.Fate, ModuleName.Fighting, ModuleName.Ghost, ModuleName.CollectActivity, ModuleName.HellBattle, ModuleName.Expedition, ModuleName.Awake,
        ModuleName.AttributeGame, ModuleName.TreasureStone,
    ];

    static HubPlace Place => ModelManager.GetModel<ActivityModel>().PlaceInTraining;

    /// <summary>
    /// Ways are filtered before they are numbered, so a hidden one leaves no gap in the turns:
    /// without CollectActivity, HellBattle moves from index 5 to 4 and from right to left.
    /// </summary>
    public static ListCollection GetDataProvider() => new(all.Where(IsShown).Select(static (module, index) => new TrainningValue
    {
        module = module,
        dir = SideOf(module, index),
        isLast = module == ModuleName.TreasureStone || (module == ModuleName.Expedition && Config.IsHideNewModules && !Config.Awaken),
    }).ToArray());

    /// <summary>Left and right by turns, but for the last two.</summary>
    static int SideOf(string module, int index) => module switch
    {
        ModuleName.AttributeGame => Config.Awaken ? 1 : -1,
        ModuleName.TreasureStone => Config.Awaken ? -1 : 1,
        _ => index % 2 == 0 ? -1 : 1,
    };

    /// <summary>
    /// Used for the cells and for IsWayWaiting alike, so a hidden way can't call the player to a
    /// hub where it is missing.
    /// </summary>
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

    /// <summary>
    /// The data must be a TrainningValue; the cells send their record only when they have one.
    /// </summary>
    public void OnClickTraining(string type, object? data) => Place.Leave(content, ((TrainningValue)data!).module);

    public void OnClose() => ModuleManager.Back(Object);
}
