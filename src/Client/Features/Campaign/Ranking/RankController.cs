namespace Sixfold;

/// <summary>Who has come how far in the campaign, or in the tower.</summary>
[ForScripts]
[OnTemplate("Dungeon/RankController")]
public sealed class RankController : UIAutoCommitBehaviour
{
    [Child("Background/Title")] Sprite titleLabelSprite;
    [Child("Background/MineRankSprite/Label")] Label mineRankLabel;
    [Child("Background/ProgressLabel")] Label progressLabel;
    [Child("Background/ProgressLabel/Label")] Label progressValueLabel;
    [Child("Background/ProgressLabel/Star")] Sprite star;
    [Child("CloseButton")] Button close;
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

    protected override void OnStart()
    {
        mListContent.ItemRenderer = AssetManager.Instace.LoadAtModule("RankItemRenderer", ModuleName.Dungeon);
        close.Clicked.Add(Object.Destroy);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is FubenOrderListVO row)
            Show("rank_title_dungeon", row.order, "副本进度:", $"{row.star}", ModelManager.GetModel<DungeonModel>().mDungeonRankListInfo);
        else if (mData is TowerOrderVO floor)
            Show("rank_title_tower", floor.order, "镇妖塔进度:", $"{floor.floor}关", ModelManager.GetModel<LockDemonTowerModel>().mTowerRankListInfo);
    }

    void Show(string title, int order, string caption, string progress, ListCollection rows)
    {
        titleLabelSprite.Picture = title;
        mineRankLabel.Text = order < 1 ? "未上榜" : $"{order}";
        progressLabel.Text = caption;
        progressValueLabel.Text = progress;
        star.Object.Active = mData is FubenOrderListVO;
        mListContent.DataProvider = rows;
    }
}
