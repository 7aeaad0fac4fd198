namespace Sixfold;

/// <summary>The gift of one day.</summary>
[ForScripts]
public sealed class ServiceGiftVO
{
    /// <summary>1 taken, 2 ready.</summary>
    public int flag;
    public List<ResourceValue> award = [];
    public int day;
    public int type;
}
