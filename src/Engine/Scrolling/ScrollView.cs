namespace Sixfold.Engine;

/// <summary>
/// Scrolls the content of its clipping panel: the panel moves and its clip offset moves against it, so the window stands still.
/// Released after a drag it glides on; drawn past its bounds it eases back.
/// </summary>
[ForScripts]
public class ScrollView : Motion, ITouched
{
    const float decay = 4;
    const float slowest = 20;
    const float backStrength = 13;
    const float wheelStep = 90;

    Area? measured;
    bool isPressed;
    float speed;
    float draggedInTick;
    long dragTick;

    /// <summary>Whether the pointer has yet to show which way it goes.</summary>
    bool isBeginning;

    /// <summary>Takes the rest of this drag.</summary>
    ScrollView? taker;

    /// <summary>Scrolls sideways; else up and down.</summary>
    public bool IsAcross { get; set; }

    /// <summary>Hears every release, before the content glides on.</summary>
    public Handlers<ScrollView> DragEnded { get; } = new();

    /// <summary>Whether each part of the content comes to the window's middle, also the first and the last.</summary>
    public bool IsCentring { get; set; }

    /// <summary>Takes the wheel's notches in place of the view.</summary>
    public Action<float>? Wheeled { get; set; }

    /// <summary>Units a second of a release, along the axis.</summary>
    public float Speed => speed;

    public Panel Panel => Object.Get<Panel>()!;

    /// <summary>The column that this view lies in, when it runs sideways itself.</summary>
    ScrollView? Column => IsAcross && Object.Parent?.GetAbove<ScrollView>() is { Enabled: true, IsAcross: false } column ? column : null;

    /// <summary>The content's box in the panel's space; measured once and kept until <see cref="MeasureAgain"/>. Lists replace it.</summary>
    public virtual Area Bounds => measured ??= Widget.Measure(Object, Object);

    protected internal sealed override MotionOrder Order => MotionOrder.Spring;

    /// <summary>The window in the panel's space.</summary>
    public Area Window => Panel.Window ?? default;

    bool ITouched.TakesDrags => Enabled;

    /// <summary>Of the gaps between its rows; what lies in it has a <see cref="DragForwarder"/>.</summary>
    void ITouched.OnTouch(Touch touch) => Take(touch);

    public void MeasureAgain() => measured = null;

    /// <summary>Brings the content's start edge to the window's start edge.</summary>
    public void Reset()
    {
        Still();
        ScrollBy(Along(StartShift(Window, Bounds)));
    }

    /// <summary>Brings the lower end of a column to the window's; one that fits begins at the top.</summary>
    public void ShowEnd()
    {
        MeasureAgain();
        Reset();
        ScrollBy(new Vector2(0, Math.Max(0, Window.Low.Y - Bounds.Low.Y)));
    }

    /// <summary>Moves the content by so many units along the axis, bounds or not.</summary>
    public void ScrollBy(Vector2 units)
    {
        units = IsAcross ? units with { Y = 0 } : units with { X = 0 };
        if (units != Vector2.Zero)
            Panel.Scroll(units);
    }

    /// <summary>Draws the content aside by so many units and lets it back, so that one sees it can be moved. One that moves already is left alone.</summary>
    public void Sway(float units, float strength, float back)
    {
        if (isPressed || Object.Get<Spring>() is { IsRunning: true })
            return;
        var place = Object.Position;
        Spring.Begin(Object, place + Along(units), strength, () => Spring.Begin(Object, place, back));
    }

    /// <summary>Eases back when the content was drawn past its bounds; true when there was something to do.</summary>
    public bool EaseBack(bool instant = false)
    {
        var back = Past();
        if (MathF.Abs(back) < 0.5f)
            return false;
        if (instant)
            ScrollBy(Along(back));
        else
            Spring.Begin(Object, Object.Position + Along(back), backStrength);
        return true;
    }

