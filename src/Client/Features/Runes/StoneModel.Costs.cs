namespace Sixfold;

// What the tables say of one stone.
public sealed partial class StoneModel
{
    /// <summary>Of one wash: silver and paper, or gold in their place.</summary>
    public int[]? GetWashCost(StoneValue stone) =>
        TableText.Rows(XmlModel.Get<XmlFushi>(stone.item_id)?.xilian_cost) is [[_, _, _, var silver, _, _, var paper], [_, _, _, var gold], ..] ? [(int)silver, (int)paper, (int)gold] : null;

    /// <summary>Of one way to wash: gold alone, or silver and paper.</summary>
    public int[]? GetWashCost(XmlFushiWish? xml, bool isGold) => TableText.Rows(xml?.cost) switch
    {
        [[_, _, var gold, ..], ..] when isGold => [(int)gold],
        [[_, _, var silver, _, _, var paper], ..] => [(int)silver, (int)paper],
        _ => null,
    };

    /// <summary>Gold to move its lines to another stone.</summary>
    public int GetChangeCost(StoneValue stone) => TableText.Rows(XmlModel.Get<XmlFushi>(stone.item_id)?.change) is [[_, _, var gold], ..] ? (int)gold : 0;

    /// <summary>The attribute, and the most that a line can hold of it; none when this stone never has it.</summary>
    public int[]? GetStoneProperyMaxByType(StoneValue stone, int type) =>
        XmlModel.Get<XmlFushi>(stone.item_id) is { } row && StoneRules.Most(row, type, stone.level) is { } most ? [type, most] : null;

    /// <summary>How full the four lines are together.</summary>
    public int GetStoneWashPercent(StoneValue? stone)
    {
        var sum = 0f;
        foreach (var line in stone?.stone_add_data ?? [])
            if (line is not null && GetStoneProperyMaxByType(stone!, line.type) is [_, > 0 and var most])
                sum += (float)StoneText.ValueOf(line) / most * 100;
        return (int)(sum * 0.25f);
    }

    public XmlFushiLv? GetXmlStoneLv(int level, int quality) => StoneRules.Step(XmlModel.GetInstance(), level, quality);

    public XmlFushiLv? GetXmlStoneLvFromExp(int totalExp, int quality) =>
        XmlModel.GetAll<XmlFushiLv>().Find(step => step.exp_min <= totalExp && totalExp <= step.exp_max && step.quality == quality);

    /// <summary>The sign of an attribute.</summary>
    public string GetStoneProperyIconStr(int type) => type switch
    {
        2 or 12 or 32 => "attack_icon",
        5 or 18 or 25 => "defend_icon",
        24 or 30 or 31 or 35 or 36 => "spells_icon",
        21 or 23 or 26 => "property_icon",
        _ => "other_icon",
    };

    public int GetStoneColorByLevel(int level) => level switch
    {
        >= 30 => 6,
        >= 20 => 5,
        >= 16 => 4,
        >= 10 => 3,
        >= 5 => 2,
        _ => 1,
    };
}
