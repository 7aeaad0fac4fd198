using System.Collections;

namespace Sixfold;

/// <summary>Records that come in pages. What is known already is brought up to date, and a last row asks for more.</summary>
/// <param name="key">Tells the records apart.</param>
/// <param name="more">The last row.</param>
sealed class PagedList<T>(Func<T, int> key, T more) where T : class, new()
{
    readonly Dictionary<int, T> known = [];

    /// <summary>For the screen. It changes silently, since screens hear of the whole list at once.</summary>
    public ListCollection Rows { get; } = new();

    public int Count => known.Count;

    /// <summary>Whether the last row stands there.</summary>
    public bool HasMore
    {
        get => Rows is [.., T last] && last == more;
        set
        {
            if (value == HasMore)
                return;
            if (value)
                ((ArrayList)Rows).Add(more);
            else
                ((ArrayList)Rows).RemoveAt(Rows.Count - 1);
        }
    }

    public T? Find(int id) => known.GetValueOrDefault(id);

    /// <summary>Takes over one page.</summary>
    /// <returns>Whether something was new.</returns>
    public bool Merge(object?[] page)
    {
        var (before, hadMore) = (Count, HasMore);
        HasMore = false;
        foreach (var row in page)
        {
            var record = ObjectHelper.Get<T>(row);
            if (known.TryAdd(key(record), record))
                ((ArrayList)Rows).Add(record);
            else
                ObjectHelper.SetValue(known[key(record)], row);
        }

        HasMore = hadMore;
        return Count > before;
    }

    public void Remove(int id)
    {
        if (known.Remove(id, out var record))
            ((ArrayList)Rows).Remove(record);
    }

    /// <summary>The last row stays the last one.</summary>
    public void Sort(Comparison<T> compare)
    {
        var hadMore = HasMore;
        HasMore = false;
        Rows.Sort((left, right) => compare((T)left!, (T)right!));
        HasMore = hadMore;
    }
}
