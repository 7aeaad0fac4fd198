namespace Sixfold;

/// <summary>Who has come how far in the campaign.</summary>
[ForScripts]
[OnTemplate("Dungeon/RankController")]
public sealed class RankController : UIAutoCommitBehaviour
{
    [Child("Background/MineRankSprite/Label")] Label mineRankLabel;
    [Child("Background/ProgressLabel/Label")] Label progressValueLabel;
    [Child("CloseButton")] Button close;
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    FubenOrderListVO? mData;

    /// <summary>The player's own line.</summary>
    public FubenOrderListVO? Data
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
        if (mData is null)
            return;
        mineRankLabel.Text = mData.order < 1 ? "未上榜" : $"{mData.order}";
        progressValueLabel.Text = $"{mData.star}";
        mListContent.DataProvider = ModelManager.GetModel<DungeonModel>().mDungeonRankListInfo;
    }
}
