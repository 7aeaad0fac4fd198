namespace Sixfold;

/// <summary>A card of a hub.</summary>
[ForScripts]
public abstract class HubCard
{
    /// <summary>The side on which it stands: −1 left, 1 right.</summary>
    public int dir = 1;

    /// <summary>No line leads on.</summary>
    public bool isLast;

    /// <summary>Its red dot, which scripts may change until something else waits there than before.</summary>
    public bool flag;

    bool wasWaiting;

    /// <summary>What it opens; its condition and its picture are called after it.</summary>
    public string module
    {
        get;
        set => (field, flag) = (value, wasWaiting = Waiting.At(value));
    } = "";

    internal bool IsFlagged()
    {
        var isWaiting = Waiting.At(module);
        if (isWaiting != wasWaiting)
            flag = wasWaiting = isWaiting;
        return flag;
    }
}
