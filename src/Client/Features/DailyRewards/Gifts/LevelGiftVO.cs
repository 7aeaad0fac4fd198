namespace Sixfold;

/// <summary>The gift for reaching a level.</summary>
[ForScripts]
public sealed class LevelGiftVO
{
    /// <summary>1 taken, 2 ready.</summary>
    public int flag;
    public List<ResourceValue> award = [];
    public int level;
}
