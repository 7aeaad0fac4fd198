using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>
/// One pointer and the keyboard. The window, or a test, feeds events; they are handed out at the beginning of a tick.
/// Positions are units of the picture, 640 × 1138, origin at the bottom left.
/// </summary>
public sealed class InputSystem(Stage stage)
{
    readonly Queue<InputEvent> events = new();
    readonly Pointer pointer = new(stage);

    internal Stage Stage => stage;

    /// <summary>The button went down in this tick.</summary>
    public bool WentDown { get; private set; }

    public bool IsDown => pointer.IsDown;

    /// <summary>The last position in world space.</summary>
    public Vector2 World => PictureSpace.ToWorld(Position);

    /// <summary>The last position in units of the picture.</summary>
    public Vector2 Position => pointer.Position;

    public Input? Focus { get; set; }

    /// <summary>Escape, while no input has the focus.</summary>
    public Handlers<Stage> BackPressed { get; } = new();

    public void MoveTo(Vector2 point) => events.Enqueue(new InputEvent(InputEvent.Of.Move, point));

    /// <param name="isSecond">Whether it makes a double click with the one before it: then it counts only for what that one hit.</param>
    public void Press(bool isSecond = false) => events.Enqueue(new InputEvent(InputEvent.Of.Press, IsSecond: isSecond));

    public void Release() => events.Enqueue(new InputEvent(InputEvent.Of.Release));

    /// <summary>Ends a touch without a click: a minimised window doesn't hear of the release.</summary>
    public void LetGo() => events.Enqueue(new InputEvent(InputEvent.Of.LetGo));

    /// <summary>Away from the player is positive.</summary>
    public void Wheel(float notches) => events.Enqueue(new InputEvent(InputEvent.Of.Wheel, new Vector2(0, notches)));

    public void Type(string text) => events.Enqueue(new InputEvent(InputEvent.Of.Text, Text: text));

    /// <summary>What an input method shows while the player still chooses; "" when it is over.</summary>
    public void Compose(string text) => events.Enqueue(new InputEvent(InputEvent.Of.Composition, Text: text));

    public void Press(Key key, bool withShift = false) => events.Enqueue(new InputEvent(InputEvent.Of.Key, Key: key, WithShift: withShift));

    /// <summary>The object that a touch at this world point hits: highest panel, then widget depth, then the later one in the tree. Beside the picture there is nothing to hit.</summary>
    public SceneObject? TargetAt(Vector2 world)
    {
        var layers = stage.DrawList.Layers;
        var point = PictureSpace.FromWorld(world);
        if (!PictureSpace.Whole.Contains(point))
            return null;
        for (var i = layers.Count - 1; i >= 0; i--)
        {
            var layer = layers[i];
            if (!IsOpen(layer, point))
                continue;
            for (var k = layer.Areas.Count - 1; k >= 0; k--)
                if (layer.Areas[k].Area is var area && area.Contains(world))
                    return area.Object;
        }

        return null;
    }

    /// <summary>The scroll view whose rows, or the gaps between them, lie uppermost at a world point.</summary>
    internal ScrollView? ScrolledAt(Vector2 world)
    {
        var layers = stage.DrawList.Layers;
        var point = PictureSpace.FromWorld(world);
        for (var i = layers.Count - 1; i >= 0; i--)
        {
            var layer = layers[i];
            if (!IsOpen(layer, point))
                continue;
            if (layer.IsClipped && layer.Panel?.Object.GetAbove<ScrollView>() is { IsWorking: true } view)
                return view;
            if (layer.Areas.Exists(touched => touched.Area.Contains(world)))
                return null;
        }

        return null;
    }

    /// <summary>Whether a touch would reach it: what lies behind a popup has to wait.</summary>
    bool IsOpen(Input input) => input.Object is var place && place.Get<TouchArea>() is { } area && ReferenceEquals(TargetAt(Vector2.Transform(area.Area.Centre, place.ToWorld)), place);

    static bool IsOpen(Layer layer, SKPoint point) => !layer.IsClipped || layer.Window.Box.Contains(point);

    internal void Dispatch()
    {
        WentDown = false;
        // What handlers add is for the next tick.
        for (var count = events.Count; count > 0; count--)
        {
            // The event before may have opened what this one touches.
            stage.StartNew();
            TryHandle(events.Dequeue());
        }

        pointer.Update();
    }

    /// <summary>Whatever is typed, the tick goes on.</summary>
    void TryHandle(in InputEvent happened)
    {
        try
        {
            Handle(happened);
        }
        catch (Exception exception)
        {
            Log.Error($"The input failed at {happened.Kind}", exception);
        }
    }

    void Handle(in InputEvent happened)
    {
        switch (happened.Kind)
        {
            case InputEvent.Of.Move:
                pointer.MoveTo(happened.Value);
                break;
            case InputEvent.Of.Press:
                WentDown = true;
                LeaveFocus();
                pointer.Press(happened.IsSecond);
                break;
            case InputEvent.Of.Release:
                pointer.Release();
                break;
            case InputEvent.Of.LetGo:
                pointer.LetGo();
                break;
            case InputEvent.Of.Wheel:
                pointer.Wheel(happened.Value.Y);
                break;
            case InputEvent.Of.Text:
                FocusNow()?.Insert(happened.Text);
                break;
            case InputEvent.Of.Composition:
                FocusNow()?.Compose(happened.Text);
                break;
            case InputEvent.Of.Key when FocusNow() is { } focus:
                focus.Press(happened.Key, happened.WithShift);
                break;
            case InputEvent.Of.Key when happened.Key == Key.Back:
                BackPressed.Invoke(stage);
                break;
            case InputEvent.Of.Key when happened.Key == Key.Next:
                stage.Top.GetBelow<Input>(hidden: false).Find(input => input.IsWorking && IsOpen(input))?.Begin();
                break;
        }
    }

    /// <summary>A touch anywhere but on the input itself takes its focus away.</summary>
    void LeaveFocus()
    {
        if (FocusNow() is { } focus && !ReferenceEquals(TargetAt(World), focus.Object))
            focus.HasFocus = false;
    }

    /// <summary>A hidden or destroyed input has no focus any more.</summary>
    Input? FocusNow()
    {
        if (Focus is { IsWorking: false } lost)
            lost.HasFocus = false;
        return Focus = Focus.Live();
    }
}
