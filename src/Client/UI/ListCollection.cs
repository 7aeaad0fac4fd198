using System.Collections;

namespace Sixfold;

/// <summary>
/// A list that tells its views when an element is added, removed or marked as changed through it.
/// Everything else, and every change through its base types, is silent.
/// </summary>
[ForScripts]
public sealed class ListCollection : ArrayList
{
    /// <summary>Above 0 when the left one belongs after the right one.</summary>
    public delegate int CompareFunc(object? left, object? right);

    public ListCollection()
    {
    }

    public ListCollection(ICollection elements) : base(elements)
    {
    }

    public event DataChangeHandler? OnAddItem;
    public event DataChangeHandler? OnRemoveItem;
    public event DataChangeHandler? OnUpdateItem;

    /// <summary>Hands over the list itself, which is empty by then.</summary>
    public event DataChangeHandler? OnClearItem;

    public new int Add(object? value)
    {
        var index = base.Add(value);
        OnAddItem?.Invoke(value);
        return index;
    }

    /// <summary>Tells the views also when there was no such element.</summary>
    public new void Remove(object? value)
    {
        base.Remove(value);
        OnRemoveItem?.Invoke(value);
    }

    public new void RemoveAt(int index)
    {
        var value = this[index];
        base.RemoveAt(index);
        OnRemoveItem?.Invoke(value);
    }

    public new void Clear()
    {
        base.Clear();
        OnClearItem?.Invoke(this);
    }

    /// <summary>Has the views draw this element again.</summary>
    public void UpdateItem(object? value)
    {
        if (value is not null)
            OnUpdateItem?.Invoke(value);
    }

    /// <summary>
    /// Keeps the order of elements that compare equal. Only "above 0" is asked for, so comparers that answer just 0 and 1 sort as well.
    /// </summary>
    public void Sort(CompareFunc comparer)
    {
        var from = ToArray();
        var to = new object?[from.Length];
        for (var width = 1; width < from.Length; width *= 2)
        {
            for (var start = 0; start < from.Length; start += 2 * width)
                Merge(from, to, start, Math.Min(start + width, from.Length), Math.Min(start + 2 * width, from.Length), comparer);
            (from, to) = (to, from);
        }

        for (var i = 0; i < from.Length; i++)
            this[i] = from[i];
    }

    static void Merge(object?[] from, object?[] to, int left, int middle, int end, CompareFunc comparer)
    {
        var right = middle;
        for (var i = left; i < end; i++)
            to[i] = right >= end || (left < middle && comparer(from[left], from[right]) <= 0) ? from[left++] : from[right++];
    }
}
