namespace Sixfold.Engine;

public sealed partial class Stage
{
    /// <summary>Raised by everything that can change the picture; an unchanged stage need not be drawn again.</summary>
    public long Changes { get; private set; }

    /// <summary>Raised when objects or components come, go or move in the tree.</summary>
    public long TreeChanges { get; private set; }

    internal void Changed() => Changes++;

    internal void TreeChanged()
    {
        Changes++;
        TreeChanges++;
    }
}
