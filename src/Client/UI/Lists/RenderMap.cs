namespace Sixfold;

/// <summary>Which cell shows an item. Nothing shows an empty item.</summary>
sealed class RenderMap
{
    readonly Dictionary<object, UIItemRenderer> cells = [];

    public UIItemRenderer? Find(object? item) => item is null ? null : cells.GetValueOrDefault(item).Live();

    /// <summary>False when another cell shows it already.</summary>
    public bool TryAdd(object? item, UIItemRenderer cell) => item is null || cells.TryAdd(item, cell);

    public void Clear() => cells.Clear();

    /// <summary>Forgets what a cell shows.</summary>
    public void Forget(UIItemRenderer cell)
    {
        if (cell.Data is { } item && cells.TryGetValue(item, out var shown) && ReferenceEquals(shown, cell))
            cells.Remove(item);
    }
}
