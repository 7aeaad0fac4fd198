namespace Sixfold;

/// <summary>
/// A recycling list that keeps its scroll position when items come and go. The pool follows from the sizes of view and cell;
/// an invisible widget named "Bounds" spans the whole content, so that the scroll view measures the right length.
/// Scripts can make and bind the cells themselves.
/// </summary>
[ForScripts]
public abstract class UIListLayout : Component
{
    TypeEventHandler? mEventHandler;
    Template? mItemRenderer;
    ListCollection? mDataProvider;
    Widget? mBounds;
    bool mIsStart;
    bool mInvalidateRender;
    bool mInvalidateData;
    int mDataCount;
    readonly RenderMap mRenderMap = new();

    protected readonly List<SceneObject> mChildren = [];
    private protected ListWindow? mWindow;

    /// <summary>Hears each new cell; with it the scripts say how many items there are.</summary>
    public Action<SceneObject>? onCreate;

    /// <summary>Binds a cell in place of its renderer: the cell, and its item's number from 1.</summary>
    public Action<SceneObject, int>? onUpdate;

    public ListCollection? DataProvider
    {
        get => mDataProvider;
        set
        {
            Listen(false);
            mDataProvider = value;
            Listen(true);
            InvalidateData();
        }
    }

    public Template? ItemRenderer
    {
        get => mItemRenderer;
        set
        {
            if (ReferenceEquals(value, mItemRenderer))
                return;
            mItemRenderer = value;
            InvalidateRender();
        }
    }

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
        get => onCreate is not null ? mDataCount : mDataProvider?.Count ?? 0;
        set
        {
            if (onCreate is not null)
                mDataCount = value;
        }
    }

    public void InvalidateRender()
    {
        mInvalidateRender = true;
        if (mIsStart)
            CommitPending();
    }

    public void InvalidateData()
    {
        mInvalidateData = true;
        if (mIsStart)
            CommitPending();
    }

    public void CommitData()
    {
        Cull();
        ResizeBounds();
        ResetContent();
    }

    public void CommitRender()
    {
        foreach (var child in mChildren)
            child.Destroy();
        mChildren.Clear();
        mRenderMap.Clear();
        if (mItemRenderer is null)
            return;
        for (var count = CalculateChindrenCount(); count > 0; count--)
            mChildren.Add(MakeCell(mItemRenderer));
    }

    protected override void OnStart()
    {
        mWindow = new ListWindow(Object, UpdateContent);
        mBounds = new SceneObject("Bounds", Object).Add<Widget>();
        mBounds.Pivot = Pivot.TopLeft;
        mIsStart = true;
        CommitPending();
    }

    protected override void OnDestroyed()
    {
        Listen(false);
        mDataProvider = null;
    }

    protected abstract int CalculateChindrenCount();

    protected abstract int CalculateIndex(Vector2 position);

    protected abstract Vector2 PositionOf(int index);

    /// <summary>Size of the whole content; the first cell's measured size is given.</summary>
    protected abstract Vector2 ContentSize(Vector2 cell);

    /// <summary>Length of the pool along the scroll axis.</summary>
    protected abstract float Span { get; }

    protected abstract bool IsAcross { get; }

    /// <summary>The top left corner of the content, and its size.</summary>
    protected virtual (Vector2 Corner, Vector2 Size) CalculateBounds()
    {
        if (mChildren.Count == 0)
            return (Vector2.Zero, new Vector2(2));
        var cell = Widget.Measure(mChildren[0], mChildren[0]);
        return (new Vector2(cell.Low.X, cell.High.Y), ContentSize(new Vector2(MathF.Truncate(cell.Size.X), MathF.Truncate(cell.Size.Y))));
    }

    protected virtual Vector2 CalculateCenter() => mWindow!.Centre;

    /// <summary>Called on every move of the window.</summary>
    protected virtual void UpdateContent()
    {
        var centre = CalculateCenter();
        foreach (var child in mChildren)
            if (Recycle(child, centre))
                UpdateItem(child, CalculateIndex(child.Position));
    }

    protected virtual void ResetContent()
    {
        mRenderMap.Clear();
        for (var i = 0; i < mChildren.Count; i++)
        {
            mChildren[i].Position = PositionOf(i);
            UpdateItem(mChildren[i], i);
        }

        mWindow!.Scroll?.Reset();
    }

    /// <summary>After items came or went: the cells that ran past the end go back, and the view eases within its new length.</summary>
    protected virtual void RefreshContent()
    {
        mRenderMap.Clear();
        var centre = CalculateCenter();
        foreach (var child in mChildren)
        {
            if (IsGrid)
                Recycle(child, centre);
            while (CalculateIndex(child.Position) >= DataCount && Distance(child.Position) >= Span)
                child.Position -= AlongAxis(Span);
            var index = CalculateIndex(child.Position);
            child.Active = index < DataCount;
            UpdateItem(child, index);
        }

        mWindow!.Scroll?.EaseBack();
    }

    protected virtual void UpdateItem(SceneObject child, int index)
    {
        if (index >= DataCount)
            return;
        if (onUpdate is not null)
        {
            onUpdate(child, index + 1);
            return;
        }

        if (child.Get<UIItemRenderer>() is not { } cell || mDataProvider is null)
            return;
        mRenderMap.Forget(cell);
        if (mRenderMap.TryAdd(mDataProvider[index], cell))
            cell.Data = mDataProvider[index];
        else
            Logger.LogWarning("Duplicate data in data provider.");
    }

    protected virtual void OnAddItem(object? data) => Refresh();

    protected virtual void OnRemoveItem(object? data) => Refresh();

    protected virtual void OnUpdateItem(object? data)
    {
        if (onUpdate is null)
            mRenderMap.Find(data)?.InvalidNow();
    }

    /// <summary>Several cells across the scroll axis.</summary>
    protected virtual bool IsGrid => false;

    void OnClearItem(object? data) => Cull();

    void Refresh()
    {
        if (!mIsStart)
            return;
        ResizeBounds();
        RefreshContent();
    }

    /// <summary>Moves a cell that lies more than half the pool from the middle to the other end, if an item belongs there.</summary>
    bool Recycle(SceneObject child, Vector2 centre)
    {
        var distance = Distance(child.Position - centre);
        if (MathF.Abs(distance) <= Span / 2)
            return false;
        // A long jump may be several pools wide.
        var moved = child.Position - AlongAxis(MathF.Round(distance / Span) * Span);
        if (Distance(moved) < 0 || CalculateIndex(moved) >= DataCount)
            return false;
        child.Position = moved;
        return true;
    }

    /// <summary>How far a point lies from the start along the scroll axis.</summary>
    float Distance(Vector2 point) => IsAcross ? point.X : -point.Y;

    Vector2 AlongAxis(float length) => IsAcross ? new Vector2(length, 0) : new Vector2(0, -length);

    SceneObject MakeCell(Template template)
    {
        var child = template.Make(Object);
        if (onCreate is not null)
            onCreate(child);
        else if (child.Get<UIItemRenderer>() is { } cell)
            cell.eventHandler = mEventHandler;
        return child;
    }

    void CommitPending()
    {
        if (mInvalidateRender)
        {
            mInvalidateRender = false;
            CommitRender();
        }

        if (mInvalidateData)
        {
            mInvalidateData = false;
            CommitData();
        }
    }

    void Cull()
    {
        for (var i = 0; i < mChildren.Count; i++)
            mChildren[i].Active = i < DataCount;
    }

    void ResizeBounds()
    {
        var (corner, size) = CalculateBounds();
        if (mBounds == null || (mBounds.Object.Position == corner && mBounds.Size == size))
            return;
        mBounds.Size = size;
        mBounds.Object.Position = corner;
        mWindow!.Scroll?.MeasureAgain();
    }

    void Listen(bool on)
    {
        if (mDataProvider is not { } collection)
            return;
        if (on)
        {
            collection.OnAddItem += OnAddItem;
            collection.OnRemoveItem += OnRemoveItem;
            collection.OnUpdateItem += OnUpdateItem;
            collection.OnClearItem += OnClearItem;
            return;
        }

        collection.OnAddItem -= OnAddItem;
        collection.OnRemoveItem -= OnRemoveItem;
        collection.OnUpdateItem -= OnUpdateItem;
        collection.OnClearItem -= OnClearItem;
    }
}
