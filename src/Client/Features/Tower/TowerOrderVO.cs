/*
 * Holds one ranking entry and, through IRanked, turns it into a RankLine that is built anew on
 * each read and so follows later changes of the fields.
 */
namespace Sixfold;

/// <summary>A line of the tower's ranking.</summary>
[ForScripts]
public sealed class TowerOrderVO : IRanked
{
    public int order;
    public string nickname = "";
    public int hero_id;
    public int level;
    public int floor;
    public int type;
    public long battle_num;
    public int cuser_id;
    public string huid = "";

    RankLine IRanked.Line => new(order, cuser_id, hero_id, nickname, level, battle_num)
    {
        Badge = huid,
        Caption = ("试炼进度:", "镇妖塔进度:"),
        Colour = RankLine.ColourOf(order),
        Reached = $"{floor}关",
    };
}
