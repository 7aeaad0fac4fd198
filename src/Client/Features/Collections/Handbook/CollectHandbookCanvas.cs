namespace Sixfold;

/// <summary>The groups of the handbook, chapter by chapter, and what their number gives.</summary>
[ForScripts]
[OnTemplate("CollectActivity/CollectHandbookCanvas")]
public sealed class CollectHandbookCanvas : SinglePopup<CollectHandbookCanvas>
{
    [Child("ScrollView/ListContent")] UIListContent mList;
    [Child("Next")] Label mNext;

    readonly CollectActivityModel mModel = ModelManager.GetModel<CollectActivityModel>();

    public static void Show() => OpenOne();

    public void OnClose()
    {
        AudioManager.PlayButtonSound();
        Close();
    }

    protected override void OnStart()
    {
        mList.ItemRenderer = AssetManager.Instace.LoadAtModule("CollectHandbookCellItemRenderer", ModuleName.CollectActivity);
        mList.eventHandler = OnGroup;
        this.Observe(mModel, CollectActivityModel.CHANGED, _ => CommitData());
        base.OnStart();
        mModel.DoOpenCollectHandbook();
        mModel.DoOpenCollectHandbookDetail();
    }

    protected override void CommitData()
    {
        mList.DataProvider = new ListCollection(mModel.Groups());
        mNext.Text = HandbookText.Next(mModel.Completed);
    }

    void OnGroup(string type, object? data)
    {
        if (data is HandbookListCellValue group)
            mModel.DoHandbookActivating(new ASObject { ["handbook_cell_id"] = group.Row.id });
    }
}
