namespace Sixfold.Engine;

/// <summary>A request under way; a routine can wait for it. It is done at the beginning of a tick.</summary>
public sealed class WebRequest : Wait
{
    readonly CancellationTokenSource cancel = new();

    internal CancellationToken Cancel => cancel.Token;

    public bool IsDone { get; private set; }

    /// <summary>What went wrong, in words; none after a success.</summary>
    public string? Error { get; internal set; }

    /// <summary>0 when no server answered.</summary>
    public int Status { get; internal set; }

    public byte[] Bytes { get; internal set; } = [];

    public string Text => Utf8.Read(Bytes);

    /// <summary>Bytes so far.</summary>
    public long Received { get; internal set; }

    /// <summary>0 to 1; of an unknown length it stays 0 until the end.</summary>
    public float Progress { get; internal set; }

    public IReadOnlyDictionary<string, string> Headers { get; internal set; } = new Dictionary<string, string>();

    /// <summary>Called once, when done, on the ticking thread; not after <see cref="Abort"/>.</summary>
    public Action<WebRequest>? Done { get; set; }

    /// <summary>Ends it without a call to <see cref="Done"/>.</summary>
    public void Abort()
    {
        Done = null;
        if (!IsDone)
            cancel.Cancel();
    }

    protected internal override bool IsOver(float elapsed) => IsDone;

    internal void Finish()
    {
        IsDone = true;
        if (Error is null)
            Progress = 1;
        Done?.Invoke(this);
        cancel.Dispose();
    }
}