    /// <summary>What a touch on the content means here. Drags up and down, and the wheel, are for the column around.</summary>
    public void Take(Touch touch)
    {
        if (touch.Kind is TouchKind.Pressed)
            taker = null;
        else if ((touch.Kind is TouchKind.Wheel ? Column : taker.Live() ?? ChooseTaker(touch)) is { } other)
        {
            other.Take(touch);
            return;
        }

        switch (touch.Kind)
        {
            case TouchKind.Pressed:
                Press(true);
                break;
            case TouchKind.Released or TouchKind.DragEnded:
                Press(false);
                break;
            case TouchKind.Dragged:
                Drag(touch.Moved);
                break;
            case TouchKind.Wheel:
                Wheel(touch.Moved.Y);
                break;
        }
    }

    ScrollView? ChooseTaker(Touch touch)
    {
        var isFirst = isBeginning;
        isBeginning = touch.Kind is TouchKind.DragStarted;
        if (!isFirst || touch.Kind is not TouchKind.Dragged || MathF.Abs(touch.Moved.X) >= MathF.Abs(touch.Moved.Y) || Column is not { } column)
            return null;
        Press(false);
        column.Press(true);
        return taker = column;
    }

    public void Press(bool down)
    {
        if (isPressed == down)
            return;
        isPressed = down;
        if (down)
        {
            Still();
            Run();
            return;
        }

        Halt();
        if (Object.Stage is { } stage && stage.Ticks - dragTick > 3)
            speed = 0;
        DragEnded.Invoke(this);
        if (Object.Get<Spring>() is not { IsRunning: true } && !EaseBack())
            Run();
    }

    /// <summary>By a way across the picture, as touches tell it. Beyond the bounds the content follows by half.</summary>
    public void Drag(Vector2 moved)
    {
        var way = PictureSpace.Way(moved, Object.Parent);
        var step = IsAcross ? way.X : way.Y;
        ScrollBy(Along(step * (Past() != 0 ? 0.5f : 1)));
        Remember(step);
    }

    public void Wheel(float notches)
    {
        Still();
        if (Wheeled is not null)
        {
            Wheeled(notches);
            return;
        }

        ScrollBy(Along(IsAcross ? notches * wheelStep : -notches * wheelStep));
        EaseBack(instant: true);
    }

    protected sealed override void Advance(float elapsed)
    {
        if (isPressed)
        {
            // A row that was hidden under the finger can't tell of the release.
            if (!Object.Stage!.Input.IsDown)
                Press(false);
            return;
        }

        speed *= MathF.Exp(-decay * elapsed);
        ScrollBy(Along(speed * elapsed));
        if (Past() != 0)
            speed *= 0.7f;
        if (MathF.Abs(speed) >= slowest)
            return;
        Halt();
        EaseBack();
    }

    /// <summary>Keeps the speed of the last few ticks, so that a short stop at the end does not throw the content.</summary>
    void Remember(float step)
    {
        var tick = Object.Stage?.Ticks ?? 0;
        if (tick != dragTick)
        {
            speed = float.Lerp(speed, draggedInTick / Stage.TickLength, 0.5f);
            draggedInTick = 0;
            dragTick = tick;
        }

        draggedInTick += step;
    }

    void Still()
    {
        speed = 0;
        draggedInTick = 0;
        Halt();
        Object.Get<Spring>()?.Stop();
    }

    /// <summary>How far the content must move to lie within its bounds again.</summary>
    float Past()
    {
        var (window, content) = (IsCentring ? Window with { Size = Vector2.Zero } : Window, Bounds);
        var (windowLow, windowHigh, low, high) = IsAcross
            ? (window.Low.X, window.High.X, content.Low.X, content.High.X)
            : (window.Low.Y, window.High.Y, content.Low.Y, content.High.Y);
        if (high - low <= windowHigh - windowLow)
            return StartShift(window, content);
        return windowHigh > high ? windowHigh - high : MathF.Min(0, windowLow - low);
    }

    float StartShift(Area window, Area content) => IsAcross ? window.Low.X - content.Low.X : window.High.Y - content.High.Y;

    Vector2 Along(float units) => IsAcross ? new Vector2(units, 0) : new Vector2(0, units);
}
