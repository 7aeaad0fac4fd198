namespace Sixfold;

/// <summary>
/// Carries the client's events and the replies that scripts own across to the scripts, at the end of the frame.
/// Scripts may own an event; the client's own observers of it are skipped then.
/// </summary>
[ForScripts]
public sealed class MessageManager : Component
{
    /// <summary>From event names to the number under which scripts hear the event, and 1 behind it when they own it.</summary>
    public Dictionary<string, List<int>>? LuaMessageEvent;

    readonly Dictionary<int, List<ScriptFunction>> luaEventTable = [];
    readonly Dictionary<string, NotificationObserver> mObservers = [];
    readonly Queue<Action> deliveries = new();

    public void LuaAddListener(int eventType, ScriptFunction function)
    {
        if (!luaEventTable.TryGetValue(eventType, out var listeners))
            luaEventTable[eventType] = listeners = [];
        listeners.Add(function);
    }

    public void LuaRemoveListener(int eventType, ScriptFunction function) => luaEventTable.GetValueOrDefault(eventType)?.Remove(function);

    /// <summary>Calls the listeners with up to five arguments; with more, nobody is called.</summary>
    public void Broadcast2Lua(int eventType, object?[]? args)
    {
        if (args is { Length: > 5 } || !luaEventTable.TryGetValue(eventType, out var listeners))
            return;
        foreach (var listener in listeners.ToArray())
            listener.Call(args ?? []);
    }

    public void LuaBroadcast(string eventName, object?[] args)
    {
        if (LuaMessageEvent?.TryGetValue(eventName, out var ids) == true && ids.Count > 0)
            Broadcast2Lua(ids[0], args);
        NotifyAnObserver(eventName, args);
    }

    /// <summary>Whether the scripts own this event.</summary>
    public bool IsCutNotifyObserver(string name) => LuaMessageEvent?.TryGetValue(name, out var ids) == true && ids is [_, 1, ..];

    public void LuaNotifyAnObserver(string name, object? data) => StartNotify(name, data);

    /// <summary>Offers an event to the scripts: plain values as they are, other data as JSON text.</summary>
    public void StartNotify(string name, object? data) => AtEndOfFrame(() => Notify(name, data));

    void Notify(string name, object? data)
    {
        if (!IsHeard(name))
            return;
        if (data is null or int or float or double or string or bool)
        {
            LuaBroadcast(name, data is null ? [] : [data]);
            return;
        }

        try
        {
            LuaBroadcast(name, [Json.Write(data)]);
        }
        catch (Exception exception)
        {
            Logger.Log("StartNotify json decode error:" + name);
            Logger.Log(exception.Message);
        }
    }

    bool IsHeard(string name) => mObservers.ContainsKey(name)
        || (LuaMessageEvent?.TryGetValue(name, out var ids) == true && ids.Count > 0 && luaEventTable.ContainsKey(ids[0]));

    /// <summary>Hands a reply's raw bytes to the scripts.</summary>
    public void LuaSocketProtobufSend(int sn, string key, ByteBuffer buffer) => AtEndOfFrame(() => SocketManager.onMessage?.Call(sn, key, buffer, 2));

    /// <summary>Hands a copy of a reply to the scripts.</summary>
    public void LuaSocketJsonSend(int sn, string key, string json) => AtEndOfFrame(() => SocketManager.onMessage?.Call(sn, key, json, 1));

    void AtEndOfFrame(Action delivery)
    {
        deliveries.Enqueue(delivery);
        if (deliveries.Count == 1)
            StartRoutine(Deliver());
    }

    IEnumerator<Wait?> Deliver()
    {
        yield return Wait.EndOfTick;
        // What a delivery causes waits for the next frame.
        var due = deliveries.ToArray();
        deliveries.Clear();
        foreach (var delivery in due)
        {
            try
            {
                delivery();
            }
            catch (Exception exception)
            {
                Log.Error("An event did not reach the scripts", exception);
            }
        }
    }

    public void AddObserver(string eventName, NotificationObserver observer) => mObservers.Append(eventName, observer);

    public void RemoveObserver(string eventName, NotificationObserver observer) => mObservers.TakeOut(eventName, observer);

    public void RemoveObserver(string eventName) => mObservers.Remove(eventName);

    public void RemoveAllObserver() => mObservers.Clear();

    public bool HasObserver(string eventName) => mObservers.ContainsKey(eventName);

    /// <summary>Calls the observers that scripts registered, with the one value of the list, or with none when it is empty.</summary>
    public void NotifyAnObserver(string eventName, object?[] args)
    {
        if (!mObservers.TryGetValue(eventName, out var observers))
            return;
        if (args.Length > 1)
            throw new ArgumentException($"{eventName} has {args.Length} values, and its observers take one.", nameof(args));
        observers(args.Length == 0 ? null : args[0]);
    }

    public void Dispose()
    {
        mObservers.Clear();
        luaEventTable.Clear();
    }
}
