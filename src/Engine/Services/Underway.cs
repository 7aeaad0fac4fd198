namespace Sixfold.Engine;

/// <summary>
/// Work outside the ticks that ends by itself: a request, a download, a parse. On a fake clock ticks wait for it,
/// or many seconds of the game would pass before a reply can arrive.
/// </summary>
public static class Underway
{
    static int count;

    public static int Count => Volatile.Read(ref count);

    /// <summary>Counts until the result is disposed; twice is once. Dispose it after the result was posted.</summary>
    public static IDisposable Begin()
    {
        Interlocked.Increment(ref count);
        return new Piece();
    }

    /// <summary>Runs it on another thread, and counts until the task itself says that it is over.</summary>
    public static Task<T> Run<T>(Func<T> work)
    {
        var piece = Begin();
        var task = Task.Run(work);
        task.ContinueWith(_ => piece.Dispose(), TaskScheduler.Default);
        return task;
    }

    sealed class Piece : IDisposable
    {
        int isOver;

        public void Dispose()
        {
            if (Interlocked.Exchange(ref isOver, 1) == 0)
                Interlocked.Decrement(ref count);
        }
    }
}
