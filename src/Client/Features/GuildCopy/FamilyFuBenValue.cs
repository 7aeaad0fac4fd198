namespace Sixfold;

/// <summary>Team battles of today, and where they can be fought.</summary>
[ForScripts]
public sealed class FamilyFuBenValue
{
    public int curproc;
    public int suproc;
    public int max_fight;
    public int max_sup;
    public List<FamilyFubenListValue> listvo = [];
}
