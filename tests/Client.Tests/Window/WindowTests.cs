/*
 * Runs the built game in an SDL window on a VirtualScreen and plays it from a second thread. The
 * test's thread is taken up by GameStart.Run until the window closes, so Play runs as a task and
 * reaches the game through On, which posts work to the stage and waits for the answer. Mouse moves
 * go through the X server, while text and minimising are pushed as SDL events. Play puts up a
 * board of its own, checks it at two window sizes and closes the window, which lets the test end.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;
using Sixfold.ContentBuilder;
using Sixfold.Workbench;
using static SDL.SDL3;

namespace Sixfold.Tests;

/// <summary>The game in a real window, handled by mouse and input method from another thread.</summary>
public sealed class WindowTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("sixfold").FullName;
    /// <summary>
    /// A field, so the display is set up before the test body starts the game.
    /// </summary>
    readonly VirtualScreen screen = new();
    readonly List<bool> pauses = [];
    /// <summary>
    /// The button adds 1 and the list's row 100, so the sum tells which of them was clicked.
    /// </summary>
    int clicks;
    Stage stage;
    SceneObject board;

    public void Dispose()
    {
        ClientHost.Forget(stage);
        screen.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task TheGameStartsAnswersAndCloses()
    {
        var build = new ContentBuild(Project.Content, Project.Build);
        build.Run();
        BuildSettings.Current = build.Keys.Settings;
        var desktop = new SystemDesktop(folder, Path.Combine(Project.Build, "program"));
        var player = Task.CompletedTask;
        GameStart.Run(desktop, stage =>
        {
            this.stage = stage;
            stage.Paused.Add(pauses.Add);
            player = Task.Run(() => Play(desktop));
        });
        // Passes on a failed check from the other thread, which would otherwise go unnoticed.
        await player;
    }

    unsafe void Play(SystemDesktop desktop)
    {
        try
        {
            Until(() => ModuleManager.Current is not null && Window is not null);
            On(PutBoard);
            // This is 540 by 960 at the scale of 1.5 that VirtualScreen sets.
            Check(810, 1440);
            // X11 knows the window by this number, not by SDL's pointer.
            var window = On(static () => (nint)SDL_GetNumberProperty(SDL_GetWindowProperties(Window), SDL_PROP_WINDOW_X11_WINDOW_NUMBER, 0));
            // Far wider than the picture, so the second check runs with bars at the sides.
            screen.Resize(window, 1000, 569);
            Until(static () => WindowSize() == (1000, 569));
            Check(1000, 569);

            Push(new SDL_Event { window = new SDL_WindowEvent { type = SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED } });
            // Matches a list of exactly one true, so a second notice of the pause would fail too.
            Until(() => pauses is [true]);
            On(() => desktop.Notify(1, "Sixfold", "开饭了", TimeSpan.Zero, null));
            Until(static () => SDL_GetWindowTitle(Window) == "开饭了 - Sixfold");
            Push(new SDL_Event { window = new SDL_WindowEvent { type = SDL_EventType.SDL_EVENT_WINDOW_RESTORED } });
            Until(static () => SDL_GetWindowTitle(Window) == "Sixfold");
            screen.Close(window);
        }
        catch
        {
            // Without this the game would run on after a failed check and the test would hang in
            // GameStart.Run.
            stage.Post(desktop.Quit);
            throw;
        }
    }

    /// <summary>A button in the upper half, an input in the middle, a list below it.</summary>
    void PutBoard()
    {
        board = new SceneObject("Board", PopupManager.Root);
        // Deeper panels take touches first, so this depth puts the board before the game's own
        // screens, and 2001 puts the list before the board.
        board.Add<Panel>().Depth = 2000;
        Area("Button", 300, 100).Clicked.Add(() => clicks++);
        var input = Area("Name", 0, 60);
        new SceneObject("Label", input).Add<Label>().Size = new Vector2(180, 30);
        input.Add<Engine.Input>();

        var list = new SceneObject("List", board);
        var panel = list.Add<Panel>();
        panel.Depth = 2001;
        // Shows heights from -400 to -200. The row below reaches from -800 to -200, so it starts
        // flush with the top and leaves 400 units to scroll.
        panel.Clip = new Area(new Vector2(0, -300), new Vector2(200));
        list.Add<ScrollView>();
        var row = new SceneObject("Row", list) { Position = new Vector2(0, -500) };
        row.Add<Widget>().Size = new Vector2(200, 600);
        row.Add<TouchArea>();
        row.Add<DragForwarder>();
        row.Clicked.Add(() => clicks += 100);
    }

    SceneObject Area(string name, float y, float height)
    {
        var made = new SceneObject(name, board) { Position = new Vector2(0, y) };
        made.Add<Widget>().Size = new Vector2(200, height);
        made.Add<TouchArea>();
        return made;
    }

    /// <summary>Everything lies where the letterboxed picture shows it.</summary>
    unsafe void Check(int width, int height)
    {
        var list = On(() => board.Find<Panel>("List")!);
        var input = On(() => board.Find<Engine.Input>("Name")!);
        var before = clicks;
        Click(width, height, 300);
        Until(() => clicks == before + 1);

        Click(width, height, 0);
        Until(() => input.HasFocus && SDL_TextInputActive(Window));
        // Text still being composed shows in the label; the input's own text is checked after the
        // final event.
        Text(SDL_EventType.SDL_EVENT_TEXT_EDITING, "hong");
        Until(() => board.Find<Label>("Name/Label")!.Text == "hong");
        Text(SDL_EventType.SDL_EVENT_TEXT_INPUT, "红缨枪");
        Until(() => input.Text == "红缨枪");

        Point(width, height, -300);
        screen.Press(1);
        Point(width, height, -240);
        // The finger went 60 units up. The tolerance of 3 covers whole pixels: at a height of 569
        // and a picture of 1138, one pixel is 2 units.
        Until(() => Math.Abs(list.Object.Position.Y - 60) < 3);
        screen.Release(1);
        Until(() => !stage.Input.IsDown);
        var dragged = On(() => list.Object.Position.Y);
        screen.Press(5);
        screen.Release(5);
        Until(() => list.Object.Position.Y > dragged + 50);
        // The drag and the wheel clicked nothing, or the row would have added 100, and touching
        // the list took the focus from the input.
        Assert.Equal((before + 1, false), On(() => (clicks, input.HasFocus)));
        // Check runs twice on the same board, so the list and the input go back to their start.
        On(() => list.Object.Get<ScrollView>()!.Reset());
        On(() => input.Text = "");
    }

    void Click(int width, int height, float y)
    {
        Point(width, height, y);
        screen.Press(1);
        screen.Release(1);
    }

    /// <summary>At a height of the picture, in units from its middle.</summary>
    unsafe void Point(int width, int height, float y)
    {
        var (left, top) = On(static () =>
        {
            int x, y;
            SDL_GetWindowPosition(Window, &x, &y);
            return (x, y);
        });
        // Units count upwards from the middle and pixels downwards from the top. With a picture
        // 1138 high in a window of 1440, y = 300 lies at 720 - 379.6, rounded to 340. Scaling by
        // height alone needs a picture that fills the window's height.
        screen.MoveMouse(left + width / 2, top + (int)MathF.Round(height / 2f - y * height / Screen.Height));
    }

    static unsafe SDL_Window* Window
    {
        get
        {
            // SDL ends the array with null, so the first entry is null while there is no window.
            // The array is the caller's to free, the windows are not.
            int count;
            var windows = SDL_GetWindows(&count);
            var first = windows[0];
            SDL_free(windows);
            return first;
        }
    }

    static unsafe (int, int) WindowSize()
    {
        int width, height;
        SDL_GetWindowSize(Window, &width, &height);
        return (width, height);
    }

    /// <summary>
    /// SDL copies the event into its queue, so the address of a parameter is enough.
    /// </summary>
    static unsafe void Push(SDL_Event happened) => SDL_PushEvent(&happened);

    static unsafe void Text(SDL_EventType type, string text)
    {
        // Freed by nobody: the event is read later.
        var bytes = (byte*)Marshal.StringToCoTaskMemUTF8(text);
        Push(type == SDL_EventType.SDL_EVENT_TEXT_INPUT
            ? new SDL_Event { text = new SDL_TextInputEvent { type = type, text = bytes } }
            : new SDL_Event { edit = new SDL_TextEditingEvent { type = type, text = bytes } });
    }

    /// <summary>
    /// Each turn waits for a tick of the game, so the loop does not spin. The caller's expression
    /// becomes the failure message.
    /// </summary>
    void Until(Func<bool> isTrue, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(isTrue))] string what = "")
    {
        var watch = Stopwatch.StartNew();
        while (!On(isTrue))
            Assert.True(watch.Elapsed < FakeClock.Patience, $"never came true: {what}");
    }

    void On(Action action) => On(() =>
    {
        action();
        return true;
    });

    /// <summary>On the game's own thread, at the beginning of its next tick.</summary>
    T On<T>(Func<T> ask)
    {
        // Keeps what waits for the answer from running on the game's thread inside SetResult.
        var answer = new TaskCompletionSource<T>(TaskCreationOptions.RunContinuationsAsynchronously);
        stage.Post(() =>
        {
            try
            {
                answer.SetResult(ask());
            }
            catch (Exception exception)
            {
                // The failure goes to the asking thread instead of breaking the game's tick.
                // Calling On from the game's own thread would wait for a tick that cannot come.
                answer.SetException(exception);
            }
        });
        return answer.Task.WaitAsync(FakeClock.Patience).GetAwaiter().GetResult();
    }
}
