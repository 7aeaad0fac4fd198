namespace Sixfold;

/// <summary>A way to grow in the hub.</summary>
[ForScripts]
public sealed class TrainningValue
{
    /// <summary>What it opens; its condition and its picture are called after it.</summary>
    public string module = "";

    /// <summary>The side on which it stands: −1 left, 1 right.</summary>
    public int dir;

    /// <summary>No line leads on.</summary>
    public bool isLast;
}
