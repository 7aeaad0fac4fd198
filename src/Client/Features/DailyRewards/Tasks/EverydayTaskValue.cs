namespace Sixfold;

/// <summary>The tasks of the day, the chests, and the points that were won.</summary>
[ForScripts]
public sealed class EverydayTaskValue
{
    public ListCollection list_task = new();
    public ListCollection list_score = new();
    public int score;
}
