namespace Sixfold.Engine;

/// <summary>
/// An ordered list of handlers, lasting ones and ones that run once. An equal handler is kept once.
/// They are called from a copy, so a handler may change the list; the one-shot ones leave it before the first call.
/// </summary>
[ForScripts]
public sealed class Handlers<T> : ICopied, IHandlers
{
    // Replaced as a whole on every change.
    Entry[] entries = [];

    public int Count => entries.Length;

    public void Add(Action handler) => Add(new Entry(handler, false, false));

    public void Add(Action<T> handler) => Add(new Entry(handler, false, false));

    public void AddOnce(Action handler) => Add(new Entry(handler, true, false));

    public void AddOnce(Action<T> handler) => Add(new Entry(handler, true, false));

    public void Remove(Action handler) => Remove((Delegate)handler);

    public void Remove(Action<T> handler) => Remove((Delegate)handler);

    public void Clear() => entries = [];

    /// <summary>An exception of one handler is logged; the next one runs.</summary>
    public void Invoke(T argument)
    {
        var called = entries;
        if (Array.Exists(called, static entry => entry.IsOnce))
            entries = Array.FindAll(called, static entry => !entry.IsOnce);
        foreach (var entry in called)
        {
            try
            {
                if (entry.Handler is Action<T> withArgument)
                    withArgument(argument);
                else
                    ((Action)entry.Handler)();
            }
            catch (Exception exception)
            {
                Log.Error($"A handler of {entry.Handler.Method.DeclaringType?.Name} failed", exception);
            }
        }
    }

    /// <summary>A handler that a template names; unlike those of code it is copied with its object.</summary>
    internal void AddFromTemplate(Delegate handler) => Add(new Entry(handler, false, true));

    void IHandlers.AddFromTemplate(Delegate handler) => AddFromTemplate(handler);

    object ICopied.Copy(Copier copier) => new Handlers<T>
    {
        entries = [.. entries.Where(static entry => entry.IsFromTemplate).Select(entry => entry with { Handler = Aim(entry.Handler, copier) })],
    };

    static Delegate Aim(Delegate handler, Copier copier) =>
        Delegate.CreateDelegate(handler.GetType(), copier.Aim(handler.Target as Component), handler.Method);

    void Add(Entry entry)
    {
        if (!Array.Exists(entries, other => other.Handler.Equals(entry.Handler)))
            entries = [.. entries, entry];
    }

    void Remove(Delegate handler) => entries = Array.FindAll(entries, entry => !entry.Handler.Equals(handler));

    readonly record struct Entry(Delegate Handler, bool IsOnce, bool IsFromTemplate);
}

/// <summary>Lists of handlers of any kind.</summary>
interface IHandlers
{
    int Count { get; }

    void AddFromTemplate(Delegate handler);
}
