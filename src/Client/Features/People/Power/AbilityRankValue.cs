/*
 * Carries a line of the power ranking and turns it into the common RankLine.
 */
namespace Sixfold;

/// <summary>One of the strongest in town.</summary>
[ForScripts]
public sealed class AbilityRankValue : IRanked
{
    public int order;
    public string name = "";
    public string family_name = "";
    public int hero_id;
    public int level;
    public int cuser_id;
    public long battle_num;

    /// <summary>
    /// Power stays 0; the formatted battle_num goes into Reached instead.
    /// </summary>
    RankLine IRanked.Line => new(order, cuser_id, hero_id, name, level, 0) { Guild = family_name, Colour = RankLine.ColourOf(order), Reached = StringHelper.FormatNumber(battle_num) };
}
