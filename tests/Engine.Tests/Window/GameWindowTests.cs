/*
 * Runs a real GameWindow on SDL's dummy driver and checks that clicks, text, drags, the wheel and
 * minimizing reach the scene. The test first queues all its steps, then hands them to a Script
 * component on the root and calls Run, which returns when a quit event arrives. Steps that push
 * events and steps that check them alternate, because the window handles an event only after the
 * step that pushed it. Window coordinates run downwards from the top left, those of the scene
 * upwards from the middle.
 */
using SDL;
using static SDL.SDL3;

namespace Sixfold.Tests;

/// <summary>A whole window on the driver that shows nothing, fed with the events that a real one gets.</summary>
public unsafe class GameWindowTests
{
    readonly Sample sample = new();
    readonly Queue<Action> steps = new();

    [Fact]
    public void EventsReachTheSceneWhateverTheWindowsShape()
    {
        var clicks = 0;
        var pauses = new List<bool>();
        sample.Stage.Paused.Add(pauses.Add);
        sample.PutArea("Button", new Vector2(0, 300), new Vector2(100)).Clicked.Add(() => clicks++);
        var place = sample.PutArea("Name", Vector2.Zero, new Vector2(200, 40));
        sample.Put<Label>("Label", Vector2.Zero, new Vector2(180, 30), place);
        var input = place.Add<Engine.Input>();
        var panel = sample.PutPanel("List", 3);
        panel.Clip = new Area(new Vector2(0, -300), new Vector2(200, 200));
        panel.Object.Add<ScrollView>();
        // At 600 high the row is taller than the clip of 200, so the list has something to scroll.
        var row = sample.PutArea("Row", new Vector2(0, -500), new Vector2(200, 600), panel.Object);
        row.Add<DragForwarder>();
        // Adds 100 so that a click on the row cannot pass for one on the button.
        row.Clicked.Add(() => clicks += 100);

        // At 540 × 960, then at 1000 × 569: half as large, in the middle.
        Do(() => SDL_SetWindowSize(Window, 540, 960));
        // The picture is 1138 high, so 253 above the middle of a window of 960 is 300 in the
        // scene, where the button is.
        Do(() => Click(270, 480 - 253));
        Do(() => Assert.Equal(1, clicks));
        Do(() => SDL_SetWindowSize(Window, 1000, 569));
        Do(() => Click(500, 284.5f - 150));
        Do(() => Assert.Equal(2, clicks));

        Do(() => Click(500, 284.5f));
        Do(() => Assert.True(input.HasFocus && SDL_TextInputActive(Window)));
        // Text still being composed shows in the label; the next event commits the final text to
        // the input.
        Do(() => Text(SDL_EventType.SDL_EVENT_TEXT_EDITING, "hong"));
        Do(() => Assert.Equal("hong", place.Find<Label>("Label")!.Text));
        Do(() => Text(SDL_EventType.SDL_EVENT_TEXT_INPUT, "红缨枪"));
        Do(() => Assert.Equal("红缨枪", input.Text));

        Do(() => Push(new SDL_Event { button = Button(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, 500, 450) }));
        Do(() => Push(new SDL_Event { motion = new SDL_MouseMotionEvent { type = SDL_EventType.SDL_EVENT_MOUSE_MOTION, x = 500, y = 420 } }));
        // The pointer rose by 30 in a picture drawn at half size, which is 60 in the scene.
        Do(() => Assert.Equal(60, panel.Object.Position.Y, 0.5f));
        Do(() => Push(new SDL_Event { button = Button(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, 500, 420) }));
        float before = 0;
        // Read inside a step, since at queueing time nothing has moved yet.
        Do(() => before = panel.Object.Position.Y);
        Do(() => Push(new SDL_Event { wheel = new SDL_MouseWheelEvent { type = SDL_EventType.SDL_EVENT_MOUSE_WHEEL, y = -1 } }));
        Do(() => Assert.True(panel.Object.Position.Y > before + 50));
        // Still 2: the drag that began on the row did not count as a click. It also took the focus
        // from the input.
        Do(() => Assert.Equal((2, false), (clicks, input.HasFocus)));

        Do(() => Push(new SDL_Event { window = new SDL_WindowEvent { type = SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED } }));
        // The pause is held back until a scene has been loaded and has run; the empty step below
        // gives it that time.
        Do(() => Assert.Empty(pauses));
        Do(() => sample.Stage.LoadScene(static () => new SceneObject("Index")));
        Do(static () => { });
        Do(() => Assert.Equal([true], pauses));
        Do(() => Push(new SDL_Event { quit = new SDL_QuitEvent { type = SDL_EventType.SDL_EVENT_QUIT } }));

        // Has to precede the window, as SDL picks its driver when video starts.
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "dummy");
        using (var window = new GameWindow(sample.Stage))
        {
            // The script sits on the root and must outlast the LoadScene step to take those after
            // it.
            sample.Root.IsPersistent = true;
            sample.Root.Add<Script>().Steps = steps;
            window.Run();
        }

