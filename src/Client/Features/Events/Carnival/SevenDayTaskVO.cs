namespace Sixfold;

/// <summary>How far a gift, a task or a sale is.</summary>
[ForScripts]
public sealed class SevenDayTaskVO
{
    public int id;
    public long num;

    /// <summary>0 not yet, 1 ready, 2 claimed.</summary>
    public int finish;

    /// <summary>1 when nothing that is done from now on counts for it.</summary>
    public int over;
}
