namespace Sixfold;

/// <summary>A ranking: who has come how far, and below it the player himself.</summary>
[ForScripts]
[OnTemplate("Dungeon/RankController")]
public sealed class RankController : UIAutoCommitBehaviour
{
    [Child("Title")] Label mTitle;
    [Child("Mine")] UIRankItemRenderer mMine;
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    string title = "";
    IRanked? own;
    ListCollection rows = new();

    /// <summary>The player's own line on the road or in the tower, whose models keep all others.</summary>
    public IRanked? Data
    {
        get => own;
        set
        {
            if (value is FubenOrderListVO)
                Show("征战榜", value, ModelManager.GetModel<DungeonModel>().mDungeonRankListInfo);
            else if (value is TowerOrderVO)
                Show("镇妖榜", value, ModelManager.GetModel<LockDemonTowerModel>().mTowerRankListInfo);
        }
    }

    /// <summary>Over a screen, and gone with it. It is empty until <see cref="Show"/>.</summary>
    internal static RankController? Open(Component screen) => screen.Host<RankController>("RankController", ModuleName.Dungeon);

    /// <param name="own">The player's own line, also for who has no place yet.</param>
    /// <param name="rows">Records that are <see cref="IRanked"/>.</param>
    internal void Show(string title, IRanked? own, ListCollection rows)
    {
        (this.title, this.own, this.rows) = (title, own, rows);
        InvalidNow();
    }

    public void OnClose() => Object.Destroy();

    protected override void CommitData()
    {
        mTitle.Text = title;
        mListContent.DataProvider = rows;
        mMine.Object.Active = own is not null;
        mMine.IsOwn = true;
        mMine.Data = own;
    }
}
