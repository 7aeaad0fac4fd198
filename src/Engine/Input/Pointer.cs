/*
 * Follows a press from Press to Release or LetGo and sends Touch events to the components of the
 * object it hit. MoveTo turns the press into a drag once it has gone far enough and something
 * takes drags; that moves a DragItem or, if none begins, goes out as touch events. Release ends
 * the drag, or clicks if the pointer is still over the pressed object. Update gives up a drag
 * whose target has gone or been covered, and otherwise tracks hovering. These steps share target,
 * which is null between presses and after a drag has ended.
 */
namespace Sixfold.Engine;

/// <summary>Turns moves and presses of the pointer into events at one target: a drag or a click, never both.</summary>
sealed class Pointer(Stage stage)
{
    const float dragDistance = 10;

    /// <summary>How long and how near to a touch that has closed or changed something another one may still be meant for what was there.</summary>
    const double lateTime = 0.7;
    const float lateDistance = 40;

    SceneObject? hovered;
    SceneObject? target;
    /// <summary>
    /// Outlives the release, unlike target, so that the next press can be compared with it; a drag
    /// clears it.
    /// </summary>
    SceneObject? clicked;
    DragItem? item;
    Vector2 pressedAt;
    double releasedAt;
    Vector2 lastSent;
    bool isDragging;
    /// <summary>
    /// Value of stage.Changes at the last hover search; -1 makes Update search again.
    /// </summary>
    long searchedFor = -1;
    long blockersSeen;
    int startDepth;

    public Vector2 Position { get; private set; }

    public bool IsDown { get; private set; }

    Vector2 World => PictureSpace.ToWorld(Position);

    public void MoveTo(Vector2 point)
    {
        if (Position == point)
            return;
        Position = point;
        searchedFor = -1;
        if (!IsDown || !IsThere(target))
            return;
        // Up to the drag distance nothing is sent, and without a taker of drags the press can
        // still become a click.
        if (!isDragging && Vector2.Distance(point, pressedAt) > dragDistance && FindDragged())
            BeginDrag();
        if (isDragging)
            Drag();
    }

    public void Press(bool isSecond)
    {
        if (IsDown)
            Release();
        // A press refused below leaves IsDown false, so the release that follows it does nothing.
        var hit = stage.Input.TargetAt(World);
        // The other half of a double click is not meant for what the first one has brought up or left behind.
        if (isSecond && clicked is not null && !ReferenceEquals(hit, clicked))
            return;
        if (hit?.Get<TouchArea>() is { } area && IsLate(area))
            return;
        IsDown = true;
        pressedAt = lastSent = Position;
        target = clicked = hit ?? Scrolled(World);
        blockersSeen = stage.TreeChanges;
        Send(target, TouchKind.Pressed);
    }

    public void Release()
    {
        if (!IsDown)
            return;
        IsDown = false;
        releasedAt = stage.RealTime;
        // Kept here because EndDrag clears target, yet the object must still hear Released after
        // DragEnded.
        var pressed = target;
        var dragged = isDragging;
        if (dragged)
            EndDrag(stage.Input.TargetAt(World));
        target = null;
        if (!IsThere(pressed))
            return;
        Send(pressed, TouchKind.Released);
        // Checked again, since a handler of Released may have destroyed or hidden the object.
        if (!dragged && IsThere(pressed) && ReferenceEquals(stage.Input.TargetAt(World), pressed))
            Click(pressed!);
    }

    /// <summary>The release will never be heard of: nothing is clicked, and what is dragged goes back.</summary>
    public void LetGo()
    {
        IsDown = false;
        var pressed = target;
        if (isDragging)
            EndDrag(null);
        target = null;
        Send(pressed, TouchKind.Released);
    }

    public void Wheel(float notches)
    {
        var hit = stage.Input.TargetAt(World);
        // An object that takes drags gets the wheel itself; otherwise the scrolled view here comes
        // first, then whatever was hit.
        Send(TakesDrags(hit) ? hit : Scrolled(World) ?? hit, TouchKind.Wheel, new Vector2(0, notches));
    }

    /// <summary>Once per tick: what lies under a resting pointer may have changed, too.</summary>
    public void Update()
    {
        // IsDown stays true after this, but with target null further moves and the release send
        // nothing.
        if (isDragging && (!IsThere(target) || item is { OldParent.IsShown: false } || IsBlocked()))
        {
            var pressed = target;
            EndDrag(null);
            Send(pressed, TouchKind.Released);
        }

        // Hovering rests during a drag; the moves have reset searchedFor, so it catches up
        // afterwards.
        if (searchedFor == stage.Changes || isDragging)
            return;
        searchedFor = stage.Changes;
        var now = stage.Input.TargetAt(World);
        if (ReferenceEquals(now, hovered))
            return;
        Send(hovered, TouchKind.Left);
        hovered = now;
        Send(hovered, TouchKind.Entered);
    }

