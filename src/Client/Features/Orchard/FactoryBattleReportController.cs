namespace Sixfold;

/// <summary>Who came for whose trees, and how that ended.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryBattleReportView")]
public sealed class FactoryBattleReportController : Controller
{
    public Template row;

    [Child("ScrollView")] Panel mPanel;
    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("Empty")] SceneObject mEmpty;

    readonly FactoryModel mFactoryModel = ModelManager.GetModel<FactoryModel>();
    readonly List<CopperMailVO> mReports = [];
    PageCount mPages = new();

    protected override void OnStart()
    {
        mListContent.ItemRenderer = row;
        mListContent.eventHandler = (_, report) => Handler((CopperMailVO)report!);
        this.Observe(mFactoryModel, FactoryTypeEvent.OPEN_FACTORY_MAIL_SUCCEED, reports => OpenFactoryMailSucceed((List<CopperMailVO>)reports!));
        Begin();
    }

    /// <summary>From the first page again.</summary>
    public void Begin()
    {
        mPages = new PageCount();
        mFactoryModel.DoOpenFactoryMail(mPages.Page);
    }

    public void OpenFactoryMailSucceed(List<CopperMailVO> reports)
    {
        var before = mPages.Page == 1 ? 0 : mReports.Count;
        if (before == 0)
            mReports.Clear();
        else if (reports.Count == 0)
            LabelAlert.Show("没有更多的邮件");
        mReports.AddRange(reports);
        mPages.Take(reports.Count);
        mEmpty.Active = mReports.Count == 0;
        mListContent.DataProvider = new ListCollection(mPages.HasMore ? [.. mReports, new CopperMailVO { moreType = 1 }] : mReports.ToArray());
        ListPaging.GoOn(mListContent, mPanel, before);
    }

    void Handler(CopperMailVO report)
    {
        if (report.moreType == 1)
            mFactoryModel.DoOpenFactoryMail(mPages.Next());
        else if (report.battle_key.Length > 0)
            ModelManager.GetModel<BattleModel>().StartFactoryBattleReportBattle(report.battle_key);
    }
}
