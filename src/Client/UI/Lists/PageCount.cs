namespace Sixfold;

/// <summary>How far a list was read that the server sends in pages of ten.</summary>
sealed class PageCount
{
    const int PageSize = 10;

    /// <summary>The page that was asked for last, from 1.</summary>
    public int Page { get; private set; } = 1;

    /// <summary>Until a page comes that isn't full.</summary>
    public bool HasMore { get; private set; } = true;

    public int Next() => ++Page;

    /// <summary>Nothing came, and the same page is asked for the next time.</summary>
    public void StepBack() => Page = Math.Max(1, Page - 1);

    /// <param name="rows">Of the page that has come.</param>
    public void Take(int rows) => HasMore &= rows >= PageSize;
}
