namespace Sixfold;

/// <summary>Whether a chest of the day can be opened: 0 not yet, 1 now, 2 it was.</summary>
[ForScripts]
public sealed class List_scoreValue
{
    public int id;
    public int finish;
}
