/*
 * Holds one row of the campaign's ranking and turns it into a RankLine on demand.
 */
namespace Sixfold;

/// <summary>A line of the campaign's ranking.</summary>
[ForScripts]
public sealed class FubenOrderListVO : IRanked
{
    public int order;
    public string name = "";
    public int hero_id;
    public int level;
    public int star;
    public int type;
    public int battle_num;
    public int max_fuben_id;
    public int cuser_id;
    public string huid = "";
    public string family_name = "";

    /// <summary>
    /// Built anew at each read, so it follows the fields. Order 1 alone gets a colour, and a
    /// max_fuben_id without a table row leaves Further empty.
    /// </summary>
    RankLine IRanked.Line => new(order, cuser_id, hero_id, name, level, battle_num)
    {
        Badge = huid,
        Caption = ("副本进度:", "副本进度:"),
        Colour = order == 1 ? "[ff6600]" : "",
        Reached = $"{star}",
        Icon = "star",
        Further = XmlModel.Get<XmlDungeon>(max_fuben_id)?.name ?? "",
    };
}
