/*
 * Brings a fight's outcome, its replay key and the things won.
 */
namespace Sixfold;

/// <summary>How a fight went.</summary>
[ForScripts]
public sealed class AttributeGameBattleVO
{
    public List<ResourceValue> reward_info = [];
    public string battle_key = "";
    public int win_flag;
}
