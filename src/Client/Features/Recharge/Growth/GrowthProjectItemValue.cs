namespace Sixfold;

[ForScripts]
public sealed class GrowthProjectItemValue
{
    public int level;
    public int gold;

    /// <summary>0 is not reached yet, 1 can be claimed, 2 has been.</summary>
    public int status;
}
