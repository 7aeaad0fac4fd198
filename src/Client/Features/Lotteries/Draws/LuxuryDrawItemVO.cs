namespace Sixfold;

/// <summary>A tier of draws.</summary>
[ForScripts]
public sealed class LuxuryDrawItemVO
{
    public int type;
    public ResourceValue consume;

    /// <summary>What each draw brings.</summary>
    public int point;
    public List<ResourceValue> list = [];
}