    /// <summary>Who draws at the gap between two rows of a list means the list.</summary>
    bool FindDragged()
    {
        if (TakesDrags(target))
            return true;
        if (Scrolled(PictureSpace.ToWorld(pressedAt)) is not { } view)
            return false;
        // The first target hears its release without a click, and the view gets a press of its
        // own, so both see matched pairs.
        Send(target, TouchKind.Released);
        target = view;
        Send(target, TouchKind.Pressed);
        return true;
    }

    /// <summary>
    /// Runs before Press overwrites pressedAt, so it measures from the press before. After a
    /// release at 10.0 s, a press at 10.5 s and 30 units away is late: if the clicked object is
    /// still there, only on that object and if renewed; if it has gone, on any renewed or guarded
    /// area.
    /// </summary>
    bool IsLate(TouchArea area) => clicked is not null && stage.RealTime < releasedAt + lateTime && Vector2.Distance(Position, pressedAt) < lateDistance
        && (IsThere(clicked) ? area.IsRenewed && ReferenceEquals(clicked, area.Object) : area.IsRenewed || area.IsGuarded);

    SceneObject? Scrolled(Vector2 world) => stage.Input.ScrolledAt(world)?.Object;

    void BeginDrag()
    {
        isDragging = true;
        clicked = null;
        // Stays null without an enabled DragItem or when Begin gives none; the target then gets
        // the drag events instead.
        item = target!.Get<DragItem>() is { Enabled: true } found ? found.Begin() : null;
        if (item is null)
            Send(target, TouchKind.DragStarted);
        startDepth = PanelAtStart()?.Depth ?? 0;
    }

    void Drag()
    {
        // The first drag step includes the way to the threshold: pressed at x 0, a move to 6 sends
        // nothing, one to 12 sends 12, and one to 15 sends 3.
        var moved = Position - lastSent;
        lastSent = Position;
        if (item is null)
            Send(target, TouchKind.Dragged, moved);
        else
            item.Live()?.MoveBy(moved);
    }

    void EndDrag(SceneObject? droppedOn)
    {
        isDragging = false;
        if (item is null)
            Send(target, TouchKind.DragEnded);
        else
            item.Live()?.End(droppedOn);
        item = null;
        target = null;
    }

    /// <summary>Whether something was shown above the drag that takes all touches, such as a message box.</summary>
    bool IsBlocked()
    {
        // Searches only after the tree has changed, as this is asked in every Update of a drag.
        if (blockersSeen == stage.TreeChanges)
            return false;
        blockersSeen = stage.TreeChanges;
        var moving = item?.Object ?? target!.Get<DragForwarder>()?.View?.Object ?? target!;
        // A panel that belongs to what is being dragged may lie higher without blocking it.
        return PanelAtStart() is { } above && above.Depth > startDepth && above.Object != moving && !above.Object.IsBelow(moving);
    }

    /// <summary>What lies now where the drag began.</summary>
    Panel? PanelAtStart() => stage.Input.TargetAt(PictureSpace.ToWorld(pressedAt))?.GetAbove<Panel>();

    static void Click(SceneObject place)
    {
        // One button that doesn't answer clicks silences the whole object, its other components
        // included.
        foreach (var component in place.Components)
            if (component is Button { AnswersClicks: false })
                return;
        // Asked before the handlers run, as they may destroy the object or change who answers.
        var isAnswered = IsAnswered(place);
        var begun = Mixer.Begun;
        foreach (var component in place.Components)
            if (!component.IsDestroyed)
                Stage.Guard(component, static hit => hit.OnClick());
        foreach (var component in place.Components)
            if (component is Button { IsDestroyed: false })
                Stage.Guard(component, static button => ((Button)button).Click());
        if (!place.IsDestroyed)
            place.ClickedOrNone?.Invoke(place);
        // The usual sound plays only if no handler has begun a sound of its own.
        if (isAnswered && Mixer.Begun == begun)
            Button.SoundWanted?.Invoke(Button.UsualSound);
    }

    static bool IsAnswered(SceneObject place)
    {
        if (place.ClickedOrNone is { Count: > 0 })
            return true;
        foreach (var component in place.Components)
            if (component.AnswersClicks)
                return true;
        return false;
    }

    void Send(SceneObject? receiver, TouchKind kind, Vector2 moved = default)
    {
        // Events for an object that is null, destroyed or hidden are dropped here, so callers
        // needn't check.
        if (!IsThere(receiver))
            return;
        var touch = new Touch(kind, receiver!, World, moved);
        foreach (var component in receiver!.Components)
        {
            if (component is not ITouched touched || component.IsDestroyed)
                continue;
            // Caught for each component, so that one failure doesn't keep the event from the
            // others.
            try
            {
                touched.OnTouch(touch);
            }
            catch (Exception exception)
            {
                Log.Error($"{component.GetType().Name} on {receiver.FullPath} failed at a touch", exception);
            }
        }
    }

    static bool TakesDrags(SceneObject? pressed)
    {
        if (pressed is null)
            return false;
        foreach (var component in pressed.Components)
            if (component is DragItem { Enabled: true } or ITouched { TakesDrags: true })
                return true;
        return false;
    }

    static bool IsThere(SceneObject? place) => place is { IsDestroyed: false, IsShown: true };
}
