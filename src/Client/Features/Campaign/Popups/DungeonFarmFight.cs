namespace Sixfold;

/// <summary>What blows of which strength shake out of the god of fortune.</summary>
[ForScripts]
[OnTemplate("Dungeon/DungeonFarmFight")]
public sealed class DungeonFarmFight : UIAutoCommitBehaviour
{
    [Child("Background/DescBackground/ValueBackground/ScrollView/ListContent")] UIListContent mListContent;

    /// <summary>Called with the stage when the player begins.</summary>
    public TypeEventHandler? eventHandler;

    int dungeonId;

    public int DungeonId
    {
        get => dungeonId;
        set
        {
            dungeonId = value;
            InvalidNow();
        }
    }

    protected override void CommitData() => mListContent.DataProvider = ModelManager.GetModel<DungeonModel>().mDungeonCoinsList;

    public void OnCancel() => Object.Destroy();

    public void OnClickComfirm()
    {
        eventHandler?.Invoke("", dungeonId);
        Object.Destroy();
    }
}
