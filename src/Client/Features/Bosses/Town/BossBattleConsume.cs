namespace Sixfold;

[ForScripts]
public sealed class BossBattleConsume
{
    /// <summary>1 silver, else gold.</summary>
    public int type;
    public int num;
}
