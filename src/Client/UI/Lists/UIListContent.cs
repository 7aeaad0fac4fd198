namespace Sixfold;

/// <summary>A recycling list of one row or column, with cells that can come in one after the other. Every change shows it from its first item again.</summary>
[ForScripts]
public class UIListContent : RecyclingList
{
    const float animationTime = 0.2f;
    const float animationStep = 0.1f;

    /// <summary>From one cell to the next.</summary>
    public int itemSize = 100;

    /// <summary>Cells in the pool.</summary>
    public int childrenCount = 7;

    /// <summary>Items that don't fill the window stand in its middle.</summary>
    public bool isCentred;

    public VoidEventHandler? onValidate;

    string? mScriptName;
    TypeEventHandler? mHandler;
    bool mInvalidAnimate;
    int? mWanted;
    int mAnimateType = 1;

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

    protected override float Span => Step * mChildren.Count;

    /// <summary>From one cell to the next.</summary>
    internal int Step => mWindow is { IsAcross: false } window ? window.WholeStep(itemSize) : itemSize;

    float WindowLength => mWindow?.Length ?? 0;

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

    public void InvalidDateNow() => InvalidateData();

    public void InvalidRenderNow() => InvalidateRender();

    /// <summary>Draws an item to the middle of the window, as near as whole rows and the list's ends allow; before the list has begun, as soon as it has.</summary>
    public void MoveTo(int index)
    {
        if (!SocketManager.IsUnasked)
            Follow(index);
    }

    /// <summary>The same, also with an answer that the player hasn't asked for.</summary>
    internal void Follow(int index)
    {
        mWanted = mWindow is null ? index : null;
        if (mWindow?.Panel?.Object is not { } panel)
            return;
        var way = mWindow.Centre - MiddleFor(index);
        Spring.Begin(panel, panel.Position + (Object.PointIn(panel, way) - Object.PointIn(panel, Vector2.Zero)) * (IsAcross ? Vector2.UnitX : Vector2.UnitY));
    }

    /// <summary>A list doesn't leave its window's ends, unless one of its cells has to be in the middle.</summary>
    Vector2 MiddleFor(int index)
    {
        if (Object.Get<CentreOnChild>() is not null)
            return PositionOf(index);
        if (!IsAcross)
        {
            var rows = Math.Max(1, (int)WindowLength / Step);
            var top = Math.Clamp(index - rows / 2, 0, Math.Max(0, Count - rows));
            return At(top * Step + WindowLength / 2 - FirstCell.High.Y - Margin);
        }

        var first = (WindowLength - Step) / 2;
        return At(Math.Clamp(index * Step, first, Math.Max(first, (Count - 1) * Step - first)));
    }

    /// <summary>Lets the cells of a vertical list come in one after the other: 1 from the right, 2 from below.</summary>
    public void InvalidAnimateNow(int type)
    {
        if (SocketManager.IsUnasked)
            return;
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
                // The entry of one that has arrived is long over; the cell may have moved on since.
                if (move.IsRunning)
                    child.Position = move.To;
                move.Destroy();
            }
    }

    public override void CommitData()
    {
        base.CommitData();
        onValidate?.Invoke();
    }

    /// <summary>Rows that still come in would end where other ones belong by then.</summary>
    protected override void UpdateContent()
    {
        ClearAnimate();
        base.UpdateContent();
    }

    protected override void ResetContent()
    {
        ClearAnimate();
        base.ResetContent();
    }

    protected override int CalculateChindrenCount() => childrenCount;

    protected override int CalculateIndex(Vector2 position) => (int)Along(position) / Step;

    protected override Vector2 PositionOf(int index) => At(index * Step);

    protected override void CalculateBounds()
    {
        if (DataProvider is null)
            return;
        mWindow!.Panel?.Object.Parent?.Get<FittingWindow>()?.Fit(Math.Max(1, Count) * itemSize);
        SetBounds(Step * Count, Margin);
    }

    protected override void Prepare(SceneObject child) => HandOutHandler(child);

    protected override void Revalidate()
    {
        base.Revalidate();
        if (mIsStart && mWanted is { } index)
            MoveTo(index);
        if (!mIsStart || !mInvalidAnimate)
            return;
        mInvalidAnimate = false;
        Animate();
    }

    /// <summary>Tells the scroll view how long the content is. It begins so far before the first cell's edge.</summary>
    protected void SetBounds(float length, float margin = 0)
    {
        if (mWindow!.Scroll is not UIListScrollView scroll)
            return;
        var first = FirstCell;
        // Where one cell has to be in the middle, the first and the last can be, too.
        var room = Object.Get<CentreOnChild>() is not null ? WindowLength - Step : isCentred ? WindowLength - length : 0;
        if (room > 0)
            (length, margin) = (length + room, margin + room / 2);
        var box = IsAcross
            ? new Area(new Vector2(length / 2 + first.Low.X - margin, 0), new Vector2(length, mWindow.Size.Y))
            : new Area(new Vector2(0, first.High.Y + margin - length / 2), new Vector2(mWindow.Size.X, length));
        scroll.CustomBounds = Area.Between(Object.PointIn(scroll.Object, box.Low), Object.PointIn(scroll.Object, box.High));
    }

    /// <summary>Half of what lies between two cells.</summary>
    float Margin => Math.Max(0, Step - (IsAcross ? FirstCell.Size.X : FirstCell.Size.Y)) / 2;

    Area FirstCell => mChildren.Count > 0 && mChildren[0].Get<Widget>() is { } widget ? widget.Area : default;

    void HandOutHandler() => mChildren.ForEach(HandOutHandler);

    void HandOutHandler(SceneObject child)
    {
        if (mHandler is not null && child.Get<UIItemRenderer>() is { } cell)
            cell.eventHandler = mHandler;
    }

    void Animate()
    {
        if (IsAcross || mAnimateType is not (1 or 2))
            return;
        ClearAnimate();
        for (var i = 0; i < mChildren.Count; i++)
        {
            var target = mChildren[i].Position;
            var from = mAnimateType == 1 ? target with { X = Config.RealWidth } : new Vector2(0, -Config.RealHeight);
            mChildren[i].Position = from;
            var move = Move.Begin(mChildren[i], animationTime, target, from);
            move.Delay = animationStep * i;
            move.Ease = Easing.Out;
        }
    }
}
