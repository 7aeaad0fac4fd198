namespace Sixfold;

/// <summary>One template of a collection: 0 never owned, 1 owned, 2 activated.</summary>
[ForScripts]
public sealed class CollectInfoVO
{
    public int id;
    public int level;
    public int activate;
    public int need_num;
    public string buff;
    public string type;
    public int sliver;
    public int redDot;
}
