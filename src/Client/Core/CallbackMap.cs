namespace Sixfold;

/// <summary>Callbacks by name. Several under one name are called in the order in which they came, whatever happens to the others.</summary>
static class CallbackMap
{
    public static void Append<T>(this Dictionary<string, T> callbacks, string name, T added) where T : Delegate =>
        callbacks[name] = (T)Delegate.Combine(callbacks.GetValueOrDefault(name), added);

    /// <summary>Takes out the latest registration of an equal callback.</summary>
    public static void TakeOut<T>(this Dictionary<string, T> callbacks, string name, T removed) where T : Delegate
    {
        if (!callbacks.TryGetValue(name, out var present))
            return;
        if (Delegate.Remove(present, removed) is T left)
            callbacks[name] = left;
        else
            callbacks.Remove(name);
    }

    /// <summary>An exception of one is logged; the next one is called.</summary>
    public static void CallEach<T>(this T callbacks, Action<T> call) where T : Delegate
    {
        foreach (var callback in Delegate.EnumerateInvocationList(callbacks))
        {
            try
            {
                call(callback);
            }
            catch (Exception exception)
            {
                Log.Error($"{callback.Method.DeclaringType?.Name} failed at what it was told", exception);
            }
        }
    }
}
