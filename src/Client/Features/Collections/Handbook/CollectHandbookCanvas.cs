/*
 * Switches between the list of chapters and the groups of one chapter within a single popup. On
 * start it shows the list and begins to ask the model for both halves of the handbook; each answer
 * that it observes draws the chapters again. A touch on an open chapter stores the choice in the
 * model and hands over to the detail canvas, and OnBack returns to the list.
 */
namespace Sixfold;

/// <summary>The chapters of the handbook. One that is open leads to its groups.</summary>
[ForScripts]
[OnTemplate("CollectActivity/CollectHandbookCanvas")]
public sealed class CollectHandbookCanvas : SinglePopup<CollectHandbookCanvas>
{
    const int treasures = 3;
    const string title = "宝物狂人，收集协会";

    [Child("Title")] Label mTitle;
    [Child("Back")] SceneObject mBack;
    [Child("ItemCanvas")] Grid mChapters;
    [Child("Detail")] CollectHandbookDetailCanvas mDetail;

    readonly CollectActivityModel mModel = ModelManager.GetModel<CollectActivityModel>();

    public static void Show() => OpenOne();

    public void OnBack() => ShowItemCanvas();

    public void ShowItemCanvas() => Turn(title, isDetail: false);

    protected override void OnStart()
    {
        this.Observe(mModel, CollectActivityEventType.GET_COLLECT_HANDBOOK_OPEN_INFO_SUCCESS, _ => CommitData());
        this.Observe(mModel, CollectActivityEventType.UPDATE_ACTIVATE_NUMBER, _ => CommitData());
        // Whether a chapter has a group ready also depends on the collected things, so this answer
        // redraws the chapters too.
        this.Observe(mModel, CollectActivityEventType.GET_COLLECT_HANDBOOK_DETAIL_RED_DOT, _ => CommitData());
        base.OnStart();
        ShowItemCanvas();
        this.KeepAsking(Ask, isDaily: true);
    }

    void Ask()
    {
        mModel.DoOpenCollectHandbookDetail();
        mModel.DoOpenCollectHandbook();
    }

    protected override void CommitData()
    {
        mChapters.Object.ShowEach<UICollectHandbookItemRenderer>(mModel.GetCollectHandbookOpenItemValueByType(treasures));
        mChapters.Place();
        // The handlers are set after ShowEach, once the cells for this list are there.
        foreach (var chapter in mChapters.Object.GetBelow<UICollectHandbookItemRenderer>())
            chapter.eventHandler = OnClickHandler;
    }

    void OnClickHandler(string type, object? data)
    {
        if (data is not CollectHandbookOpenItemValue chapter)
            return;
        // A closed chapter only gives a message, and the selection in the model stays as it was.
        if (chapter.handbookOpenInfoValue.openF != 1)
        {
            LabelAlert.Show($"{chapter.xmlHandbook.info}未开放");
            return;
        }

        (mModel.SelectedHandbookId, mModel.SelectedHandbookType) = (chapter.xmlHandbook.id, treasures);
        Turn(chapter.xmlHandbook.info, isDetail: true);
        // Show reads the chapter and its type from the model, so both are stored before this call.
        mDetail.Show();
    }

    /// <summary>
    /// Keeps the two pages exclusive: the back button goes with the detail, the chapters are shown
    /// without it.
    /// </summary>
    void Turn(string page, bool isDetail)
    {
        mTitle.Text = page;
        mBack.Active = mDetail.Object.Active = isDetail;
        mChapters.Object.Active = !isDetail;
    }
}
