namespace Sixfold;

/// <summary>Pages side by side, which the player turns by hand or by their numbers.</summary>
sealed class PageTurner
{
    readonly UIListContent mPages;
    readonly UIListContent mNumbers;
    readonly Action<int> mTurned;

    ListCollection mEntries = new();

    /// <param name="pages">It stops at one page after the other.</param>
    /// <param name="pageOf">Which page a cell shows, from 1; 0 for none.</param>
    /// <param name="turned">Called with the page that the player has turned to.</param>
    public PageTurner(UIListContent pages, UIListContent numbers, Func<SceneObject, int> pageOf, Action<int> turned)
    {
        (mPages, mNumbers, mTurned) = (pages, numbers, turned);
        pages.Object.Get<CentreOnChild>()!.Picked.Add(cell =>
        {
            if (pageOf(cell) is > 0 and var page && page != Page)
                Turn(page);
        });
        numbers.eventHandler = (_, entry) => Turn(((ASObject)entry!).Int("page"));
    }

    public int Page { get; private set; } = 1;

    /// <summary>Begins with other pages.</summary>
    public void Fill(ListCollection pages, int region)
    {
        mPages.DataProvider = pages;
        mEntries = new ListCollection(Enumerable.Range(1, pages.Count).Select(page => CopperBtnPageItemRenderer.Entry(page, region, Page)).ToArray());
        mNumbers.DataProvider = mEntries;
    }

    public void Show(int page)
    {
        Page = page;
        foreach (ASObject entry in mEntries)
        {
            entry["is_on"] = page;
            mEntries.UpdateItem(entry);
        }

        mPages.MoveTo(page - 1);
        mNumbers.MoveTo(page - 1);
    }

    void Turn(int page)
    {
        Show(page);
        mTurned(page);
    }
}
