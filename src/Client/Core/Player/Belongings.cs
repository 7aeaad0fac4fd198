namespace Sixfold;

/// <summary>
/// Everything of one kind that the player owns, in the order in which it came. Screens hold the stored records themselves.
/// </summary>
sealed class Belongings<T> where T : class, new()
{
    public List<T> Items { get; } = [];

    /// <summary>Tells records apart.</summary>
    public required Func<T, int> Key { get; init; }

    /// <summary>Sets the count of a record that goes to 0, for screens that still show it.</summary>
    public Action<T>? Empty { get; init; }

    /// <summary>The store's own part of it, before anybody hears of the change.</summary>
    public Action<T>? Added { get; set; }

    public Action<T>? Removed { get; set; }

    public T? Find(int key)
    {
        foreach (var item in Items)
            if (Key(item) == key)
                return item;
        return null;
    }

    /// <summary>What is known already came before, by a push or another reply.</summary>
    public void Add(T? item)
    {
        if (item is null || Find(Key(item)) is not null)
            return;
        Items.Add(item);
        Added?.Invoke(item);
        News.Tell(new Change<T>(null, item));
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
        News.Tell(new Change<T>(item, null));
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

    /// <summary>Changes a stored record, if there is one, and tells everybody what it was and is.</summary>
    public T? Update(int key, Action<T> change)
    {
        if (Find(key) is not { } stored)
            return null;
        var before = ObjectHelper.Copy(stored);
        change(stored);
        News.Tell(new Change<T>(before, stored));
        return stored;
    }

    /// <summary>What the server lists is all there is now. Who was there already stays the same record.</summary>
    public void Fill(object? listed)
    {
        if (Items.Count == 0 || listed is not object?[] rows)
        {
            ObjectHelper.SetValue(Items, listed);
            return;
        }

        var known = Items.DistinctBy(Key).ToDictionary(Key);
        Items.Clear();
        foreach (var row in rows.OfType<ASObject>())
        {
            var item = ObjectHelper.Get<T>(row);
            if (known.Remove(Key(item), out var stored))
                ObjectHelper.SetValue(item = stored, row);
            Items.Add(item);
        }

        foreach (var gone in known.Values)
            Empty?.Invoke(gone);
    }
}
