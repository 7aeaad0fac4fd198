namespace Sixfold;

/// <summary>Team battles of today, and where they can be fought.</summary>
[ForScripts]
public sealed class FamilyFuBenValue
{
    public int curproc;
    public int suproc;
    public int max_fight;
    public int max_sup;

    /// <summary>Of <see cref="FamilyFubenListValue"/>, the last one first.</summary>
    public ListCollection list = new();
}
