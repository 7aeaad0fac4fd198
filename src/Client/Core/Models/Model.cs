namespace Sixfold;

/// <summary>
/// Base of every feature's model: its data, its requests, and named events for whoever shows them.
/// Lives from its first request through <see cref="ModelManager"/> until the player returns to login; afterwards every call is harmless.
/// </summary>
[ForScripts]
public abstract class Model : IModel
{
    Dictionary<string, NotificationObserver>? mObservers = [];
    Dictionary<string, NotificationObserver>? mOnceObservers = [];

    /// <summary>The same observer twice is called twice.</summary>
    public virtual void AddObserver(string name, NotificationObserver observer) => mObservers?.Append(name, observer);

    public virtual void RemoveObserver(string name, NotificationObserver observer) => mObservers?.TakeOut(name, observer);

    public virtual void RemoveObserver(string name) => mObservers?.Remove(name);

    public virtual void RemoveAllObserver() => mObservers?.Clear();

    public virtual void AddOnceObserver(string name, NotificationObserver observer)
    {
        if (mOnceObservers?.TryAdd(name, observer) == false)
            Logger.Log("Observer already add:" + name);
    }

    public virtual void RemoveOnceObserver(string name) => mOnceObservers?.Remove(name);

    public virtual bool HasObserver(string name) => mObservers?.ContainsKey(name) == true;

    public virtual bool HasOnceObserver(string name) => mOnceObservers?.ContainsKey(name) == true;

    /// <summary>
    /// Calls those who observe the event now, unless the scripts own it, and offers it to the scripts at the end of the frame.
    /// </summary>
    public virtual void NotifyAnObserver(string name, object? data = null)
    {
        if (mObservers is null)
            return;
        // Looked up each time: a model may be older than the bridge of the present scene.
        var bridge = ScriptManager.MessageManager;
        if (bridge?.IsCutNotifyObserver(name) != true)
        {
            mObservers.GetValueOrDefault(name)?.CallEach(observer => observer(data));
            if (mOnceObservers?.GetValueOrDefault(name) is { } once)
            {
                once.CallEach(observer => observer(data));
                mOnceObservers?.Remove(name);
            }
        }

        bridge?.StartNotify(name, data);
    }

    public virtual void Destroy()
    {
        mObservers = null;
        mOnceObservers = null;
    }
}
