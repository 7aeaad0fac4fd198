namespace Sixfold;

/// <summary>
/// Everything of one kind that the player owns, in the order in which it came. Screens hold the stored records themselves.
/// </summary>
sealed class Belongings<T> where T : class
{
    public List<T> Items { get; set; } = [];

    /// <summary>Tells records apart.</summary>
    public required Func<T, int> Key { get; init; }

    /// <summary>Sets the count of a record that goes to 0, for screens that still show it.</summary>
    public Action<T>? Empty { get; init; }

    public Action<T>? Added { get; set; }

    public Action<T>? Removed { get; set; }

    public T? Find(int key)
    {
        foreach (var item in Items)
            if (Key(item) == key)
                return item;
        return null;
    }

    public void Add(T? item)
    {
        if (item is null || Items.Contains(item, ReferenceEqualityComparer.Instance))
            return;
        Items.Add(item);
        Added?.Invoke(item);
    }

    public void Add(List<T>? items)
    {
        foreach (var item in items ?? [])
            Add(item);
    }

    public void Remove(int key)
    {
        if (Find(key) is not { } item)
            return;
        Empty?.Invoke(item);
        Items.Remove(item);
        Removed?.Invoke(item);
    }

    public void Remove(T? item)
    {
        if (item is not null)
            Remove(Key(item));
    }

    public void Remove(List<T>? items)
    {
        // The caller may hand over the stored list itself.
        foreach (var item in items?.ToArray() ?? [])
            Remove(item);
    }

    /// <summary>These are all there are now. Update changes the stored record that belongs to one of them; none when there is no such record.</summary>
    public void Replace(List<T> all, Func<T, T?> update)
    {
        foreach (var item in all)
            if (update(item) is null)
                Add(item);
        var keys = all.Select(Key).ToHashSet();
        Remove(Items.FindAll(item => !keys.Contains(Key(item))));
    }
}
