namespace Sixfold.Engine;

/// <summary>Ends a request: when it is aborted, when its time is over, or, without a time of its own, when nothing more is heard of it.</summary>
sealed class RequestLimit : IDisposable
{
    readonly CancellationTokenSource source;
    readonly TimeSpan? patience;

    public RequestLimit(CancellationToken abort, float timeout, TimeSpan patience)
    {
        source = CancellationTokenSource.CreateLinkedTokenSource(abort);
        source.CancelAfter(timeout > 0 ? TimeSpan.FromSeconds(timeout) : patience);
        this.patience = timeout > 0 ? null : patience;
    }

    public CancellationToken Token => source.Token;

    public void Heard()
    {
        if (patience is { } more)
            source.CancelAfter(more);
    }

    public void Dispose() => source.Dispose();
}
