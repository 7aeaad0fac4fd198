namespace Sixfold;

/// <summary>Whether a partner slot is open: 0 is not.</summary>
[ForScripts]
public sealed class FormationStatusValue
{
    public int pos;
    public int value;
}
