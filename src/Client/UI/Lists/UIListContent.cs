namespace Sixfold;

/// <summary>
/// A scrolling list of any length through a fixed pool of cells. A cell that leaves the window by more than half the pool's length
/// comes in again at the other end. Every change of the collection shows the list from its first item again.
/// </summary>
[ForScripts]
public class UIListContent : Component
{
    const float animationTime = 0.2f;
    const float animationStep = 0.1f;

    /// <summary>From one cell to the next.</summary>
    public int itemSize = 100;

    /// <summary>Cells in the pool.</summary>
    public int childrenCount = 7;
    public VoidEventHandler? onValidate;

    ListCollection? mDataProvider;
    Template? mItemRenderer;
    string? mScriptName;
    TypeEventHandler? mHandler;
    bool mIsStart;
    bool mInvalidData;
    bool mInvalidRenderer;
    bool mInvalidAnimate;
    int mAnimateType = 1;

    private protected ListWindow? mWindow;
    private protected readonly RenderMap mRenderMap = new();
    protected readonly List<SceneObject> mChildren = [];

    public ListCollection? DataProvider
    {
        get => mDataProvider;
        set
        {
            if (!ReferenceEquals(value, mDataProvider))
            {
                Listen(mDataProvider, false);
                mDataProvider = value;
                Listen(mDataProvider, true);
            }

            InvalidDateNow();
        }
    }

    public Template? ItemRenderer
    {
        set
        {
            if (ReferenceEquals(value, mItemRenderer))
                return;
            mItemRenderer = value;
            InvalidRenderNow();
        }
    }

    /// <summary>Stored for scripts.</summary>
    public string? ScriptName
    {
        set => mScriptName = value;
    }

    /// <summary>Setting another one adds it to those the cells have.</summary>
    public TypeEventHandler? eventHandler
    {
        get => mHandler;
        set
        {
            if (value is null || value == mHandler)
                return;
            mHandler += value;
            HandOutHandler();
        }
    }

    protected int Count => mDataProvider?.Count ?? 0;

    protected bool IsAcross => mWindow is { IsAcross: true };

    public void ReplaceEventHandler(TypeEventHandler? handler)
    {
        mHandler = handler;
        HandOutHandler();
    }

    /// <summary>Adds a handler to the cells that exist now, not to later ones.</summary>
    public void AddEventHandler(TypeEventHandler handler)
    {
        if (mHandler is null || mChildren.Count == 0)
        {
            eventHandler = handler;
            return;
        }

        foreach (var child in mChildren)
            if (child.Get<UIItemRenderer>() is { } cell)
                cell.eventHandler += handler;
    }

    public void InvalidDateNow()
    {
        mInvalidData = true;
        Revalidate();
    }

    public void InvalidRenderNow()
    {
        mInvalidRenderer = true;
        Revalidate();
    }

    /// <summary>Lets the cells of a vertical list come in one after the other: 1 from the right, 2 from below.</summary>
    public void InvalidAnimateNow(int type)
    {
        mAnimateType = type;
        mInvalidAnimate = true;
        Revalidate();
    }

    /// <summary>Puts every cell that is still coming in where it belongs.</summary>
    public void ClearAnimate()
    {
        foreach (var child in mChildren)
            if (child.Get<Move>() is { } move)
            {
                child.Position = move.To;
                move.Destroy();
            }
    }

    protected override void OnStart()
    {
        mWindow = new ListWindow(Object, UpdateContent);
        mIsStart = true;
        Enabled = false;
        Revalidate();
    }

    protected override void OnDestroyed()
    {
        Listen(mDataProvider, false);
        mDataProvider = null;
    }

    /// <summary>Called on every move of the window.</summary>
    protected virtual void UpdateContent()
    {
        var centre = Along(mWindow!.Centre);
        var length = itemSize * mChildren.Count;
        foreach (var child in mChildren)
        {
            var place = Along(child.Position);
            var distance = place - centre;
            if (MathF.Abs(distance) <= length * 0.5f)
                continue;
            // A long jump may be several pools wide.
            var moved = place - MathF.Round(distance / length) * length;
            if (moved < 0 || moved >= itemSize * Count)
                continue;
            child.Position = At(moved);
            UpdateItem(child, (int)moved / itemSize, true);
        }
    }

