/*
 * Shows a ranking list with the player's own line above it, for the campaign or the tower. The
 * type of Data decides title, wording and which model's list is used, so the owner sets the
 * player's record and the list is read from the model at each commit.
 */
namespace Sixfold;

/// <summary>Who has come how far in the campaign, or in the tower.</summary>
[ForScripts]
[OnTemplate("Dungeon/RankController")]
public sealed class RankController : UIAutoCommitBehaviour
{
    [Child("Title")] Label mTitle;
    [Child("MineRank")] Label mMineRank;
    [Child("MineReached")] Label mMineReached;
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    object? mData;

    /// <summary>The player's own line: a <see cref="FubenOrderListVO"/> or a <see cref="TowerOrderVO"/>.</summary>
    public object? Data
    {
        get => mData;
        set
        {
            mData = value;
            InvalidNow();
        }
    }

    public void OnClose() => Object.Destroy();

    protected override void OnStart()
    {
        // The list gets its row template before the base class starts, so it is in place for what
        // the start sets off.
        mListContent.ItemRenderer = AssetManager.Instace.LoadAtModule("RankItemRenderer", ModuleName.Dungeon);
        base.OnStart();
    }

    protected override void CommitData()
    {
        // Data of another type, or none, leaves the popup as it was.
        if (mData is FubenOrderListVO row)
            Show("征战榜", row.order, $"副本进度: {row.star}星", ModelManager.GetModel<DungeonModel>().mDungeonRankListInfo);
        else if (mData is TowerOrderVO floor)
            Show("镇妖榜", floor.order, $"镇妖塔进度: {floor.floor}关", ModelManager.GetModel<LockDemonTowerModel>().mTowerRankListInfo);
    }

    void Show(string title, int order, string reached, ListCollection rows)
    {
        mTitle.Text = title;
        // Places count from 1, so 0 or less reads as not ranked.
        mMineRank.Text = order < 1 ? "未上榜" : $"{order}";
        mMineReached.Text = reached;
        mListContent.DataProvider = rows;
    }
}
