namespace Sixfold;

/// <summary>Callbacks by name. Several under one name are called in the order in which they came.</summary>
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
}
