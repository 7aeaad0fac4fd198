namespace Sixfold;

/// <summary>The button of one quality.</summary>
[ForScripts]
public sealed class StarBtnValue
{
    public bool select;
    public int quality;
}
