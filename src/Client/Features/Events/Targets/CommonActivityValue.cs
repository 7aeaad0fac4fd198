namespace Sixfold;

/// <summary>One of its goals.</summary>
[ForScripts]
public sealed class CommonActivityValue
{
    public int cpro;
    public int neednum;
    public List<ResourceValue> list = [];

    /// <summary>The row of <see cref="XmlFuliNew"/> that says what is counted.</summary>
    public int chtype;

    /// <summary>0 not reached, otherwise the rewards are on their way.</summary>
    public int rget;
}
