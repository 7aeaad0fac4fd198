namespace Sixfold;

/// <summary>
/// Calls game code later on the main thread: every frame, after a delay and then repeatedly, or once with a parameter.
/// Only the delayed calls with a parameter may come from other threads.
/// </summary>
[ForScripts]
public sealed class UpdateManager
{
    static UpdateManager? instance;

    readonly Lock mLocker = new();
    readonly List<TimerArgs> mTimerHandlers = [];
    readonly List<TimerArgs> mTimerDeleteHandlers = [];
    readonly List<DelayCallArgs> mDelayCallHandlers = [];
    readonly List<DelayCallArgs> mDelayDeleteHandlers = [];
    UpdateHandler? mUpdateHandler;
    volatile bool isDisposed;

    public sealed class TimerArgs
    {
        /// <summary>-1 for ever.</summary>
        public int repeatCount;

        /// <summary>Over hours the small steps would be lost in a float.</summary>
        public double currentTime;
        public float delay;
        public VoidEventHandler handler;
    }

    public sealed class DelayCallArgs
    {
        public double currentTime;
        public float delay;
        public object? parameter;
        public EventHandler handler;
    }

    public static UpdateManager GetInstance() => instance ??= new UpdateManager();

    public static void DisposeInstance()
    {
        instance?.Dispose();
        instance = null;
    }

    /// <summary>Timers and delayed calls that wait.</summary>
    public int Count
    {
        get
        {
            lock (mLocker)
                return mTimerHandlers.Count + mDelayCallHandlers.Count;
        }
    }

    public void AddUpdateHandler(UpdateHandler handler)
    {
        if (!isDisposed)
            mUpdateHandler += handler;
    }

    public void RemoveUpdateHandler(UpdateHandler handler) => mUpdateHandler -= handler;

    /// <summary>Every call makes a new timer. It fires <paramref name="repeatCount"/> times, at least once; -1 is for ever.</summary>
    public void AddTimerHandler(VoidEventHandler handler, float delay, int repeatCount)
    {
        if (!isDisposed)
            mTimerHandlers.Add(new TimerArgs { handler = handler, delay = delay, repeatCount = repeatCount });
    }

    /// <summary>Marks the present timers of this handler; they are gone before the next pass over the timers.</summary>
    public void RemoveTimerHandler(VoidEventHandler handler)
    {
        foreach (var timer in mTimerHandlers)
            if (timer.handler == handler)
                mTimerDeleteHandlers.Add(timer);
    }

    public void DelayCall(VoidEventHandler handler, float delay) => AddTimerHandler(handler, delay, 1);

    public void RemoveDelayCall(VoidEventHandler handler) => RemoveTimerHandler(handler);

    /// <summary>Scripts do not say which of the two ways they meant.</summary>
    public void RemoveDelayCall(ScriptFunction handler)
    {
        RemoveDelayCall(handler.As<VoidEventHandler>());
        RemoveDelayCall(handler.As<EventHandler>());
    }

    /// <summary>From any thread.</summary>
    public void DelayCall(EventHandler handler, float delay, object? parameter)
    {
        lock (mLocker)
            if (!isDisposed)
                mDelayCallHandlers.Add(new DelayCallArgs { handler = handler, delay = delay, parameter = parameter });
    }

    /// <summary>In the first pass over the delayed calls that begins after this. From any thread.</summary>
    public void DelayCallNextFrame(EventHandler handler, object? parameter) => DelayCall(handler, 0, parameter);

    /// <summary>From any thread.</summary>
    public void RemoveDelayCall(EventHandler handler)
    {
        lock (mLocker)
            foreach (var call in mDelayCallHandlers)
                if (call.handler == handler)
                    mDelayDeleteHandlers.Add(call);
    }

    /// <summary>One pass. It ends early when a handler disposes the scheduler.</summary>
    public void Update(float deltaTime)
    {
        mUpdateHandler?.Invoke(deltaTime);
        RunTimers(deltaTime);
        lock (mLocker)
            RunDelayCalls(deltaTime);
    }

    void RunTimers(float deltaTime)
    {
        RemoveMarked(mTimerHandlers, mTimerDeleteHandlers);
        var count = mTimerHandlers.Count;
        for (var i = 0; i < count && !isDisposed; i++)
        {
            var timer = mTimerHandlers[i];
            timer.currentTime += deltaTime;
            if (timer.currentTime < timer.delay)
                continue;
            if (!Try(timer.handler, static (handler, _) => ((VoidEventHandler)handler)()))
            {
                mTimerDeleteHandlers.Add(timer);
                continue;
            }

            timer.currentTime -= timer.delay;
            if (timer.repeatCount != -1 && --timer.repeatCount <= 0)
                mTimerDeleteHandlers.Add(timer);
        }
    }

    void RunDelayCalls(float deltaTime)
    {
        RemoveMarked(mDelayCallHandlers, mDelayDeleteHandlers);
        var count = mDelayCallHandlers.Count;
        for (var i = 0; i < count && !isDisposed; i++)
        {
            var call = mDelayCallHandlers[i];
            call.currentTime += deltaTime;
            if (call.currentTime < call.delay)
                continue;
            Try(call.handler, static (handler, parameter) => ((EventHandler)handler)(parameter), call.parameter);
            mDelayDeleteHandlers.Add(call);
        }
    }

    static void RemoveMarked<T>(List<T> list, List<T> marked)
    {
        foreach (var entry in marked)
            list.Remove(entry);
        marked.Clear();
    }

    /// <summary>A handler that fails is logged and not called again.</summary>
    static bool Try(Delegate handler, Action<Delegate, object?> call, object? parameter = null)
    {
        try
        {
            call(handler, parameter);
            return true;
        }
        catch (Exception exception)
        {
            Log.Error($"A delayed call of {handler.Method.DeclaringType?.Name} failed", exception);
            return false;
        }
    }

    /// <summary>Drops everything without calling it; what is posted later is dropped too.</summary>
    public void Dispose()
    {
        lock (mLocker)
        {
            isDisposed = true;
            mUpdateHandler = null;
            mTimerHandlers.Clear();
            mTimerDeleteHandlers.Clear();
            mDelayCallHandlers.Clear();
            mDelayDeleteHandlers.Clear();
        }
    }
}