    protected virtual void ResetPosition()
    {
        mRenderMap.Clear();
        for (var i = 0; i < mChildren.Count; i++)
        {
            mChildren[i].Position = At(i * itemSize);
            UpdateItem(mChildren[i], i, false);
        }

        mWindow!.Scroll?.Reset();
    }

    protected virtual void UpdateItem(SceneObject child, int index, bool checkOriginal)
    {
        if (index >= Count || child.Get<UIItemRenderer>() is not { } cell)
            return;
        if (checkOriginal)
            mRenderMap.Forget(cell);
        cell.Data = mDataProvider![index];
        mRenderMap.TryAdd(cell.Data, cell);
    }

    protected virtual void CalculateBounds()
    {
        if (mDataProvider is null)
            return;
        var cell = FirstCell.Size;
        SetBounds(itemSize * Count, Math.Max(0, itemSize - (IsAcross ? cell.X : cell.Y)) / 2);
    }

    Area FirstCell => mChildren.Count > 0 && mChildren[0].Get<Widget>() is { } widget ? widget.Area : default;

    /// <summary>Tells the scroll view how long the content is. It begins so far before the first cell's edge.</summary>
    protected void SetBounds(float length, float margin = 0)
    {
        if (mWindow!.Scroll is not UIListScrollView scroll)
            return;
        var first = FirstCell;
        var box = IsAcross
            ? new Area(new Vector2(length / 2 + first.Low.X - margin, 0), new Vector2(length, mWindow.Size.Y))
            : new Area(new Vector2(0, first.High.Y + margin - length / 2), new Vector2(mWindow.Size.X, length));
        scroll.CustomBounds = Area.Between(Object.PointIn(scroll.Object, box.Low), Object.PointIn(scroll.Object, box.High));
    }

    /// <summary>Distance from the list's start along the scroll axis.</summary>
    protected float Along(Vector2 point) => IsAcross ? point.X : -point.Y;

    protected Vector2 At(float distance) => IsAcross ? new Vector2(distance, 0) : new Vector2(0, -distance);

    void Revalidate()
    {
        if (!mIsStart)
            return;
        if (mInvalidRenderer)
        {
            mInvalidRenderer = false;
            BuildPool();
        }

        if (mInvalidData)
        {
            mInvalidData = false;
            CalculateBounds();
            ShowCells();
            ResetPosition();
            onValidate?.Invoke();
        }

        if (mInvalidAnimate)
        {
            mInvalidAnimate = false;
            Animate();
        }
    }

    void BuildPool()
    {
        foreach (var child in mChildren)
            child.Destroy();
        mChildren.Clear();
        mRenderMap.Clear();
        if (mItemRenderer is null)
            return;
        for (var i = 0; i < childrenCount; i++)
        {
            var child = mItemRenderer.Make(Object);
            child.Position = Vector2.Zero;
            child.Active = false;
            mChildren.Add(child);
        }

        HandOutHandler();
    }

    void ShowCells()
    {
        for (var i = 0; i < mChildren.Count; i++)
            mChildren[i].Active = i < Count;
    }

    void HandOutHandler()
    {
        if (mHandler is null)
            return;
        foreach (var child in mChildren)
            if (child.Get<UIItemRenderer>() is { } cell)
                cell.eventHandler = mHandler;
    }

    void Animate()
    {
        if (IsAcross || mAnimateType is not (1 or 2))
            return;
        for (var i = 0; i < mChildren.Count; i++)
        {
            var target = At(i * itemSize);
            var from = mAnimateType == 1 ? target with { X = Config.RealWidth } : new Vector2(0, -Config.RealHeight);
            mChildren[i].Position = from;
            var move = Move.Begin(mChildren[i], animationTime, target, from);
            move.Delay = animationStep * i;
            move.Ease = Easing.Out;
        }
    }

    void Listen(ListCollection? collection, bool on)
    {
        if (collection is null)
            return;
        if (on)
        {
            collection.OnAddItem += Changed;
            collection.OnRemoveItem += Changed;
            collection.OnUpdateItem += Updated;
            collection.OnClearItem += Cleared;
            return;
        }

        collection.OnAddItem -= Changed;
        collection.OnRemoveItem -= Changed;
        collection.OnUpdateItem -= Updated;
        collection.OnClearItem -= Cleared;
    }

    void Changed(object? data) => InvalidDateNow();

    void Updated(object? data) => mRenderMap.Find(data)?.InvalidNow();

    void Cleared(object? data) => ShowCells();
}
