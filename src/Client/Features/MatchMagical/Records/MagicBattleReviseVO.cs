namespace Sixfold;

/// <summary>A round of the bracket.</summary>
[ForScripts]
public sealed class MagicBattleReviseVO
{
    /// <summary>A key of <see cref="XmlDuelRule"/>.</summary>
    public int round;

    /// <summary>What can be staked on one of its matches.</summary>
    public List<MagicBattleSupport> support = [];
    public List<MagicBattleInfo> battle_info = [];
}
