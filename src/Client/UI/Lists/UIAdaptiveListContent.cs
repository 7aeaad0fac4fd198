/*
 * Collects where each item begins in mChildPosArr, by which UpdateContent places cells as it
 * recycles them. CalculateBounds starts the measuring with a copy of the first cell, and each
 * report to Measured records a length, extends the bounds and starts the next item. ResetContent
 * binds the pool to the first items, and ResetPosComplete places those cells from their own
 * lengths, without waiting for the measuring to end.
 */
namespace Sixfold;

/// <summary>
/// A list whose cells are as long as their data needs. Every item is measured once with a hidden cell, one each frame.
/// <see cref="UIListContent.itemSize"/> is here how far from the window's middle a cell is recycled.
/// </summary>
[ForScripts]
public class UIAdaptiveListContent : UIListContent
{
    /// <summary>Between two cells.</summary>
    public int Gap;

    float mPanelMaxSize;
    int mPosCount;
    /// <summary>
    /// Index of the item that is being measured.
    /// </summary>
    int mMSzieCount;
    /// <summary>
    /// Entry i is where item i begins. With Gap 10 and lengths 50 and 80 it grows to 0, 60, 150.
    /// </summary>
    List<float> mChildPosArr = [];
    readonly Dictionary<SceneObject, int> mShownIndex = [];
    SceneObject? mSnapItemRenderer;

    protected override void CalculateBounds()
    {
        mSnapItemRenderer.Live()?.Destroy();
        if (Count == 0 || mChildren.Count == 0)
            return;
        mMSzieCount = 0;
        mPanelMaxSize = Gap;
        mChildPosArr = [0];
        // The start is known at once; the end moves on with every item that is measured.
        SetBounds(mPanelMaxSize);
        // Beside the list and unseen, so that neither bounds nor touches know of it.
        mSnapItemRenderer = mChildren[0].Copy(Object.Parent, "Measure");
        mSnapItemRenderer.Position = new Vector2(0, 10000);
        mSnapItemRenderer.Active = true;
        Measure(mSnapItemRenderer.Get<UIAdaptiveItemRenderer>()!);
    }

    void Measure(UIAdaptiveItemRenderer cell)
    {
        // Set before the data, so that a report made during that assignment is heard.
        cell.commitHandler = Measured;
        cell.Data = DataProvider![mMSzieCount];
    }

    void Measured(string type, object? data)
    {
        if (type != UIAdaptiveItemRenderer.Datainvalid || mSnapItemRenderer.Live() is not { } snap)
            return;
        // The list may have become shorter while this item was measured.
        if (Count < mMSzieCount + 1)
        {
            snap.Destroy();
            return;
        }

        mPanelMaxSize += LengthOf(snap);
        mChildPosArr.Add(mPanelMaxSize);
        SetBounds(mPanelMaxSize);
        if (mMSzieCount == Count - 1)
        {
            snap.Destroy();
            return;
        }

        mPanelMaxSize += Gap;
        mMSzieCount++;
        var old = snap.Get<UIAdaptiveItemRenderer>()!;
        // Cut off first, so that a late report from the old renderer can't count for the next
        // item.
        old.commitHandler = null;
        old.Destroy();
        Measure((UIAdaptiveItemRenderer)snap.Add(old.GetType()));
    }

    protected override void ResetContent()
    {
        mRenderMap.Clear();
        mShownIndex.Clear();
        mPosCount = 0;
        for (var i = 0; i < mChildren.Count; i++)
        {
            UpdateItem(mChildren[i], i);
            if (mChildren[i].Get<UIAdaptiveItemRenderer>() is { } cell)
                cell.commitHandler = ResetPosComplete;
        }

        mWindow!.Scroll?.Reset();
    }

    protected virtual void ResetPosComplete(string type, object? data)
    {
        if (type != UIAdaptiveItemRenderer.Datainvalid)
            return;
        if (mChildren.Find(child => ReferenceEquals(child.Get<UIItemRenderer>()?.Data, data)) is not { } shown)
            return;
        Lengthen(shown);
        mPosCount++;
        // The last cell's length moves no other, so one report fewer is enough: 7 cells with 3
        // items are placed at the second. Later reports don't match, and leave recycled cells
        // where they are.
        if (mPosCount != Math.Max(1, Math.Min(Count, mChildren.Count) - 1))
            return;
        float offset = 0;
        foreach (var child in mChildren)
        {
            child.Position = At(offset);
            offset += LengthOf(child);
        }
    }

    protected override void UpdateContent()
    {
        var centre = Along(mWindow!.Centre);
        foreach (var child in mChildren)
        {
            var shown = mShownIndex.GetValueOrDefault(child);
            // Moves in steps of the pool's length, so that no two cells get the same item. With 7
            // cells, itemSize 500 and the middle at 1200, item 1 at 600 is too far back, and its
            // cell goes on to item 8 if there is one.
            var index = shown;
            // A long jump may be several pools wide.
            while (centre - OffsetOf(index) > itemSize && index + mChildren.Count < Count)
                index += mChildren.Count;
            while (centre - OffsetOf(index) < -itemSize && index - mChildren.Count >= 0)
                index -= mChildren.Count;
            if (index == shown)
                continue;
            child.Position = At(OffsetOf(index));
            UpdateItem(child, index);
        }
    }

    protected override void UpdateItem(SceneObject child, int index)
    {
        mShownIndex[child] = index;
        base.UpdateItem(child, index);
    }

    float OffsetOf(int index) => index < mChildPosArr.Count ? mChildPosArr[index] : 0;

    float LengthOf(SceneObject cell) => cell.Get<Widget>() is { } widget ? IsAcross ? widget.Width : widget.Height : 0;

    /// <summary>
    /// Makes the gap part of the cell's size, so that ResetPosComplete gets it through LengthOf.
    /// Measured adds it separately; both must agree, or cells would shift when recycled.
    /// </summary>
    void Lengthen(SceneObject cell)
    {
        if (cell.Get<Widget>() is { } widget)
            widget.Size += IsAcross ? new Vector2(Gap, 0) : new Vector2(0, Gap);
    }
}
