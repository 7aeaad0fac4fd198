namespace Sixfold;

/// <summary>Reports that come page by page, with a last row that asks for more.</summary>
sealed class ReportList : Component
{
    [Child("ScrollView")] Panel mPanel;
    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("Empty")] SceneObject mEmpty;

    readonly List<CopperMailVO> mReports = [];
    PageCount mPages = new();

    /// <summary>Pages that have come. One whose answer was lost is asked for again.</summary>
    public int Read { get; set; }

    /// <summary>Asks for a page.</summary>
    public Action<int>? Ask { get; set; }

    /// <summary>Shows the fight of that key.</summary>
    public Action<string>? Replay { get; set; }

    protected override void OnStart() => mListContent.eventHandler = (_, report) => OnRow((CopperMailVO)report!);

    /// <summary>Brings in what has happened meanwhile.</summary>
    public void AskAgain() => Questions.AskAgain(() => Ask?.Invoke(1));

    /// <summary>The first page replaces what there was, the others follow it.</summary>
    public void Show(List<CopperMailVO> page)
    {
        var before = Read > 1 ? mReports.Count : 0;
        if (before == 0)
        {
            mReports.Clear();
            mPages = new PageCount();
        }
        else if (page.Count == 0)
            LabelAlert.Show("没有更多的邮件");
        mReports.AddRange(page);
        mPages.Take(page.Count);
        mEmpty.Active = mReports.Count == 0;
        mListContent.DataProvider = new ListCollection(mPages.HasMore ? [.. mReports, new CopperMailVO { moreType = 1 }] : mReports.ToArray());
        ListPaging.GoOn(mListContent, mPanel, before);
    }

    void OnRow(CopperMailVO report)
    {
        if (report.moreType == 1)
            Ask?.Invoke(Read + 1);
        else if (report.battle_key.Length > 0)
            Replay?.Invoke(report.battle_key);
    }
}
