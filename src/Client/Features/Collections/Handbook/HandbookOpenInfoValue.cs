namespace Sixfold;

/// <summary>How far a chapter of the handbook has come.</summary>
[ForScripts]
public sealed class HandbookOpenInfoValue
{
    public int id;

    /// <summary>1 when it is open.</summary>
    public int openF;

    public int curNum;
    public int maxNum;
}
