namespace Sixfold.Engine;

public sealed partial class Stage
{
    readonly Queue<(Handlers<bool> Handlers, bool Value)> windowEvents = new();

    /// <summary>Hears true when the window gets the focus, false when it loses it.</summary>
    public Handlers<bool> FocusChanged { get; } = new();

    /// <summary>Hears true when the window is minimised, false when it is restored.</summary>
    public Handlers<bool> Paused { get; } = new();

    internal void Focus(bool has) => windowEvents.Enqueue((FocusChanged, has));

    internal void Pause(bool isPaused) => windowEvents.Enqueue((Paused, isPaused));

    /// <summary>They wait until the scene's root has run its first tick.</summary>
    void HandOutWindowEvents()
    {
        if (windowEvents.Count == 0 || SceneRoot is null or { Components: [{ IsStarted: false }, ..] })
            return;
        for (var count = windowEvents.Count; count > 0; count--)
        {
            var (handlers, value) = windowEvents.Dequeue();
            handlers.Invoke(value);
        }
    }
}
