namespace Sixfold;

/// <summary>
/// A scrolling list of any length through a fixed pool of cells. A cell that leaves the window by more than half the pool's length
/// comes in again at the other end.
/// </summary>
[ForScripts]
public abstract class RecyclingList : Component
{
    ListCollection? mDataProvider;
    [Copied] Template? mItemRenderer;
    bool mInvalidRenderer;
    bool mInvalidData;

    private protected ListWindow? mWindow;
    private protected readonly RenderMap mRenderMap = new();
    protected readonly List<SceneObject> mChildren = [];
    protected bool mIsStart;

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

    protected virtual int Count => mDataProvider?.Count ?? 0;

    protected virtual bool IsAcross => mWindow is { IsAcross: true };

    /// <summary>Length of the pool along the scroll axis.</summary>
    protected abstract float Span { get; }

    public void InvalidateRender()
    {
        mInvalidRenderer = true;
        Revalidate();
    }

    public void InvalidateData()
    {
        mInvalidData = true;
        Revalidate();
    }

    /// <summary>Binds all cells anew while the player stays where he reads.</summary>
    internal void BindAnew()
    {
        if (mWindow?.Scroll is { } scroll)
            scroll.KeepPlace(InvalidateData);
        else
            InvalidateData();
    }

    /// <summary>Makes the pool anew. Its cells stay hidden until they are bound.</summary>
    public void CommitRender()
    {
        foreach (var child in mChildren)
            child.Destroy();
        mChildren.Clear();
        mRenderMap.Clear();
        if (mItemRenderer is null)
            return;
        for (var count = CalculateChindrenCount(); count > 0; count--)
        {
            var child = mItemRenderer.Make(Object);
            Prepare(child);
            child.Active = false;
            mChildren.Add(child);
        }
    }

    /// <summary>Binds all cells anew, from the first item on.</summary>
    public virtual void CommitData()
    {
        ShowCells();
        CalculateBounds();
        ResetContent();
    }

    protected override void OnStart()
    {
        mWindow = new ListWindow(Object, UpdateContent);
        mIsStart = true;
        mInvalidRenderer = mItemRenderer is not null;
        Enabled = false;
        Revalidate();
    }

    protected override void OnDestroyed()
    {
        Listen(false);
        mDataProvider = null;
    }

    /// <summary>Size of the pool.</summary>
    protected abstract int CalculateChindrenCount();

    protected abstract int CalculateIndex(Vector2 position);

    protected abstract Vector2 PositionOf(int index);

    /// <summary>Tells the scroll view how far the content reaches.</summary>
    protected abstract void CalculateBounds();

    /// <summary>Gives a new cell what it needs besides its data.</summary>
    protected abstract void Prepare(SceneObject child);

    protected virtual void Revalidate()
    {
        if (!mIsStart)
            return;
        if (mInvalidRenderer)
        {
            mInvalidRenderer = false;
            CommitRender();
        }

        if (mInvalidData)
        {
            mInvalidData = false;
            CommitData();
        }
    }

    /// <summary>Called on every move of the window.</summary>
    protected virtual void UpdateContent()
    {
        var centre = mWindow!.Centre;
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

        if (!SocketManager.IsUnasked)
            mWindow!.Scroll?.Reset();
        else if (mWindow!.Scroll?.EaseBack(instant: true) != true)
            UpdateContent();
    }

    protected virtual void UpdateItem(SceneObject child, int index)
    {
        if (index >= Count || child.Get<UIItemRenderer>() is not { } cell)
            return;
        mRenderMap.Forget(cell);
        cell.Data = mDataProvider![index];
        mRenderMap.TryAdd(cell.Data, cell);
    }

    protected virtual void OnAddItem(object? data) => InvalidateData();

    protected virtual void OnRemoveItem(object? data) => InvalidateData();

    protected virtual void OnUpdateItem(object? data) => mRenderMap.Find(data)?.InvalidNow();

    /// <summary>Moves a cell that lies more than half the pool from the middle to the other end, if an item belongs there.</summary>
    protected bool Recycle(SceneObject child, Vector2 centre)
    {
        var distance = Along(child.Position - centre);
        if (MathF.Abs(distance) <= Span / 2)
            return false;
        // A long jump may be several pools wide.
        var moved = child.Position - At(MathF.Round(distance / Span) * Span);
        if (Along(moved) < 0 || CalculateIndex(moved) >= Count)
            return false;
        child.Position = moved;
        return true;
    }

    /// <summary>Distance from the list's start along the scroll axis.</summary>
    protected float Along(Vector2 point) => IsAcross ? point.X : -point.Y;

    protected Vector2 At(float distance) => IsAcross ? new Vector2(distance, 0) : new Vector2(0, -distance);

    void OnClearItem(object? data) => ShowCells();

    void ShowCells()
    {
        for (var i = 0; i < mChildren.Count; i++)
            mChildren[i].Active = i < Count;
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
