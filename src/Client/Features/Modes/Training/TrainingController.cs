namespace Sixfold;

/// <summary>The hub of all ways to grow that are no page of a hero's.</summary>
[ForScripts]
[OnTemplate("Training/TrainingModule")]
public sealed class TrainingController : Component
{
    static readonly HubPlace place = new();

    [Child("ScrollView/ListContent")] UIListContent content;

    public static ListCollection GetDataProvider()
    {
        var user = GlobalModel.GetUser();
        // Left and right by turns.
        List<TrainningValue> ways =
        [
            new() { module = ModuleName.DaoHeng },
            new() { module = ModuleName.Fate, flag = user.GetMark(Marks.Fate) == 1 },
            new() { module = ModuleName.Fighting, flag = user.GetMark(Marks.Fighting) == 1 },
            new() { module = ModuleName.Ghost, flag = user.GetMark(Marks.Ghosts) == 1 },
            new() { module = ModuleName.CollectActivity },
            new() { module = ModuleName.HellBattle, flag = user.GetMark(Marks.Gauntlet) == 1 },
            new() { module = ModuleName.Expedition, flag = user.GetMark(Marks.Expedition) == 1 },
            new() { module = ModuleName.Awake },
            new() { module = ModuleName.AttributeGame, flag = user.GetMark(Marks.AttributeGame) == 1 },
            new() { module = ModuleName.TreasureStone },
        ];
        ways.RemoveAll(static way => (way.module == ModuleName.CollectActivity && Config.IsHideNewModules) || (way.module == ModuleName.Awake && !Config.Awaken));
        foreach (var (index, way) in ways.Index())
            (way.dir, way.isLast) = (index % 2 == 0 ? -1 : 1, index == ways.Count - 1);
        user.SetMark(Marks.Fate, 0);
        return new ListCollection(ways);
    }

    protected override void OnStart()
    {
        SubUserInfoController.Show(Object);
        content.ItemRenderer = AssetManager.Instace.LoadAtModule("TrainingItemRenderer", ModuleName.Training);
        content.eventHandler = OnClickTraining;
        var ways = GetDataProvider();
        // The tutorial looks for one among all cells.
        content.childrenCount = ways.Count;
        content.DataProvider = ways;
        place.Enter(content);
    }

    public void OnClickTraining(string type, object? data) => place.Leave(content, ((TrainningValue)data!).module);

    public void OnClose() => ModuleManager.Hide(Object, true);
}
