/*
 * Holds one row of the guild ranking, which UIGroupWarFamilyRankRender draws; order_num also
 * decides the name's colour.
 */
namespace Sixfold;

/// <summary>A guild's place in the siege.</summary>
[ForScripts]
public sealed class GroupWarFamilyRankValue
{
    public string huid = "";
    public string pattern = "";
    public string serverid = "";
    public string family_name = "";
    public int score;
    public string platformid = "";
    public int order_num;
}
