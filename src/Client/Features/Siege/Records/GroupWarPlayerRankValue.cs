/*
 * Holds one row of the personal ranking, which UIGroupWarPlayerRankRender draws; order_num also
 * decides the name's colour.
 */
namespace Sixfold;

/// <summary>Somebody's place in the siege.</summary>
[ForScripts]
public sealed class GroupWarPlayerRankValue
{
    public int hero_id;
    public string nickname = "";
    public int level;
    public string serverid = "";
    public string family_name = "";

    /// <summary>His points.</summary>
    public int win;
    public string platformid = "";
    public int order_num;
}
