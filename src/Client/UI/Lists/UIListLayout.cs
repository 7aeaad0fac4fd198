namespace Sixfold;

/// <summary>
/// A recycling list that keeps its scroll position when items come and go. The pool follows from the sizes of view and cell;
/// an invisible widget named "Bounds" spans the whole content, so that the scroll view measures the right length.
/// Scripts can make and bind the cells themselves.
/// </summary>
[ForScripts]
public abstract class UIListLayout : RecyclingList
{
    TypeEventHandler? mEventHandler;
    Widget? mBounds;
    int mDataCount;

    /// <summary>Hears each new cell; with it the scripts say how many items there are.</summary>
    public Action<SceneObject>? onCreate;

    /// <summary>Binds a cell in place of its renderer: the cell, and its item's number from 1.</summary>
    public Action<SceneObject, int>? onUpdate;

    public TypeEventHandler? EventHandler
    {
        set
        {
            if (value == mEventHandler)
                return;
            mEventHandler = value;
            foreach (var child in mChildren)
                if (child.Get<UIItemRenderer>() is { } cell)
                    cell.eventHandler = value;
        }
    }

    /// <summary>Can be set only while <see cref="onCreate"/> is.</summary>
    public int DataCount
    {
        get => onCreate is not null ? mDataCount : base.Count;
        set
        {
            if (onCreate is not null)
                mDataCount = value;
        }
    }

    protected sealed override int Count => DataCount;

    /// <summary>Several cells across the scroll axis.</summary>
    protected virtual bool IsGrid => false;

    protected override void OnStart()
    {
        mBounds = new SceneObject("Bounds", Object).Add<Widget>();
        mBounds.Pivot = Pivot.TopLeft;
        base.OnStart();
    }

    /// <summary>Room before the first cell; its measured size is given.</summary>
    protected virtual float Margin(Vector2 cell) => 0;

    /// <summary>Size of the whole content; the first cell's measured size is given.</summary>
    protected abstract Vector2 ContentSize(Vector2 cell);

    protected override void CalculateBounds()
    {
        var (corner, size) = (Vector2.Zero, new Vector2(2));
        if (mChildren.Count > 0)
        {
            var cell = Widget.Measure(mChildren[0], mChildren[0]);
            (corner, size) = (new Vector2(cell.Low.X, cell.High.Y + Margin(cell.Size)), ContentSize(new Vector2(MathF.Truncate(cell.Size.X), MathF.Truncate(cell.Size.Y))));
        }

        if (mBounds == null || (mBounds.Object.Position == corner && mBounds.Size == size))
            return;
        mBounds.Size = size;
        mBounds.Object.Position = corner;
        mWindow!.Scroll?.MeasureAgain();
    }

    protected override void Prepare(SceneObject child)
    {
        if (onCreate is not null)
            onCreate(child);
        else if (child.Get<UIItemRenderer>() is { } cell)
            cell.eventHandler = mEventHandler;
    }

    /// <summary>After items came or went: the cells that ran past the end go back, and the view eases within its new length.</summary>
    protected virtual void RefreshContent()
    {
        mRenderMap.Clear();
        var centre = mWindow!.Centre;
        foreach (var child in mChildren)
        {
            if (IsGrid)
                Recycle(child, centre);
            while (CalculateIndex(child.Position) >= Count && Along(child.Position) >= Span)
                child.Position -= At(Span);
            var index = CalculateIndex(child.Position);
            child.Active = index < Count;
            UpdateItem(child, index);
        }

        mWindow.Scroll?.EaseBack();
    }

    protected override void UpdateItem(SceneObject child, int index)
    {
        if (index >= Count)
            return;
        if (onUpdate is not null)
        {
            onUpdate(child, index + 1);
            return;
        }

        if (child.Get<UIItemRenderer>() is not { } cell || DataProvider is not { } items)
            return;
        mRenderMap.Forget(cell);
        if (mRenderMap.TryAdd(items[index], cell))
            cell.Data = items[index];
        else
            Logger.LogWarning("Duplicate data in data provider.");
    }

    protected override void OnAddItem(object? data) => Refresh();

    protected override void OnRemoveItem(object? data) => Refresh();

    protected override void OnUpdateItem(object? data)
    {
        if (onUpdate is null)
            base.OnUpdateItem(data);
    }

    void Refresh()
    {
        if (!mIsStart)
            return;
        CalculateBounds();
        RefreshContent();
    }
}