        // Fails if the window ended early. A failed step empties the queue as well, so the next
        // line is the one that reports it.
        Assert.Empty(steps);
        Assert.Null(sample.Root.Get<Script>()!.Failure);
    }

    static SDL_Window* Window
    {
        get
        {
            int count;
            var windows = SDL_GetWindows(&count);
            var first = windows[0];
            // SDL hands over the array, not the windows in it, so the pointer stays valid.
            SDL_free(windows);
            return first;
        }
    }

    void Do(Action step) => steps.Enqueue(step);

    /// <summary>
    /// SDL copies the event into its queue, so the address of a parameter will do.
    /// </summary>
    static void Push(SDL_Event happened) => SDL_PushEvent(&happened);

    static void Click(float x, float y)
    {
        Push(new SDL_Event { button = Button(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, x, y) });
        Push(new SDL_Event { button = Button(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, x, y) });
    }

    static SDL_MouseButtonEvent Button(SDL_EventType type, float x, float y) => new() { type = type, button = 1, x = x, y = y };

    static void Text(SDL_EventType type, string text)
    {
        // Freed by nobody: the event is read later.
        var bytes = (byte*)System.Runtime.InteropServices.Marshal.StringToCoTaskMemUTF8(text);
        // SDL_Event is a union, so the member filled in has to match the type.
        Push(type == SDL_EventType.SDL_EVENT_TEXT_INPUT
            ? new SDL_Event { text = new SDL_TextInputEvent { type = type, text = bytes } }
            : new SDL_Event { edit = new SDL_TextEditingEvent { type = type, text = bytes } });
    }

    /// <summary>
    /// Takes the next step when the window has looked at its events twice more: one that catches up runs several ticks between two looks.
    /// The first failure ends the window.
    /// </summary>
    sealed class Script : Component
    {
        public Queue<Action>? Steps;
        public Exception? Failure;
        int looks;

        protected internal override void OnFrame(float elapsed)
        {
            // Events still waiting mean that the window has not looked since the last push, so
            // this frame does not count.
            if (SDL_HasEvents(0, (uint)SDL_EventType.SDL_EVENT_LAST))
                return;
            // The first two looks each push an empty user event; only once it is gone does the
            // next count. The third takes the step.
            if (++looks < 3)
            {
                Push(new SDL_Event { user = new SDL_UserEvent { type = (uint)SDL_EventType.SDL_EVENT_USER } });
                return;
            }

            looks = 0;
            if (!Steps!.TryDequeue(out var step))
                return;
            try
            {
                step();
            }
            catch (Exception exception)
            {
                // Kept for the test to read after Run instead of being thrown through the window's
                // loop.
                Failure = exception;
                Steps.Clear();
                Push(new SDL_Event { quit = new SDL_QuitEvent { type = SDL_EventType.SDL_EVENT_QUIT } });
            }
        }
    }
}
