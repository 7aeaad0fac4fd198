namespace Sixfold;

/// <summary>Who stands at a place.</summary>
[ForScripts]
public sealed class AttributeGameBattleInfoVO
{
    public string nickName = "";
    public int level;

    /// <summary>His guild; may be empty.</summary>
    public string family_name = "";
    public long power;

    /// <summary>What beating him earns.</summary>
    public int level_num;

    /// <summary>0 none, 1 one hero of each side is twice as strong, 2 all stand elsewhere.</summary>
    public int rule;
    public int[] heroId = [];

    /// <summary>The place.</summary>
    [NotForScripts]
    public int Route;
}
