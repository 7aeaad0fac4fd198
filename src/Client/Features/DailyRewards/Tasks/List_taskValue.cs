namespace Sixfold;

/// <summary>How far a task or an achievement is.</summary>
[ForScripts]
public sealed class List_taskValue
{
    public const int Ready = 1;
    public const int Claimed = 2;

    public int id;
    public long num;
    public int finish;

    /// <summary>1 for a claim that was just made.</summary>
    public int showAni;

    /// <summary>Of an achievement, the present stage as its row writes it.</summary>
    public string task;
}
