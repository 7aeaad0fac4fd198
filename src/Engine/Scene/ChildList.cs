/*
 * Keeps children in an array that is copied only when a change could disturb a loop. GetEnumerator
 * hands out the array itself with its present count and marks it as lent; the next Insert or
 * Remove then goes through Renew, which leaves the old array to the loops and works on a new one.
 */
using System.Collections;

namespace Sixfold.Engine;

/// <summary>
/// Ordered children. A loop over them sees the list as it was when the loop began, so it may add, move and destroy.
/// </summary>
public sealed class ChildList : IReadOnlyList<SceneObject>
{
    SceneObject[] items = [];
    int count;
    bool isLent;

    public int Count => count;

    public SceneObject this[int index] => index < count ? items[index] : throw new ArgumentOutOfRangeException(nameof(index));

    public int IndexOf(SceneObject child) => Array.IndexOf(items, child, 0, count);

    public Enumerator GetEnumerator()
    {
        // The mark is not taken back when a loop ends, so the first change after it pays for one
        // copy. An empty list has nothing to protect.
        isLent = count > 0;
        return new Enumerator(items, count);
    }

    IEnumerator<SceneObject> IEnumerable<SceneObject>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal void Insert(int index, SceneObject child)
    {
        if (isLent || count == items.Length)
            Renew(count == items.Length ? Math.Max(4, count * 2) : items.Length);
        Array.Copy(items, index, items, index + 1, count - index);
        items[index] = child;
        count++;
    }

    internal bool Remove(SceneObject child)
    {
        var index = IndexOf(child);
        if (index < 0)
            return false;
        if (isLent)
            Renew(items.Length);
        // The count drops first: removing index 1 of 5 moves 4 - 1 = 3 items down.
        Array.Copy(items, index + 1, items, index, --count - index);
        // Lets go of the child, which the spare slot would otherwise keep in memory.
        items[count] = null!;
        return true;
    }

    void Renew(int size)
    {
        Array.Resize(ref items, size);
        // Resize keeps the same array when the size is unchanged, so a lent one needs the clone.
        if (isLent)
            items = (SceneObject[])items.Clone();
        isLent = false;
    }

    public struct Enumerator(SceneObject[] items, int count) : IEnumerator<SceneObject>
    {
        int index = -1;

        public readonly SceneObject Current => items[index];

        readonly object IEnumerator.Current => Current;

        public bool MoveNext() => ++index < count;

        public void Reset() => index = -1;

        public readonly void Dispose()
        {
        }
    }
}
